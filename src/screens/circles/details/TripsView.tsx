/*
 * Previews a circle's trips as a strip of up to four cards, with a link to the full list and a
 * button for a new trip. The link doesn't navigate: it asks the parent to switch tabs through
 * setActiveTabId. Both the cards and the button leave this page's tabs, through OverviewTripsCard
 * and openTripBuilder.
 */
import { StyleSheet, View } from 'react-native'

import { Strip } from '@/platform/strip'
import type { Trip } from '@/services/records/trips'
import { openTripBuilder } from '@/services/utils/openers'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { CircleTab } from './CircleDetailsHeader'
import { OverviewTripsCard } from './OverviewTripsCard'

type Props = { trips: Trip[]; circleId: string; setActiveTabId: (id: number) => void }

/**
 * The last 4 are taken and turned round: trips 1 to 6 appear as 6, 5, 4, 3. As slice returns a
 * copy, reverse leaves the query's own array alone.
 */
const SHOWN = 4

export const TripsView = ({ trips, circleId, setActiveTabId }: Props) => (
  <View style={styles.view}>
    <View style={styles.heading}>
      <Text h4 role="heading" style={styles.title}>
        Trips
      </Text>
      <Text onPress={() => setActiveTabId(CircleTab.Trips)} style={styles.all}>
        SEE ALL
      </Text>
    </View>
    <Strip contentContainerStyle={styles.cards}>
      {trips
        .slice(-SHOWN)
        .reverse()
        .map(trip => (
          <OverviewTripsCard key={trip.id} trip={trip} tripsLength={trips.length} />
        ))}
    </Strip>
    <Button onPress={() => openTripBuilder(circleId)} style={styles.button} text="Plan a new trip" />
  </View>
)

const styles = StyleSheet.create({
  view: { gap: normalize(12) },
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: normalize(16),
  },
  title: { fontWeight: '700' },
  all: { color: colorPalette.error[900], fontSize: normalize(12), fontWeight: '600', paddingVertical: normalize(8) },
  cards: { gap: normalize(24), paddingHorizontal: normalize(16) },
  button: { alignSelf: 'center', width: normalize(235) },
})
