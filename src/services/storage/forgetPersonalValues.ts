import AsyncStorage from '@react-native-async-storage/async-storage'

/**
 * What tells of somebody's searches, trips and invitations without being kept under their id. What stays is the
 * device's own, or its owner's alone: that they know the introduction, and a payment whose answer is still awaited.
 */
const PERSONAL =
  /^(RECENT_|Last|NEW_NOTIFICATION$|tripInBuilderFlowList$|currentActiveCheckoutItemPosition$|firstTime(Checklist|TripOverview)_|hasSeenThemeInfo_)/i

export const forgetPersonalValues = async () => {
  const keys = await AsyncStorage.getAllKeys()
  await AsyncStorage.multiRemove(keys.filter(key => PERSONAL.test(key)))
}
