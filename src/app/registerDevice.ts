import { Platform } from 'react-native'

import { onSignOut } from '@/platform/session'
import { ProfileService } from '@/services/api/ProfileService'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { DEVICE_TOKEN } from '@/services/utils/constants'
import { uniqueDeviceId } from '@/services/utils/device'

// The stored token is removed once it is registered; the next person who signs in on this device needs it again.
let lastToken = ''
let registeredFor = ''

// The service forgets the device with the sign-out.
onSignOut(() => {
  registeredFor = ''
})

/** Tells the service where to send somebody's pushes. */
export const registerDevice = async (userId: string) => {
  const waiting = await AsyncStorageUtils.getStringValue(DEVICE_TOKEN)
  const deviceToken = waiting || (registeredFor === userId ? '' : lastToken)
  if (!deviceToken) return
  const deviceId = await uniqueDeviceId()
  lastToken = deviceToken
  // Not after the answer: it may come when the person has signed out again.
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
