import { showAlert } from '@/platform/alert'
import { openSettings } from '@/platform/openSettings'
import { PermissionUtils } from '@/services/utils/PermissionUtils'

import { openPhotoGrid, type PhotoGridNext, type PhotoGridParams } from './openPhotoGrid'

/** Asks for access to the photos first, and says how to give it when it is refused. */
export const openCoverPicker = async (
  params: PhotoGridParams,
  nextScreen: PhotoGridNext = 'CreateTripImageCrop',
  onRefused?: () => void,
) => {
  if (await PermissionUtils.getPermissionsForImageGallery()) return openPhotoGrid(params, nextScreen)
  showAlert(
    'Missing Permissions',
    'You need to provide the permissions to images gallery from your Phone Settings to proceed further.',
    [{ text: 'OK', onPress: onRefused }, { text: 'Open Settings', onPress: () => void openSettings() }],
  )
}
