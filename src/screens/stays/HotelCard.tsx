import { useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import type { HotelResult } from '@/services/records/hotels'
import type { StayEntity } from '@/services/records/trips'
import { stayPriceTexts } from '@/services/utils/stayPrices'
import { Text } from '@/ui'
import { colorPalette, normalize, SCREEN_WIDTH } from '@/ui/theme'
import { DateChip } from '@/ui/tiles/DateChip'
import { Purchased } from '@/ui/tiles/Purchased'

import { HotelPictures } from './HotelPictures'
import { OfferButtons } from './OfferButtons'
import { picturesOf } from './picturesOf'
import { StayRatings } from './StayRatings'
import { useSavedMarks } from './useSavedMarks'

type Props = {
  hotel?: Partial<HotelResult | StayEntity>
  /** Nights that the price is for. */
  numberOfNights?: number
  /** Press on the card, except on its buttons; also on the pictures without `onCarouselPress`. */
  onPress?: () => void
  onCarouselPress?: () => void
  /** Press on the heart or the more button. */
  onPlusPress?: () => void
  /** Hides the heart and the saved marks. */
  hidePlusSign?: boolean
  showMore?: boolean
  purchased?: boolean
  /** Label on the pictures. */
  displayDate?: string
  withoutBorderRadius?: boolean
  containerStyles?: StyleProp<ViewStyle>
  descriptionCntStyle?: StyleProp<ViewStyle>
  iconContainerStyle?: StyleProp<ViewStyle>
}

const PICTURE_HEIGHT = normalize(182)

export const HotelCard = ({
  hotel = {},
  numberOfNights = 1,
  onPress,
  onCarouselPress = onPress,
  onPlusPress,
  hidePlusSign = false,
  showMore = false,
  purchased = false,
  displayDate,
  withoutBorderRadius = false,
  containerStyles,
  descriptionCntStyle,
  iconContainerStyle,
}: Props) => {
  const { DisplayName = '', CityName, PropertyCategory } = hotel
  const pictures = picturesOf(hotel)
  const { isWished, isPlanned } = useSavedMarks(hotel)
  const [width, setWidth] = useState(() => {
    const { width: given } = StyleSheet.flatten(containerStyles) ?? {}
    return typeof given === 'number' ? given : SCREEN_WIDTH - 2 * normalize(16)
  })

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.card, !withoutBorderRadius && styles.round, containerStyles]}
    >
      <View>
        <HotelPictures
          height={PICTURE_HEIGHT}
          marks={pictures.length > 1 ? 'dots' : 'none'}
          marksBottom={normalize(10)}
          onPress={onCarouselPress && (() => onCarouselPress())}
          pictures={pictures}
          pressLabel={`Pictures of ${DisplayName}`}
          width={width}
        />
        {displayDate ? <DateChip isOnPicture text={displayDate} /> : null}
        <OfferButtons
          hasHeart={!showMore && !hidePlusSign}
          hasMore={showMore}
          isPlanned={isPlanned}
          isSaved={isWished || isPlanned}
          isWished={isWished}
          name={DisplayName}
          onPress={onPlusPress}
          style={iconContainerStyle}
        />
      </View>
      <Pressable
        disabled={!onPress}
        onPress={onPress}
        role={onPress && 'button'}
        style={({ pressed }) => [
          styles.texts,
          !withoutBorderRadius && styles.roundTexts,
          descriptionCntStyle,
          pressed && styles.pressed,
        ]}
      >
        <Text h6 style={styles.name}>
          {DisplayName}
        </Text>
        <Text body_1>{CityName}</Text>
        <StayRatings hotel={hotel} />
        {PropertyCategory ? (
          <Text body_2 style={styles.category}>
            {PropertyCategory}
          </Text>
        ) : null}
        <PriceLine
          isKnown={Object.keys(hotel).length > 0}
          nights={Math.round(numberOfNights)}
          total={hotel.LowestPackagePrice}
        />
        {purchased ? <Purchased /> : null}
      </Pressable>
    </View>
  )
}

const PriceLine = ({ total, nights, isKnown }: { total?: number; nights: number; isKnown: boolean }) => {
  if (!nights) return null
  const texts = stayPriceTexts(total, nights)
  return (
    <View style={styles.price}>
      <Text h5 style={styles.total}>
        {isKnown ? texts.total : ''}
      </Text>
      {nights > 0 ? <Text body_2>{`for ${nights} night(s)  •  ${texts.perNight} Per Night`}</Text> : null}
    </View>
  )
}

const RADIUS = 15

const styles = StyleSheet.create({
  card: { backgroundColor: colorPalette.white, overflow: 'hidden' },
  round: { borderRadius: RADIUS },
  pressed: { opacity: 0.75 },
  texts: {
    borderColor: colorPalette.black[300],
    borderTopWidth: 0,
    borderWidth: 1,
    gap: normalize(4),
    // The card clips a focus ring outside this area.
    outlineOffset: -3,
    padding: normalize(14),
  },
  roundTexts: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  name: { fontWeight: '700' },
  category: { color: colorPalette.black[500] },
  // Aligns the prices of neighbouring cards.
  price: {
    alignItems: 'baseline',
    columnGap: normalize(6),
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 'auto',
    paddingTop: normalize(4),
  },
  total: { fontWeight: '700' },
})
