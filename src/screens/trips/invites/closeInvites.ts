import { openScreen } from '@/platform/navigation'
import { DashboardTab } from '@/services/records/routes'

/** Returns to the trip's dashboard. */
export const closeInvites = () => openScreen('TripsStack', { screen: 'TripsDetails' })

/** Returns to the dashboard's travellers tab after invitations were sent. */
export const finishInvites = () =>
  openScreen('TripsStack', {
    screen: 'TripsDetails',
    params: { inviteCompleted: true, selectedTripTabId: DashboardTab.Travelers },
  })
