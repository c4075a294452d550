import type { TripSetting } from '@/services/records/trips'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setEditTrip } from '@/services/store/tripsSlice'

/** The draft's group settings and a setter. */
export const useTripAnswers = () => {
  const dispatch = useAppDispatch()
  const draft = useAppSelector(({ trips }) => trips.editTrip)
  return {
    setting: draft.setting,
    answer: (answers: Partial<TripSetting>) =>
      dispatch(setEditTrip({ ...draft, setting: { ...draft.setting, ...answers } })),
  }
}
