import { ScrollView, StyleSheet, View } from 'react-native'

import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { AdyenPayButton, CheckoutHeader, checkoutStyles, PaymentLogos, PriceFooter, usePayment } from '@/screens/booking'
import type { BookingParams } from '@/services/records/routes'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { normalize } from '@/ui/theme'

import { ActivityBookingCard } from './ActivityBookingCard'
import { ActivityFinePrint } from './ActivityFinePrint'
import { ActivityMeetingAndPickup } from './ActivityMeetingAndPickup'

/** The last look at an activity before it is paid. */
export const ActivitiesPayment: ScreenOf<BookingParams> = ({ route }) => {
  const { BookingId, currentActiveBookingItem = 1 } = route.params
  const { loading, ...payment } = usePayment(useScreen(), BookingId, 'ActivitiesBookingConfirmed', {
    currentActiveBookingItem,
  })
  const { bookingData } = payment
  const booking = bookingData.BookingType === 'ACTIVITY' ? bookingData : undefined
  const { BookingRequest: request, BookingEntityInfo: product } = booking ?? {}
  const price = booking ? formatToDollar(bookingData.Amount, true) : ''

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={4} steps={5} title="Payment" />
      {request && product ? (
        <ScrollView contentContainerStyle={checkoutStyles.content}>
          <PaymentLogos />
          <View style={[checkoutStyles.section, styles.section]}>
            <Text h5 role="heading" style={checkoutStyles.heading}>
              Total price
            </Text>
            <Text h4 style={checkoutStyles.bold}>
              {price}
            </Text>
            <Text body_1 style={checkoutStyles.quiet}>
              Includes taxes and fees
            </Text>
          </View>
          <ActivityBookingCard product={product} request={request} />
          <View style={[checkoutStyles.section, styles.section]}>
            <Text h5 role="heading" style={checkoutStyles.heading}>
              Meeting and pickup details
            </Text>
            <ActivityMeetingAndPickup bookingQuestions={request.perBookingQuestions} logistics={product.logistics} />
          </View>
          {request.specialRequirement ? (
            <View style={[checkoutStyles.section, styles.section]}>
              <Text h5 role="heading" style={checkoutStyles.heading}>
                Special Requirements
              </Text>
              <Text h6_1>{request.specialRequirement}</Text>
            </View>
          ) : null}
          <ActivityFinePrint />
        </ScrollView>
      ) : (
        <NotLoaded
          error={loading.error}
          isFetching={loading.isFetching || !loading.error}
          onRetry={() => void loading.refetch()}
          title="Your booking couldn't be loaded"
        />
      )}
      <PriceFooter below="Includes taxes and fees" price={price}>
        <AdyenPayButton {...payment} booking={bookingData} payButtonDisabled={!bookingData.Amount} />
      </PriceFooter>
    </View>
  )
}

const styles = StyleSheet.create({ section: { gap: normalize(8) } })
