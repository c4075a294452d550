/*
 * Shows the followed trip as a dashboard with tabs, or goes to the trips list when there is none.
 * Hooks gather the lists, circle, planner profile and votes in one component, which hands them to
 * the tab that is active. The chosen tabs and the current wishlist item are state here, so they
 * outlast the tab contents, which unmount on each change of the tab. An access error ends the
 * screen with an alert and a return to the trips list.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { useFollowedTrip, useIsPlanner, useLeaveDeletedTrip } from '@/screens/trips'
import { CircleService } from '@/services/api/CircleService'
import { tripsApi } from '@/services/api/tripsApi'
import { DashboardTab, PlanTab, ProductTab, type TripTabs } from '@/services/records/routes'
import type { SelectedTrip, WishlistItem } from '@/services/records/trips'
import { useAppDispatch } from '@/services/store/hooks'
import { failureText } from '@/services/utils/failure'
import { DetailsHeader } from '@/ui'
import { FloatingMenu } from '@/ui/button/FloatingMenu'
import { CoverScroller } from '@/ui/headers/CoverScroller'
import { useCoverScroll } from '@/ui/headers/useCoverScroll'
import { colorPalette, normalize } from '@/ui/theme'

import { DashboardHero } from './DashboardHero'
import { TripPlanTab } from './group-plan/TripPlanTab'
import { useSaveVote } from './group-plan/useSaveVote'
import { MyTripsTab } from './my-trip/MyTripsTab'
import { OverviewTab } from './overview/OverviewTab'
import { dashboardTabs } from './shared/dashboardTabs'
import { NotLoadedNotice } from './shared/NotLoadedNotice'
import { products } from './shared/products'
import { useNudge } from './shared/useNudge'
import { useSearchForTrip, useTripSearch } from './shared/useTripSearch'
import { TravelersTab } from './travelers/TravelersTab'
import { useBuilderFlow } from './useBuilderFlow'
import { useFetchOnFocus } from './useFetchOnFocus'
import { usePlannerProfile } from './usePlannerProfile'
import { useTripLists } from './useTripLists'

/** The tab parameters are read on mount only. */
type Params = TripTabs & {
  /**
   * Unlike the tab parameters, this one is followed while mounted. TravelersTab's callback resets
   * it to undefined, so that the next finished invitation counts as a change again.
   */
  inviteCompleted?: boolean
  initalOpen?: boolean
}

/** Shows the store's selected trip. */
export const TripsDetails: ScreenOf<Params | undefined> = ({ route: { params } }) => {
  const trip = useFollowedTrip()
  // The key remounts the dashboard for another trip, so that the tabs, the current item and the
  // other local state start afresh instead of carrying over.
  return trip.id ? <Dashboard key={trip.id} params={params ?? {}} trip={trip} tripId={trip.id} /> : <NoTrip />
}

/** A reload in the browser clears the selected trip. */
const NoTrip = () => {
  useEffect(() => openScreen('TabNavigator', { screen: 'Trips' }), [])
  return <View style={styles.screen} />
}

type Props = { params: Params; trip: SelectedTrip; tripId: string }

