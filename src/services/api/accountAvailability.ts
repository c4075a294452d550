import { post } from '@aws-amplify/api-rest'

import { guestToken } from '@/platform/identity'
import { withTimeout } from '@/platform/withTimeout'
import { statusOf } from '@/services/utils/failure'

/** Empty fields aren't checked. The phone number is in E.164 form. */
export type UserAvailabilityRequest = { Email: string; Phone: string }

/** Requests without an account use guest credentials. */
export const getGuestToken = async () => {
  try {
    return await guestToken()
  } catch (error) {
    console.warn('Error fetching guest token:', error)
    throw error
  }
}

/**
 * Resolves with whether e-mail address and phone number are free. Any status other than 200 means taken; rejects
 * without a response.
 */
export const checkEmailOrPhoneAvailbility = async ({ Email, Phone }: UserAvailabilityRequest) => {
  const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${await getGuestToken()}` }
  try {
    const { statusCode } = await withTimeout(
      post({ apiName: 'Wenlow', path: '/users/availability', options: { headers, body: { Email, Phone } } }),
    )
    return statusCode === 200
  } catch (error) {
    if (statusOf(error) !== undefined) return false
    throw error
  }
}
