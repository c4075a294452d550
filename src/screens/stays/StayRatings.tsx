import { StyleSheet, View } from 'react-native'

import type { HotelResult } from '@/services/records/hotels'
import { isIos } from '@/services/utils/device'
import { Stars } from '@/ui'
import { normalize } from '@/ui/theme'

import { GuestRating } from './GuestRating'

type Props = { hotel: Partial<Pick<HotelResult, 'StarRating' | 'TripAdvisor'>> }

export const StayRatings = ({ hotel: { StarRating = 0, TripAdvisor } }: Props) =>
  StarRating >= 1 || TripAdvisor?.Rating ? (
    <View style={styles.row}>
      {StarRating >= 1 ? (
        <View
          // On Android this would take the stars out of the name of a card that is a button.
          accessible={isIos}
          aria-label={`${Math.floor(StarRating)} stars`}
          role="img"
          style={styles.stars}
        >
          <Stars style={styles.star} times={StarRating} />
        </View>
      ) : null}
      {TripAdvisor?.Rating ? <GuestRating rating={TripAdvisor.Rating} reviews={TripAdvisor.ReviewsCount} /> : null}
    </View>
  ) : null

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    columnGap: normalize(12),
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginVertical: normalize(4),
    rowGap: normalize(6),
  },
  stars: { flexDirection: 'row', gap: 2 },
  star: { height: 16, width: 16 },
})
