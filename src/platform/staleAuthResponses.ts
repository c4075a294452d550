import { signOut as finishSignOut } from 'aws-amplify/auth'
import { cognitoUserPoolsTokenProvider, refreshAuthTokensWithoutDedupe } from 'aws-amplify/auth/cognito'

import { endSession } from './endedSessions'
import { withTimeout } from './withTimeout'

// The identity client stores every response, however late: an abandoned sign-in would replace the next user's session,
// and a refused token refresh would sign out the next user.
const { tokenOrchestrator, authTokenStore } = cognitoUserPoolsTokenProvider

export class StaleAuthResponse extends Error {
  name = 'StaleAuthResponse'
}

const sessionKey = async () => (await authTokenStore.loadTokens())?.refreshToken

let awaited: { username: string } | undefined

/**
 * Sets the user name whose sign-in the app waits for; responses for others are dropped. Returns a function that tells
 * whether it is still awaited.
 */
export const awaitLogin = (username: string) => {
  const own = { username }
  awaited = own
  return () => awaited === own
}

/** Drops the response to a pending sign-in. */
export const forgetSignIn = () => {
  awaited = undefined
}

type Renewal = ReturnType<typeof tokenOrchestrator.getTokenRefresher>

/** Requests of one session that find its token expired share a renewal, until its time limit. */
const sharedBySession = (renew: Renewal): Renewal => {
  const running = new Map<string | undefined, ReturnType<Renewal>>()
  return session => {
    const { refreshToken } = session.tokens
    const earlier = running.get(refreshToken)
    if (earlier) return earlier
    const response = renew(session)
    const shared = withTimeout({ response }).finally(() => running.delete(refreshToken))
    // Without a second caller the rejection would count as unhandled.
    shared.catch(() => undefined)
    running.set(refreshToken, shared)
    // The first caller limits its own wait. A late response must still be stored, since it may replace the refresh token.
    return response
  }
}

export const ignoreStaleAuthResponses = () => {
  const renewed = new WeakSet<object>()
  // The client's own refresher would give every later caller the same pending response, whichever session they belong to.
  const renew = sharedBySession(refreshAuthTokensWithoutDedupe)
  tokenOrchestrator.setTokenRefresher(async session => {
    const hasSessionChanged = async () => (await sessionKey()) !== session.tokens.refreshToken
    try {
      const tokens = await renew(session)
      if (await hasSessionChanged()) throw new StaleAuthResponse()
      renewed.add(tokens)
      return tokens
    } catch (error) {
      throw (await hasSessionChanged()) ? new StaleAuthResponse() : error
    }
  })

  const store = tokenOrchestrator.setTokens.bind(tokenOrchestrator)
  tokenOrchestrator.setTokens = async input => {
    const login = input.tokens.signInDetails?.loginId
    const isUnwanted = login !== undefined && login !== awaited?.username
    if (!renewed.has(input.tokens) && (isUnwanted || (await sessionKey()))) throw new StaleAuthResponse()
    return store(input)
  }
}

/** Clears the local session at once, then revokes it at the service. */
export const signOut = async () => {
  forgetSignIn()
  const refreshToken = await sessionKey()
  await tokenOrchestrator.clearTokens()
  await finishSignOut()
  if (refreshToken) await endSession(refreshToken)
}
