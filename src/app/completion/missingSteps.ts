import type { UserAttributes } from '@/services/records/auth'

type Step = 'UpdateBirthdayScreen' | 'UpdatePhoneScreen' | 'SendEmailVerificationCodeScreen'

/** Missing account completion steps, in their order; none while the attributes are unknown. */
export const missingSteps = (attributes: UserAttributes | null | undefined): Step[] => {
  if (!attributes) return []
  const { birthdate, phone_number, email, email_verified } = attributes
  const steps: [isMissing: boolean, step: Step][] = [
    [!birthdate, 'UpdateBirthdayScreen'],
    [!phone_number, 'UpdatePhoneScreen'],
    [Boolean(email) && email_verified === 'false', 'SendEmailVerificationCodeScreen'],
  ]
  return steps.flatMap(([isMissing, step]) => (isMissing ? [step] : []))
}

/** Users of a social provider may have no name; the local part of their e-mail address replaces it. */
export const nameFromEmail = (attributes: UserAttributes | null | undefined): { given_name?: string } => {
  const name = attributes?.given_name ? '' : attributes?.email?.split('@')[0]
  return name ? { given_name: name } : {}
}
