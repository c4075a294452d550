import type { NavigatorScreenParams, StaticParamList } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { toCome } from '@/screens/placeholder/toCome'
import type { PickedPhotoParams } from '@/services/records/routes'
import type { PrivacyLevel, Profile } from '@/services/records/social'
import type { SharedTripItem } from '@/services/records/trips'

type OwnProfile = { profile: Partial<Profile> }

const tree = createNativeStackNavigator({
  screenOptions: { headerShown: false },
  screens: {
    // Profiles. The first screen opens when none is named.
    MyProfileScreen: toCome<Partial<OwnProfile> | undefined>('Profile'),
    ProfileScreen: toCome('Profile'),
    EditProfileScreen: toCome<OwnProfile>('Edit profile'),
    ChangeProfilePhotoScreen: toCome<PickedPhotoParams | undefined>('Profile photo'),
    ProfileOverviewScreen: toCome<{ profileId: string }>('Profile'),
    SharedTrips: toCome<{ sharedTrips: SharedTripItem[] }>('Shared trips'),
    PrivacySetting: toCome<{ profileId: string; currentLevel: PrivacyLevel }>('Privacy'),

    // The account
    AccountInfo: toCome<{ showUpdateMessage?: boolean; updatedField?: string } | undefined>('Account'),
    EditName: toCome<OwnProfile>('Name'),
    EditAddress: toCome<OwnProfile>('Address'),
    EditBirthday: toCome<OwnProfile>('Birthday'),
    EditEmailScreen: toCome<OwnProfile>('E-mail'),
    EditPhoneScreen: toCome<OwnProfile>('Phone'),
    VerifyEmailOrPhoneScreen: toCome<{ attributeName: 'email' | 'phone_number'; attributeValue: string }>('Verify'),
    UpdateBirthdayScreen: toCome('Birthday'),

    // Settings
    SecurityAndPrivacyScreen: toCome('Security'),
    ChangePasswordScreen: toCome('Password'),
    NotificationsScreen: toCome('Notifications'),

    // Information
    AboutUsScreen: toCome('About us'),
    SupportScreen: toCome('Support'),
    TermsAndConditionsScreen: toCome('Terms & Conditions'),
    PrivacyPolicyScreen: toCome('Privacy Policy'),
    ProfileAndRelationshipPrivacyScreen: toCome('Relationship privacy'),
  },
})

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      MenuStack: NavigatorScreenParams<StaticParamList<typeof tree>> | undefined
    }
  }
}

export const MenuStack = tree.getComponent()
