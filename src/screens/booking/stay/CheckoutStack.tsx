import { View } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import type { HotelBookingRequest } from '@/services/records/bookings'
import type { BookingParams } from '@/services/records/routes'
import { getNumberOfNights } from '@/services/utils/dates'
import { getFreeRefundablePolicy } from '@/services/utils/hotelTexts'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { FormArea } from '@/ui/forms/FormArea'

import { BookingNotLoaded } from '../BookingNotLoaded'
import { CheckoutHeader } from '../CheckoutHeader'
import { checkoutStyles } from '../checkoutStyles'
import { PaymentLogos } from '../PaymentLogos'
import { PriceFooter } from '../PriceFooter'
import { AdyenPayButton } from '../payment/AdyenPayButton'
import type { BookingData } from '../payment/paymentRequest'
import { usePayment } from '../payment/usePayment'
import { CancellationTerms } from './CancellationTerms'
import { FreeCancellation } from './FreeCancellation'
import { feesOfRooms } from './feesOfRooms'
import { GuestForms } from './GuestForms'
import { PriceInfo } from './PriceInfo'
import { PrivacySection } from './PrivacySection'
import { Remarks } from './Remarks'
import { StayCard } from './StayCard'
import { StayDays } from './StayDays'
import { cancelPolicyOf, isRefundable, refundWordOf, remarksOf } from './stayTexts'
import { useGuests } from './useGuests'

export const CheckoutStack: ScreenOf<BookingParams> = ({ route }) => {
  const { BookingId, currentActiveBookingItem = 1 } = route.params
  const { loading, ...payment } = usePayment(useScreen(), BookingId, 'BookingDetails', { currentActiveBookingItem })
  const { bookingData } = payment
  const stay = bookingData.BookingType === 'HOTEL' ? bookingData : undefined
  const request = stay?.BookingRequest
  const { saveGuests, isComplete, ...forms } = useGuests(BookingId, request?.Rooms, stay?.travelers)

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={2} steps={3} title="Secure Checkout" />
      {stay && request ? (
        <KeyboardScrollView contentContainerStyle={checkoutStyles.content}>
          <StayOffer request={request} stay={stay} />
          <FormArea isSending={payment.isPreparing}>
            <GuestForms {...forms} />
          </FormArea>
          <StayTerms request={request} stay={stay} />
        </KeyboardScrollView>
      ) : (
        <BookingNotLoaded {...loading} />
      )}
      <PriceFooter price={request ? formatToDollar(bookingData.Amount, true) : ''}>
        <AdyenPayButton
          {...payment}
          beforePayTrigger={saveGuests}
          booking={bookingData}
          isLoading={!forms.guests?.length}
          payButtonDisabled={!isComplete}
        />
      </PriceFooter>
    </View>
  )
}

type StayProps = { stay: Extract<BookingData, { BookingType?: 'HOTEL' }>; request: HotelBookingRequest }

const StayOffer = ({ stay, request }: StayProps) => {
  const { Amount, BookingEntityInfo: hotel = {}, bookingDocuments } = stay
  const { CheckInDate, CheckOutDate, Rooms: rooms = [] } = request
  const policy = cancelPolicyOf(bookingDocuments)
  const freeUntil = getFreeRefundablePolicy(policy?.Messages)
  return (
    <>
      {isRefundable(hotel) && freeUntil ? (
        <FreeCancellation refundWord={refundWordOf(policy)} until={freeUntil} />
      ) : null}
      <StayCard checkIn={CheckInDate} checkOut={CheckOutDate} hotel={hotel} roomName={request.RoomName} rooms={rooms} />
      <PriceInfo
        AdditionalTaxesAndFees={feesOfRooms(request.PackageRooms)}
        numberOfNights={getNumberOfNights(CheckInDate, CheckOutDate)}
        numberOfRooms={rooms.length || 1}
        // Some packages have their price in another field; the booking's own amount is charged.
        Price={{ ...request.Price, FinalPriceWithTax: Amount }}
      />
      <PaymentLogos />
    </>
  )
}

const StayTerms = ({ stay, request: { CheckInDate, CheckOutDate } }: StayProps) => {
  const policy = cancelPolicyOf(stay.bookingDocuments)
  return (
    <>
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
        <CancellationTerms
          freeUntil={getFreeRefundablePolicy(policy?.Messages)}
          isRefundable={isRefundable(stay.BookingEntityInfo)}
          messages={policy?.Messages}
        />
      </View>
    </>
  )
}
