import type { NavigatorScreenParams, StaticParamList } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { UpdateBirthdayScreen } from '../completion/UpdateBirthdayScreen'
import { guardScreen } from '../ErrorBoundary'
import { legal, menu } from '../features'
import { stackOptions } from '../stackOptions'

const tree = createNativeStackNavigator({
  screenOptions: stackOptions,
  screenLayout: guardScreen,
  screens: {
    // Profiles. The first route is the initial one.
    MyProfileScreen: menu('MyProfileScreen'),
    ProfileScreen: menu('ProfileScreen'),
    EditProfileScreen: menu('EditProfileScreen'),
    ChangeProfilePhotoScreen: menu('ChangeProfilePhotoScreen'),
    ProfileOverviewScreen: menu('ProfileOverviewScreen'),
    SharedTrips: menu('SharedTrips'),
    PrivacySetting: menu('PrivacySetting'),

    // The account
    AccountInfo: menu('AccountInfo'),
    EditName: menu('EditName'),
    EditAddress: menu('EditAddress'),
    EditBirthday: menu('EditBirthday'),
    EditEmailScreen: menu('EditEmailScreen'),
    EditPhoneScreen: menu('EditPhoneScreen'),
    VerifyEmailOrPhoneScreen: menu('VerifyEmailOrPhoneScreen'),
    UpdateBirthdayScreen,

    // Settings
    SecurityAndPrivacyScreen: menu('SecurityAndPrivacyScreen'),
    ChangePasswordScreen: menu('ChangePasswordScreen'),
    NotificationsScreen: menu('NotificationsScreen'),

    // Information
    AboutUsScreen: legal('AboutUsScreen'),
    SupportScreen: legal('SupportScreen'),
    TermsAndConditionsScreen: legal('TermsAndConditionsScreen'),
    PrivacyPolicyScreen: legal('PrivacyPolicyScreen'),
    ProfileAndRelationshipPrivacyScreen: legal('ProfileAndRelationshipPrivacyScreen'),
  },
})

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MenuStack: NavigatorScreenParams<StaticParamList<typeof tree>> | undefined
    }
  }
}

export const MenuStack = tree.getComponent()
