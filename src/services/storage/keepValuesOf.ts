import AsyncStorage from '@react-native-async-storage/async-storage'

import { AsyncStorageUtils } from './AsyncStorageUtils'

/** What tells of somebody's searches, trips and invitations without being kept under their id. */
const PERSONAL =
  /^(RECENT_|Last|NEW_NOTIFICATION$|tripInBuilderFlowList$|currentActiveCheckoutItemPosition$|firstTime(Checklist|TripOverview)_|hasSeenThemeInfo_)/i

const OWNER = 'valuesOwner'

/** Whoever comes back finds the device as they left it; whoever signs in after somebody else finds nothing of theirs. */
export const keepValuesOf = async (userId: string) => {
  const owner = await AsyncStorageUtils.getStringValue(OWNER)
  if (owner === userId) return
  if (owner) {
    const keys = await AsyncStorage.getAllKeys()
    await AsyncStorage.multiRemove(keys.filter(key => PERSONAL.test(key)))
  }
  await AsyncStorageUtils.setStringValue(OWNER, userId)
}
