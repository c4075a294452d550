import { View } from 'react-native'

import type { Circle, NudgeType } from '@/services/records/social'
import type {
  TripBooking,
  TripPlanItem,
  TripSummary,
  TripTraveller,
  UserVote,
  WishlistItem,
} from '@/services/records/trips'
import { Text } from '@/ui'

import type { PlanTab } from '../shared/dashboardTabs'

export type OverviewTabProps = {
  setActiveTabId: (tab: number) => void
  setSelectedTripPlanTabId: (tab: PlanTab) => void
  /** Loads the travellers again. */
  refetch: () => void
  /** Absent until they have come, as are the other lists. */
  travelers?: TripTraveller[]
  circleDetail?: Circle
  userTripList?: WishlistItem[]
  userVotes?: UserVote[]
  tripPlans?: TripPlanItem[]
  myBookings?: TripBooking[]
  tripSummary?: TripSummary
  handleNudge: (nudgeType: NudgeType) => void
}

export const OverviewTab = ({ travelers = [] }: OverviewTabProps) => (
  <View>
    <Text h5>{`Travelers (${travelers.length})`}</Text>
  </View>
)
