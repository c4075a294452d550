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

import { ActivityBookingCard } from './ActivityBookingCard'
import { ActivityFinePrint } from './ActivityFinePrint'
import { ActivityMeetingAndPickup } from './ActivityMeetingAndPickup'
import { Section } from './Section'

export const ActivitiesPayment: ScreenOf<BookingParams> = ({ route }) => {
  const { BookingId, currentActiveBookingItem = 1 } = route.params
  const { loading, ...payment } = usePayment(useScreen(), BookingId, 'ActivitiesBookingConfirmed', {
    currentActiveBookingItem,
  })
  const { bookingData } = payment
  const booking = bookingData.BookingType === 'ACTIVITY' ? bookingData : undefined
  const { perBookingQuestions, specialRequirement } = booking?.BookingRequest ?? {}
  const price = formatToDollar(booking?.Amount, true)

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={4} steps={5} title="Payment" />
      {booking ? (
        <>
          <ScrollView contentContainerStyle={checkoutStyles.content}>
            <PaymentLogos />
            <Section title="Total price">
              <View>
                <Text h4 style={checkoutStyles.bold}>
                  {price}
                </Text>
                <Text body_1 style={checkoutStyles.quiet}>
                  Includes taxes and fees
                </Text>
              </View>
            </Section>
            <ActivityBookingCard ActivityBooking={booking} />
            <ActivityMeetingAndPickup
              bookingQuestions={perBookingQuestions}
              logistics={booking.BookingEntityInfo?.logistics}
            />
            {specialRequirement ? (
              <Section title="Special Requirements">
                <Text h6_1>{specialRequirement}</Text>
              </Section>
            ) : null}
            <ActivityFinePrint />
          </ScrollView>
          <PriceFooter below="Includes taxes and fees" price={price}>
            <AdyenPayButton {...payment} booking={booking} payButtonDisabled={!booking.Amount} />
          </PriceFooter>
        </>
      ) : loading.error ? (
        <BookingNotLoaded {...loading} />
      ) : (
        <View style={styles.loading}>
          <Text h6>Loading...</Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ loading: { alignItems: 'center', flex: 1, justifyContent: 'center' } })
