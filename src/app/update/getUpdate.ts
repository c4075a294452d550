import { Platform } from 'react-native'

import { openAddress } from '@/platform/openAddress'

import { getAppUpdateUrl } from './appUpdateUrl'

export const getUpdate = (version: string | null) => {
  const url = getAppUpdateUrl(Platform.OS, version)
  if (url) openAddress(url)
}
