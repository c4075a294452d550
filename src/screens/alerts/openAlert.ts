import { openScreen } from '@/platform/navigation'
import { DashboardTab, PlanTab, type TripTabs } from '@/services/records/routes'
import { UserNotificationType as Type, type UserNotification } from '@/services/records/social'
import { NudgeTypes } from '@/services/utils/constants'

const wishlist: TripTabs = { selectedTripTabId: DashboardTab.GroupPlan, selectedTripPlanTabId: PlanTab.Wishlist }

const nudgeTabs: Partial<Record<string, TripTabs>> = {
  [NudgeTypes.PLAN]: { selectedTripTabId: DashboardTab.GroupPlan, selectedTripPlanTabId: PlanTab.GroupPlan },
  [NudgeTypes.VOTE]: wishlist,
  [NudgeTypes.WISH]: wishlist,
  [NudgeTypes.BOOK]: { selectedTripTabId: DashboardTab.GroupPlan },
}

const tripTabs: Partial<Record<number, (alert: UserNotification) => TripTabs | undefined>> = {
  [Type.TRIP_INVITATION_SENT]: () => ({}),
  [Type.TRIP_INVITATION_REPLY]: () => ({}),
  [Type.TRIP_LIST_NEW_ITEM]: () => wishlist,
  [Type.TRIP_LIST_VOTE]: () => wishlist,
  [Type.TRIP_ITINERARY_SAVED]: () => ({ selectedTripTabId: DashboardTab.MyTrip }),
  [Type.TRIP_NUDGE]: ({ Data }) => nudgeTabs[Data.NudgeType ?? ''] ?? {},
  [Type.TRIP_GROUP_PLAN_READY]: () => ({ selectedTripTabId: DashboardTab.Overview }),
}

/** Opens the alert's circle or trip, if it has one. */
export const openAlert = (alert: UserNotification) => {
  const tabs = tripTabs[alert.Type]?.(alert)
  if (tabs) {
    openScreen('TabNavigator', { screen: 'Trips', params: { selectedTripId: alert.Data.TripId ?? '', ...tabs } })
  } else if (alert.Type === Type.CIRCLE_INVITATION_REPLY) {
    openScreen('TabNavigator', { screen: 'Circles', params: { circleId: alert.Data.CircleId } })
  } else if (alert.Type === Type.CIRCLE_MEMBER_REMOVED || alert.Type === Type.CIRCLE_DELETED) {
    openScreen('TabNavigator', { screen: 'Circles' })
  }
}
