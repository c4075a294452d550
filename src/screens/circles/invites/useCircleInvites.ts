import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { useReturnToApp } from '@/platform/useReturnToApp'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'

import { since } from './since'

/** Circle invitations that have come since Home last looked. It looks again on every return to it, or to the app. */
export const useCircleInvites = () => {
  const { invites, getCircleInvites } = useCircleContext()
  const isFocused = useIsFocused()

  const load = async () => {
    try {
      await getCircleInvites(since(await WenlowUserSettings.getLastCirclesInvitesSeenFromHome()))
      void WenlowUserSettings.setLastCirclesInvitesSeenFromHome()
    } catch (error) {
      console.warn('Error', error)
    }
  }

  const loadInView = useEffectEvent(load)
  useEffect(() => {
    if (isFocused) void loadInView()
  }, [isFocused])
  useReturnToApp(() => void load())

  return Array.isArray(invites?.Records) ? invites.Records : []
}
