import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import type { TripPlanItem } from '@/services/records/trips'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { PlanCardHead } from './PlanCardHead'
import { Purchased } from './Purchased'

type SavedOffer = Extract<TripPlanItem, { EntityType: 'activity' | 'car' }>

type Props = {
  item: SavedOffer
  displayDate: string
  purchased: boolean
  onPress: () => void
  /** Absent for those who can do nothing more with it. */
  onMore?: () => void
}

const textsOf = (item: SavedOffer) => {
  if (item.EntityType === 'activity') {
    const { title, images, pricing } = item.EntityInfo
    return {
      kind: 'Sightseeing & Tours',
      name: title,
      picture: images?.[0]?.variants?.[0]?.url,
      price: formatToDollar(pricing?.summary?.fromPrice),
      per: 'per person',
    }
  }
  const { Class, Name, Logo, Rates } = item.EntityInfo
  return { kind: Class, name: Name, picture: Logo, price: formatToDollar(Rates?.[0]?.Price), per: 'per day' }
}

/** An activity or a car of the plan, as it was when it was saved. */
export const SavedOfferCard = ({ item, displayDate, purchased, onPress, onMore }: Props) => {
  const { kind, name, picture, price, per } = textsOf(item)
  return (
    <View style={styles.card}>
      <PlanCardHead displayDate={displayDate} moreLabel={`More for ${name}`} onMore={onMore} />
      <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.body, pressed && styles.pressed]}>
        <Image
          accessibilityLabel=""
          contentFit={item.EntityType === 'car' ? 'contain' : 'cover'}
          source={picture}
          style={[styles.picture, item.EntityType === 'activity' && styles.ground]}
        />
        <View style={styles.texts}>
          <Text body_2 numberOfLines={1} style={styles.gray}>
            {kind}
          </Text>
          <Text h6 numberOfLines={3} style={styles.bold}>
            {name}
          </Text>
          <Text body_2>
            <Text h5 style={styles.bold}>
              {price}
            </Text>
            {` ${per}`}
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
  picture: { borderRadius: 10, height: normalize(82), width: normalize(110) },
  ground: { backgroundColor: colorPalette.black[200] },
  texts: { flex: 1, gap: normalize(4) },
  gray: { color: colorPalette.black[500] },
  bold: { fontWeight: '700' },
})
