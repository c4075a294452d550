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
import type { CarSearchRequest } from '@/services/records/cars'
import type { BookingParams } from '@/services/records/routes'
import { setCarListDetail } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { isOneWay } from '../carOffers'
import { CarsFinePrint } from './CarsFinePrint'
import { bookingUpdateOf, driverOf, isValidDriver, noBilling } from './driver'
import { RenderBillingDetails } from './RenderBillingDetails'
import { RenderDriverFields } from './RenderDriverFields'
import { RentalPrice } from './RentalPrice'

type Payment = Omit<ReturnType<typeof usePayment>, 'loading'>
type CarBooking = Extract<BookingRecord, { BookingType: 'CAR_RENTAL' }>

/** Asks who drives a booked car, and takes its payment. */
export const CarMainDriverDetails: ScreenOf<BookingParams> = ({ route: { params } }) => {
  const { BookingId, currentActiveBookingItem = 1 } = params
  const { loading, ...payment } = usePayment(useScreen(), BookingId, 'ConfirmedCarBookingDetails', {
    currentActiveBookingItem,
  })
  // The form is filled in from it once, so it has to be there by then.
  useProfile()
  const isOtherPlace = useAppSelector(({ cars }) => cars.carDropOffType === 'DifferentDropOff')
  const { bookingData } = payment
  const booking = bookingData.BookingType === 'CAR_RENTAL' ? (bookingData as CarBooking) : undefined
  const hasFeeStep = isOtherPlace || (booking !== undefined && isOneWay(booking.BookingEntityInfo))

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader
        currentActiveBookingItem={currentActiveBookingItem}
        step={hasFeeStep ? 3 : 2}
        steps={hasFeeStep ? 4 : 3}
        title="Main driver details"
      />
      {booking ? <DriverForm booking={booking} payment={payment} /> : <BookingNotLoaded {...loading} />}
    </View>
  )
}

const ageOf = ({ searchCar }: CarSearchRequest) => searchCar.Age

const DriverForm = ({ booking, payment }: { booking: CarBooking; payment: Payment }) => {
  const { BookingId, BookingRequest: request, BookingEntityInfo: car } = booking
  const dispatch = useAppDispatch()
  const { userProfile } = useProfile()
  const [updateBooking] = useUpdateBookingMutation()
  const searchedAge = ageOf(request.carSearchRequest)
  const [userDetails, setUserDetails] = useState(() => driverOf(userProfile, searchedAge))
  const [billingDetails, setBillingDetails] = useState(noBilling)
  const { Passengers } = car

  const saveDriver = () =>
    updateBooking({ bookingId: BookingId, body: bookingUpdateOf(request, { userDetails, billingDetails }) }).unwrap()

  const openCarTerms = () => {
    dispatch(setCarListDetail(car))
    openScreen('ExploreStack', { screen: 'CarDetailsAndTermsInfo', params: { activeTabId: 2 } })
  }

  return (
    <>
      <KeyboardScrollView contentContainerStyle={checkoutStyles.content}>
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
            searchedAge={searchedAge}
            setUserDetails={setUserDetails}
            userDetails={userDetails}
          />
        </View>
        <View style={[checkoutStyles.section, styles.section]}>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            Billing details
          </Text>
          <RenderBillingDetails billingDetails={billingDetails} setBillingDetails={setBillingDetails} />
        </View>
        <RentalPrice rateType={request.selectedRateType} rental={car} withCents />
        <PaymentLogos />
        <CarsFinePrint openCarTerms={openCarTerms} />
      </KeyboardScrollView>
      <PriceFooter price={formatToDollar(booking.Amount, true)}>
        <AdyenPayButton
          {...payment}
          beforePayTrigger={saveDriver}
          booking={booking}
          isLoading={false}
          payButtonDisabled={!isValidDriver({ userDetails, billingDetails, Passengers, searchedAge })}
        />
      </PriceFooter>
    </>
  )
}

const styles = StyleSheet.create({ section: { gap: normalize(20) } })
