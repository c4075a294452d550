import { useEffect } from 'react'

import { showAlert } from '@/platform/alert'
import { fetchUserAttributes, getCurrentUser, listenToAuth, SESSION_REFUSED } from '@/platform/identity'
import { wait } from '@/platform/wait'
import { waitForForeground } from '@/platform/waitForForeground'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { UserAttributes } from '@/services/records/auth'
import { keepValuesOf } from '@/services/storage/keepValuesOf'

import { missingSteps } from './completion/missingSteps'
import { registerDevice } from './registerDevice'
import { unlessSlow } from './unlessSlow'

/** Whatever is said while people are being signed out goes with them. */
const LEAVING_MS = 300

const tellRefusal = async () => {
  await wait(LEAVING_MS)
  showAlert(
    'Logged Out',
    'Your password was changed on another device, or your log-in has expired. Please log in again.',
  )
}

/** Keeps the auth state in step with the identity client, for as long as the app runs. */
export const useSession = () => {
  const { updateAuth } = useAuthContext()

  useEffect(() => {
    let newestPass = 0
    let attributesWanted = true
    let lastUserId: string | undefined
    let wasSomebodyHere = false

    const getUser = async (event: string) => {
      const pass = ++newestPass
      // Passes overlap, and a slow one must not undo what a newer one found.
      const isOutdated = () => pass !== newestPass
      const isSignIn = event === 'signedIn' || event === 'signInWithRedirect'
      attributesWanted ||= isSignIn
      // With an expired session each question first tries to renew it. Asked after a failure, it would fail without end.
      const canAsk = event !== 'tokenRefresh_failure' && event !== SESSION_REFUSED
      updateAuth({ isLoading: true })
      // A push may start the app before the phone has been unlocked, which keeps its secrets until then.
      const user = await getCurrentUser()
        .catch(() => waitForForeground().then(getCurrentUser))
        .catch(() => null)
      if (isOutdated()) return
      if (!user) {
        lastUserId = undefined
        updateAuth({
          isSignIn: false,
          isSignOut: true,
          isLoading: false,
          isInvitesChecked: false,
          user: null,
          userAttributes: null,
        })
        if (wasSomebodyHere && event === SESSION_REFUSED) void tellRefusal()
        wasSomebodyHere = false
        return
      }
      wasSomebodyHere = true
      const isSomebodyElse = user.userId !== lastUserId
      if (isSomebodyElse && lastUserId) {
        // Another tab signed somebody else in. What belongs to the one before must go first.
        updateAuth({ isSignIn: false, isSignOut: true, isLoading: false, user: null, userAttributes: null })
        await wait(0)
        if (isOutdated()) return
      }
      if (isSomebodyElse) {
        await keepValuesOf(user.userId).catch(error => console.warn('The device may remember somebody else:', error))
        if (isOutdated()) return
      }

      const letIn = (userAttributes?: UserAttributes | null) => {
        lastUserId = user.userId
        updateAuth({
          isSignIn: true,
          isSignOut: false,
          isLoading: false,
          isInvitesChecked: false,
          user: { userId: user.userId, provider: user.provider },
          // A renewed token must not take back what a completion screen has just merged in.
          ...(userAttributes !== undefined && { userAttributes }),
        })
      }
      attributesWanted ||= isSomebodyElse
      // The token of a sign-in is as new as any answer. An older one lets people in who lack nothing by what it tells;
      // what has changed follows.
      const isFresh = isSignIn && Boolean(user.attributes)
      const isIn = isFresh || (isSomebodyElse && user.attributes && missingSteps(user.attributes).length === 0)
      if (isIn) letIn(user.attributes)
      if (isFresh) attributesWanted = false
      const attributes = attributesWanted && canAsk ? await unlessSlow(fetchUserAttributes()) : undefined
      if (isOutdated()) return
      if (attributes) attributesWanted = false
      if (!isIn) letIn(attributes ?? (isSomebodyElse ? (user.attributes ?? null) : undefined))
      else if (attributes) updateAuth({ userAttributes: attributes })

      if (canAsk) {
        registerDevice(user.userId).catch(() => {
          // The token stays stored, and a later pass sends it.
        })
      }
    }

    const stopListening = listenToAuth(getUser)
    getUser('start')
    return () => {
      stopListening()
      newestPass = Infinity
    }
  }, [updateAuth])
}
