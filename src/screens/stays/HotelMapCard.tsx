import { Image } from 'expo-image'
import type { RefObject } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { HotelResult, HotelSearchRequest } from '@/services/records/hotels'
import { useAppDispatch } from '@/services/store/hooks'
import { setSearchRequestDtoAction } from '@/services/store/staysSlice'
import { setEntity } from '@/services/store/tripsSlice'
import { formatToDollar } from '@/services/utils/prices'
import { pricePerNight } from '@/services/utils/stayPrices'
import { Stars, Text } from '@/ui'
import { RoundButton } from '@/ui/button/RoundButton'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { GuestRating } from './GuestRating'
import { SavedPill } from './SavedPill'
import { SaveHeart } from './SaveHeart'
import { useSavedMarks } from './useSavedMarks'

type Props = {
  selectedHotel: HotelResult
  numberOfNights?: number
  addToTripSheetRef: RefObject<SheetRef | null>
  searchRequestDto: HotelSearchRequest
}

export const MAP_CARD_HEIGHT = 203

export const HotelMapCard = ({
  selectedHotel: hotel,
  numberOfNights = 1,
  addToTripSheetRef,
  searchRequestDto,
}: Props) => {
  const dispatch = useAppDispatch()
  const { isWished, isPlanned } = useSavedMarks(hotel)
  const { DisplayName, DefaultImage, StarRating, TripAdvisor, PropertyCategory, LowestPackagePrice: price } = hotel

  const handleHotelCardPress = () => {
    dispatch(setSearchRequestDtoAction(searchRequestDto))
    openScreen('ExploreStack', { screen: 'HotelDetails', params: { item: hotel, numberOfNights } })
  }
  const save = () => {
    dispatch(setEntity({ ...hotel, searchRequest: searchRequestDto }))
    addToTripSheetRef.current?.present()
  }

  return (
    <View style={styles.card}>
      <Pressable
        aria-label={`${DisplayName}, ${formatToDollar(price, true)} for ${numberOfNights} night(s)`}
        onPress={handleHotelCardPress}
        role="button"
        style={styles.content}
      >
        <Image contentFit="cover" source={DefaultImage && { uri: DefaultImage.FullSize }} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {DisplayName}
          </Text>
          <View style={styles.ratings}>
            {StarRating > 0 ? (
              <View style={styles.stars}>
                <Stars style={styles.star} times={StarRating} />
              </View>
            ) : null}
            {TripAdvisor?.Rating ? (
              <GuestRating rating={TripAdvisor.Rating} reviews={TripAdvisor.ReviewsCount} />
            ) : null}
          </View>
          {PropertyCategory ? (
            <Text body_2 numberOfLines={1} style={styles.gray}>
              {PropertyCategory}
            </Text>
          ) : null}
          <View style={styles.prices}>
            {price > 0 ? (
              <Text style={styles.price}>{formatToDollar(pricePerNight(price, numberOfNights), true)}</Text>
            ) : null}
            <Text body_2>Per Night</Text>
            <Text body_2>•</Text>
          </View>
          {price > 0 ? (
            <Text body_2 style={styles.gray}>{`${formatToDollar(price, true)} for ${numberOfNights} night(s)`}</Text>
          ) : null}
        </View>
      </Pressable>
      <View pointerEvents="box-none" style={styles.corner}>
        <RoundButton aria-label={`Save ${DisplayName} to a trip`} onPress={save} size={normalize(32)}>
          <SaveHeart isSaved={false} size={20} />
        </RoundButton>
        <SavedPill isPlanned={isPlanned} isWished={isWished} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.white,
    borderRadius: 15,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.25)',
    marginHorizontal: normalize(7.5),
    minHeight: MAP_CARD_HEIGHT,
    overflow: 'hidden',
  },
  content: { flex: 1, flexDirection: 'row' },
  picture: { backgroundColor: colorPalette.black[300], width: '29%' },
  texts: { flex: 1, gap: normalize(5), padding: normalize(12) },
  // Room for the heart.
  name: {
    fontSize: normalize(16),
    fontWeight: '700',
    lineHeight: normalize(21),
    marginRight: normalize(36),
    maxWidth: normalize(183),
  },
  ratings: {
    alignItems: 'center',
    columnGap: normalize(8),
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: normalize(4),
  },
  stars: { flexDirection: 'row', gap: 1 },
  star: { height: 13, width: 13 },
  gray: { color: colorPalette.black[500] },
  prices: {
    alignItems: 'baseline',
    columnGap: normalize(5),
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 'auto',
  },
  price: { fontSize: normalize(19), fontWeight: '700', lineHeight: normalize(24) },
  corner: { alignItems: 'center', gap: 4, position: 'absolute', right: normalize(10), top: normalize(10) },
})
