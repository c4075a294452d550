import { StyleSheet, View } from 'react-native'

import type { FareOption, TripType } from '@/services/records/flights'
import { formatToDollar } from '@/services/utils/prices'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { FareFeatures } from './FlightFeatures'

type Props = {
  item: FareOption
  totalTravelers?: number
  tripType: TripType
  onSelect: () => void
  /** Any fare is being revalidated. */
  isLoading: boolean
}

const tripWords: Partial<Record<TripType, string>> = { RoundTrip: 'roundtrip', OneWay: 'oneway' }

export const FareCard = ({ item, totalTravelers = 1, tripType, onSelect, isLoading }: Props) => {
  const total = item.pricingInfo.totalFare
  const perTraveler = total > 0 && totalTravelers > 1 ? total / totalTravelers : total
  return (
    <View style={styles.card}>
      <View>
        <Text h2 style={styles.bold}>
          {formatToDollar(total)}
        </Text>
        <Text body_1 style={styles.quiet}>
          {`${formatToDollar(perTraveler)} ${tripWords[tripType] ?? ''} for 1 traveler\n*price not guaranteed until time of purchase`}
        </Text>
      </View>
      <View>
        <Text h5 role="heading" style={styles.bold}>
          {item.brand.name}
        </Text>
        <Text body_1 style={styles.quiet}>{`${item.classType.name} Class`}</Text>
      </View>
      <View style={styles.features}>
        <FareFeatures fare={item} />
      </View>
      <Button
        aria-label={`Select ${item.brand.name}`}
        disabled={isLoading}
        fullWidth
        loader={isLoading}
        onPress={onSelect}
        text="Select"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 15,
    borderWidth: 1,
    // All cards take the height of the tallest.
    flexGrow: 1,
    gap: normalize(16),
    marginRight: normalize(12),
    padding: normalize(16),
  },
  bold: { fontWeight: '700' },
  quiet: { color: colorPalette.black[500] },
  features: { flexGrow: 1 },
})
