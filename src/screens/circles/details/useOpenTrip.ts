/*
 * Returns a function that stores the trip as the selected one and then opens the Trips tab, so the
 * selection is there before the screen is.
 */
import { openScreen } from '@/platform/navigation'
import type { SelectedTrip } from '@/services/records/trips'
import { useAppDispatch } from '@/services/store/hooks'
import { setSelectedTrip } from '@/services/store/tripsSlice'

export const useOpenTrip = () => {
  const dispatch = useAppDispatch()
  return (trip: SelectedTrip & { id: string }) => {
    dispatch(setSelectedTrip(trip))
    openScreen('TabNavigator', { screen: 'Trips', params: { selectedTripId: trip.id, isCircleTrip: true } })
  }
}
