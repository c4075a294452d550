import messages from '@assets/marks/messages.png'
import { Image } from 'expo-image'
import { Pressable, StyleSheet } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import { BookedPage, BookingConfirmation, useBookingPoll } from '@/screens/booking'
import type { BookedParams } from '@/services/records/routes'
import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { AmenitiesList, ExclusionList } from '../FeatureLists'
import { ActivityMeetingAndPickup } from './ActivityMeetingAndPickup'
import { ActivityTransferDetails } from './ActivityTransferDetails'
import { BookedActivityDetails } from './BookedActivityDetails'
import type { BookedActivity } from './bookedActivity'
import { groupByCategory } from './confirmedHighlights'
import { Section } from './Section'

const titles = { confirmed: ' Your booking details', cancelled: 'Your Activity booking has been canceled' }

/** Opened after the payment, or from a trip with `fromTrip`. */
export const ActivitiesBookingConfirmed: ScreenOf<BookedParams> = ({ route }) => {
  const { BookingId, currentActiveBookingItem, fromTrip = false } = route.params
  const { bookingDetails, isError, refundAmount, ...progress } = useBookingPoll(BookingId, fromTrip)
  const booking = bookingDetails?.BookingType === 'ACTIVITY' ? bookingDetails : undefined
  const { perBookingQuestions, specialRequirement } = booking?.BookingRequest ?? {}
  const { description, inclusions, exclusions, supplier, logistics } = booking?.BookingEntityInfo ?? {}

  return (
    <BookedPage
      currentActiveBookingItem={currentActiveBookingItem}
      fromTrip={fromTrip}
      headerName="Your booking Details"
      isError={isError}
      isOwnBooking={progress.isOwnBooking}
      status={booking?.BookingStatus}
      steps={5}
    >
      <BookingConfirmation {...progress} code={booking?.BookingCode} titles={titles} />
      {booking ? (
        <BookedActivityDetails
          ActivityBooking={booking}
          isBookingCancelled={progress.isBookingCancelled}
          isOwnBooking={progress.isOwnBooking}
          refundAmount={refundAmount}
        />
      ) : null}
      {booking && perBookingQuestions?.length ? (
        <ActivityTransferDetails bookingRequest={booking.BookingRequest} logistics={logistics} />
      ) : null}
      {specialRequirement && specialRequirement !== 'NO' ? (
        <Section title="Special Requirements">
          <Text h6_1>{specialRequirement}</Text>
        </Section>
      ) : null}
      {booking ? <ActivityMeetingAndPickup bookingQuestions={perBookingQuestions} logistics={logistics} /> : null}
      <Section title="Highlights">
        {description ? <Text h6_1>{description}</Text> : null}
        <AmenitiesList groups={groupByCategory(inclusions)} />
        <ExclusionList groups={groupByCategory(exclusions)} markSize={26} />
      </Section>
      <Section title="Contact Information">
        <Text h6_1>
          {`${progress.isOwnBooking ? 'For questions about your tour, contact:\n' : ''}${supplier?.name ?? ''}`}
        </Text>
        <Pressable
          hitSlop={8}
          onPress={WenlowNavigationUtil.navigateToSupportScreen}
          role="link"
          style={({ pressed }) => [styles.support, pressed && styles.pressed]}
        >
          <Image source={messages} style={styles.mark} />
          <Text h6 style={styles.link}>
            Contact Support
          </Text>
        </Pressable>
      </Section>
      <ActivityBookingCancelPolicy ActivityBooking={booking} />
    </BookedPage>
  )
}

const ActivityBookingCancelPolicy = ({ ActivityBooking }: { ActivityBooking?: BookedActivity }) => (
  <Section title="Cancellation policy">
    <Text h6_1>{ActivityBooking?.BookingEntityInfo?.cancellationPolicy?.description}</Text>
  </Section>
)

const styles = StyleSheet.create({
  support: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: normalize(8) },
  pressed: { opacity: 0.6 },
  mark: { height: normalize(24), width: normalize(24) },
  link: { color: colorPalette.cyan[900], fontWeight: '700' },
})
