import type { Permission, PermissionState } from './permissionTypes'

export type { Permission } from './permissionTypes'

const states = { granted: 'granted', prompt: 'denied', default: 'denied', denied: 'blocked' } as const

/** The browser's file chooser needs no permission. */
export const photoLibrary: Permission = {
  check: async () => 'granted',
  request: async () => 'granted',
}

const checkLocation = async (): Promise<PermissionState> => {
  if (!navigator.geolocation) return 'unavailable'
  return states[(await navigator.permissions.query({ name: 'geolocation' })).state]
}

export const location: Permission = {
  check: checkLocation,
  // Requesting the position is the only way to request the permission.
  request: async () => {
    if (!navigator.geolocation) return 'unavailable'
    return new Promise(resolve => {
      navigator.geolocation.getCurrentPosition(
        () => resolve('granted'),
        ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? 'blocked' : 'granted'),
      )
    })
  },
}

/** Browsers get no push notifications. */
export const notifications: Permission = {
  check: async () => 'unavailable',
  request: async () => 'unavailable',
}
