import type { SelectedTrip } from '@/services/records/trips'
import { useAppDispatch } from '@/services/store/hooks'
import { setSelectedTrip } from '@/services/store/tripsSlice'
import { openTrip } from '@/services/utils/openers'

export const useOpenTrip = () => {
  const dispatch = useAppDispatch()
  return (trip: SelectedTrip & { id: string }) => {
    dispatch(setSelectedTrip(trip))
    openTrip(trip.id)
  }
}
