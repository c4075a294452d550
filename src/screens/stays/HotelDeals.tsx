import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Carousel } from '@/platform/carousel'
import { pushScreen } from '@/platform/navigation'
import { useGetHotelDealsQuery } from '@/services/api/hotelsApi'
import type { HotelResult } from '@/services/records/hotels'
import { useAppDispatch } from '@/services/store/hooks'
import { setSearchRequestDtoAction } from '@/services/store/staysSlice'
import { getDealsWindow } from '@/services/utils/dates'
import { getHotelsSearchRequestBody } from '@/services/utils/getHotelsSearchRequestBody'
import { Skeleton } from '@/ui/status/Skeleton'
import { normalize, SCREEN_WIDTH } from '@/ui/theme'

import { HotelCard } from './HotelCard'

const DEAL_NIGHTS = 5

/** The second card is partly visible. */
const FIRST_CARDS = 2
const CARD_WIDTH = SCREEN_WIDTH - 68
const GAP = 20
const TEXTS_HEIGHT = 235

/** `days` is the text of `getDealsDate`, under which the deals are cached. */
export const HotelDeals = ({ days }: { days: string }) => {
  const dispatch = useAppDispatch()
  const { currentData: deals } = useGetHotelDealsQuery(days)
  const [page, setPage] = useState(0)
  // Mostly below the fold: further cards render after the first frame.
  const renderedCards = Math.max(FIRST_CARDS, useDeferredValue(deals?.length ?? 0, 0))

  const handleHotelPress = (hotel: HotelResult) => {
    const { checkIn, checkOut } = getDealsWindow()
    dispatch(setSearchRequestDtoAction(getHotelsSearchRequestBody(hotel.CityId, hotel.HotelId, checkIn, checkOut)))
    pushScreen('ExploreStack', {
      screen: 'HotelDealSearchParams',
      params: { hotel, checkInDate: checkIn, checkOutDate: checkOut, showOnlyDetails: true },
    })
  }

  // Reserves the cards' height, so that nothing below jumps when they load.
  if (!deals) return <Skeleton style={styles.waiting} />
  return (
    <Carousel inset={normalize(16)} onPage={setPage} page={page} pageWidth={CARD_WIDTH + GAP}>
      {deals.map((hotel, index) =>
        index < renderedCards ? (
          <HotelCard
            // Stretches to the height of the tallest card.
            containerStyles={{ flexGrow: 1, width: CARD_WIDTH }}
            descriptionCntStyle={{ flexGrow: 1, minHeight: TEXTS_HEIGHT }}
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

const styles = StyleSheet.create({
  // The height of a card.
  waiting: { borderRadius: 15, height: normalize(182) + TEXTS_HEIGHT, marginLeft: normalize(16), width: CARD_WIDTH },
})
