import { post } from '@aws-amplify/api-rest'

import { guestToken } from '@/platform/identity'
import { withTimeout } from '@/platform/withTimeout'
import { statusOf } from '@/services/utils/failure'

/** An empty text isn't asked about. The phone number is in its "+" form. */
export type UserAvailabilityRequest = { Email: string; Phone: string }

/** People without an account ask with the credentials that every guest gets. */
export const getGuestToken = async () => {
  try {
    return await guestToken()
  } catch (error) {
    console.warn('Error fetching guest token:', error)
    throw error
  }
}

/**
 * Tells whether no account uses the e-mail address and the phone number. Fails only when nobody answers: every answer
 * other than 200 means that they are taken.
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
