import tick from '@assets/marks/TickGreen.png'
import { Image, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { getFreeRefundablePolicy } from '@/services/utils/hotelTexts'
import { formatToDollar } from '@/services/utils/prices'
import { counted } from '@/services/utils/texts'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { RefundAmount } from '../RefundAmount'
import type { BookingDetailsRecord } from '../useBookingPoll'
import { RenderTravelers } from './RenderTravelers'
import { cancelPolicyOf, isRefundable, NON_REFUNDABLE } from './stayTexts'

type Props = {
  stay: Extract<BookingDetailsRecord, { BookingType: 'HOTEL' }>
  isOwnBooking: boolean
  /** Only of a cancelled booking. */
  refundAmount?: number
}

export const BookedRooms = ({ stay, isOwnBooking, refundAmount }: Props) => {
  const { BookingRequest: request, BookingEntityInfo: hotel } = stay
  const rooms = request.Rooms ?? []
  // Other travellers of the trip don't receive the documents.
  const messages = cancelPolicyOf(stay.bookingDocuments)?.Messages ?? []
  return (
    <>
      <View style={[checkoutStyles.section, styles.blocks]}>
        <View style={styles.texts}>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            {isOwnBooking
              ? `You booked ${rooms.length > 1 ? `${rooms.length} rooms` : 'room'}`
              : counted(rooms.length || 1, 'room')}
          </Text>
          <Text h6 style={checkoutStyles.bold}>
            {request.RoomName}
          </Text>
        </View>
        <RenderTravelers rooms={request.Rooms} travelers={stay.BookingTravelers} />
        <Text
          h6
          onPress={() =>
            openScreen('ExploreStack', {
              screen: 'RoomInformation',
              params: {
                roomInfo: hotel.roomPackage,
                hotelDisplayName: hotel.DisplayName,
                checkInInstructions: [],
                showPricesWithTax: false,
                showReserve: false,
              },
            })
          }
          role="link"
          style={styles.link}
        >
          View room details
        </Text>
        <View style={styles.price}>
          <View style={styles.texts}>
            <Text h5 style={checkoutStyles.bold}>
              Total price
            </Text>
            <Text body_1 style={checkoutStyles.quiet}>
              Includes taxes and fees
            </Text>
          </View>
          <Text h5 style={checkoutStyles.bold}>
            {formatToDollar(stay.Amount)}
          </Text>
        </View>
        {refundAmount === undefined ? null : <RefundAmount amount={refundAmount} />}
      </View>

      <View style={[checkoutStyles.section, styles.texts]}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Cancellation policy
        </Text>
        {isRefundable(hotel) ? (
          <>
            {getFreeRefundablePolicy(messages) ? (
              <View style={styles.free}>
                <Image source={tick} style={styles.mark} />
                <Text h6 style={checkoutStyles.refund}>
                  Free Cancellation
                </Text>
              </View>
            ) : null}
            {messages.map((message, index) => (
              <Text h6_1 key={index}>{`* ${message}`}</Text>
            ))}
          </>
        ) : (
          <Text h6_1>{NON_REFUNDABLE}</Text>
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  blocks: { gap: normalize(16) },
  texts: { flex: 1, gap: normalize(6) },
  mark: { height: normalize(24), width: normalize(24) },
  link: { alignSelf: 'flex-start', color: colorPalette.cyan[900], fontWeight: '700' },
  free: { alignItems: 'center', flexDirection: 'row', gap: normalize(8) },
  price: { flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
})
