import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

import { useReturnToApp } from '@/platform/useReturnToApp'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { newInvitesFrom } from '@/services/utils/newInvitesFrom'

/** Circle invitations that this device hasn't shown yet, requested on focus and on the return to the app. */
export const useCircleInvites = () => {
  const { invites, getCircleInvites } = useCircleContext()
  const isFocused = useIsFocused()
  // Kept until the sheet closes: with the newly stored time, the next request would remove unseen invitations.
  const from = useRef<string>(undefined)

  const load = async () => {
    const now = new Date().toISOString()
    try {
      from.current ??= newInvitesFrom(await WenlowUserSettings.getLastCirclesInvitesSeenFromHome())
      const { Records } = await getCircleInvites(from.current)
      void WenlowUserSettings.setLastCirclesInvitesSeenFromHome(now)
      if (!Records.length) from.current = undefined
    } catch (error) {
      console.warn('Error', error)
    }
  }

  const loadInView = useEffectEvent(load)
  useEffect(() => {
    if (isFocused) void loadInView()
  }, [isFocused])
  useReturnToApp(() => void load())

  const markSeen = () => {
    from.current = undefined
  }
  return { invites: invites?.Records ?? [], markSeen }
}
