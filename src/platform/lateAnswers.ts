import { signOut as finishSignOut } from 'aws-amplify/auth'
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito'

import { postIdentity } from './askIdentity'
import { settings } from './settings'
import { wait } from './wait'

// The identity client stores whatever answer comes, however late: a sign-in that somebody turned away from would put
// its person in the place of the next one, and a refused renewal would sign out whoever is there by then.
const { tokenOrchestrator, authTokenStore } = cognitoUserPoolsTokenProvider

class LateAnswer extends Error {
  name = 'LateAnswerException'
}

const sessionKey = async () => (await authTokenStore.loadTokens())?.refreshToken

let awaitedLogin: string | undefined

/** Names whose sign-in the app waits for: the answer to any other is dropped. */
export const awaitLogin = (username: string) => {
  awaitedLogin = username
}

/** Drops the answer to a sign-in that is still under way. */
export const forgetSignIn = () => {
  awaitedLogin = undefined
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

export const dropLateAnswers = () => {
  const renewed = new WeakSet<object>()
  const renew = oneAtATime(tokenOrchestrator.getTokenRefresher())
  tokenOrchestrator.setTokenRefresher(async session => {
    const isOver = async () => (await sessionKey()) !== session.tokens.refreshToken
    try {
      const tokens = await renew(session)
      if (await isOver()) throw new LateAnswer()
      renewed.add(tokens)
      return tokens
    } catch (error) {
      throw (await isOver()) ? new LateAnswer() : error
    }
  })

  const store = tokenOrchestrator.setTokens.bind(tokenOrchestrator)
  tokenOrchestrator.setTokens = async input => {
    const login = input.tokens.signInDetails?.loginId
    const isUnwanted = login !== undefined && login !== awaitedLogin
    if (!renewed.has(input.tokens) && (isUnwanted || (await sessionKey()))) throw new LateAnswer()
    return store(input)
  }
}

const revoke = async (refreshToken: string) => {
  const { status } = await postIdentity('RevokeToken', {
    ClientId: settings.identity.userPoolClientId,
    Token: refreshToken,
  })
  if (status >= 500) throw new Error(`The service answered ${status}.`)
}

/** As long as the session lasts, the person's pushes go on coming to this device. */
const endSession = async (refreshToken: string, pause = 5000): Promise<void> => {
  try {
    await revoke(refreshToken)
  } catch (error) {
    console.warn('The session could not be ended yet:', error)
    void wait(pause).then(() => endSession(refreshToken, Math.min(pause * 2, 300_000)))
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
