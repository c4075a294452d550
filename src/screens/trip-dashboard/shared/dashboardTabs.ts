import type { TabEntry } from '@/ui/tabs/TabItem'

export enum DashboardTab {
  Overview = 1,
  GroupPlan,
  MyTrip,
  Travelers,
}

/** The tabs within the group plan's. */
export enum PlanTab {
  Wishlist = 1,
  GroupPlan,
  OtherTravelers,
}

export const dashboardTabs: TabEntry[] = [
  { id: DashboardTab.Overview, label: 'OVERVIEW' },
  { id: DashboardTab.GroupPlan, label: 'GROUP PLAN' },
  { id: DashboardTab.MyTrip, label: 'MY TRIP' },
  { id: DashboardTab.Travelers, label: 'TRAVELERS' },
]
