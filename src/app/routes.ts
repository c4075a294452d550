import type { NavigatorScreenParams } from '@react-navigation/native'

import type { TripsTabParams } from '@/screens/trips'

export type TabParams = {
  Home: undefined
  ExploreThemes: undefined
  /** A new `v` reloads the circles; `circleId` opens that circle. */
  Circles: { v?: string; circleId?: string } | undefined
  Trips: TripsTabParams
  Alerts: { v?: string } | undefined
  Menu: undefined
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    // Each feature adds its own stack in its routes file.
    interface RootParamList {
      TabNavigator: NavigatorScreenParams<TabParams> | undefined
      LoadingScreen: undefined
      UpdateBirthdayScreen: undefined
      UpdatePhoneScreen: undefined
      SendEmailVerificationCodeScreen: undefined
      /** `attributeValue` is empty when the address isn't known here. */
      ConfirmAttributeScreen: { attributeKey: 'email' | 'phone_number'; attributeValue: string }
      OnboardingStack: undefined
    }
  }
}

/** All root routes, in the form that navigators take. */
export type RootRoutes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] }
