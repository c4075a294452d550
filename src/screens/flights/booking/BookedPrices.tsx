import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { FlightBookingRequest } from '@/services/records/bookings'
import type { FlightRevalidateResult } from '@/services/records/flights'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { FlightPrices } from './FlightPrices'

type Props = { flight: FlightRevalidateResult; request: FlightBookingRequest; total: number }

export const BookedPrices = ({ flight, ...prices }: Props) => (
  <View style={[checkoutStyles.section, styles.prices]}>
    <Text h4 role="heading" style={checkoutStyles.heading}>
      Pricing and payment
    </Text>
    <FlightPrices {...prices} segments={flight.passengerPricingSegments} />
  </View>
)

const styles = StyleSheet.create({ prices: { gap: normalize(16) } })
