import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import {
  AdyenPayButton,
  BookingNotLoaded,
  CheckoutHeader,
  checkoutStyles,
  PaymentLogos,
  PriceFooter,
  usePayment,
} from '@/screens/booking'
import { useUpdateBookingMutation } from '@/services/api/bookingApi'
import { useProfile } from '@/services/contexts/useProfile'
import type { BookingRecord } from '@/services/records/bookings'
import type { BookingParams } from '@/services/records/routes'
import { setCarListDetail } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { FormArea } from '@/ui/forms/FormArea'
import { normalize } from '@/ui/theme'

import { CarsFinePrint } from './CarsFinePrint'
import { billingOf, bookingUpdateOf, changeBilling, driverOf, isValidDriver } from './driver'
import { RenderBillingDetails } from './RenderBillingDetails'
import { RenderDriverFields } from './RenderDriverFields'
import { RentalPrice } from './RentalPrice'

type Payment = Omit<ReturnType<typeof usePayment>, 'loading'>
type CarBooking = Extract<BookingRecord, { BookingType: 'CAR_RENTAL' }>

export const CarMainDriverDetails: ScreenOf<BookingParams> = ({ route: { params } }) => {
  const { BookingId, currentActiveBookingItem = 1 } = params
  const { loading, ...payment } = usePayment(useScreen(), BookingId, 'ConfirmedCarBookingDetails', {
    currentActiveBookingItem,
  })
  const isOneWay = useAppSelector(({ cars }) => cars.carDropOffType === 'DifferentDropOff')
  const { bookingData } = payment
  const booking = bookingData.BookingType === 'CAR_RENTAL' ? (bookingData as CarBooking) : undefined

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader
        currentActiveBookingItem={currentActiveBookingItem}
        step={isOneWay ? 3 : 2}
        steps={isOneWay ? 4 : 3}
        title="Main driver details"
      />
      {booking ? <DriverForm booking={booking} payment={payment} /> : <BookingNotLoaded {...loading} />}
    </View>
  )
}

const DriverForm = ({ booking, payment }: { booking: CarBooking; payment: Payment }) => {
  const { BookingId, BookingRequest: request, BookingEntityInfo: car } = booking
  const dispatch = useAppDispatch()
  const { userProfile } = useProfile()
  const [updateBooking] = useUpdateBookingMutation()
  const [userDetails, setUserDetails] = useState(() => driverOf(request, userProfile))
  const [billingDetails, setBillingDetails] = useState(() => billingOf(request))
  const { Passengers } = car
  const forms = { userDetails, billingDetails, Passengers }

  // The booking's amount is charged, whatever the car's quote says.
  const charged = { ...car, Rate: { ...car.Rate, Basic: booking.Amount, Inclusive: booking.Amount } }

  const saveDriver = () => updateBooking({ bookingId: BookingId, body: bookingUpdateOf(request, forms) }).unwrap()

  const openCarTerms = () => {
    dispatch(setCarListDetail(car))
    openScreen('ExploreStack', { screen: 'CarDetailsAndTermsInfo', params: { activeTabId: 2 } })
  }

  return (
    <>
      <KeyboardScrollView contentContainerStyle={[checkoutStyles.content, styles.forms]}>
        <FormArea isSending={payment.isPreparing} style={styles.forms}>
          <View style={[checkoutStyles.section, styles.section]}>
            <View>
              <Text h4 role="heading" style={checkoutStyles.heading}>
                Main driver details
              </Text>
              <Text body_1 style={checkoutStyles.quiet}>
                {"As they appear on driver's license"}
              </Text>
            </View>
            <RenderDriverFields
              Passengers={Passengers}
              setUserDetails={fields => setUserDetails(details => ({ ...details, ...fields }))}
              userDetails={userDetails}
            />
          </View>
          <View style={[checkoutStyles.section, styles.section]}>
            <Text h4 role="heading" style={checkoutStyles.heading}>
              Billing details
            </Text>
            <RenderBillingDetails
              billingDetails={billingDetails}
              setBillingDetails={fields => setBillingDetails(details => changeBilling(details, fields))}
            />
          </View>
        </FormArea>
        <RentalPrice rateType={request.selectedRateType} rental={charged} withCents />
        <PaymentLogos />
        <CarsFinePrint openCarTerms={openCarTerms} />
      </KeyboardScrollView>
      <PriceFooter price={formatToDollar(booking.Amount, true)}>
        <AdyenPayButton
          {...payment}
          beforePayTrigger={saveDriver}
          booking={booking}
          isLoading={false}
          payButtonDisabled={!isValidDriver(forms)}
        />
      </PriceFooter>
    </>
  )
}

const styles = StyleSheet.create({ forms: { gap: normalize(12) }, section: { gap: normalize(20) } })
