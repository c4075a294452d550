import { type SignInInput, type SignUpInput, signIn as startSignIn, signUp as startSignUp } from 'aws-amplify/auth'

import { awaitLogin, StaleAuthResponse } from './staleAuthResponses'
import { withTimeout } from './withTimeout'

export const signUp = (input: SignUpInput) => {
  awaitLogin(input.username)
  return startSignUp(input)
}

/** Longest wait for an earlier sign-in to end. */
const EARLIER_TIMEOUT_MS = 10_000
let earlier: Promise<unknown> = Promise.resolve()

/**
 * The client keeps one sign-in, the one whose response came last, and would send a code to the wrong one. A sign-in by
 * code therefore starts when earlier ones have ended, unless the user has left it meanwhile.
 */
export const signIn = (input: SignInInput) => {
  const isAwaited = awaitLogin(input.username)
  const before = earlier
  const start = async () => {
    if (input.options?.authFlowType === 'USER_AUTH') {
      await before
      if (!isAwaited()) throw new StaleAuthResponse()
    }
    return startSignIn(input)
  }
  const response = start().catch(error => {
    // After a refusal the app tries another user name, but not if the user has left the log-in.
    throw isAwaited() ? error : new StaleAuthResponse()
  })
  earlier = withTimeout({ response }, EARLIER_TIMEOUT_MS).catch(() => undefined)
  return response
}
