import { statusOf } from '@/services/utils/failure'

import { RestApiUtils } from './RestApiUtils'

/** Empty fields aren't checked. The phone number is in E.164 form. */
export type UserAvailabilityRequest = { Email: string; Phone: string }

/** Statuses of the API gateway when the service behind it is overloaded or has crashed. */
const isUnavailable = (status: number) => [429, 502, 503, 504].includes(status)

/**
 * Resolves with whether e-mail address and phone number are free. Any status other than 200 means taken; rejects
 * without a response or while the service is unavailable.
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
    if (typeof status === 'number' && !isUnavailable(status)) return false
    throw error
  }
}
