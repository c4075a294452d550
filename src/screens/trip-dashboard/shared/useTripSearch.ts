import { pushScreen } from '@/platform/navigation'
import { ProductTab } from '@/services/records/routes'
import type { SelectedTrip } from '@/services/records/trips'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import { setIsFromTripDetail, setTripExploreId } from '@/services/store/tripsSlice'
import { useOptimisticTrip } from '@/services/store/useOptimisticTrip'

import { staySearchOf } from './staySearch'

type SearchParams = { tab: ProductTab } & Partial<ReturnType<typeof wholeTrip>>

const wholeTrip = (trip: SelectedTrip, tab: ProductTab, adults?: number) => ({
  searchRequest: tab === ProductTab.Stays ? staySearchOf(trip, adults) : undefined,
  location: trip.location,
  themeId: trip.themeId,
})

/** Opens a search whose saved and booked offers belong to the open trip. */
export const useSearchForTrip = () => {
  const { dispatch } = useAppStore()
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)

  return (params: SearchParams) => {
    dispatch(setTripExploreId(trip.id ?? ''))
    dispatch(setIsFromTripDetail(true))
    pushScreen('ExploreStack', { screen: 'ExploreSearch', params })
  }
}

/** Opens a search prefilled from the open trip; with a number of adults, the stays search has rooms for them. */
export const useTripSearch = () => {
  const searchForTrip = useSearchForTrip()
  const trip = useOptimisticTrip()
  return (tab: ProductTab, adults?: number) => searchForTrip({ tab, ...wholeTrip(trip, tab, adults) })
}
