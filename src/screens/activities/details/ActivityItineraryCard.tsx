/*
 * Shows a short form of the itinerary in a card whose link opens the full one through the shared
 * sheet ref. areRoutes picks the branch: named routes go to Routes, single stops to Stops, which
 * adds the start and sometimes the end of the trip. Both draw with the entries from Timeline.
 */
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'

import { HotelInfoCard } from '@/screens/stays'
import type { ActivityItineraryItem, ActivityProductDetail } from '@/services/records/activities'
import { Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette } from '@/ui/theme'

import { DirectionsLink } from '../DirectionsLink'
import { directionsTo } from '../places'
import { areRoutes, endsOf, type Itineraries, minutesAt, type Route } from './itinerary'
import { StopDuration, TimelineEntry, TimelineStop } from './Timeline'

type Props = { activity: ActivityProductDetail; itineraries: Itineraries; sheet: RefObject<SheetRef | null> }

const SHOWN_STOPS = 2

export const ActivityItineraryCard = ({ activity, itineraries, sheet }: Props) => {
  const isOnRoutes = areRoutes(itineraries)
  const stops = activity.itinerary.itineraryItems?.length ?? 0
  // Zero or one stop gives no link text, while three give "Show all 3 stops".
  const manyStops = stops > 1 ? `Show all ${stops} stops` : undefined
  return (
    <HotelInfoCard
      linkText={isOnRoutes ? 'Show all stops' : manyStops}
      onLinkPress={() => sheet.current?.present()}
      title="Location"
    >
      <View>{isOnRoutes ? <Routes routes={itineraries} /> : <Stops activity={activity} stops={itineraries} />}</View>
    </HotelInfoCard>
  )
}

const Stops = ({ activity, stops }: { activity: ActivityProductDetail; stops: ActivityItineraryItem[] }) => {
  const { start, startPlace, shortEnd } = endsOf(activity)
  const center = directionsTo(startPlace)
  // The cut to two comes before the filter, so a later stop never moves up: durations of 0, 30 and
  // 45 minutes show just the 30.
  const shown = stops.slice(0, SHOWN_STOPS).filter(stop => minutesAt(stop) > 0)
  // Counts the unfiltered stops: with 0 or 1 the end point closes the timeline, with 2 or more it
  // is left to the sheet.
  const showsEnd = stops.length < SHOWN_STOPS
  return (
    <>
      <TimelineEntry isLast={!shown.length && !showsEnd} title="Start Point">
        <Text h6_1 style={styles.quiet}>
          {start}
        </Text>
        {center ? <DirectionsLink center={center} /> : null}
      </TimelineEntry>
      {shown.map((stop, index) => (
        <TimelineStop isLast={!showsEnd && index === shown.length - 1} key={index} stop={stop} />
      ))}
      {showsEnd ? (
        <TimelineEntry isLast title="End Point">
          <Text h6_1 style={styles.quiet}>
            {shortEnd}
          </Text>
        </TimelineEntry>
      ) : null}
    </>
  )
}

const Routes = ({ routes }: { routes: Route[] }) => {
  // One route with several stops among the first three switches the card to one entry per route:
  // its first stop, with the route's name below. With 3 and 1 stops that makes two entries.
  // Otherwise the stops appear with their durations.
  const areLong = routes.slice(0, 3).some(({ stops }) => stops.length > 1)
  const shown = routes.flatMap(({ name, stops }) =>
    (areLong ? stops.slice(0, 1) : stops).map(stop => ({ ...stop, name })),
  )
  return shown.map((stop, index) => (
    <TimelineEntry isLast={index === shown.length - 1} key={index} title={stop.description}>
      {areLong ? (
        <Text h6_1 style={styles.quiet}>
          {stop.name}
        </Text>
      ) : (
        <StopDuration stop={stop} />
      )}
    </TimelineEntry>
  ))
}

const styles = StyleSheet.create({
  quiet: { color: colorPalette.black[500] },
})
