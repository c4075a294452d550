import { useEffect } from 'react'

import { showAlert } from '@/platform/alert'
import { fetchUserAttributes, getCurrentUser, listenToAuth, SESSION_REFUSED } from '@/platform/identity'
import { wait } from '@/platform/wait'
import { waitForForeground } from '@/platform/waitForForeground'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { UserAttributes } from '@/services/records/auth'

import { missingSteps } from './completion/missingSteps'
import { orUndefined } from './orUndefined'
import { syncPushToken } from './syncPushToken'

/** Signing out dismisses open alerts, so this one is shown after it. */
const SIGN_OUT_MS = 300

const showSessionEnded = async () => {
  await wait(SIGN_OUT_MS)
  showAlert(
    'Logged Out',
    'Your password was changed on another device, or your log-in has expired. Please log in again.',
  )
}

/** Syncs the auth state with the identity client. */
export const useSession = () => {
  const { updateAuth } = useAuthContext()

  useEffect(() => {
    let newestPass = 0
    let needsAttributes = true
    let lastUserId: string | undefined
    let wasSignedIn = false

    const getUser = async (event: string) => {
      const pass = ++newestPass
      // Passes overlap: only the newest result counts.
      const isOutdated = () => pass !== newestPass
      const isSignIn = event === 'signedIn' || event === 'signInWithRedirect'
      needsAttributes ||= isSignIn
      // Each request tries to renew an expired session, which emits this event again: requesting now would loop.
      const canRequest = event !== 'tokenRefresh_failure' && event !== SESSION_REFUSED
      updateAuth({ isLoading: true })
      // A push can start the app while the phone is locked and its key store can't be read.
      const user = await getCurrentUser()
        .catch(() => waitForForeground().then(getCurrentUser))
        .catch(() => null)
      if (isOutdated()) return
      if (!user) {
        lastUserId = undefined
        void syncPushToken()
        updateAuth({
          isSignIn: false,
          isSignOut: true,
          isLoading: false,
          isInvitesChecked: false,
          user: null,
          userAttributes: null,
        })
        if (wasSignedIn && event === SESSION_REFUSED) void showSessionEnded()
        wasSignedIn = false
        return
      }
      wasSignedIn = true
      const isOtherUser = user.userId !== lastUserId
      if (isOtherUser && lastUserId) {
        // Another browser tab has signed in another user: reset the state of the previous one first.
        updateAuth({ isSignIn: false, isSignOut: true, isLoading: false, user: null, userAttributes: null })
        await wait(0)
        if (isOutdated()) return
      }

      const setSignedIn = (userAttributes?: UserAttributes | null) => {
        lastUserId = user.userId
        updateAuth({
          isSignIn: true,
          isSignOut: false,
          isLoading: false,
          isInvitesChecked: false,
          user: { userId: user.userId, provider: user.provider },
          // A token refresh must not overwrite attributes that a completion screen has just merged.
          ...(userAttributes !== undefined && { userAttributes }),
        })
      }
      needsAttributes ||= isOtherUser
      // After a sign-in the token's attributes are current. With older ones, only users with a complete account start
      // before the fresh attributes arrive.
      const isFresh = isSignIn && Boolean(user.attributes)
      const isSignedIn = isFresh || (isOtherUser && user.attributes && missingSteps(user.attributes, user).length === 0)
      if (isSignedIn) setSignedIn(user.attributes)
      if (isFresh) needsAttributes = false
      const attributes = needsAttributes && canRequest ? await orUndefined(fetchUserAttributes()) : undefined
      if (isOutdated()) return
      if (attributes) needsAttributes = false
      if (!isSignedIn) setSignedIn(attributes ?? (isOtherUser ? (user.attributes ?? null) : undefined))
      else if (attributes) updateAuth({ userAttributes: attributes })

      if (canRequest) void syncPushToken(user.userId)
    }

    const stopListening = listenToAuth(getUser)
    getUser('start')
    return () => {
      stopListening()
      newestPass = Infinity
    }
  }, [updateAuth])
}
