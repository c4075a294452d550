import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { WishlistItem } from '@/services/records/trips'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { Thumb } from '../shared/Thumb'

export const TopChoice = ({ item, isVoted }: { item: WishlistItem; isVoted: boolean }) => {
  const { EntityInfo: stay, VoteCounts } = item
  return (
    <View>
      <View style={styles.heading}>
        <Icon color={colorPalette.yellow[900]} name="HeartFilled" size={normalize(22)} style={styles.left} />
        <Text h5 role="heading" style={styles.bold}>
          Current Top Choice
        </Text>
        <Icon color={colorPalette.yellow[900]} name="HeartFilled" size={normalize(22)} style={styles.right} />
      </View>
      <View style={styles.card}>
        <Image contentFit="cover" source={stay.DefaultImage?.FullSize} style={styles.picture} />
        <View style={styles.texts}>
          <Text h6 numberOfLines={2} style={styles.bold}>
            {stay.DisplayName}
          </Text>
          <Text body_2 numberOfLines={1}>
            {stay.CityName}
          </Text>
          {isVoted ? (
            <Text body_2 style={styles.voted}>
              You voted!
            </Text>
          ) : null}
        </View>
        <View style={styles.counts}>
          {[VoteCounts.totalLikes ?? 0, VoteCounts.totalDislikes ?? 0].map((count, index) => (
            <View
              key={index}
              accessible
              aria-label={`${count} ${index ? 'against it' : 'for it'}`}
              role="img"
              style={styles.count}
            >
              <Thumb color={index ? 'gray' : 'yellow'} isDown={index === 1} size={normalize(20)} />
              <Text body_1 style={styles.bold}>
                {count}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', flexDirection: 'row', gap: normalize(10), justifyContent: 'center' },
  left: { transform: [{ rotate: '-30deg' }] },
  right: { transform: [{ rotate: '30deg' }] },
  bold: { fontWeight: '700' },
  card: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: 15,
    boxShadow: '0 4px 14px rgba(2, 29, 73, 0.12)',
    flexDirection: 'row',
    gap: normalize(12),
    marginTop: normalize(12),
    padding: normalize(12),
  },
  picture: {
    backgroundColor: colorPalette.black[200],
    borderRadius: 10,
    height: normalize(64),
    width: normalize(64),
  },
  texts: { flex: 1, gap: normalize(2) },
  voted: { color: colorPalette.success[900], fontWeight: '700' },
  counts: { gap: normalize(8) },
  count: { alignItems: 'center', flexDirection: 'row', gap: normalize(6) },
})
