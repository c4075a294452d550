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
  const latest = new Map<string | undefined, ReturnType<Renewal>>()
  return session => {
    const { refreshToken } = session.tokens
    const earlier = latest.get(refreshToken)
    if (earlier) return earlier
    const response = renew(session)
    const shared = withTimeout({ response })
    latest.clear()
    latest.set(refreshToken, shared)
    const forget = () => latest.delete(refreshToken)
    // A replaced refresh token works only once, so requests that have read it before get the same response.
    shared.then(tokens => tokens.refreshToken === refreshToken && forget(), forget)
    // The first caller limits its own wait. A late response must still be stored, since it may replace the refresh token.
    return response
  }
}

let latestChange: Promise<unknown> = Promise.resolve()

/** Stores or clears tokens after earlier changes. Each takes several writes, which must not mix. */
const changeTokens = <Result>(change: () => Promise<Result>) => {
  const result = latestChange.then(change)
  latestChange = result.catch(() => undefined)
  return result
}

export const ignoreStaleAuthResponses = () => {
  /** Renewed tokens, with the refresh token that they were requested with. */
  const renewed = new WeakMap<object, string | undefined>()
  // The client's own refresher would give every later caller the same pending response, whichever session they belong to.
  const renew = sharedBySession(refreshAuthTokensWithoutDedupe)
  tokenOrchestrator.setTokenRefresher(async session => {
    const { refreshToken } = session.tokens
    try {
      const tokens = await renew(session)
      renewed.set(tokens, refreshToken)
      return tokens
    } catch (error) {
      throw (await sessionKey()) === refreshToken ? error : new StaleAuthResponse()
    }
  })

  const store = tokenOrchestrator.setTokens.bind(tokenOrchestrator)
  tokenOrchestrator.setTokens = ({ tokens }) =>
    changeTokens(async () => {
      const current = await sessionKey()
      const replaced = renewed.get(tokens)
      const login = tokens.signInDetails?.loginId
      const isExpected = replaced
        ? [replaced, tokens.refreshToken].includes(current)
        : !current && (login === undefined || login === awaited?.username)
      if (!isExpected) throw new StaleAuthResponse()
      await store({ tokens })
    })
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
