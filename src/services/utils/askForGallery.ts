import { showAlert } from '@/platform/alert'
import { openAppSettings } from '@/platform/openAppSettings'

import { PermissionUtils } from './PermissionUtils'

type Refusal = NonNullable<Parameters<typeof showAlert>[2]>[number]

/** Requests access to the photos; if denied, an alert explains how to change it. */
export const askForGallery = async (refusal: Refusal) => {
  if (await PermissionUtils.getPermissionsForImageGallery()) return true
  showAlert(
    'Missing Permissions',
    'You need to provide the permissions to images gallery from your Phone Settings to proceed further.',
    [refusal, { text: 'Open Settings', onPress: () => void openAppSettings() }],
  )
  return false
}
