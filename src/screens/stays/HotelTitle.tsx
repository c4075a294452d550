import { StyleSheet, View } from 'react-native'

import type { HotelDetail, HotelResult } from '@/services/records/hotels'
import { Stars, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { GuestRating } from './GuestRating'

export const HotelTitle = ({ detail, item }: { detail?: HotelDetail; item: HotelResult }) => {
  const { PropertyCategory, DisplayName, StarRating = 0 } = detail ?? item
  const stars = Math.ceil(StarRating)
  const { Rating = 0, ReviewsCount = 0 } = item.TripAdvisor ?? {}
  return (
    <View style={styles.card}>
      {PropertyCategory ? (
        <Text body_2 style={styles.category}>
          {PropertyCategory.toUpperCase()}
        </Text>
      ) : null}
      <Text h4 aria-level={1} role="heading" style={styles.name}>
        {DisplayName}
      </Text>
      {stars || Rating ? (
        <View style={styles.ratings}>
          {stars ? (
            <View accessible aria-label={`${stars} stars`} role="img" style={styles.stars}>
              <Stars style={styles.star} times={stars} />
            </View>
          ) : null}
          {Rating ? <GuestRating rating={Rating} reviews={ReviewsCount} /> : null}
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.white,
    gap: normalize(6),
    // Cancels the page's gap between cards.
    marginTop: -normalize(10),
    padding: normalize(16),
  },
  category: { color: colorPalette.black[500], fontWeight: '600', letterSpacing: 0.5 },
  name: { fontWeight: '700' },
  ratings: {
    alignItems: 'center',
    columnGap: normalize(14),
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: normalize(6),
  },
  stars: { flexDirection: 'row', gap: 2 },
  star: { height: 18, width: 18 },
})
