import moneys from '@assets/marks/moneys.png'
import { StyleSheet, View } from 'react-native'

import { checkoutStyles, RefundAmount } from '@/screens/booking'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { colorPalette } from '@/ui/theme'

import { type BookedActivity, bookedGuide, ticketSummary } from './bookedActivity'
import { Section } from './Section'
import { Fact, TicketFacts } from './TicketFacts'

type Props = {
  ActivityBooking: BookedActivity
  isBookingCancelled: boolean
  isOwnBooking: boolean
  refundAmount?: number
}

export const BookedActivityDetails = ({ ActivityBooking, isBookingCancelled, isOwnBooking, refundAmount }: Props) => {
  const ticket = ticketSummary(ActivityBooking)
  return (
    <Section title={ticket.title}>
      <TicketFacts isOwnBooking={isOwnBooking} ticket={{ ...ticket, languageGuide: bookedGuide(ActivityBooking) }} />
      <Fact picture={moneys}>
        <Text h6 style={checkoutStyles.bold}>
          {formatToDollar(ActivityBooking.Amount)}
        </Text>
      </Fact>
      {isBookingCancelled ? (
        <>
          <View style={styles.rule} />
          <RefundAmount amount={refundAmount} />
        </>
      ) : null}
    </Section>
  )
}

const styles = StyleSheet.create({ rule: { backgroundColor: colorPalette.black[300], height: 1 } })
