import { location, notifications, type Permission, photoLibrary } from '@/platform/permissions'
import { isUsable } from '@/platform/permissionTypes'

const isGivenNowOrBefore = async ({ check, request }: Permission) =>
  isUsable(await check()) || isUsable(await request())

const orFalse = (request: Promise<boolean>, what: string) =>
  request.catch(error => {
    console.warn(`Error requesting permission for ${what}:`, error)
    return false
  })

/** Requests a device permission. Resolves with false for refusals and errors alike. */
export class PermissionUtils {
  static getPermissionsForImageGallery() {
    return orFalse(isGivenNowOrBefore(photoLibrary), 'image gallery')
  }

  static getPermissionsForLocation() {
    return orFalse(isGivenNowOrBefore(location), 'location')
  }

  /** Requests notification permission if it is missing, without waiting. */
  static async checkNotificationPermission() {
    try {
      const state = await notifications.check()
      if (state === 'unavailable') console.log('Notification permissions are not available on this device')
      else if (state !== 'limited') console.log(`Notification permissions are ${state}`)
      if (state === 'denied' || state === 'blocked') void PermissionUtils.requestNotificationPermission()
    } catch (error) {
      console.warn('Error checking notification permission:', error)
    }
  }

  static requestNotificationPermission() {
    return orFalse(
      notifications.request().then(state => state === 'granted'),
      'notifications',
    )
  }
}
