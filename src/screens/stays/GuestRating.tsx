import { StyleSheet, View } from 'react-native'

import { getReviewTextforhotels } from '@/services/utils/hotelTexts'
import { formatNumber } from '@/services/utils/prices'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { rating?: number; reviews?: number }

/** Shows "4.5", "Excellent" and "1,234 reviews". */
export const GuestRating = ({ rating = 0, reviews = 0 }: Props) => (
  <View style={styles.row}>
    <View style={styles.badge}>
      <Text body_2 style={styles.number}>
        {rating.toFixed(1)}
      </Text>
      <View style={styles.pointer} />
    </View>
    <View>
      <Text body_2 style={styles.word}>
        {getReviewTextforhotels(rating)}
      </Text>
      <Text body_3 style={styles.count}>{`${formatNumber(reviews)} reviews`}</Text>
    </View>
  </View>
)

const BLUE = 'rgb(79, 151, 213)'

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(6) },
  badge: {
    alignItems: 'center',
    backgroundColor: BLUE,
    borderRadius: 6,
    justifyContent: 'center',
    minWidth: normalize(30),
    paddingHorizontal: normalize(5),
    paddingVertical: normalize(5),
  },
  pointer: {
    borderColor: 'transparent',
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderTopColor: BLUE,
    borderTopWidth: 4,
    bottom: -4,
    height: 0,
    position: 'absolute',
    width: 0,
  },
  number: { color: colorPalette.white, fontWeight: '700' },
  word: { fontWeight: '700' },
  count: { color: colorPalette.black[500] },
})
