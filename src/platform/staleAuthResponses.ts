import { signOut as finishSignOut } from 'aws-amplify/auth'
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito'

import { endSession } from './endedSessions'

// The identity client stores whatever answer comes, however late: a sign-in that somebody turned away from would put
// its person in the place of the next one, and a refused renewal would sign out whoever is there by then.
const { tokenOrchestrator, authTokenStore } = cognitoUserPoolsTokenProvider

export class StaleAuthResponse extends Error {
  name = 'LateAnswerException'
}

const sessionKey = async () => (await authTokenStore.loadTokens())?.refreshToken

let awaited: { username: string } | undefined

/**
 * Names whose sign-in the app waits for: the answer to any other is dropped. Gives a function that tells whether it still
 * waits for this one.
 */
export const awaitLogin = (username: string) => {
  const own = { username }
  awaited = own
  return () => awaited === own
}

/** Drops the answer to a sign-in that is still under way. */
export const forgetSignIn = () => {
  awaited = undefined
}

type Renewal = ReturnType<typeof tokenOrchestrator.getTokenRefresher>

/** While it renews one session, the client gives the same answer to everybody who asks, whoever's session it is. */
const oneAtATime = (renew: Renewal): Renewal => {
  let running: { refreshToken?: string; answer: ReturnType<Renewal> } | undefined
  return async session => {
    const { refreshToken } = session.tokens
    while (running && running.refreshToken !== refreshToken) await running.answer.catch(() => undefined)
    running ??= { refreshToken, answer: renew(session).finally(() => (running = undefined)) }
    return running.answer
  }
}

export const ignoreStaleAuthResponses = () => {
  const renewed = new WeakSet<object>()
  const renew = oneAtATime(tokenOrchestrator.getTokenRefresher())
  tokenOrchestrator.setTokenRefresher(async session => {
    const isOver = async () => (await sessionKey()) !== session.tokens.refreshToken
    try {
      const tokens = await renew(session)
      if (await isOver()) throw new StaleAuthResponse()
      renewed.add(tokens)
      return tokens
    } catch (error) {
      throw (await isOver()) ? new StaleAuthResponse() : error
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

/** Signs out on this device at once, whatever the service does, and then has it end the session. */
export const signOut = async () => {
  forgetSignIn()
  const refreshToken = await sessionKey()
  await tokenOrchestrator.clearTokens()
  await finishSignOut()
  if (refreshToken) await endSession(refreshToken)
}
