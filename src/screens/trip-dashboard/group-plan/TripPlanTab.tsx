import { View } from 'react-native'

import type { NudgeType } from '@/services/records/social'
import type { TripBooking, TripPlanItem, TripTraveller, UserVote, WishlistItem } from '@/services/records/trips'
import { Tabs } from '@/ui'

import { PlanTab } from '../shared/dashboardTabs'

export type TripPlanTabProps = {
  tripId: string
  IsOwner: boolean
  travelers?: TripTraveller[]
  myBookings?: TripBooking[]
  selectedTabId: PlanTab
  setSelectedTripPlanTabId: (tab: PlanTab) => void
  tripPlans?: TripPlanItem[]
  tripPlanError: boolean
  handleNudge: (nudgeType: NudgeType) => void
  userTripList?: WishlistItem[]
  tripListFail: boolean
  refetchWishlist: () => void
  userVotes?: UserVote[]
  userVotesError: boolean
  refetchUserVotes: () => void
  /** The stay that is being voted on. */
  currentTripItem?: WishlistItem
  setCurrentTripItem: (item: WishlistItem | undefined) => void
}

export const TripPlanTab = ({ selectedTabId, setSelectedTripPlanTabId }: TripPlanTabProps) => (
  <View>
    <Tabs
      activeTabId={selectedTabId}
      inlineTab
      onTabItemPress={setSelectedTripPlanTabId}
      tabs={[
        { id: PlanTab.Wishlist, label: 'WISHLIST' },
        { id: PlanTab.GroupPlan, label: 'GROUP PLAN' },
      ]}
    />
  </View>
)
