import { openScreen } from '@/platform/navigation'

// The menu's routes are declared above this floor.
const openMenuScreen = openScreen as (route: 'MenuStack', params: { screen: string }) => void

/** Opens the menu's help and legal pages from anywhere. */
export class WenlowNavigationUtil {
  static navigateToSupportScreen = () => openMenuScreen('MenuStack', { screen: 'SupportScreen' })
  static navigateToTermsAndConditionsScreen = () =>
    openMenuScreen('MenuStack', { screen: 'TermsAndConditionsScreen' })
  static navigateToPrivacyPolicyScreen = () => openMenuScreen('MenuStack', { screen: 'PrivacyPolicyScreen' })
}
