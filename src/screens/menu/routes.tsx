import type { NavigatorScreenParams } from '@react-navigation/native'

import { placeholderStack } from '../placeholder/placeholderStack'

export type MenuStackParams = {
  ProfileOverviewScreen: { profileId: string }
  SupportScreen: undefined
  TermsAndConditionsScreen: undefined
  PrivacyPolicyScreen: undefined
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      MenuStack: NavigatorScreenParams<MenuStackParams>
    }
  }
}

export const MenuStack = placeholderStack<MenuStackParams>({
  ProfileOverviewScreen: 'Profile',
  SupportScreen: 'Support',
  TermsAndConditionsScreen: 'Terms & Conditions',
  PrivacyPolicyScreen: 'Privacy Policy',
})
