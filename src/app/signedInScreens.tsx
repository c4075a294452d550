import { CirclesStack } from '@/screens/circles'
import { ExploreStack } from '@/screens/explore'
import { MenuStack } from '@/screens/menu'
import { PlaceholderScreen } from '@/screens/placeholder/PlaceholderScreen'
import { TripsStack } from '@/screens/trips'

import { ConfirmAttributeScreen } from './completion/ConfirmAttributeScreen'
import { SendEmailVerificationCodeScreen } from './completion/SendEmailVerificationCodeScreen'
import { UpdateBirthdayScreen } from './completion/UpdateBirthdayScreen'
import { UpdatePhoneScreen } from './completion/UpdatePhoneScreen'
import { OnboardingStack } from './onboarding/OnboardingStack'
import { TabNavigator } from './TabNavigator'

const placeholder = (title: string) => {
  const Placeholder = () => <PlaceholderScreen title={title} />
  return Placeholder
}

/** What the root navigator shows to signed-in people, by route name. */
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
  ChooseFare: placeholder('Choose a fare'),
  OnboardingStack,
}
