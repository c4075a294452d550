/*
 * Draws one trip of the overview as a cover picture with the dates and the number of travellers
 * below it. The whole card is a single button that passes the trip to useOpenTrip, which stores it
 * and opens the Trips tab. The number of trips in the circle affects nothing but the card's width.
 */
import EmptyTripCard from '@assets/pictures/EmptyTrip.webp'
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, View } from 'react-native'

import { TripsStatusCard } from '@/screens/trips'
import type { Trip } from '@/services/records/trips'
import { formatCalendarDate } from '@/services/utils/dates'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Text } from '@/ui'
import { colorPalette, normalize, SCREEN_WIDTH } from '@/ui/theme'

import { useOpenTrip } from './useOpenTrip'

type Props = {
  trip: Trip
  /** A single trip takes the screen's width. */
  tripsLength: number
}

/**
 * 5 March 2025 becomes "03/05/25".
 */
const day = (date: string) => formatCalendarDate(date, 'MM/dd/yy')

/**
 * The order of the cover's children is their stacking order: the gradient lies over the picture
 * and below the status and the name. It gets darker towards the bottom, where the white name
 * stands.
 */
export const OverviewTripsCard = ({ trip, tripsLength }: Props) => {
  const openTrip = useOpenTrip()
  // An undefined number of travellers reads "0 Going". The dates need no default, because the
  // range is left out unless both are there.
  const { name, image, status, startDate, endDate, numberOfTravellersGoing = 0 } = trip
  return (
    <Pressable onPress={() => openTrip(trip)} role="button" style={tripsLength < 2 ? styles.single : styles.card}>
      <View style={styles.cover}>
        <Image
          contentFit="cover"
          source={image ? { uri: getImageCDNUrl(image) } : EmptyTripCard}
          style={StyleSheet.absoluteFill}
          transition={150}
        />
        <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.75)']} style={StyleSheet.absoluteFill} />
        <TripsStatusCard status={status} />
        <Text h4 numberOfLines={3} style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={styles.foot}>
        {startDate && endDate ? <Text body_1>{`${day(startDate)} - ${day(endDate)}`}</Text> : null}
        <Text body_1 style={styles.going}>{`${numberOfTravellersGoing} Going`}</Text>
      </View>
    </Pressable>
  )
}

/**
 * The single width leaves 16 normalized units free on both sides, the same as the horizontal
 * padding of the strip in TripsView; the two belong together.
 */
const styles = StyleSheet.create({
  card: { width: normalize(248) },
  single: { width: SCREEN_WIDTH - 2 * normalize(16) },
  cover: {
    // Keeps the white text readable while the picture loads, or can't be loaded.
    backgroundColor: colorPalette.black[500],
    borderRadius: 15,
    height: normalize(182),
    justifyContent: 'space-between',
    overflow: 'hidden',
    padding: normalize(16),
  },
  name: { color: colorPalette.white, fontWeight: '700' },
  foot: { paddingLeft: normalize(16), paddingTop: normalize(8) },
  going: { color: colorPalette.black[500] },
})
