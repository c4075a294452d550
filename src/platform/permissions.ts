import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location'
import {
  getPermissionsAsync as getPhotoPermissions,
  requestPermissionsAsync as requestPhotoPermissions,
} from 'expo-media-library'
import {
  AndroidImportance,
  getPermissionsAsync as getNotificationPermissions,
  requestPermissionsAsync as requestNotificationPermissions,
  setNotificationChannelAsync,
} from 'expo-notifications'
import { Platform } from 'react-native'

import { type Permission, stateOf } from './permissionTypes'

export type { Permission } from './permissionTypes'

// Android 13 and later has a permission for pictures only, older versions one for all files.
export const photoLibrary: Permission = {
  check: async () => stateOf(await getPhotoPermissions(false, ['photo'])),
  request: async () => stateOf(await requestPhotoPermissions(false, ['photo'])),
}

export const location: Permission = {
  check: async () => stateOf(await getForegroundPermissionsAsync()),
  request: async () => stateOf(await requestForegroundPermissionsAsync()),
}

export const notifications: Permission = {
  check: async () => stateOf(await getNotificationPermissions()),
  request: async () => {
    // Android shows the dialog only once the app has a notification channel.
    if (Platform.OS === 'android') {
      await setNotificationChannelAsync('default', { name: 'Alerts', importance: AndroidImportance.DEFAULT })
    }
    return stateOf(
      await requestNotificationPermissions({ ios: { allowAlert: true, allowBadge: true, allowSound: true } }),
    )
  },
}
