import { useEffect } from 'react'
import { Platform } from 'react-native'

import { fetchUserAttributes, getCurrentUser, listenToAuth } from '@/platform/identity'
import { untilInFront } from '@/platform/inFront'
import { wait } from '@/platform/wait'
import { ProfileService } from '@/services/api/ProfileService'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { UserAttributes } from '@/services/records/auth'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { keepValuesOf } from '@/services/storage/keepValuesOf'
import { DEVICE_TOKEN } from '@/services/utils/constants'
import { uniqueDeviceId } from '@/services/utils/device'

import { missingSteps } from './completion/missingSteps'
import { unlessSlow } from './unlessSlow'

// The stored token is removed once it is registered; the next person who signs in on this device needs it again.
let lastToken = ''
let registeredFor = ''

const registerDevice = async (userId: string) => {
  const waiting = await AsyncStorageUtils.getStringValue(DEVICE_TOKEN)
  const deviceToken = waiting || (registeredFor === userId ? '' : lastToken)
  if (!deviceToken) return
  const deviceId = await uniqueDeviceId()
  lastToken = deviceToken
  // Not after the answer: it may come when the person has signed out again, with whom the service forgets the device.
  registeredFor = userId
  try {
    await ProfileService.registerDevice({ userId, deviceToken, deviceType: Platform.OS, deviceId })
  } catch (error) {
    registeredFor = ''
    throw error
  }
  // Another one may have come meanwhile.
  if ((await AsyncStorageUtils.getStringValue(DEVICE_TOKEN)) === deviceToken) {
    await AsyncStorageUtils.removeValue(DEVICE_TOKEN)
  }
}

/** Keeps the auth state in step with the identity client, for as long as the app runs. */
export const useSession = () => {
  const { updateAuth } = useAuthContext()

  useEffect(() => {
    let newestPass = 0
    let attributesWanted = true
    let lastUserId: string | undefined

    const getUser = async (event: string) => {
      const pass = ++newestPass
      // Passes overlap, and a slow one must not undo what a newer one found.
      const isOutdated = () => pass !== newestPass
      const isSignIn = event === 'signedIn' || event === 'signInWithRedirect'
      attributesWanted ||= isSignIn
      // With an expired session each question first tries to renew it. Asked after a failure, it would fail without end.
      const canAsk = event !== 'tokenRefresh_failure'
      updateAuth({ isLoading: true })
      // A push may start the app before the phone has been unlocked, which keeps its secrets until then.
      const user = await getCurrentUser()
        .catch(() => untilInFront().then(getCurrentUser))
        .catch(() => null)
      if (isOutdated()) return
      if (!user) {
        lastUserId = undefined
        // The service forgets the device with the sign-out.
        registeredFor = ''
        updateAuth({
          isSignIn: false,
          isSignOut: true,
          isLoading: false,
          isInvitesChecked: false,
          user: null,
          userAttributes: null,
        })
        return
      }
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
          user: { userId: user.userId },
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
