import { StyleSheet, View } from 'react-native'

import type { PassengerPricingSegment } from '@/services/records/flights'
import { amountWithoutTax, formatToDollar, getFlightPassengerPricingSummary } from '@/services/utils/prices'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  request: Parameters<typeof getFlightPassengerPricingSummary>[0]
  segments: PassengerPricingSegment[] | undefined
  total: number | undefined
}

const Line = ({ name, amount, isBold }: { name: string; amount: number; isBold?: boolean }) => (
  <View style={styles.line}>
    <Text body_1 style={[styles.name, isBold ? styles.bold : styles.quiet]}>
      {name}
    </Text>
    <Text body_1 style={isBold ? styles.bold : styles.quiet}>
      {formatToDollar(amount)}
    </Text>
  </View>
)

export const FlightPrices = ({ request, segments, total }: Props) => (
  <View style={styles.prices}>
    {getFlightPassengerPricingSummary(request, segments).map(({ name, price, tax }) => (
      <View key={name} style={styles.traveler}>
        <Line amount={price} isBold name={name} />
        <Line amount={amountWithoutTax(price, tax)} name="Flight fare" />
        <Line amount={tax} name="Taxes and fees" />
      </View>
    ))}
    <View style={styles.line}>
      <View style={styles.name}>
        <Text h6 style={styles.bold}>
          Total price
        </Text>
        <Text body_2 style={styles.quiet}>
          includes taxes and fees
        </Text>
      </View>
      <Text h6 style={styles.bold}>
        {formatToDollar(total)}
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  prices: { gap: normalize(16) },
  traveler: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    gap: normalize(6),
    paddingBottom: normalize(16),
  },
  line: { flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  name: { flex: 1 },
  bold: { fontWeight: '700' },
  quiet: { color: colorPalette.black[500] },
})
