import receipt from '@assets/marks/overview-receipt.png'
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'

import type { TripBooking } from '@/services/records/trips'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { isCanceled } from '../shared/bookingTexts'
import { TripPlanCard } from '../shared/TripPlanCard'
import { OverviewBox } from './OverviewBox'

type Props = {
  /** Undefined while loading. */
  bookings?: TripBooking[]
  /** Rendered while the bookings load. */
  waiting: ReactNode
  onSeeAll: () => void
}

export const MyTripBox = ({ bookings, waiting, onSeeAll }: Props) => {
  const booking = bookings?.[0]
  return (
    <OverviewBox
      mark={
        <>
          {booking ? (
            <Text body_1 onPress={onSeeAll} style={styles.all}>
              SEE ALL
            </Text>
          ) : null}
          <Image accessible={false} source={receipt} style={styles.mark} />
        </>
      }
      title="My Trip"
    >
      {booking ? (
        <View style={styles.booking}>
          <TripPlanCard canceled={isCanceled(booking)} item={booking} />
        </View>
      ) : bookings ? (
        <Text body_1>Once you have reserved and booked your travel selections you will see them here.</Text>
      ) : (
        waiting
      )}
    </OverviewBox>
  )
}

const styles = StyleSheet.create({
  all: { color: colorPalette.orange[900], fontWeight: '700' },
  mark: { height: normalize(28), width: normalize(28) },
  // Removes the card's own bottom margin.
  booking: { marginBottom: -normalize(20) },
})
