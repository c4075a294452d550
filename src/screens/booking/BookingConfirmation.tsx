import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { LoadingSpinner, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { BookingCode } from './BookingCode'
import { checkoutStyles } from './checkoutStyles'
import type { useBookingPoll } from './useBookingPoll'

type Props = Pick<
  ReturnType<typeof useBookingPoll>,
  'isBookingInProgress' | 'isBookingConfirmed' | 'isBookingCancelled' | 'isBookingFailed'
> & {
  /** What stands over the code of a booking that was confirmed, and of one that was cancelled. */
  titles: { confirmed: string; cancelled: string }
  /** Companions of the trip don't get to see it. */
  code?: string
  /** Stands before the code. */
  children?: ReactNode
}

/** How a booking stands, with its code as soon as it has one. */
export const BookingConfirmation = ({ titles, code, children, ...status }: Props) => {
  const { isBookingInProgress, isBookingConfirmed, isBookingCancelled, isBookingFailed } = status
  if (!isBookingInProgress && !isBookingConfirmed && !isBookingCancelled && !isBookingFailed) return null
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
            {isBookingCancelled ? titles.cancelled : titles.confirmed}
          </Text>
          {children}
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
