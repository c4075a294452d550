import { openScreen } from '@/platform/navigation'
import { DashboardTab } from '@/services/records/routes'

/** Back to the trip's dashboard, which stands below. */
export const closeInvites = () => openScreen('TripsStack', { screen: 'TripsDetails' })

/** The same once invitations were sent: the dashboard shows who is invited now. */
export const finishInvites = () =>
  openScreen('TripsStack', {
    screen: 'TripsDetails',
    params: { inviteCompleted: true, selectedTripTabId: DashboardTab.Travelers },
  })
