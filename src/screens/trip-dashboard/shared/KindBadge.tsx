import activity from '@assets/marks/ActivitiesExplore.png'
import car from '@assets/marks/CarExplore.png'
import flight from '@assets/marks/Flights.png'
import stays from '@assets/marks/Icon-stays.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { TripBooking } from '@/services/records/trips'
import { colorPalette } from '@/ui/theme'

type Kind = TripBooking['EntityType']

const marks: Record<Kind, number> = { stays, flight, activity, car, other: activity }

const names: Record<Kind, string> = {
  stays: 'Stay',
  flight: 'Flight',
  activity: 'Activity',
  car: 'Rental car',
  other: 'Booking',
}

export const KindBadge = ({ type, size }: { type: Kind; size: number }) => (
  <View aria-label={names[type]} role="img" style={[styles.badge, { height: size, width: size }]}>
    <Image source={marks[type]} style={{ height: size * 0.52, width: size * 0.52 }} tintColor={colorPalette.white} />
  </View>
)

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[900],
    borderColor: colorPalette.white,
    borderRadius: 100,
    borderWidth: 2,
    boxShadow: '0 2px 6px rgba(2, 29, 73, 0.2)',
    justifyContent: 'center',
  },
})
