/*
 * Lists a circle's trips under tabs that filter them by stage. The trips come from one request
 * through useCircleTrips, and tripsOfTab derives both the counts and the shown list from it, so
 * changing the tab sends nothing. A press on a trip goes through useOpenTrip, and the plus icon
 * starts a new trip after noting the circle in the store.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TripsCard, TripsTabId, tripsOfTab } from '@/screens/trips'
import type { Circle } from '@/services/records/social'
import { useAppDispatch } from '@/services/store/hooks'
import { setCircleId, setIsFromCircleDetails } from '@/services/store/tripsSlice'
import { openTripBuilder } from '@/services/utils/openers'
import { Tabs, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { normalize } from '@/ui/theme'

import { NoTripsView } from './NoTripsView'
import { useCircleTrips } from './useCircleTrips'
import { useOpenTrip } from './useOpenTrip'

type Props = {
  circle: Circle
  /** A new value requests the trips again. */
  refreshTrigger?: number
}

/**
 * The tabs appear in this order.
 */
const tabIds = [TripsTabId.ALL, TripsTabId.ACTIVE, TripsTabId.UPCOMING, TripsTabId.PLANNING, TripsTabId.PAST]

export const TripsTab = ({ circle, refreshTrigger }: Props) => {
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  // The press handler below adds the circle's id, name and picture to the trip, so the stored
  // selection carries them along.
  const openTrip = useOpenTrip()
  const { data: trips, error, isFetching, refetch } = useCircleTrips(circle.Id, refreshTrigger)
  const [activeTabId, setActiveTabId] = useState<TripsTabId>(TripsTabId.ALL)

  const countOf = (tab: TripsTabId) => tripsOfTab(trips ?? [], tab).length
  // An empty result has two meanings, so the markup checks trips next: with an answer it shows
  // NoTripsView, without one NotLoaded.
  const shownTrips = tripsOfTab(trips ?? [], activeTabId)
  // The label is the enum's member name, found by reverse lookup, so renaming a member changes the
  // visible text. Nothing is disabled until the trips are there. If tripsOfTab finds trips for ALL
  // and UPCOMING alone, the other three tabs are disabled; with an empty answer, ALL is the one
  // that can still be pressed.
  const tabs = tabIds.map(id => ({
    id,
    label: TripsTabId[id],
    // ALL stays enabled without any trips.
    disabled: Boolean(trips) && countOf(id) === 0 && (id !== TripsTabId.ALL || trips?.length !== 0),
  }))

  // The store is filled before the builder opens, so the flag and the circle's id are already in
  // place when its screens first read them.
  const planTrip = () => {
    dispatch(setIsFromCircleDetails(true))
    dispatch(setCircleId(circle.Id))
    openTripBuilder(circle.Id)
  }

  return (
    <View style={[styles.tab, { paddingBottom: bottom + normalize(24) }]}>
      <View style={styles.heading}>
        <Text h4 role="heading" style={styles.title}>
          Trips
        </Text>
        <Icon accessibilityLabel="Plan a new trip" name="AddSquare" onPress={planTrip} size={normalize(30)} />
      </View>
      <Tabs
        activeTabId={activeTabId}
        inlineTab
        isNotActiveLabelStyles={styles.resting}
        onTabItemPress={setActiveTabId}
        style={styles.tabs}
        tabs={tabs}
      />
      {shownTrips.length > 0 ? (
        shownTrips.map(trip => (
          <Pressable
            key={trip.id}
            onPress={() =>
              openTrip({ ...trip, circleId: circle.Id, circleName: circle.Name, circlePhoto: circle.ImageUrl })
            }
            role="button"
            style={({ pressed }) => [styles.card, pressed && styles.pressed]}
          >
            <TripsCard circle tripsDetail={trip} />
          </Pressable>
        ))
      ) : trips ? (
        <NoTripsView circleId={circle.Id} />
      ) : (
        <NotLoaded error={error} isFetching={isFetching} onRetry={refetch} title="The trips couldn't be loaded" />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { gap: normalize(16), paddingTop: normalize(20) },
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: normalize(16),
  },
  title: { fontWeight: '700' },
  tabs: { flexGrow: 0, paddingHorizontal: normalize(16) },
  resting: { opacity: 0.5 },
  card: { borderRadius: 15, marginHorizontal: normalize(16) },
  pressed: { opacity: 0.8 },
})
