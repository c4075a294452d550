import { Pressable, StyleSheet, View } from 'react-native'

import { pushScreen } from '@/platform/navigation'
import { useRefresh } from '@/platform/useRefresh'
import { useGetBookingQuery } from '@/services/api/bookingApi'
import type { Trip } from '@/services/records/trips'
import { bookedOffer } from '@/services/utils/bookedOffer'
import { formatCalendarDate } from '@/services/utils/dates'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

const paid = ['CONFIRMED', 'CANCELLED']

/** Paid bookings that were made without a trip, or whose trip was deleted or left: no other screen lists them. */
export const BookingsWithoutTrip = ({ trips }: { trips: Trip[] }) => {
  const bookings = useGetBookingQuery({})
  useRefresh(bookings.refetch)
  const tripIds = new Set(trips.map(({ id }) => id))
  const others = (bookings.data ?? []).filter(
    ({ BookingStatus, BookingCode, BookingRequest: { TripExploreId = '' } }) =>
      // Unpaid bookings can be cancelled, too, but never have a code.
      paid.includes(BookingStatus) && BookingCode && !tripIds.has(TripExploreId),
  )
  if (!others.length) return null
  return (
    <View style={styles.bookings}>
      <Text h5 role="heading" style={styles.title}>
        Your bookings without a trip
      </Text>
      {others.map(booking => {
        const { screen, name, days } = bookedOffer(booking)
        const { BookingId, BookingStatus } = booking
        const dates = days.map(day => formatCalendarDate(day, 'MM/dd/yy')).join(' - ')
        return (
          <Pressable
            key={BookingId}
            onPress={() => pushScreen('ExploreStack', { screen, params: { BookingId, fromTrip: true } })}
            role="button"
            style={({ pressed }) => [styles.booking, pressed && styles.pressed]}
          >
            <View style={styles.texts}>
              <Text h6 numberOfLines={2} style={styles.name}>
                {name}
              </Text>
              <Text body_2 style={styles.days}>
                {BookingStatus === 'CANCELLED' ? `${dates} • Canceled` : dates}
              </Text>
            </View>
            <Icon color={colorPalette.black[400]} name="ArrowRight" size={normalize(24)} />
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bookings: { gap: normalize(12), paddingBottom: normalize(16), paddingTop: normalize(24) },
  title: { fontWeight: '700' },
  booking: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: 15,
    boxShadow: '0 2px 10px rgba(2, 29, 73, 0.12)',
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(14),
  },
  pressed: { opacity: 0.8 },
  texts: { flex: 1, gap: normalize(2) },
  name: { fontWeight: '700' },
  days: { color: colorPalette.black[500] },
})
