import { type ReactNode, useDeferredValue, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useRefresh } from '@/platform/useRefresh'
import { findOwnTraveller, useIsPlanner } from '@/screens/trips'
import { useGetTripsQuery } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { DashboardTab, type PlanTab, ProductTab } from '@/services/records/routes'
import type { Circle } from '@/services/records/social'
import type {
  TripBooking,
  TripPlanItem,
  TripSummary,
  TripTraveller,
  UserVote,
  WishlistItem,
} from '@/services/records/trips'
import { useFirstVisit } from '@/services/storage/useFirstVisit'
import { tripVisitKey } from '@/services/storage/WenlowUserSettings'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setUserGoingStatus } from '@/services/store/tripsSlice'
import { useOptimisticTrip } from '@/services/store/useOptimisticTrip'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { Skeleton } from '@/ui/status/Skeleton'
import { normalize } from '@/ui/theme'
import { NeedHelpContactAgent } from '@/ui/tiles/NeedHelpContactAgent'

import { GroupPlanExplainer } from '../group-plan/GroupPlanExplainer'
import { WishlistExplainer } from '../group-plan/WishlistExplainer'
import { travelerEntries } from '../shared/travelerEntries'
import type { HandleNudge } from '../shared/useNudge'
import { useTripSearch } from '../shared/useTripSearch'
import { CheckList, useChecklistVisit } from './CheckList'
import { GroupPlanBox } from './GroupPlanBox'
import { MyTripBox } from './MyTripBox'
import { NudgeBox } from './NudgeBox'
import { NudgeModal } from './NudgeModal'
import { OverviewBottomSheet } from './OverviewBottomSheet'
import { OverviewBox } from './OverviewBox'
import { canNudge, overviewCounts } from './progress'
import { SearchBox } from './SearchBox'
import { TravelersBox } from './TravelersBox'
import { ThemeBox, TripDetailsBox } from './TripDetailsBox'
import { WishlistBox } from './WishlistBox'

type OverviewTabProps = {
  setActiveTabId: (tab: number) => void
  setSelectedTripPlanTabId: (tab: PlanTab) => void
  refetch: () => void
  /** The lists are undefined while loading. */
  travelers?: TripTraveller[]
  circleDetail?: Circle
  userTripList?: WishlistItem[]
  userVotes?: UserVote[]
  tripPlans?: TripPlanItem[]
  myBookings?: TripBooking[]
  tripSummary?: TripSummary
  /** The user's votes and the summary have loaded or failed. */
  isCounted: boolean
  /** A list failed to load; its section is left out. */
  isIncomplete: boolean
  handleNudge: HandleNudge
}

