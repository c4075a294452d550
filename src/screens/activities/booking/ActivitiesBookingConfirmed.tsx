import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import messages from '@assets/marks/messages.png'
import type { ScreenOf } from '@/platform/screenOf'
import { BookedPage, BookingConfirmation, checkoutStyles, useBookingPoll } from '@/screens/booking'
import type { BookedParams } from '@/services/records/routes'
import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { FeatureList } from '../FeatureList'
import { ActivityMeetingAndPickup } from './ActivityMeetingAndPickup'
import { ActivityTransferDetails } from './ActivityTransferDetails'
import { BookedActivityDetails } from './BookedActivityDetails'
import { groupByCategory } from './confirmedHighlights'

const titles = { confirmed: 'Your booking details', cancelled: 'Your Activity booking has been canceled' }

/** A booked activity: right after its payment, or later from the trip that it belongs to. */
export const ActivitiesBookingConfirmed: ScreenOf<BookedParams> = ({ route }) => {
  const { BookingId, currentActiveBookingItem, fromTrip = false } = route.params
  const { bookingDetails, isError, refundAmount, isLoading: _, ...progress } = useBookingPoll(BookingId, fromTrip)
  const booking = bookingDetails?.BookingType === 'ACTIVITY' ? bookingDetails : undefined
  const { BookingRequest: request, BookingEntityInfo: product } = booking ?? {}
  const { perBookingQuestions: answers, specialRequirement } = request ?? {}

  return (
    <BookedPage
      currentActiveBookingItem={currentActiveBookingItem}
      fromTrip={fromTrip}
      headerName="Your booking Details"
      isError={isError}
      status={booking?.BookingStatus}
      steps={5}
    >
      {booking && request && product ? (
        <>
          <BookingConfirmation {...progress} code={booking.BookingCode} titles={titles} />
          <BookedActivityDetails
            amount={booking.Amount}
            isBookingCancelled={progress.isBookingCancelled}
            product={product}
            refundAmount={refundAmount}
            request={request}
          />
          {answers?.length ? <ActivityTransferDetails answers={answers} logistics={product.logistics} /> : null}
          {specialRequirement && specialRequirement !== 'NO' ? (
            <Card title="Special Requirements">
              <Text h6_1>{specialRequirement}</Text>
            </Card>
          ) : null}
          <Card title="Meeting and pickup details">
            <ActivityMeetingAndPickup bookingQuestions={answers} logistics={product.logistics} />
          </Card>
          <Card title="Highlights">
            {product.description ? <Text h6_1>{product.description}</Text> : null}
            <FeatureList groups={groupByCategory(product.inclusions)} />
            <FeatureList areExcluded groups={groupByCategory(product.exclusions)} />
          </Card>
          <Card title="Contact Information">
            <Text h6_1>{`For questions about your tour, contact:\n${product.supplier?.name ?? ''}`}</Text>
            <Pressable
              hitSlop={8}
              onPress={WenlowNavigationUtil.navigateToSupportScreen}
              role="link"
              style={({ pressed }) => [styles.support, pressed && styles.pressed]}
            >
              <Image accessibilityLabel="" source={messages} style={styles.mark} />
              <Text h6 style={styles.link}>
                Contact Support
              </Text>
            </Pressable>
          </Card>
          <Card title="Cancellation policy">
            <Text h6_1>{product.cancellationPolicy?.description}</Text>
          </Card>
        </>
      ) : null}
    </BookedPage>
  )
}

const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[checkoutStyles.section, styles.card]}>
    <Text h5 role="heading" style={checkoutStyles.heading}>
      {title}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  card: { gap: normalize(12) },
  support: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: normalize(8) },
  pressed: { opacity: 0.6 },
  mark: { height: normalize(24), width: normalize(24) },
  link: { color: colorPalette.cyan[900], fontWeight: '700' },
})
