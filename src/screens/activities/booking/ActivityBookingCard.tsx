import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import infoCircle from '@assets/marks/infoCircle.png'
import tickCircle from '@assets/marks/tick-circle.png'
import { checkoutStyles } from '@/screens/booking'
import type { ActivityProductDetail } from '@/services/records/activities'
import type { ActivityBookingRequest } from '@/services/records/bookings'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { ticketGuides } from './bookedActivity'
import { Fact, TicketFacts } from './TicketFacts'
import { isFreeCancellation } from './tickets'

type Props = { product: Partial<ActivityProductDetail>; request: Partial<ActivityBookingRequest> }

/** The ticket as it is about to be paid. */
export const ActivityBookingCard = ({ product, request }: Props) => {
  const { title, supplier, cancellationPolicy } = product
  return (
    <View style={[checkoutStyles.section, styles.section]}>
      <Text h5 role="heading" style={checkoutStyles.heading}>
        Your ticket
      </Text>
      <View style={styles.ticket}>
        <Text h6 style={checkoutStyles.bold}>
          {title}
        </Text>
        <TicketFacts guide={ticketGuides(product, request)} product={product} request={request} />
        {isFreeCancellation(cancellationPolicy) ? (
          <Fact picture={tickCircle}>
            <Text h6_1 style={styles.free}>
              Free cancellation available
            </Text>
            <Text body_1 style={checkoutStyles.quiet}>
              {/* Only the usual policy says so; a supplier's own may want days. */}
              {cancellationPolicy?.type === 'CUSTOM'
                ? cancellationPolicy.description
                : 'Up to 24 hours before the start time'}
            </Text>
          </Fact>
        ) : (
          <Text body_1 style={checkoutStyles.quiet}>
            {cancellationPolicy?.description}
          </Text>
        )}
      </View>
      <View style={styles.host}>
        <Text body_1 style={styles.hostText}>{`This experience is hosted by ${supplier?.name || 'a business'}`}</Text>
        <Image accessibilityLabel="" source={infoCircle} style={styles.mark} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: normalize(14) },
  ticket: { borderColor: colorPalette.black[300], borderRadius: 15, borderWidth: 1, gap: normalize(14), padding: normalize(14) },
  free: { color: colorPalette.success[800] },
  host: { alignItems: 'center', flexDirection: 'row', gap: normalize(6) },
  hostText: { flexShrink: 1 },
  mark: { height: normalize(18), width: normalize(18) },
})
