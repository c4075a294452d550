import { navigationRef } from '@/platform/navigation'

import type { RootRoutes } from './routes'

const earlierScreens: (keyof RootRoutes)[] = [
  'LoadingScreen',
  'AuthStack',
  'UpdateBirthdayScreen',
  'UpdatePhoneScreen',
  'SendEmailVerificationCodeScreen',
  'ConfirmAttributeScreen',
  'OnboardingStack',
]

/** False during sign-in, account completion and onboarding, which no link may bypass. */
export const isPastOnboarding = () => {
  const screen = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1)?.name : undefined
  return screen !== undefined && !earlierScreens.some(name => name === screen)
}
