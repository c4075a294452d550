import { Platform } from 'react-native'

import { releasePushToken, requestPushToken } from '@/platform/pushes'
import { wait } from '@/platform/wait'
import { ProfileService } from '@/services/api/ProfileService'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { DEVICE_TOKEN } from '@/services/utils/constants'
import { uniqueDeviceId } from '@/services/utils/device'

/** Storage key of the user for whom the push token is registered. */
const DEVICE_TOKEN_USER = 'DeviceTokenUser'

let currentUser = ''
/** Set once the token of this start is registered. */
let registeredFor = ''

/** Invalidates a token that is registered for another user than the current one. */
const releaseFormerToken = async () => {
  const owner = await AsyncStorageUtils.getStringValue(DEVICE_TOKEN_USER)
  if (!owner || owner === currentUser) return
  await releasePushToken()
  await AsyncStorageUtils.removeValue(DEVICE_TOKEN)
  await AsyncStorageUtils.removeValue(DEVICE_TOKEN_USER)
}

const register = async (userId: string) => {
  const fresh = registeredFor === userId ? undefined : await requestPushToken()
  const deviceToken = fresh ?? (await AsyncStorageUtils.getStringValue(DEVICE_TOKEN))
  if (!deviceToken) return
  const deviceId = await uniqueDeviceId()
  // The token can take long enough for another user to sign in.
  if (userId !== currentUser) return
  // Stored before the request, which can take effect without a response.
  await AsyncStorageUtils.setStringValue(DEVICE_TOKEN_USER, userId)
  await ProfileService.registerDevice({ userId, deviceToken, deviceType: Platform.OS, deviceId })
  if (userId === currentUser) registeredFor = userId
  // A new token may have arrived during the request.
  if ((await AsyncStorageUtils.getStringValue(DEVICE_TOKEN)) === deviceToken) {
    await AsyncStorageUtils.removeValue(DEVICE_TOKEN)
  }
}

const update = async (pause = 5000) => {
  try {
    await releaseFormerToken()
  } catch (error) {
    console.warn('The push token could not be released yet:', error)
    void wait(pause).then(() => enqueue(() => update(Math.min(pause * 2, 300_000))))
    return
  }
  // If this fails, a later call registers the token.
  if (currentUser) await register(currentUser).catch(() => undefined)
}

let latest = Promise.resolve()
const enqueue = (change: () => Promise<void>) => {
  latest = latest.then(change, change)
  return latest
}

/**
 * Registers the device's push token for the signed-in user. Without one the token is invalidated, since the service
 * would go on sending the former user's notifications to it.
 */
export const syncPushToken = (userId = '') => {
  if (userId !== currentUser) registeredFor = ''
  currentUser = userId
  return enqueue(() => update())
}
