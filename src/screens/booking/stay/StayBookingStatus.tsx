import stays from '@assets/marks/staysActive.png'
import { Image, Pressable, StyleSheet } from 'react-native'

import { pushScreen } from '@/platform/navigation'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { BookingConfirmation } from '../BookingConfirmation'
import type { BookingProgress } from '../useBookingPoll'

type Props = BookingProgress & { status: string; code: string }

const titles = { confirmed: 'Your accommodation booking', cancelled: 'Your Stay booking has been canceled' }

/** How a stay's booking stands, and the way to the next one. */
export const StayBookingStatus = (props: Props) => {
  const isBooked = props.isBookingConfirmed || props.isBookingCancelled
  return (
    <BookingConfirmation
      {...props}
      below={
        // Whoever has paid and waits would only pay twice.
        isBooked || props.isBookingFailed ? (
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
        ) : null
      }
      titles={titles}
    />
  )
}

const styles = StyleSheet.create({
  mark: { height: normalize(24), width: normalize(24) },
  again: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: normalize(10) },
  againText: { color: colorPalette.cyan[900], fontWeight: '700' },
})
