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

let latestChange: Promise<unknown> = Promise.resolve()

/** Stores or clears tokens after earlier changes. Each takes several writes, which must not mix. */
const changeTokens = <Result>(change: () => Promise<Result>) => {
  const result = latestChange.then(change)
  latestChange = result.catch(() => undefined)
  return result
}

type Renewal = ReturnType<typeof tokenOrchestrator.getTokenRefresher>

const renewed = new WeakSet<object>()

/** Requests new tokens and stores them, unless the session has ended or changed meanwhile. */
const renew: Renewal = async session => {
  const { refreshToken, signInDetails } = session.tokens
  const isCurrent = async () => (await sessionKey()) === refreshToken
  try {
    const tokens = { ...(await refreshAuthTokensWithoutDedupe(session)), signInDetails }
    const store = () =>
      changeTokens(async () => {
        if (!(await isCurrent())) throw new StaleAuthResponse()
        await authTokenStore.storeTokens(tokens)
      })
    // A phone's secure store fails at times, and a replaced refresh token can't be used again.
    await store().catch(store)
    renewed.add(tokens)
    return tokens
  } catch (error) {
    // A late response to an earlier renewal, which has replaced the refresh token, may still be being stored.
    throw (await changeTokens(isCurrent)) ? error : new StaleAuthResponse()
  }
}

let latestRenewal: { refreshToken?: string; response: ReturnType<Renewal> } | undefined

/** Requests of one session that find its token expired share a renewal, until its time limit. */
const renewOnce: Renewal = session => {
  const { refreshToken } = session.tokens
  if (latestRenewal && latestRenewal.refreshToken === refreshToken) return latestRenewal.response
  const response = renew(session)
  const own = { refreshToken, response: withTimeout({ response }) }
  latestRenewal = own
  const forget = () => {
    if (latestRenewal === own) latestRenewal = undefined
  }
  // A replaced refresh token works only once, so requests that have read it before get the same response.
  own.response.then(tokens => tokens.refreshToken === refreshToken && forget(), forget)
  // The first caller limits its own wait. A late response must still be stored, since it may replace the refresh token.
  return response
}

export const ignoreStaleAuthResponses = () => {
  // The client's own refresher would give every later caller the same pending response, whichever session they belong to.
  tokenOrchestrator.setTokenRefresher(renewOnce)

  tokenOrchestrator.setTokens = async ({ tokens }) => {
    // The client stores renewed tokens again for each request that waited for them.
    if (renewed.has(tokens)) return
    await changeTokens(async () => {
      const login = tokens.signInDetails?.loginId
      const isUnwanted = login !== undefined && login !== awaited?.username
      if (isUnwanted || (await sessionKey())) throw new StaleAuthResponse()
      await authTokenStore.storeTokens(tokens)
    })
  }
}

/** Clears the local session at once, then revokes it at the service. */
export const signOut = async () => {
  forgetSignIn()
  const refreshToken = await changeTokens(async () => {
    const current = await sessionKey()
    await tokenOrchestrator.clearTokens()
    return current
  })
  await finishSignOut()
  if (refreshToken) await endSession(refreshToken)
}
