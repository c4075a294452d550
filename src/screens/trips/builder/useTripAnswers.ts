import type { TripSetting } from '@/services/records/trips'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setEditTrip } from '@/services/store/tripsSlice'

/** What the Trip Builder has heard about the group so far, and a way to add to it. */
export const useTripAnswers = () => {
  const dispatch = useAppDispatch()
  const draft = useAppSelector(({ trips }) => trips.editTrip)
  return {
    setting: draft.setting,
    answer: (answers: Partial<TripSetting>) =>
      dispatch(setEditTrip({ ...draft, setting: { ...draft.setting, ...answers } })),
  }
}
