import { Image } from 'expo-image'
import { type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native'

import { DashboardTab } from '@/services/records/routes'
import type { EntityType, TripPlanItem, WishlistItem } from '@/services/records/trips'
import { offerOf } from '@/services/utils/offers'
import { truncateText } from '@/services/utils/texts'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { KindBadge } from './KindBadge'
import { useOpenOffer } from './useOpenOffer'

type SavedItem = WishlistItem | TripPlanItem

type Props = {
  userTripList: SavedItem[]
  /** With it, a press on a stay opens the wishlist; without it, the offer's details. */
  setActiveTabId?: (tab: number) => void
}

const SHOWN = 2
const LONGEST_NAME = 28

export const SavedTripsView = ({ userTripList, setActiveTabId }: Props) => {
  const { openOffer, openStay } = useOpenOffer()
  const more = userTripList.length - SHOWN

  const handleCardPress = (item: SavedItem) => {
    if (setActiveTabId) {
      if (item.EntityType === 'stays') setActiveTabId(DashboardTab.GroupPlan)
    } else if (item.EntityType === 'stays') openStay(item.EntityInfo)
    else if (item.EntityType === 'activity') openOffer({ screen: 'ActivityDetails', params: { item: item.EntityInfo } })
    else if (item.EntityType === 'car') openOffer({ screen: 'CarDetails', params: { item: item.EntityInfo } })
  }

  return (
    <View style={styles.strip}>
      {userTripList.slice(0, SHOWN).map((item, index) => {
        const { name, picture } = offerOf(item)
        const card = <Card imgSrc={picture} name={truncateText(name, LONGEST_NAME)} type={item.EntityType} />
        // Flights have no details screen.
        return item.EntityType === 'flight' ? (
          <View key={index} style={styles.item}>
            {card}
          </View>
        ) : (
          <Pressable
            key={index}
            aria-label={name}
            onPress={() => handleCardPress(item)}
            role="button"
            style={({ pressed }) => [styles.item, pressed && styles.pressed]}
          >
            {card}
          </Pressable>
        )
      })}
      {more > 0 ? (
        <View accessible aria-label={`${more} more`} role="img" style={styles.more}>
          <Text style={styles.moreText}>{`+${more}`}</Text>
        </View>
      ) : null}
    </View>
  )
}

const Card = ({ type, name, imgSrc }: { type: EntityType; name: string; imgSrc?: ImageSourcePropType | string }) => (
  <>
    <Image contentFit={type === 'car' ? 'contain' : 'cover'} source={imgSrc} style={styles.picture} />
    <View style={styles.badge}>
      <KindBadge size={normalize(32)} type={type} />
    </View>
    <Text body_2 numberOfLines={2} style={styles.name}>
      {name}
    </Text>
  </>
)

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: normalize(16) },
  item: { flexShrink: 1, width: normalize(112) },
  pressed: { opacity: 0.8 },
  picture: {
    aspectRatio: 1,
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 10,
    borderWidth: 1,
    width: '100%',
  },
  badge: { left: normalize(-6), position: 'absolute', top: normalize(-6) },
  name: { fontWeight: '700', marginTop: normalize(6) },
  // Shrinks with the pictures to keep their height.
  more: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    aspectRatio: 78 / 112,
    borderColor: colorPalette.black[300],
    borderRadius: 10,
    borderWidth: 1,
    flexShrink: 1,
    justifyContent: 'center',
    width: normalize(78),
  },
  moreText: { color: colorPalette.black[400], fontSize: normalize(24) },
})
