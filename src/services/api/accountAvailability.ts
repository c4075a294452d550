import { statusOf } from '@/services/utils/failure'

import { RestApiUtils } from './RestApiUtils'

/** Empty fields aren't checked. The phone number is in E.164 form. */
export type UserAvailabilityRequest = { Email: string; Phone: string }

const isOverloaded = (status: number) => status === 429 || status === 503 || status === 504

/**
 * Resolves with whether e-mail address and phone number are free. Any status other than 200 means taken; rejects
 * without a response or while the service is overloaded.
 */
export const checkEmailOrPhoneAvailbility = async ({ Email, Phone }: UserAvailabilityRequest) => {
  const options = { headers: { 'Content-Type': 'application/json' } }
  try {
    const { statusCode } = await RestApiUtils.post({
      apiName: 'Wenlow',
      path: '/users/availability',
      data: { Email, Phone },
      options,
    })
    return statusCode === 200
  } catch (error) {
    const status = statusOf(error)
    if (typeof status === 'number' && !isOverloaded(status)) return false
    throw error
  }
}
