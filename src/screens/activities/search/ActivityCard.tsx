/*
 * Shows one activity as a card with pictures, title, place, duration, price and category, for
 * search results and saved activities alike. The picture area and the text area are pressed
 * separately but call the same onCardPress, while the buttons in the corner call onPlusPress. The
 * saved state comes from useSavedMarks and the category from the store. Most fields may be
 * missing, so each part has a fallback or is left out.
 */
import clock from '@assets/marks/clock.png'
import location from '@assets/marks/location.png'
import { Image } from 'expo-image'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { SavedPill, SaveHeart, useSavedMarks } from '@/screens/stays'
import type { ActivityProduct } from '@/services/records/activities'
import { useAppSelector } from '@/services/store/hooks'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { MoreButton, RoundButton } from '@/ui/button/RoundButton'
import { PicturePager } from '@/ui/photos/PicturePager'
import { colorPalette, normalize, SCREEN_WIDTH } from '@/ui/theme'
import { DateChip } from '@/ui/tiles/DateChip'
import { Purchased } from '@/ui/tiles/Purchased'

import { durationText } from '../durationText'
import { picturesOf } from '../picturesOf'

type Props = {
  /** A search result or a saved activity, which may lack fields. */
  activity: Partial<ActivityProduct>
  /**
   * Without it the text area is disabled and loses its button role, and the pager gets no press
   * handler either.
   */
  onCardPress?: () => void
  /** Called by the heart and the more button. */
  onPlusPress?: () => void
  /**
   * Shown as a chip on the picture; an empty text shows none.
   */
  displayDate?: string
  /**
   * Adds the more button below the heart. It does not replace the heart, which hidePlusSign
   * controls.
   */
  showMore?: boolean
  hidePlusSign?: boolean
  /** The category of an activity without tags. */
  tagDescription?: string
  /**
   * Fills the heart whatever the saved marks say, and adds the Purchased mark beside the category.
   */
  purchased?: boolean
}

const PICTURE_HEIGHT = normalize(182)

/** The parent tag's name comes from the last search response; without one the activity's own tag is shown. */
const useCategory = ({ tags = [] }: Partial<ActivityProduct>, otherwise: string) => {
  const names = useAppSelector(({ activities }) => activities.facets.tags)
  const [tag] = tags
  // Only the first tag and its first top parent count: with topParentTags [12, 30] the search is
  // for 12. If the store holds no tags, or none with that id, this is undefined and the activity's
  // own tag name is next in line.
  const parent = names?.find(({ tagId }) => tagId === tag?.topParentTags[0])
  return parent?.tagName ?? tag?.tagName ?? otherwise
}

export const ActivityCard = ({
  activity,
  onCardPress,
  onPlusPress,
  displayDate,
  showMore = false,
  hidePlusSign = false,
  tagDescription = '',
  purchased = false,
}: Props) => {
  const { title = '', productCode, itinerary, destinations, pricing, isAddedToGroupPlan } = activity
  const pictures = picturesOf(activity)
  const duration = durationText(activity.duration)
  const category = useCategory(activity, tagDescription)
  // The code at the top level goes first, then the one inside the itinerary. The heart reflects
  // both marks, but the pill below is passed isWished as false, so a wish shows in the heart
  // alone.
  const { isPlanned, isWished } = useSavedMarks({ ID: productCode ?? itinerary?.productCode ?? '', isAddedToGroupPlan })
  // The screen width is only a first guess. onLayout replaces it with the card's real width, which
  // the pager needs when the card is narrower than the screen.
  const [width, setWidth] = useState(SCREEN_WIDTH)

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.card}>
      <View>
        <PicturePager
          height={PICTURE_HEIGHT}
          marks={pictures.length > 1 ? 'dots' : 'none'}
          marksBottom={normalize(10)}
          onPress={onCardPress && (() => onCardPress())}
          pictures={pictures}
          pressLabel={`Pictures of ${title}`}
          width={width}
        />
        {displayDate ? <DateChip isOnPicture text={displayDate} /> : null}
        <View style={styles.corner}>
          {hidePlusSign ? null : (
            <RoundButton aria-label={`Save ${title} to a trip`} onPress={onPlusPress}>
              <SaveHeart isSaved={purchased || isPlanned || isWished} />
            </RoundButton>
          )}
          {showMore ? <MoreButton aria-label={`More for ${title}`} onPress={onPlusPress} /> : null}
          <SavedPill isPlanned={isPlanned} isWished={false} style={styles.planned} />
        </View>
      </View>
      <Pressable
        disabled={!onCardPress}
        onPress={onCardPress}
        role={onCardPress && 'button'}
        style={({ pressed }) => [styles.texts, pressed && styles.pressed]}
      >
        <Text h6 numberOfLines={2} style={styles.bold}>
          {title}
        </Text>
        <Fact mark={location} text={destinations?.[0]?.destinationName} />
        <Fact mark={clock} text={duration} />
        <Text body_1 style={styles.price}>
          {'From '}
          <Text h4 style={styles.bold}>
            {formatToDollar(pricing?.summary.fromPriceBeforeDiscount)}
          </Text>
          PP
        </Text>
        <View style={styles.foot}>
          <Text numberOfLines={1} style={styles.category}>
            {category.toUpperCase()}
          </Text>
          {purchased ? <Purchased /> : null}
        </View>
      </Pressable>
    </View>
  )
}

/**
 * Draws nothing for a missing or empty text, so an activity without a destination or duration
 * leaves no lone icon behind.
 */
const Fact = ({ mark, text }: { mark: number; text?: string }) =>
  text ? (
    <View style={styles.row}>
      <Image source={mark} style={styles.mark} />
      <Text body_1 numberOfLines={1} style={styles.fact}>
        {text}
      </Text>
    </View>
  ) : null

/**
 * Shared by the card and the lower corners of the text area, whose border would otherwise be cut
 * off by the card's clipping.
 */
const RADIUS = 15

/**
 * The corner lies over the picture. With box-none it takes no touches itself, so a swipe or press
 * between its buttons still reaches the pager, while the buttons work as usual.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: colorPalette.white, borderRadius: RADIUS, overflow: 'hidden' },
  corner: { alignItems: 'center', gap: 4, pointerEvents: 'box-none', position: 'absolute', right: 10, top: 10 },
  planned: { backgroundColor: colorPalette.black[200], height: 22, paddingVertical: 0 },
  pressed: { opacity: 0.75 },
  texts: {
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    borderColor: colorPalette.black[300],
    borderTopWidth: 0,
    borderWidth: 1,
    gap: normalize(6),
    // The card would clip an outer focus ring.
    outlineOffset: -4,
    padding: normalize(14),
  },
  bold: { fontWeight: '700' },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(6) },
  mark: { height: normalize(20), width: normalize(20) },
  fact: { flex: 1 },
  price: { textAlign: 'right' },
  foot: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  category: { color: colorPalette.orange[900], flex: 1, fontSize: normalize(11), fontWeight: '700' },
})
