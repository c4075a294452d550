import { StyleSheet, View } from 'react-native'

import { BookingCode, checkoutStyles, type useBookingPoll } from '@/screens/booking'
import { LoadingSpinner, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = Pick<
  ReturnType<typeof useBookingPoll>,
  'isBookingInProgress' | 'isBookingConfirmed' | 'isBookingCancelled' | 'isBookingFailed'
> & {
  /** Companions of the trip get to see neither of the two. */
  code: string
  email: string
}

/** How a car's booking stands. */
export const BookingConfirmation = ({ code, email, ...status }: Props) => {
  const { isBookingInProgress, isBookingConfirmed, isBookingCancelled, isBookingFailed } = status
  if (!Object.values(status).some(Boolean)) return null
  return (
    <View aria-live="polite" style={[checkoutStyles.section, styles.status]}>
      {isBookingInProgress ? (
        <View style={styles.progress}>
          <Text h5 role="heading" style={styles.inProgress}>
            Your booking is in Progress
          </Text>
          <LoadingSpinner color={colorPalette.cyan[900]} />
        </View>
      ) : null}
      {isBookingConfirmed || isBookingCancelled ? (
        <>
          <Text h6 style={[checkoutStyles.bold, isBookingCancelled ? checkoutStyles.required : styles.confirmed]}>
            {isBookingCancelled ? 'Canceled' : 'Confirmed'}
          </Text>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            {isBookingCancelled ? 'Your Car Rental booking has been cancelled' : 'Your car rental booking'}
          </Text>
          {email ? (
            <Text h6_1>
              {"You're all set! We sent your confirmation email to "}
              <Text style={checkoutStyles.bold}>{email}</Text>
            </Text>
          ) : null}
          {code ? <BookingCode code={code} /> : null}
        </>
      ) : null}
      {isBookingFailed ? (
        <Text h5 role="heading" style={styles.failed}>
          Your booking cannot be completed.
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  status: { gap: normalize(12) },
  progress: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  inProgress: { color: colorPalette.cyan[900], flexShrink: 1, fontWeight: '700' },
  confirmed: { color: colorPalette.success[800] },
  failed: { fontWeight: '300' },
})
