import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

import { LoadingSpinner, Text } from '@/ui'
import { CodeToCopy } from '@/ui/fields/CodeToCopy'
import { LiveText } from '@/ui/text/LiveText'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from './checkoutStyles'
import type { BookingProgress } from './useBookingPoll'

type Props = BookingProgress & {
  /** Headings of a confirmed and of a cancelled booking. */
  titles: { confirmed: string; cancelled: string }
  /** Status line; "Confirmed" by default, or "Canceled". */
  status?: string
  code?: string
  children?: ReactNode
  /** Last in the block, once the booking is no longer in progress. */
  below?: ReactNode
}

const IN_PROGRESS = 'Your booking is in Progress'
const BLANK_LINE = '\u00a0'
const FAILED = 'Your booking cannot be completed.'

/** Status of a booking, with its code once it was confirmed or cancelled. */
export const BookingConfirmation = ({
  isBookingInProgress,
  isBookingConfirmed,
  isBookingCancelled,
  isBookingFailed,
  isOwnBooking,
  titles,
  status = isBookingConfirmed ? 'Confirmed' : '',
  code,
  children,
  below,
}: Props) => {
  const line = isBookingCancelled ? 'Canceled' : status
  if (!isBookingInProgress && !isBookingFailed && !line) return null
  return (
    <View aria-live="polite" style={checkoutStyles.section}>
      <LiveText>{isBookingFailed ? FAILED : isBookingInProgress ? IN_PROGRESS : line}</LiveText>
      {/* While the booking is in progress, the hidden confirmation reserves its space, so that nothing jumps. */}
      <View aria-hidden={isBookingInProgress} style={[styles.status, isBookingInProgress && hidden]}>
        {line || isBookingInProgress ? (
          <Text h6 style={[checkoutStyles.bold, isBookingConfirmed ? styles.confirmed : checkoutStyles.required]}>
            {line || BLANK_LINE}
          </Text>
        ) : null}
        {isBookingConfirmed || isBookingCancelled || isBookingInProgress ? (
          <>
            {isOwnBooking ? (
              <>
                <Text h4 role="heading" style={checkoutStyles.heading}>
                  {isBookingCancelled ? titles.cancelled : titles.confirmed}
                </Text>
                {children}
              </>
            ) : null}
            {isOwnBooking || code ? (
              <CodeToCopy
                code={code}
                copied="Wenlow Booking Code copied"
                isLarge
                label="Wenlow Booking Code"
                placeholder={BLANK_LINE}
              />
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
      {isBookingInProgress ? (
        <View style={[StyleSheet.absoluteFill, styles.progress]}>
          <Text h5 role="heading" style={styles.inProgress}>
            {IN_PROGRESS}
          </Text>
          <LoadingSpinner color={colorPalette.cyan[900]} />
        </View>
      ) : null}
    </View>
  )
}

// In browsers `visibility` also takes the buttons out of the tab order; phones ignore it.
const hidden = { opacity: 0, pointerEvents: 'none', visibility: 'hidden' } as ViewStyle

const styles = StyleSheet.create({
  status: { gap: normalize(12) },
  progress: { alignItems: 'center', flexDirection: 'row', gap: normalize(10), justifyContent: 'center' },
  inProgress: { color: colorPalette.cyan[900], flexShrink: 1, fontWeight: '700' },
  confirmed: { color: colorPalette.success[800] },
  failed: { fontWeight: '300' },
})
