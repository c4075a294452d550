import { CirclesStack } from '@/screens/circles'
import { ExploreStack } from '@/screens/explore'
import { MenuStack } from '@/screens/menu'
import { PlaceholderScreen } from '@/screens/placeholder/PlaceholderScreen'
import { TripsStack } from '@/screens/trips'

import { TabNavigator } from './TabNavigator'

const placeholder = (title: string) => {
  const Placeholder = () => <PlaceholderScreen title={title} />
  return Placeholder
}

/** What the root navigator shows to signed-in people, by route name. */
export const signedInScreens = {
  TabNavigator,
  UpdateBirthdayScreen: placeholder('Birthday'),
  UpdatePhoneScreen: placeholder('Phone number'),
  SendEmailVerificationCodeScreen: placeholder('Verify email'),
  ConfirmAttributeScreen: placeholder('Verify'),
  CirclesStack,
  ExploreStack,
  TripsStack,
  MenuStack,
  ChooseFare: placeholder('Choose a fare'),
  OnboardingStack: placeholder('Getting started'),
}
