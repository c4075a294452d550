import { navigationRef } from '@/platform/navigation'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'

/** Opens a screen as the only one, so that Back doesn't lead to steps that are done. */
export const startWith = (name: 'TabNavigator' | 'OnboardingStack') => {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name }] })
}

/** Opens the code screen above the tabs: Back leaves the address unconfirmed, as the screen's arrow does. */
export const startWithCode = (params: ReactNavigation.RootParamList['ConfirmAttributeScreen']) => {
  if (!navigationRef.isReady()) return
  navigationRef.resetRoot({ index: 1, routes: [{ name: 'TabNavigator' }, { name: 'ConfirmAttributeScreen', params }] })
}

/** Whether the person has been through the introduction on this device. When in doubt they aren't held up by it. */
const checkIsGetStarted = async (userId: string | undefined) => {
  if (!userId) return true
  try {
    return Boolean(await AsyncStorageUtils.getUserConfig(userId, 'GET_STARTED'))
  } catch {
    return true
  }
}

/** What a person sees whose account is complete. */
export const firstScreenOf = async (userId: string | undefined) =>
  (await checkIsGetStarted(userId)) ? 'TabNavigator' : 'OnboardingStack'
