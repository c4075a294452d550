import { pushScreen } from '@/platform/navigation'

// The route types are declared in a higher layer.
const push = pushScreen as (route: string, params?: object) => void

/** Opens help and legal pages above the current screen: going back to an existing menu would close the checkout. */
export class WenlowNavigationUtil {
  static navigateToScreen = (route: string, params?: object) => push(route, params)
  static navigateToSupportScreen = () => push('MenuStack', { screen: 'SupportScreen' })
  static navigateToTermsAndConditionsScreen = () => push('MenuStack', { screen: 'TermsAndConditionsScreen' })
  static navigateToPrivacyPolicyScreen = () => push('MenuStack', { screen: 'PrivacyPolicyScreen' })
}
