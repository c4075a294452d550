import { onceTopIsGone, pushScreen } from '@/platform/navigation'
import type { StayEntity } from '@/services/records/trips'
import { useAppStore } from '@/services/store/hooks'
import { setSearchRequestDtoAction } from '@/services/store/staysSlice'
import { setTripExploreId } from '@/services/store/tripsSlice'
import { getNumberOfNights } from '@/services/utils/dates'

import { stayAhead } from './stayAhead'

/** Opens the details of a saved offer; a booking from there belongs to this trip. */
export const useOpenOffer = () => {
  const { dispatch, getState } = useAppStore()

  const openOffer = (page: ReactNavigation.RootParamList['ExploreStack']) => {
    dispatch(setTripExploreId(getState().trips.selectedTrip.id ?? ''))
    pushScreen('ExploreStack', page)
    onceTopIsGone(() => dispatch(setTripExploreId('')))
  }

  /** Restores the search that found the stay and moves past dates ahead. */
  const openStay = (item: StayEntity, { showOnlyDetails }: { showOnlyDetails?: boolean } = {}) => {
    const request = stayAhead(item.searchRequest)
    dispatch(setSearchRequestDtoAction(request))
    const numberOfNights = getNumberOfNights(request.CheckInDate, request.CheckOutDate)
    const numberOfRooms = request.Rooms?.length || 1
    openOffer({ screen: 'HotelDetails', params: { item, numberOfNights, numberOfRooms, showOnlyDetails } })
  }

  return { openOffer, openStay }
}
