import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

import { useReturnToApp } from '@/platform/useReturnToApp'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { newInvitesFrom } from '@/services/utils/newInvitesFrom'

/**
 * Circle invitations that this device hasn't shown yet, requested on focus and on the return to the app. The stored time
 * moves only when the sheet closes: a second request would otherwise remove invitations before they were seen.
 */
export const useCircleInvites = () => {
  const { invites, getCircleInvites } = useCircleContext()
  const isFocused = useIsFocused()
  const lookedAt = useRef<string>(undefined)

  const markSeen = () => {
    if (lookedAt.current) void WenlowUserSettings.setLastCirclesInvitesSeenFromHome(lookedAt.current)
    lookedAt.current = undefined
  }

  const load = async () => {
    const now = new Date().toISOString()
    try {
      const found = await getCircleInvites(newInvitesFrom(await WenlowUserSettings.getLastCirclesInvitesSeenFromHome()))
      lookedAt.current = now
      if (!found.Records.length) markSeen()
    } catch (error) {
      console.warn('Circle invitations could not be loaded.', error)
    }
  }

  const loadInView = useEffectEvent(load)
  useEffect(() => {
    if (isFocused) void loadInView()
  }, [isFocused])
  useReturnToApp(() => void load())

  return { invites: invites?.Records ?? [], markSeen }
}
