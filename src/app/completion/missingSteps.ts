import type { UserAttributes } from '@/services/records/auth'

type Step = 'UpdateBirthdayScreen' | 'UpdatePhoneScreen' | 'SendEmailVerificationCodeScreen'

/** The steps that an account still has to take, in their order. Without attributes nothing is known to be missing. */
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

/** People who came through another provider may have no name; until they choose one, their address stands in. */
export const nameFromEmail = (attributes: UserAttributes | null | undefined): { given_name?: string } => {
  const name = attributes?.given_name ? '' : attributes?.email?.split('@')[0]
  return name ? { given_name: name } : {}
}
