import type { ComponentType } from 'react'

import { ConfirmAttributeScreen } from './completion/ConfirmAttributeScreen'
import { SendEmailVerificationCodeScreen } from './completion/SendEmailVerificationCodeScreen'
import { UpdateBirthdayScreen } from './completion/UpdateBirthdayScreen'
import { UpdatePhoneScreen } from './completion/UpdatePhoneScreen'
import { flights } from './features'
import { OnboardingStack } from './onboarding/OnboardingStack'
import { CirclesStack } from './stacks/CirclesStack'
import { ExploreStack } from './stacks/ExploreStack'
import { MenuStack } from './stacks/MenuStack'
import { TripsStack } from './stacks/TripsStack'
import { TabNavigator } from './TabNavigator'

/** Screens of signed-in users by route name. */
export const signedInScreens = {
  TabNavigator,
  UpdateBirthdayScreen,
  UpdatePhoneScreen,
  SendEmailVerificationCodeScreen,
  ConfirmAttributeScreen,
  CirclesStack,
  ExploreStack,
  TripsStack,
  MenuStack,
  ChooseFare: flights('ChooseFare') as ComponentType,
  OnboardingStack,
}
