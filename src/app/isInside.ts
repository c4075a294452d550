import { navigationRef } from '@/platform/navigation'

import type { RootRoutes } from './routes'

const entrance: (keyof RootRoutes)[] = [
  'LoadingScreen',
  'AuthStack',
  'UpdateBirthdayScreen',
  'UpdatePhoneScreen',
  'SendEmailVerificationCodeScreen',
  'ConfirmAttributeScreen',
  'OnboardingStack',
]

/** Whether people have been through all that stands between the start and the tabs. Until then nothing may lead past it. */
export const isInside = () => {
  const screen = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1)?.name : undefined
  return screen !== undefined && !entrance.some(name => name === screen)
}