const Dashboard = ({ params, trip, tripId }: Props) => {
  const navigation = useScreen<Params>()
  const dispatch = useAppDispatch()
  const isPlanner = useIsPlanner()
  const [activeTabId, setActiveTabId] = useState<DashboardTab>(params.selectedTripTabId ?? DashboardTab.Overview)
  // Without an explicit plan tab, the choice follows the main tab: a link to GroupPlan opens the
  // group plan inside it, while no parameters at all give the wishlist.
  const [planTabId, setPlanTabId] = useState<PlanTab>(
    params.selectedTripPlanTabId ??
      (params.selectedTripTabId === DashboardTab.GroupPlan ? PlanTab.GroupPlan : PlanTab.Wishlist),
  )
  // Holds the id, not the item. The item is looked up in userTripList on each render, so it shows
  // refetched data and becomes undefined once it has left the list.
  const [currentTripItemId, setCurrentTripItemId] = useState<string>()
  // Here, so that pending votes survive a change of the tab.
  const votes = useSaveVote(tripId)
  // The rest object is spread into TripPlanTab, so a field added to the result of useTripLists
  // reaches that tab too, unless it is named here.
  const { refetchTravelers, tripSummary, isCounted, failure, accessError, reload, ...lists } = useTripLists(
    tripId,
    activeTabId,
  )
  const { travelers, myBookings, tripPlans, userTripList, userVotes } = lists
  const circle = useFetchOnFocus(trip.circleId, id => CircleService.getCircleDetails(id))
  const circleDetail = circle.value
  const plannerProfileInfo = usePlannerProfile(trip, travelers)
  const handleNudge = useNudge(tripId)
  const search = useTripSearch()
  const searchForTrip = useSearchForTrip()
  const isBuilderChecked = useBuilderFlow(trip, activeTabId)

  const onPressItem = (name: string) => {
    // A name that matches no product falls back to cars.
    const tab = products.find(one => one.name === name)?.tab ?? ProductTab.Cars
    if (tab === ProductTab.Stays || tab === ProductTab.Activities) search(tab)
    // Flights and cars need a start location, which the trip doesn't have.
    else searchForTrip({ tab, themeId: trip.themeId })
  }

  // An effect event sees the bookings and the error of the latest render without being a
  // dependency of the effect that calls it. The bookings may still be undefined, in which case the
  // sentence about them is left out.
  const leaveTrip = useEffectEvent(() => {
    const paid = myBookings?.length ? ' Your paid bookings are still listed below your trips.' : ''
    showAlert('Error', failureText(accessError) + paid)
    // Queries with this tag are fetched again if they are in use, and dropped from the cache
    // otherwise, so the list doesn't keep showing the lost trip from old data.
    dispatch(tripsApi.util.invalidateTags(['GetTrips']))
    openScreen('TabNavigator', { screen: 'Trips' })
  })
  const isDeleting = useLeaveDeletedTrip(trip)
  // While the trip is being deleted, an access error is expected; the flag stays false then, and
  // the alert isn't shown.
  const isGone = accessError !== undefined && !isDeleting
  // The error is a new object after each refetch, so the effect depends on the flag.
  useEffect(() => {
    if (isGone) leaveTrip()
  }, [isGone])

  const { page, scrollY, onScroll, showTabTop } = useCoverScroll()

  // Tabs chosen by the user go through here, so that the page also moves to the top of the new
  // tab. The plan tabs have their own version below.
  const showTab = (tab: number) => {
    setActiveTabId(tab)
    showTabTop()
  }
  const showPlanTab = (tab: PlanTab) => {
    setPlanTabId(tab)
    showTabTop()
  }

  // Finished invitations open the travellers tab.
  const { inviteCompleted = false } = params
  // Remembers the last value seen. It starts equal to the parameter, so a mount keeps the tab that
  // the tab parameters chose, and just a later change gets past the condition.
  const [wasInvited, setInvited] = useState(inviteCompleted)
  if (wasInvited !== inviteCompleted) {
    // Setting state during render makes React render again before it shows the old tab. This line
    // must run on every change, or the condition would stay true and the renders would loop.
    setInvited(inviteCompleted)
    if (inviteCompleted) setActiveTabId(DashboardTab.Travelers)
  }

  // A list that is empty or not loaded yet counts as nothing to add to, so the floating menu stays
  // away.
  const hasMoreToFind =
    activeTabId === DashboardTab.GroupPlan &&
    ((planTabId === PlanTab.GroupPlan && Boolean(tripPlans?.length)) ||
      (planTabId === PlanTab.OtherTravelers && Boolean(myBookings?.length)))

  return (
    <View style={styles.screen}>
      <DetailsHeader
        activeTabId={activeTabId}
        name={trip.name ?? ''}
        scrollY={scrollY}
        setActiveTabId={showTab}
        tabs={dashboardTabs}
        travelers={travelers}
      />
      <CoverScroller onScroll={onScroll} page={page}>
        <DashboardHero isPlanner={isPlanner} planner={plannerProfileInfo} scrollY={scrollY} trip={trip} />
        {/* The other tabs show the errors of their own lists. */}
        {(failure || circle.hasFailed) &&
        (activeTabId === DashboardTab.Overview || activeTabId === DashboardTab.Travelers) ? (
          <View style={styles.notice}>
            <NotLoadedNotice
              onRetry={() => {
                reload()
                // The circle is fetched apart from the lists, so reload doesn't cover it. It is
                // asked for again just when it failed itself.
                if (circle.hasFailed) circle.reload()
              }}
              text="Some of this trip couldn't be loaded"
            />
          </View>
        ) : null}
        {activeTabId === DashboardTab.Overview ? (
          <OverviewTab
            circleDetail={circleDetail}
            handleNudge={handleNudge}
            isCounted={isCounted}
            isIncomplete={Boolean(failure)}
            myBookings={myBookings}
            refetch={refetchTravelers}
            setActiveTabId={showTab}
            setSelectedTripPlanTabId={showPlanTab}
            travelers={travelers}
            tripPlans={tripPlans}
            tripSummary={tripSummary}
            userTripList={userTripList}
            userVotes={userVotes}
          />
        ) : null}
        {activeTabId === DashboardTab.GroupPlan ? (
          <TripPlanTab
            {...lists}
            {...votes}
            canExplain={isBuilderChecked}
            currentTripItem={userTripList?.find(({ TripListId }) => TripListId === currentTripItemId)}
            handleNudge={handleNudge}
            IsOwner={isPlanner}
            plannerProfileInfo={plannerProfileInfo}
            selectedTabId={planTabId}
            setCurrentTripItem={(item: WishlistItem | undefined) => setCurrentTripItemId(item?.TripListId)}
            setSelectedTripPlanTabId={showPlanTab}
            tripId={tripId}
          />
        ) : null}
        {activeTabId === DashboardTab.MyTrip ? <MyTripsTab tripId={tripId} /> : null}
        {activeTabId === DashboardTab.Travelers ? (
          <TravelersTab
            circleDetail={circleDetail}
            inviteCompleted={inviteCompleted}
            isIncomplete={Boolean(failure)}
            IsOwner={isPlanner}
            onInvitesReported={() => navigation.setParams({ inviteCompleted: undefined })}
            plannerProfileInfo={plannerProfileInfo}
            travelers={travelers}
          />
        ) : null}
      </CoverScroller>
      {hasMoreToFind ? (
        <FloatingMenu
          actions={products}
          description="You can always search for and add on to your trip using the buttons below."
          label="Search for more"
          onPressItem={onPressItem}
          title="Need additional items for your trip?"
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { backgroundColor: colorPalette.white, padding: normalize(14) },
  screen: { backgroundColor: colorPalette.black[200], flex: 1 },
})
