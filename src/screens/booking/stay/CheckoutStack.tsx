import { StyleSheet, View } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import type { BookingParams } from '@/services/records/routes'
import { getNumberOfNights } from '@/services/utils/dates'
import { getFreeRefundablePolicy } from '@/services/utils/hotelTexts'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

import { AdyenPayButton } from '../AdyenPayButton'
import { BookingNotLoaded } from '../BookingNotLoaded'
import { CheckoutHeader } from '../CheckoutHeader'
import { checkoutStyles } from '../checkoutStyles'
import { PaymentLogos } from '../PaymentLogos'
import { usePayment } from '../usePayment'
import { CancellationTerms } from './CancellationTerms'
import { FreeCancellation } from './FreeCancellation'
import { GuestForms } from './GuestForms'
import { PriceInfo } from './PriceInfo'
import { PrivacySection } from './PrivacySection'
import { Remarks } from './Remarks'
import { StayCard } from './StayCard'
import { StayDays } from './StayDays'
import { cancelPolicyOf, isRefundable, refundWordOf, remarksOf } from './stayTexts'
import { useGuests } from './useGuests'

/** The last look at a stay before it is paid. */
export const CheckoutStack: ScreenOf<BookingParams> = ({ route }) => {
  const { BookingId, currentActiveBookingItem = 1 } = route.params
  const { loading, ...payment } = usePayment(useScreen(), BookingId, 'BookingDetails', { currentActiveBookingItem })
  const { bookingData } = payment
  const stay = bookingData.BookingType === 'HOTEL' ? bookingData : undefined
  const { BookingRequest: request, BookingEntityInfo: hotel = {}, bookingDocuments } = stay ?? {}
  const { CheckInDate, CheckOutDate, Rooms: rooms = [] } = request ?? {}
  const { saveGuests, areComplete, ...forms } = useGuests(BookingId, request?.Rooms)
  const policy = cancelPolicyOf(bookingDocuments)
  const freeUntil = getFreeRefundablePolicy(policy?.Messages)
  const isFree = isRefundable(hotel)

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={2} steps={3} title="Secure Checkout" />
      {request ? (
        <KeyboardScrollView contentContainerStyle={checkoutStyles.content}>
          {isFree && freeUntil ? <FreeCancellation refundWord={refundWordOf(policy)} until={freeUntil} /> : null}
          <StayCard
            checkIn={CheckInDate}
            checkOut={CheckOutDate}
            hotel={hotel}
            roomName={request.RoomName}
            rooms={rooms}
          />
          <PriceInfo
            AdditionalTaxesAndFees={request.PackageRooms[0]?.Price.TaxesAndFees}
            numberOfNights={getNumberOfNights(CheckInDate, CheckOutDate)}
            numberOfRooms={rooms.length || 1}
            // Some packages name their price elsewhere; what is paid is always the booking's own amount.
            Price={{ ...request.Price, FinalPriceWithTax: bookingData.Amount }}
          />
          <PaymentLogos />
          <GuestForms {...forms} />
          <View style={checkoutStyles.section}>
            <Text h4 role="heading" style={checkoutStyles.heading}>
              Important information
            </Text>
            <Remarks sentences={remarksOf(policy)} />
            <StayDays checkIn={CheckInDate} checkOut={CheckOutDate} />
            <View style={checkoutStyles.rule} />
            <PrivacySection />
          </View>
          <View style={checkoutStyles.section}>
            <Text h4 role="heading" style={checkoutStyles.heading}>
              Cancellation policy
            </Text>
            <CancellationTerms freeUntil={freeUntil} isRefundable={isFree} messages={policy?.Messages} />
          </View>
        </KeyboardScrollView>
      ) : (
        <BookingNotLoaded {...loading} />
      )}
      <ScreenFooter isRow>
        <Text style={styles.amount}>{request ? formatToDollar(bookingData.Amount, true) : ''}</Text>
        <AdyenPayButton
          {...payment}
          beforePayTrigger={saveGuests}
          booking={bookingData}
          isLoading={!forms.guests}
          payButtonDisabled={!areComplete}
        />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  amount: { color: colorPalette.navyBlue[900], fontSize: normalize(19), fontWeight: '700' },
})
