import { StyleSheet, View } from 'react-native'

import moneys from '@assets/marks/moneys.png'
import { checkoutStyles, RefundAmount } from '@/screens/booking'
import type { ActivityProductDetail } from '@/services/records/activities'
import type { ActivityBookingRequest } from '@/services/records/bookings'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { bookedGuide } from './bookedActivity'
import { Fact, TicketFacts } from './TicketFacts'

type Props = {
  product: Partial<ActivityProductDetail>
  request: Partial<ActivityBookingRequest>
  amount?: number
  isBookingCancelled: boolean
  refundAmount?: number
}

/** What was booked, and what it has cost. */
export const BookedActivityDetails = ({ product, request, amount, isBookingCancelled, refundAmount }: Props) => (
  <View style={[checkoutStyles.section, styles.section]}>
    <Text h5 role="heading" style={checkoutStyles.bold}>
      {product.title}
    </Text>
    <TicketFacts guide={bookedGuide(product, request)} product={product} request={request} />
    <Fact picture={moneys}>
      <Text h6 style={checkoutStyles.bold}>
        {formatToDollar(amount)}
      </Text>
    </Fact>
    {isBookingCancelled ? (
      <>
        <View style={styles.rule} />
        <RefundAmount amount={refundAmount} />
      </>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  section: { gap: normalize(14) },
  rule: { backgroundColor: colorPalette.black[300], height: 1 },
})
