import type { AuthState, UserAttributes } from '@/services/records/auth'

type Step = 'UpdateBirthdayScreen' | 'UpdatePhoneScreen' | 'SendEmailVerificationCodeScreen'

/** Missing account completion steps, in their order; none while the attributes are unknown. */
export const missingSteps = (attributes: UserAttributes | null | undefined, user: AuthState['user']): Step[] => {
  if (!attributes) return []
  const { birthdate, phone_number, email, email_verified } = attributes
  // No code can verify the address of a social account, and many providers leave it unverified.
  const isUnverified = Boolean(email) && email_verified === 'false' && !user?.provider
  const steps: [isMissing: boolean, step: Step][] = [
    [!birthdate, 'UpdateBirthdayScreen'],
    [!phone_number, 'UpdatePhoneScreen'],
    [isUnverified, 'SendEmailVerificationCodeScreen'],
  ]
  return steps.flatMap(([isMissing, step]) => (isMissing ? [step] : []))
}

/** Users of a social provider may have no name; the local part of their e-mail address replaces it. */
export const nameFromEmail = (attributes: UserAttributes | null | undefined): { given_name?: string } => {
  const name = attributes?.given_name ? '' : attributes?.email?.split('@')[0]
  return name ? { given_name: name } : {}
}
