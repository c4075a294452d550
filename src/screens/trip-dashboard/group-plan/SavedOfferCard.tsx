import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import type { TripPlanItem } from '@/services/records/trips'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { PlanCardHead } from './PlanCardHead'
import { Purchased } from './Purchased'

type SavedOffer = Extract<TripPlanItem, { EntityType: 'activity' }>

type Props = {
  item: SavedOffer
  displayDate: string
  purchased: boolean
  onPress: () => void
  /** Absent for those who can do nothing more with it. */
  onMore?: () => void
}

/** An activity of the plan, as it was when it was saved. */
export const SavedOfferCard = ({ item, displayDate, purchased, onPress, onMore }: Props) => {
  const { title, images, pricing } = item.EntityInfo
  return (
    <View style={styles.card}>
      <PlanCardHead displayDate={displayDate} moreLabel={`More for ${title}`} onMore={onMore} />
      <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.body, pressed && styles.pressed]}>
        <Image
          accessibilityLabel=""
          contentFit="cover"
          source={images?.[0]?.variants?.[0]?.url}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text body_2 numberOfLines={1} style={styles.gray}>
            Sightseeing & Tours
          </Text>
          <Text h6 numberOfLines={3} style={styles.bold}>
            {title}
          </Text>
          <Text body_2>
            <Text h5 style={styles.bold}>
              {formatToDollar(pricing?.summary?.fromPrice)}
            </Text>
            {' per person'}
          </Text>
          {purchased ? <Purchased /> : null}
        </View>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 15,
    borderWidth: 1,
    gap: normalize(12),
    padding: normalize(14),
  },
  body: { flexDirection: 'row', gap: normalize(12) },
  pressed: { opacity: 0.75 },
  picture: { backgroundColor: colorPalette.black[200], borderRadius: 10, height: normalize(82), width: normalize(110) },
  texts: { flex: 1, gap: normalize(4) },
  gray: { color: colorPalette.black[500] },
  bold: { fontWeight: '700' },
})
