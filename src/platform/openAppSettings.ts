import { Linking } from 'react-native'

import { showAlert } from './alert'

/** Opens the system's settings of this app, where a refused permission can be granted. */
export const openAppSettings = async () => {
  try {
    await Linking.openSettings()
  } catch {
    showAlert('Error', 'Unable to open settings of your phone.')
  }
}
