import { navigationRef } from '@/platform/navigation'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'

/** Resets the stack, so that Back doesn't return to finished steps. */
export const startWith = (name: 'TabNavigator' | 'OnboardingStack') => {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name }] })
}

/** Resets the stack to the code screen above the tabs, so that Back leaves the address unconfirmed. */
export const startWithCode = (params: ReactNavigation.RootParamList['ConfirmAttributeScreen']) => {
  if (!navigationRef.isReady()) return
  navigationRef.resetRoot({ index: 1, routes: [{ name: 'TabNavigator' }, { name: 'ConfirmAttributeScreen', params }] })
}

/** Whether the user has finished onboarding on this device; true when that can't be read. */
const checkIsGetStarted = async (userId: string | undefined) => {
  if (!userId) return true
  try {
    return Boolean(await AsyncStorageUtils.getUserConfig(userId, 'GET_STARTED'))
  } catch {
    return true
  }
}

/** First screen of a user with a complete account. */
export const firstScreenOf = async (userId: string | undefined) =>
  (await checkIsGetStarted(userId)) ? 'TabNavigator' : 'OnboardingStack'
