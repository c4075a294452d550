import { useEffect, useRef } from 'react'

import { settings } from '@/platform/settings'
import { useReturnToApp } from '@/platform/useReturnToApp'
import { ProfileService } from '@/services/api/ProfileService'
import { useAuthContext } from '@/services/contexts/AuthContext'

const report = () =>
  ProfileService.saveAppVersion({ appVersion: settings.appVersion }).catch(error =>
    console.warn('Failed to save app version:', error),
  )

/** Reports the app version of the signed-in user, once per start and at every return to the app. */
export const useAppVersion = () => {
  const { auth } = useAuthContext()
  const isReported = useRef(false)
  const isSignedIn = Boolean(auth.isSignIn && auth.user?.userId)

  useEffect(() => {
    if (!isSignedIn || isReported.current) return
    isReported.current = true
    void report()
  }, [isSignedIn])

  useReturnToApp(() => {
    if (isSignedIn) void report()
  })
}
