import { signOut as finishSignOut } from 'aws-amplify/auth'
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito'

import { endSession } from './endedSessions'

// The identity client stores every response, however late: an abandoned sign-in would replace the next user's session,
// and a refused token refresh would sign out the next user.
const { tokenOrchestrator, authTokenStore } = cognitoUserPoolsTokenProvider

export class StaleAuthResponse extends Error {
  name = 'LateAnswerException'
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

/** During a token refresh the client gives the same result to all callers, whichever session they belong to. */
const oneAtATime = (renew: Renewal): Renewal => {
  let running: { refreshToken?: string; response: ReturnType<Renewal> } | undefined
  return async session => {
    const { refreshToken } = session.tokens
    while (running && running.refreshToken !== refreshToken) await running.response.catch(() => undefined)
    running ??= { refreshToken, response: renew(session).finally(() => (running = undefined)) }
    return running.response
  }
}

export const ignoreStaleAuthResponses = () => {
  const renewed = new WeakSet<object>()
  const renew = oneAtATime(tokenOrchestrator.getTokenRefresher())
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
