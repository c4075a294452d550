import {
  type ConfirmSignUpInput,
  confirmSignUp as finishSignUp,
  type ResendSignUpCodeInput,
  type SignInInput,
  type SignUpInput,
  resendSignUpCode as sendCodeAgain,
  signIn as startSignIn,
  signUp as startSignUp,
} from 'aws-amplify/auth'

import { deviceId } from './deviceId'
import { awaitLogin, StaleAuthResponse } from './staleAuthResponses'
import { withTimeout } from './withTimeout'

// Several people may have signed up with one address, and only a code tells whose it is. It must finish the sign-up
// that was made on this device, or opened here with its password: another one has another password.
const here = async () => ({ clientMetadata: { device: await deviceId() } })

export const signUp = async ({ options, ...input }: SignUpInput) => {
  awaitLogin(input.username)
  const note = await here()
  return startSignUp({
    ...input,
    options: { userAttributes: {}, ...options, ...note, autoSignIn: options?.autoSignIn && note },
  })
}

export const confirmSignUp = async (input: ConfirmSignUpInput) => finishSignUp({ ...input, options: await here() })

export const resendSignUpCode = async (input: ResendSignUpCodeInput) =>
  sendCodeAgain({ ...input, options: await here() })

const tryPassword = async (input: SignInInput, refusals = 0): ReturnType<typeof startSignIn> => {
  const { clientMetadata } = await here()
  const note = { ...clientMetadata, refusals: String(refusals) }
  try {
    return await startSignIn({ ...input, options: { ...input.options, clientMetadata: note } })
  } catch (error) {
    // Another account with the same address may be the one that is meant.
    if ((error as Error).name !== 'OtherAccountException') throw error
    return tryPassword(input, refusals + 1)
  }
}

/** Slow lines have answered by then. */
const PATIENCE_MS = 10_000
let earlier: Promise<unknown> = Promise.resolve()

/**
 * The client remembers the sign-in that was answered last, and would give it a code that belongs to another. So whoever
 * asks for a code waits until earlier sign-ins have ended, and gets none after turning away meanwhile.
 */
export const signIn = (input: SignInInput) => {
  const isAwaited = awaitLogin(input.username)
  const before = earlier
  const start = async () => {
    if (input.options?.authFlowType === 'USER_AUTH') {
      await before
      if (!isAwaited()) throw new StaleAuthResponse()
    }
    return tryPassword(input)
  }
  const response = start()
  earlier = withTimeout({ response }, PATIENCE_MS).catch(() => undefined)
  return response
}
