import { Linking, Platform } from 'react-native'

import { getAppUpdateUrl } from './updateAddress'

/** Opens what brings the new version. */
export const getUpdate = async (version: string | null) => {
  const address = getAppUpdateUrl(Platform.OS, version)
  if (address) await Linking.openURL(address).catch(() => undefined)
}
