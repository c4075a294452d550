import AsyncStorage from '@react-native-async-storage/async-storage'

import { AsyncStorageUtils } from './AsyncStorageUtils'

/** What tells of somebody's searches, trips and invitations without being kept under their id. */
const PERSONAL =
  /^(RECENT_|Last|NEW_NOTIFICATION$|tripInBuilderFlowList$|currentActiveCheckoutItemPosition$|firstTime(Checklist|TripOverview)_|hasSeenThemeInfo_)/i

const OWNER = 'valuesOwner'

/** Enough to know somebody again; their id itself goes with them. */
const markOf = (userId: string) =>
  String([...userId].reduce((mark, letter) => (mark * 31 + letter.charCodeAt(0)) % 4_294_967_291, 7))

/** Whoever comes back finds the device as they left it; whoever signs in after somebody else finds nothing of theirs. */
export const keepValuesOf = async (userId: string) => {
  const mark = markOf(userId)
  const owner = await AsyncStorageUtils.getStringValue(OWNER)
  if (owner === mark) return
  if (owner) {
    const keys = await AsyncStorage.getAllKeys()
    await AsyncStorage.multiRemove(keys.filter(key => PERSONAL.test(key)))
  }
  await AsyncStorageUtils.setStringValue(OWNER, mark)
}
