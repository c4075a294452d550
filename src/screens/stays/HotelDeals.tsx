import { useDeferredValue, useState } from 'react'
import { View } from 'react-native'

import { Carousel } from '@/platform/carousel'
import { pushScreen } from '@/platform/navigation'
import { useGetHotelDealsQuery } from '@/services/api/hotelsApi'
import type { HotelResult } from '@/services/records/hotels'
import { useAppDispatch } from '@/services/store/hooks'
import { setSearchRequestDtoAction } from '@/services/store/staysSlice'
import { getDealsWindow } from '@/services/utils/dates'
import { getHotelsSearchRequestBody } from '@/services/utils/getHotelsSearchRequestBody'
import { normalize, SCREEN_WIDTH } from '@/ui/theme'

import { HotelCard } from './HotelCard'

/** Deals are priced for this many nights. */
const DEAL_NIGHTS = 5

/** More than one looks in. */
const FIRST_CARDS = 2
const CARD_WIDTH = SCREEN_WIDTH - 68
const GAP = 20

/** Hotels with a good price for these days, which `getDealsDate` names. There is nothing to see until they have come. */
export const HotelDeals = ({ days }: { days: string }) => {
  const dispatch = useAppDispatch()
  const { currentData: deals = [] } = useGetHotelDealsQuery(days)
  const [page, setPage] = useState(0)
  // They mostly stand below the fold: the screen shows before all of them are drawn.
  const drawn = Math.max(FIRST_CARDS, useDeferredValue(deals.length, 0))

  const handleHotelPress = (hotel: HotelResult) => {
    const { checkIn, checkOut } = getDealsWindow()
    dispatch(setSearchRequestDtoAction(getHotelsSearchRequestBody(hotel.CityId, hotel.HotelId, checkIn, checkOut)))
    pushScreen('ExploreStack', {
      screen: 'HotelDealSearchParams',
      params: { hotel, checkInDate: checkIn, checkOutDate: checkOut, showOnlyDetails: true },
    })
  }

  if (!deals.length) return null
  return (
    <Carousel inset={normalize(16)} onPage={setPage} page={page} pageWidth={CARD_WIDTH + GAP}>
      {deals.map((hotel, index) =>
        index < drawn ? (
          <HotelCard
            // As high as its highest neighbour.
            containerStyles={{ flexGrow: 1, width: CARD_WIDTH }}
            descriptionCntStyle={{ flexGrow: 1 }}
            hidePlusSign
            hotel={hotel}
            key={hotel.ID}
            numberOfNights={DEAL_NIGHTS}
            onPress={() => handleHotelPress(hotel)}
          />
        ) : (
          <View key={hotel.ID} />
        ),
      )}
    </Carousel>
  )
}
