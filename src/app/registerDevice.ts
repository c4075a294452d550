import { Platform } from 'react-native'

import { onSignOut } from '@/platform/session'
import { ProfileService } from '@/services/api/ProfileService'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { DEVICE_TOKEN } from '@/services/utils/constants'
import { uniqueDeviceId } from '@/services/utils/device'

// The stored token is removed once it is registered, but the next user of this device needs it again.
let lastToken = ''
let registeredFor = ''

// Signing out unregisters the device.
onSignOut(() => {
  registeredFor = ''
})

/** Registers the device's push token for a user. */
export const registerDevice = async (userId: string) => {
  const waiting = await AsyncStorageUtils.getStringValue(DEVICE_TOKEN)
  const deviceToken = waiting || (registeredFor === userId ? '' : lastToken)
  if (!deviceToken) return
  const deviceId = await uniqueDeviceId()
  lastToken = deviceToken
  // Set before the request: its response may arrive after the user has signed out.
  registeredFor = userId
  try {
    await ProfileService.registerDevice({ userId, deviceToken, deviceType: Platform.OS, deviceId })
  } catch (error) {
    registeredFor = ''
    throw error
  }
  // A new token may have arrived during the request.
  if ((await AsyncStorageUtils.getStringValue(DEVICE_TOKEN)) === deviceToken) {
    await AsyncStorageUtils.removeValue(DEVICE_TOKEN)
  }
}
