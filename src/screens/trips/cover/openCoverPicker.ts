import { Linking } from 'react-native'

import { showAlert } from '@/platform/alert'
import { pushScreen } from '@/platform/navigation'
import { PermissionUtils } from '@/services/utils/PermissionUtils'

const openPhoneSettings = () =>
  Linking.openSettings().catch(() => showAlert('Error', 'Unable to open settings of your phone.'))

/** Lets people choose a photo and its part. The next screen then gets it, with the parameters given here. */
export const openCoverPicker = async (
  params: { name?: string; tripNameImage?: true; editTripCoverPhoto?: true },
  nextScreen: 'CreateTripImageCrop' | 'TripsSettings' = 'CreateTripImageCrop',
) => {
  if (await PermissionUtils.getPermissionsForImageGallery()) {
    return pushScreen('CirclesStack', {
      screen: 'CreateCirclePickImageScreen',
      params: { ...params, nextScreen, nextScreenStack: 'TripsStack' },
    })
  }
  showAlert(
    'Missing Permissions',
    'You need to provide the permissions to images gallery from your Phone Settings to proceed further.',
    [{ text: 'OK' }, { text: 'Open Settings', onPress: () => void openPhoneSettings() }],
  )
}
