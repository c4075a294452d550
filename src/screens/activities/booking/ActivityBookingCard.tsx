import infoCircle from '@assets/marks/infoCircle.png'
import tickCircle from '@assets/marks/tick-circle.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { useClockValue } from '@/platform/useClockValue'
import { checkoutStyles } from '@/screens/booking'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { type BookedActivity, ticketSummary } from './bookedActivity'
import { Section } from './Section'
import { Fact, TicketFacts } from './TicketFacts'
import { isFreeCancellation } from './tickets'

export const ActivityBookingCard = ({ ActivityBooking }: { ActivityBooking: BookedActivity }) => {
  const ticket = ticketSummary(ActivityBooking)
  const { BookingEntityInfo: product, BookingRequest: request } = ActivityBooking
  const isFreeCancellationAvailableUpto24Hours = useClockValue(() =>
    isFreeCancellation(product?.cancellationPolicy, request?.selectedActivityDate ?? ''),
  )
  return (
    <Section title="Your ticket">
      <View style={styles.ticket}>
        <Text h6 style={checkoutStyles.bold}>
          {ticket.title}
        </Text>
        <TicketFacts ticket={ticket} />
        {isFreeCancellationAvailableUpto24Hours ? (
          <Fact picture={tickCircle}>
            <Text h6_1 style={styles.free}>
              Free cancellation available
            </Text>
            <Text body_1 style={checkoutStyles.quiet}>
              {/* 24 hours apply to the STANDARD policy only; a CUSTOM one can require days. */}
              {ticket.isOwnPolicy ? ticket.cancellationPolicyDescription : 'Up to 24 hours before the start time'}
            </Text>
          </Fact>
        ) : (
          <Text body_1 style={checkoutStyles.quiet}>
            {ticket.cancellationPolicyDescription}
          </Text>
        )}
      </View>
      <View style={styles.host}>
        <Text body_1 style={styles.hostText}>{`This experience is hosted by ${ticket.supplierName}`}</Text>
        <Image source={infoCircle} style={styles.mark} />
      </View>
    </Section>
  )
}

const styles = StyleSheet.create({
  ticket: {
    borderColor: colorPalette.black[300],
    borderRadius: 15,
    borderWidth: 1,
    gap: normalize(14),
    padding: normalize(14),
  },
  free: { color: colorPalette.success[800] },
  host: { alignItems: 'center', flexDirection: 'row', gap: normalize(6) },
  hostText: { flexShrink: 1 },
  mark: { height: normalize(18), width: normalize(18) },
})
