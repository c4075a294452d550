import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { FlashList } from '@/platform/longList'
import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { useRefresh } from '@/platform/useRefresh'
import { AmazingDeals } from '@/screens/stays'
import { useGetTripsQuery } from '@/services/api/tripsApi'
import type { TripTabs } from '@/services/records/routes'
import type { SelectedTrip, Trip } from '@/services/records/trips'
import { useAppDispatch } from '@/services/store/hooks'
import { setSelectedTrip, setTripsList } from '@/services/store/tripsSlice'
import { showFailure } from '@/services/utils/failure'
import { useLatestRequest } from '@/ui/forms/useAction'
import { TabHeader } from '@/ui/headers/TabHeader'
import { useScrollBorderRadius } from '@/ui/headers/useScrollBorderRadius'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { BookingsWithoutTrip } from './BookingsWithoutTrip'
import { InviteSheet } from './InviteSheet'
import { NoTripsView } from './NoTripsView'
import { TripsCard } from './TripsCard'
import { getTabsWithDisabledState, statusOfTab, TripsTabId, tripsOfTab } from './tripTabs'
import { useDeletedTripToast } from './useDeletedTripToast'
import { useTripInvites } from './useTripInvites'

type Params = TripTabs & {
  /** Initial tab, 1 to 5; read on mount only. */
  activeTabId?: number
  selectedTripId?: string
  /** The trip belongs to a circle, so the user may not be on it. */
  isCircleTrip?: boolean
  /** Path of a new cover that the trip list may not have yet. */
  imgURl?: string
  wasTripDeleted?: boolean
  deletedTripName?: string
}

/** Trips tab. Other screens open a trip's dashboard through it by `selectedTripId`. */
export const TripsScreen: ScreenOf<Params | undefined> = ({ route: { params } }) => {
  const navigation = useScreen<Params>()
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const { data: trips, isFetching, error, refetch } = useGetTripsQuery()
  const { invites, forgetInvites } = useTripInvites(isFocused, trips)
  const { scrollY, borderRadius } = useScrollBorderRadius()
  const [activeTabId, setActiveTabId] = useState<TripsTabId>(params?.activeTabId ?? TripsTabId.ALL)
  useRefresh(refetch)
  useDeletedTripToast(params)

  useEffect(() => {
    dispatch(setTripsList(trips))
  }, [dispatch, trips])

  const openDashboard = (trip: SelectedTrip, tabs?: TripTabs) => {
    dispatch(setSelectedTrip(trip))
    openScreen('TripsStack', { screen: 'TripsDetails', params: tabs && { ...tabs, initalOpen: true } })
  }

  const { run, isRunning, cancel } = useLatestRequest()

  /** Opens a trip by its id. A trip that the cached list lacks, like a new invitation, is looked up in a fresh one. */
  const openById = (
    id: string,
    { imgURl: image, isCircleTrip, selectedTripTabId, selectedTripPlanTabId }: Params = {},
  ) => {
    const open = (found: Trip | undefined) => {
      // Cleared together, so that the next trip doesn't open with this one's cover or tab.
      navigation.setParams({
        selectedTripId: undefined,
        isCircleTrip: undefined,
        selectedTripTabId: undefined,
        selectedTripPlanTabId: undefined,
        imgURl: undefined,
      })
      if (found) openDashboard(image ? { ...found, image } : found, { selectedTripTabId, selectedTripPlanTabId })
      else if (!isCircleTrip) showAlert('This trip is no longer there.')
    }
    const find = (list: Trip[] | undefined) => list?.find(trip => trip.id === id)
    const listed = find(trips)
    if (listed) {
      cancel()
      open(listed)
    } else
      void run(async () => find(await refetch().unwrap()), {
        onDone: open,
        // Without any list the screen itself shows the error.
        onFailure: error => trips && showFailure(error),
      })
  }

  const openRequestedTrip = useEffectEvent((tripId: string) => openById(tripId, params))
  const requestedTripId = isFocused ? params?.selectedTripId : undefined
  useEffect(() => {
    // Also runs when the list arrives after a failed request.
    if (requestedTripId) openRequestedTrip(requestedTripId)
  }, [requestedTripId, trips])

  const shownTrips = tripsOfTab(trips ?? [], activeTabId)
  const bookingsWithoutTrip = trips && activeTabId === TripsTabId.ALL ? <BookingsWithoutTrip trips={trips} /> : null

  const showTab = (tab: number) => {
    scrollY.setValue(0)
    setActiveTabId(tab)
  }

  return (
    <View style={styles.screen}>
      <TabHeader
        activeTabId={activeTabId}
        add={{ label: 'Plan a new trip', onPress: () => openScreen('TripsStack', { screen: 'TravelersSize' }) }}
        borderRadius={borderRadius}
        onTabItemPress={showTab}
        tabs={getTabsWithDisabledState(trips)}
        title="My Trips"
        variant="blue"
      />
      {isRunning || !trips ? (
        <NotLoaded
          error={error}
          isFetching={isRunning || isFetching}
          onRetry={refetch}
          title="Your trips couldn't be loaded"
        />
      ) : shownTrips.length > 0 ? (
        <FlashList
          key={activeTabId}
          contentContainerStyle={styles.list}
          data={withDeals(shownTrips)}
          ItemSeparatorComponent={Gap}
          ListFooterComponent={bookingsWithoutTrip}
          getItemType={item => (item === DEALS ? DEALS : 'trip')}
          keyExtractor={item => (item === DEALS ? DEALS : item.id)}
          // Keeps new items at the top visible.
          maintainVisibleContentPosition={{ disabled: true }}
          onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
          renderItem={({ item }) =>
            item === DEALS ? <AmazingDeals style={styles.deals} /> : <TripRow onPress={openDashboard} trip={item} />
          }
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
        />
      ) : (
        <ScrollView contentContainerStyle={styles.empty}>
          <NoTripsView activeTabName={statusOfTab[activeTabId]} tripsCount={trips.length} />
          <View style={styles.sides}>{bookingsWithoutTrip}</View>
        </ScrollView>
      )}
      {isFocused && invites.length > 0 ? (
        <InviteSheet handleRedirectToTripDetails={openById} onClosed={forgetInvites} tripInviteData={invites} />
      ) : null}
    </View>
  )
}

const DEALS = 'deals'
const TRIPS_BEFORE_DEALS = 3

const withDeals = (trips: Trip[]) =>
  [...trips.slice(0, TRIPS_BEFORE_DEALS), DEALS, ...trips.slice(TRIPS_BEFORE_DEALS)] as const

const Gap = () => <View style={styles.gap} />

const TripRow = ({ trip, onPress }: { trip: Trip; onPress: (trip: Trip) => void }) => (
  <Pressable
    onPress={() => onPress(trip)}
    role="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <TripsCard tripsDetail={trip} />
  </Pressable>
)

const styles = StyleSheet.create({
  // Full width despite the list's padding.
  deals: { marginHorizontal: -normalize(16) },
  screen: { backgroundColor: colorPalette.navyBlue[200], flex: 1 },
  list: { padding: normalize(16), paddingBottom: normalize(32) },
  empty: { flexGrow: 1 },
  sides: { marginHorizontal: normalize(16) },
  gap: { height: normalize(18) },
  // Shape of the focus ring.
  row: { borderRadius: 15 },
  pressed: { opacity: 0.8 },
})
