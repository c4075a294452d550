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

export type { Permission, PermissionState } from './permissionTypes'

// On Android 13 and later the app asks for pictures only; older phones know one permission for all files.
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
    // Android asks nobody before the app has a channel for its notifications.
    if (Platform.OS === 'android') {
      await setNotificationChannelAsync('default', { name: 'Alerts', importance: AndroidImportance.DEFAULT })
    }
    return stateOf(
      await requestNotificationPermissions({ ios: { allowAlert: true, allowBadge: true, allowSound: true } }),
    )
  },
}
