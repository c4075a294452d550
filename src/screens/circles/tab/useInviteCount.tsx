/*
 * Counts new circle invitations and tells the user about them. The time of the last successful
 * count is kept in storage and marks where the next one starts. New invitations set the alert flag
 * in the auth state, whereas the toast depends on the screen still being active when the answer
 * arrives.
 */
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { showFailure } from '@/services/utils/failure'
import { newInvitesFrom } from '@/services/utils/newInvitesFrom'
import { counted } from '@/services/utils/texts'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { SUCCESS_BACKGROUND, showToast } from '@/ui/toasts/showToast'

/** Returns a function that requests the invitations received since the last successful count and shows their number. */
export const useInviteCount = () => {
  const { getCircleInvitesNumber } = useCircleContext()
  const { updateAuth } = useAuthContext()
  const isOpen = useScreenActiveCheck()

  return async () => {
    // Taken before the request, which misses invitations sent while it runs.
    const now = new Date().toISOString()
    // Covers reading the stored time as well as the request, so the returned function reports
    // either failure itself and callers needn't catch.
    try {
      const { Records } = await getCircleInvitesNumber(
        newInvitesFrom(await WenlowUserSettings.getLastCirclesInvitesSeenFromCircles()),
      )
      // Stored only after a successful answer, so a failed request leaves the old time and its
      // invitations are counted next time. It comes before the check for zero, so an empty answer
      // moves the time on as well.
      void WenlowUserSettings.setLastCirclesInvitesSeenFromCircles(now)
      if (Records.length === 0) return
      updateAuth({ isNewAlerts: true })
      // Checked after the request, because the user may have left the screen meanwhile.
      if (isOpen()) showInviteCount(Records.length)
    } catch (error) {
      if (isOpen()) showFailure(error)
    }
  }
}

const showInviteCount = (count: number) => {
  const invites = counted(count, 'Circle invite')
  showToast({
    bottomOffset: 120,
    text1: `You have ${invites} waiting for you!`,
    props: {
      backgroundColor: SUCCESS_BACKGROUND,
      leftIcon: () => <Icon color={colorPalette.orange[900]} name="Alert" size={normalize(24)} />,
      messageComponent: () => (
        <>
          You have <Text style={{ fontWeight: '700' }}>{`${invites} `}</Text>
          waiting for you!
        </>
      ),
    },
    visibilityTime: 5000,
  })
}
