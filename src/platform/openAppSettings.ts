import { Linking } from 'react-native'

import { showAlert } from './alert'

/** Opens the app's page in the device's settings, where a refused permission is given. */
export const openAppSettings = async () => {
  try {
    await Linking.openSettings()
  } catch {
    showAlert('Error', 'Unable to open settings of your phone.')
  }
}
