import { guestToken, idToken, renewSession } from '@/platform/identity'
import { captureSession } from '@/platform/session'
import { withTimeout } from '@/platform/withTimeout'
import { MINUTE } from '@/services/utils/durations'

/** Requests without an account use guest credentials. */
export const getGuestToken = async () => {
  try {
    return await guestToken()
  } catch (error) {
    console.warn('Error fetching guest token:', error)
    throw error
  }
}

/** Renewing an expired session has no timeout in the identity client. */
const getUserToken = () => withTimeout({ response: idToken() })

export const getAuthorizationHeader = async (isGuest = false) =>
  `Bearer ${(await (isGuest ? getGuestToken() : getUserToken())) ?? ''}`

const UNAUTHORIZED = 401
let lastRenewal = -Infinity
let isRenewed: Promise<boolean> = Promise.resolve(false)

/**
 * Call before sending a request. The result takes the response's status and resolves with whether to retry: after a 401
 * with a renewed token of the same session, at most once a minute, since a service may reject new tokens too.
 */
export const prepareAuthRetry = () => {
  const isSameSession = captureSession()
  return async (status: unknown) => {
    if (status !== UNAUTHORIZED || !isSameSession()) return false
    if (performance.now() - lastRenewal >= MINUTE) {
      lastRenewal = performance.now()
      isRenewed = withTimeout({ response: renewSession() }).catch(() => false)
    }
    return (await isRenewed) && isSameSession()
  }
}
