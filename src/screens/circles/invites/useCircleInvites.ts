import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

import { useReturnToApp } from '@/platform/useReturnToApp'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { newInvitesFrom } from '@/services/utils/newInvitesFrom'

/**
 * Circle invitations that this device hasn't shown yet. It asks on every return to Home, or to the app. They stay new
 * until people have closed or answered them, so that another look can't take them away unseen.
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
