import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SheetRef } from '@/platform/sheet'
import { PlanTab } from '@/services/records/routes'
import type {
  TripBooking,
  TripPlanItem,
  TripPlannerProfile,
  TripTraveller,
  UserVote,
  WishlistItem,
} from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'
import { Tabs } from '@/ui'
import { normalize } from '@/ui/theme'

import { NotLoadedNotice } from '../shared/NotLoadedNotice'
import type { HandleNudge } from '../shared/useNudge'
import { EmptyGroupPlan } from './EmptyGroupPlan'
import { GroupPlanExplainer } from './GroupPlanExplainer'
import { OtherTravelersTab } from './OtherTravelersTab'
import { TripPlan } from './TripPlan'
import type { PendingVotes } from './useSaveVote'
import { WishlistTab } from './WishlistTab'

type TripPlanTabProps = PendingVotes & {
  tripId: string
  IsOwner: boolean
  travelers?: TripTraveller[]
  plannerProfileInfo?: TripPlannerProfile
  myBookings?: TripBooking[]
  selectedTabId: PlanTab
  setSelectedTripPlanTabId: (tab: PlanTab) => void
  tripPlans?: TripPlanItem[]
  tripPlanError: boolean
  refetchPlan: () => void
  handleNudge: HandleNudge
  /** An explanation may open by itself. */
  canExplain: boolean
  userTripList?: WishlistItem[]
  tripListFail: boolean
  refetchWishlist: () => void
  userVotes?: UserVote[]
  userVotesError: boolean
  refetchUserVotes: () => void
  currentTripItem?: WishlistItem
  setCurrentTripItem: (item: WishlistItem | undefined) => void
}

export const TripPlanTab = ({
  selectedTabId = PlanTab.Wishlist,
  travelers,
  plannerProfileInfo,
  myBookings,
  tripPlans,
  tripPlanError,
  refetchPlan,
  ...shared
}: TripPlanTabProps) => {
  const { tripId, IsOwner, handleNudge, canExplain, setSelectedTripPlanTabId, refetchWishlist } = shared
  const tripPlanModalRef = useRef<SheetRef>(null)
  const { bottom } = useSafeAreaInsets()
  const isSentToCircle = useAppSelector(({ trips }) => Boolean(trips.selectedTrip.inviteSentToCircleAt))
  const openExplainer = () => tripPlanModalRef.current?.present()

  return (
    <View style={[styles.tab, { paddingBottom: bottom + (selectedTabId === PlanTab.Wishlist ? MARGIN : ABOVE_MENU) }]}>
      <Tabs
        activeTabId={selectedTabId}
        inlineTab
        onTabItemPress={setSelectedTripPlanTabId}
        style={styles.strip}
        tabs={isSentToCircle ? tabs : tabs.slice(0, 2)}
      />
      {selectedTabId === PlanTab.Wishlist ? <WishlistTab {...shared} /> : null}
      {selectedTabId === PlanTab.GroupPlan ? (
        <>
          {tripPlans?.length === 0 ? (
            <EmptyGroupPlan handleNudge={handleNudge} isPlanner={IsOwner} onReadMore={openExplainer} />
          ) : null}
          {!tripPlans && tripPlanError ? (
            <NotLoadedNotice onRetry={refetchPlan} text="The Group Plan couldn't be loaded" />
          ) : null}
          <TripPlan
            canExplain={canExplain}
            IsOwner={IsOwner}
            myBookings={myBookings}
            refetchWishlist={refetchWishlist}
            tripId={tripId}
            tripPlanModalRef={tripPlanModalRef}
          />
        </>
      ) : null}
      {selectedTabId === PlanTab.OtherTravelers ? (
        <OtherTravelersTab plannerProfileInfo={plannerProfileInfo} travelers={travelers} tripId={tripId} />
      ) : null}
      <GroupPlanExplainer ref={tripPlanModalRef} />
    </View>
  )
}

const MARGIN = normalize(24)
/** Room for the floating button. */
const ABOVE_MENU = normalize(110)

const tabs = [
  { id: PlanTab.Wishlist, label: 'WISHLIST' },
  { id: PlanTab.GroupPlan, label: 'GROUP PLAN' },
  { id: PlanTab.OtherTravelers, label: 'OTHER TRAVELERS' },
]

const styles = StyleSheet.create({
  tab: { gap: normalize(18), paddingHorizontal: normalize(16) },
  strip: { backgroundColor: 'transparent' },
})
