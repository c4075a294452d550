import { Platform } from 'react-native'

import { openAddress } from '@/platform/openAddress'

import { getAppUpdateUrl } from './updateAddress'

export const getUpdate = (version: string | null) => {
  const address = getAppUpdateUrl(Platform.OS, version)
  if (address) openAddress(address)
}
