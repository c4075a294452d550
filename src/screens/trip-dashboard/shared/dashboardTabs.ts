import { DashboardTab } from '@/services/records/routes'
import type { TabEntry } from '@/ui/tabs/TabItem'

export const dashboardTabs: TabEntry[] = [
  { id: DashboardTab.Overview, label: 'OVERVIEW' },
  { id: DashboardTab.GroupPlan, label: 'GROUP PLAN' },
  { id: DashboardTab.MyTrip, label: 'MY TRIP' },
  { id: DashboardTab.Travelers, label: 'TRAVELERS' },
]