export const OverviewTab = ({
  setActiveTabId,
  setSelectedTripPlanTabId,
  refetch,
  travelers,
  circleDetail,
  userTripList,
  userVotes,
  tripPlans,
  myBookings,
  tripSummary,
  isCounted,
  isIncomplete,
  handleNudge,
}: OverviewTabProps) => {
  const { bottom } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  const { auth } = useAuthContext()
  const trip = useOptimisticTrip()
  const storedAnswer = useAppSelector(({ trips }) => trips.userGoingStatus)
  const isOwner = useIsPlanner()
  const search = useTripSearch()
  const wishlistExplainer = useRef<SheetRef>(null)
  const planExplainer = useRef<SheetRef>(null)
  const nudges = useRef<SheetRef>(null)
  const welcome = useRef<SheetRef>(null)

  const traveler = isOwner ? undefined : findOwnTraveller(travelers, auth)
  const isGoing = isOwner ? (trip.setting?.IsOwnerGoing ?? true) : (traveler?.IsGoing ?? storedAnswer)
  const hasTravelers = Boolean(travelers?.length)
  useRefresh(useGetTripsQuery().refetch)

  // The answer may have changed on another device.
  const listedAnswer = traveler?.IsGoing
  useEffect(() => {
    if (listedAnswer !== undefined) dispatch(setUserGoingStatus(listedAnswer))
  }, [dispatch, listedAnswer])

  // The welcome sheet starts with the traveller's earlier answers, so it waits for them.
  const greetedId = isOwner || traveler ? trip.id : undefined
  useFirstVisit(greetedId && tripVisitKey(greetedId), () => welcome.current?.present())

  const isChecklistNew = useChecklistVisit(isOwner ? trip.id : undefined)
  // Opening the checklist after the first frame would move the page.
  if (isOwner && isChecklistNew === undefined) return null

  const entries = travelerEntries(trip, travelers, circleDetail)
  const { going } = overviewCounts(trip, entries)
  const adults = (isOwner ? trip.setting?.AdultsCount : traveler?.AdultsCount) || 1
  const waiting = isIncomplete ? null : <Skeleton style={styles.waiting} />

  const openPlanTab = (tab: DashboardTab, planTab: PlanTab) => {
    setActiveTabId(tab)
    setSelectedTripPlanTabId(planTab)
  }

  return (
    <View style={[styles.page, { paddingBottom: bottom + normalize(24) }]}>
      {isOwner ? (
        <CheckList
          currentTrip={trip}
          isFirstVisit={isChecklistNew === true}
          travelers={travelers?.length ?? 0}
          wishlist={userTripList?.length ?? 0}
        />
      ) : null}
      {trip.themeId ? <ThemeBox isOwner={isOwner} themeId={trip.themeId} /> : null}
      <TripDetailsBox
        hasTravelers={hasTravelers}
        isGoingStatus={isGoing}
        isOwner={isOwner}
        isWaiting={!isOwner && !travelers && !isIncomplete}
        refetch={refetch}
        traveler={traveler}
        trip={trip}
      />
      <DeferredContent>
        {userTripList && isCounted ? (
          <WishlistBox
            going={going}
            isOwner={isOwner}
            items={userTripList}
            onExplain={() => wishlistExplainer.current?.present()}
            onSearch={() => search(ProductTab.Stays, adults)}
            openWishlist={openPlanTab}
            summary={tripSummary}
            votes={userVotes}
          />
        ) : (
          waiting
        )}
        {userTripList &&
        tripPlans &&
        canNudge({
          isOwner,
          hasWishes: userTripList.length > 0,
          hasPlan: tripPlans.length > 0,
          hasTravelers,
          isGoing,
          going,
        }) ? (
          <NudgeBox isOwner={isOwner} onNudge={() => nudges.current?.present()} />
        ) : null}
        {isOwner || travelers || isIncomplete ? <SearchBox onSearch={tab => search(tab, adults)} /> : waiting}
        {tripPlans && isCounted ? (
          <GroupPlanBox
            going={going}
            isOwner={isOwner}
            items={tripPlans}
            onExplain={() => planExplainer.current?.present()}
            onSearch={() => search(ProductTab.Stays, adults)}
            openPlan={openPlanTab}
            summary={tripSummary}
          />
        ) : (
          waiting
        )}
        {travelers ? (
          <TravelersBox
            entries={entries}
            hasTravelers={hasTravelers}
            isCircleLoaded={circleDetail !== undefined}
            isOwner={isOwner}
            onView={() => setActiveTabId(DashboardTab.Travelers)}
            trip={trip}
          />
        ) : (
          waiting
        )}
        {myBookings || !isIncomplete ? (
          <MyTripBox bookings={myBookings} onSeeAll={() => setActiveTabId(DashboardTab.MyTrip)} waiting={waiting} />
        ) : null}
        <OverviewBox>
          <NeedHelpContactAgent titleStyle={styles.bold} />
        </OverviewBox>
      </DeferredContent>
      <WishlistExplainer ref={wishlistExplainer} />
      <GroupPlanExplainer ref={planExplainer} />
      <NudgeModal
        bottomSheetRef={nudges}
        handleNudge={handleNudge}
        isOwner={isOwner}
        onCancel={() => nudges.current?.close()}
      />
      {traveler ? (
        <OverviewBottomSheet bottomSheetRef={welcome} isGoingStatus={isGoing} traveler={traveler} tripId={trip.id} />
      ) : null}
    </View>
  )
}

/** Renders content below the fold after the first frame, for slow phones. */
const DeferredContent = ({ children }: { children: ReactNode }) => (useDeferredValue(true, false) ? children : null)

const styles = StyleSheet.create({
  page: { gap: normalize(14), paddingHorizontal: normalize(16), paddingTop: normalize(16) },
  waiting: { borderRadius: 15, height: normalize(155) },
  bold: { fontWeight: '700' },
})
