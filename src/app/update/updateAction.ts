import { Platform } from 'react-native'

import { openAddress } from '@/platform/openAddress'

import { getAppUpdateUrl } from './appUpdateUrl'

/** Returns the action of an update button, or undefined without an address. */
export const updateAction = (version: string | null) => {
  const url = getAppUpdateUrl(Platform.OS, version)
  return url ? () => openAddress(url) : undefined
}
