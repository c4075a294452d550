import stays from '@assets/marks/staysActive.png'
import { Image, Pressable, StyleSheet } from 'react-native'

import { pushScreen } from '@/platform/navigation'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { BookingConfirmation } from '../BookingConfirmation'
import type { BookingProgress } from '../useBookingPoll'

type Props = BookingProgress & { status: string; code: string; canSearch: boolean }

const titles = { confirmed: 'Your accommodation booking', cancelled: 'Your Stay booking has been canceled' }

export const StayBookingStatus = ({ canSearch, ...props }: Props) => {
  const { isBookingInProgress, isBookingFailed } = props
  const isBooked = props.isBookingConfirmed || props.isBookingCancelled
  return (
    <BookingConfirmation
      {...props}
      below={
        // A pending booking is paid: "You can try again" would invite a second payment.
        canSearch && (isBooked || isBookingFailed || isBookingInProgress) ? (
          <Pressable
            // A new stack: the search further down would return with the screens that led here.
            onPress={() => pushScreen('ExploreStack', { screen: 'ExploreSearch' })}
            role="link"
            style={styles.again}
          >
            <Image source={stays} style={styles.mark} />
            <Text h6 style={styles.againText}>
              {isBookingFailed ? 'You can try again' : 'Book again'}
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
