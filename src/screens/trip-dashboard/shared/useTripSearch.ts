import { pushScreen } from '@/platform/navigation'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import { setIsFromTripDetail, setTripExploreId } from '@/services/store/tripsSlice'

import { staySearchOf } from './staySearch'

export enum ProductTab {
  Stays = 1,
  Flights,
  Activities,
  Cars,
}

/**
 * Opens a search for the open trip: what is saved or booked from there belongs to it. With a number of adults, the
 * search for stays starts with rooms for them.
 */
export const useTripSearch = () => {
  const { dispatch } = useAppStore()
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)

  return (tab: ProductTab, adults?: number) => {
    dispatch(setTripExploreId(trip.id ?? ''))
    dispatch(setIsFromTripDetail(true))
    const { location, themeId } = trip
    const searchRequest = tab === ProductTab.Stays ? staySearchOf(trip, adults) : undefined
    pushScreen('ExploreStack', { screen: 'ExploreSearch', params: { tab, searchRequest, location, themeId } })
  }
}
