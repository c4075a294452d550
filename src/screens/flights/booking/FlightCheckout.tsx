import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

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
import type { BookingParams } from '@/services/records/routes'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { showPriceChange } from '../flightAlerts'
import { BookedContact } from './BookedContact'
import { BookedLegs } from './BookedLegs'
import { BookedPrices } from './BookedPrices'
import { BookedTravelers } from './BookedTravelers'
import { FinePrint } from './FinePrint'
import type { FlightTravelersParams } from './FlightTravelerDetails'
import { SeatsNote } from './SeatsNote'

/** Shows the stored booking, since its amount is charged. */
export const FlightCheckout: ScreenOf<BookingParams & FlightTravelersParams> = ({ route }) => {
  const { BookingId, currentActiveBookingItem = 1, selectedFare } = route.params
  const { loading, ...payment } = usePayment(useScreen(), BookingId, 'FlightBookingConfirmed', {
    currentActiveBookingItem,
    selectedFare,
  })
  const { bookingData } = payment
  const booking = bookingData.BookingType === 'FLIGHT' ? bookingData : undefined
  const { BookingRequest: request, BookingEntityInfo: flight, Amount: total } = booking ?? {}
  const travelers = request?.passengers?.length ?? 0
  const quoted = flight?.pricingInfo.totalFare

  useEffect(() => {
    if (quoted !== undefined) showPriceChange(quoted, total)
  }, [quoted, total])

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={3} steps={4} title="Secure Checkout" />
      {request && flight ? (
        <>
          <ScrollView contentContainerStyle={[checkoutStyles.content, styles.content]}>
            <View style={checkoutStyles.section}>
              <Text h4 role="heading" style={[checkoutStyles.heading, styles.heading]}>
                Review your final selections and pay
              </Text>
              <BookedLegs
                cabinType={request.cabinType}
                datePattern="EEE, MMM dd yyyy"
                legs={flight.flightsOptions.legs}
                linkText="See details"
                numberOfTravellers={travelers}
              />
            </View>
            <BookedTravelers {...request} />
            <BookedContact {...request} />
            <View style={checkoutStyles.section}>
              <SeatsNote />
            </View>
            <BookedPrices flight={flight} request={request} total={total ?? 0} />
            <PaymentLogos />
            <FinePrint />
          </ScrollView>
          <PriceFooter below={`${travelers} travellers`} price={formatToDollar(total)}>
            <AdyenPayButton {...payment} booking={bookingData} isCardPayment />
          </PriceFooter>
        </>
      ) : (
        <BookingNotLoaded {...loading} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ content: { paddingBottom: 60 }, heading: { marginBottom: normalize(16) } })
