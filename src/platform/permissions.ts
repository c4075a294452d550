import {
  getBackgroundPermissionsAsync,
  getForegroundPermissionsAsync,
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location'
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

import type { Permission, PermissionState } from './permissionTypes'

export type { Permission, PermissionState } from './permissionTypes'

type Answer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: 'all' | 'limited' | 'none' }

const stateOf = ({ granted, canAskAgain, accessPrivileges }: Answer): PermissionState => {
  if (accessPrivileges === 'limited') return 'limited'
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

// On Android 13 and later the app asks for pictures only; older phones know one permission for all files.
export const photoLibrary: Permission = {
  check: async () => stateOf(await getPhotoPermissions(false, ['photo'])),
  request: async () => stateOf(await requestPhotoPermissions(false, ['photo'])),
}

export const location: Permission = {
  check: async () => stateOf(await getForegroundPermissionsAsync()),
  request: async () => stateOf(await requestForegroundPermissionsAsync()),
}

/** The location also while the app is closed. */
export const locationAlways: Permission = {
  check: async () => stateOf(await getBackgroundPermissionsAsync()),
  request: async () => stateOf(await requestBackgroundPermissionsAsync()),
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
