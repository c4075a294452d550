import { pushScreen } from '@/platform/navigation'
import type { StayEntity } from '@/services/records/trips'
import { useAppDispatch } from '@/services/store/hooks'
import { setSearchRequestDtoAction } from '@/services/store/staysSlice'
import { getNumberOfNights } from '@/services/utils/dates'

import { stayAhead } from './stayAhead'

/** Opens a saved stay, as its own search found it; past days move ahead. */
export const useOpenStay = () => {
  const dispatch = useAppDispatch()
  return (item: StayEntity, { showOnlyDetails }: { showOnlyDetails?: boolean } = {}) => {
    const request = stayAhead(item.searchRequest)
    dispatch(setSearchRequestDtoAction(request))
    const numberOfNights = getNumberOfNights(request.CheckInDate, request.CheckOutDate)
    const numberOfRooms = request.Rooms?.length || 1
    pushScreen('ExploreStack', {
      screen: 'HotelDetails',
      params: { item, numberOfNights, numberOfRooms, showOnlyDetails },
    })
  }
}
