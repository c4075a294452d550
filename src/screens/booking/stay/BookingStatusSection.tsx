import { Image, Pressable, StyleSheet, View } from 'react-native'

import stays from '@assets/marks/staysActive.png'
import { pushScreen } from '@/platform/navigation'
import { LoadingSpinner, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { BookingCode } from '../BookingCode'
import { checkoutStyles } from '../checkoutStyles'
import type { useBookingPoll } from '../useBookingPoll'

type Props = Pick<
  ReturnType<typeof useBookingPoll>,
  'isBookingInProgress' | 'isBookingConfirmed' | 'isBookingFailed' | 'isBookingCancelled'
> & { status: string; code: string }

/** How a stay's booking stands. */
export const BookingStatusSection = ({
  isBookingInProgress,
  isBookingConfirmed,
  isBookingFailed,
  isBookingCancelled,
  status,
  code,
}: Props) => {
  const isBooked = isBookingConfirmed || isBookingCancelled
  const line = isBookingCancelled ? 'Canceled' : status
  return (
    <View aria-live="polite" style={[checkoutStyles.section, styles.status]}>
      {isBookingInProgress ? (
        <View style={styles.progress}>
          <Text h5 role="heading" style={styles.inProgress}>
            Your booking is in Progress
          </Text>
          <LoadingSpinner color={colorPalette.cyan[900]} />
        </View>
      ) : (
        <Text h6 style={[checkoutStyles.bold, isBookingConfirmed ? styles.confirmed : checkoutStyles.required]}>
          {line}
        </Text>
      )}
      {isBooked ? (
        <Text h4 role="heading" style={checkoutStyles.heading}>
          {isBookingConfirmed ? 'Your accommodation booking' : 'Your Stay booking has been canceled'}
        </Text>
      ) : null}
      {isBookingFailed ? (
        <Text h5 role="heading" style={styles.failed}>
          Your booking cannot be completed.
        </Text>
      ) : null}
      {/* Companions of the trip don't get to see it. */}
      {isBooked && code ? <BookingCode code={code} /> : null}
      <Pressable
        // Above everything: a search that stands further down would come back with what led here.
        onPress={() => pushScreen('ExploreStack', { screen: 'ExploreSearch' })}
        role="link"
        style={styles.again}
      >
        <Image source={stays} style={styles.mark} />
        <Text h6 style={styles.againText}>
          {isBooked ? 'Book again' : 'You can try again'}
        </Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  status: { gap: normalize(12) },
  progress: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  inProgress: { color: colorPalette.cyan[900], flexShrink: 1, fontWeight: '700' },
  confirmed: { color: colorPalette.success[800] },
  failed: { fontWeight: '300' },
  mark: { height: normalize(24), width: normalize(24) },
  again: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: normalize(10) },
  againText: { color: colorPalette.cyan[900], fontWeight: '700' },
})
