import { PlaceholderScreen } from '@/screens/placeholder/PlaceholderScreen'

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
  CirclesStack: placeholder('Circles'),
  ExploreStack: placeholder('Explore'),
  TripsStack: placeholder('Trips'),
  MenuStack: placeholder('Menu'),
  ChooseFare: placeholder('Choose fare'),
  OnboardingStack: placeholder('Getting started'),
}
