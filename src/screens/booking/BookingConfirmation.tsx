import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { LoadingSpinner, Text } from '@/ui'
import { CodeToCopy } from '@/ui/fields/CodeToCopy'
import { LiveText } from '@/ui/text/LiveText'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from './checkoutStyles'
import type { BookingProgress } from './useBookingPoll'

type Props = BookingProgress & {
  /** What stands over the code of a booking that was confirmed, and of one that was cancelled. */
  titles: { confirmed: string; cancelled: string }
  /** The service's own word, in the place of "Confirmed". */
  status?: string
  /** The travel company hasn't decided, though nobody may be following it. */
  isPending?: boolean
  /** Companions of the trip don't get to see it. */
  code?: string
  children?: ReactNode
  /** Stands under all of it, however the booking stands. */
  below?: ReactNode
}

const PENDING = 'Your booking is in Progress'
const FAILED = 'Your booking cannot be completed.'

/** How a booking stands, with its code as soon as it has one. */
export const BookingConfirmation = ({
  isBookingInProgress,
  isBookingConfirmed,
  isBookingCancelled,
  isBookingFailed,
  titles,
  status = isBookingConfirmed ? 'Confirmed' : '',
  isPending = isBookingInProgress,
  code,
  children,
  below,
}: Props) => {
  const word = isBookingCancelled ? 'Canceled' : status
  if (!isPending && !isBookingFailed && !word) return null
  return (
    <View aria-live="polite" style={[checkoutStyles.section, styles.status]}>
      <LiveText>{isBookingFailed ? FAILED : isPending ? PENDING : word}</LiveText>
      {isPending ? (
        <View style={styles.progress}>
          <Text h5 role="heading" style={styles.inProgress}>
            {PENDING}
          </Text>
          {isBookingInProgress ? <LoadingSpinner color={colorPalette.cyan[900]} /> : null}
        </View>
      ) : word ? (
        <Text h6 style={[checkoutStyles.bold, isBookingConfirmed ? styles.confirmed : checkoutStyles.required]}>
          {word}
        </Text>
      ) : null}
      {isBookingConfirmed || isBookingCancelled ? (
        <>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            {isBookingCancelled ? titles.cancelled : titles.confirmed}
          </Text>
          {children}
          {code ? (
            <CodeToCopy code={code} copied="Wenlow Booking Code copied" isLarge label="Wenlow Booking Code" />
          ) : null}
        </>
      ) : null}
      {isBookingFailed ? (
        <Text h5 role="heading" style={styles.failed}>
          {FAILED}
        </Text>
      ) : null}
      {below}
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
