import { StyleSheet, View } from 'react-native'

import { BookingCode, checkoutStyles, type useBookingPoll } from '@/screens/booking'
import { LoadingSpinner, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = Pick<
  ReturnType<typeof useBookingPoll>,
  'isBookingInProgress' | 'isBookingConfirmed' | 'isBookingFailed' | 'isBookingCancelled'
> & { BookingCode?: string }

/** How an activity's booking stands. */
export const BookingConfirmation = ({ BookingCode: code, ...progress }: Props) => {
  const { isBookingInProgress, isBookingConfirmed, isBookingFailed, isBookingCancelled } = progress
  if (!Object.values(progress).some(Boolean)) return null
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
            {isBookingCancelled ? 'Your Activity booking has been canceled' : 'Your booking details'}
          </Text>
          {/* Companions of the trip don't get to see it. */}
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
