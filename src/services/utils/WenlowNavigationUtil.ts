import { pushScreen } from '@/platform/navigation'

// The routes are declared above this floor.
const push = pushScreen as (route: string, params?: object) => void

/**
 * Opens the menu's help and legal pages from anywhere. They open above everything that stands: going back to a menu
 * further down would close the checkout that asked for them.
 */
export class WenlowNavigationUtil {
  static navigateToScreen = (route: string, params?: object) => push(route, params)
  static navigateToSupportScreen = () => push('MenuStack', { screen: 'SupportScreen' })
  static navigateToTermsAndConditionsScreen = () => push('MenuStack', { screen: 'TermsAndConditionsScreen' })
  static navigateToPrivacyPolicyScreen = () => push('MenuStack', { screen: 'PrivacyPolicyScreen' })
}
