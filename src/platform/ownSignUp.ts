import {
  type ConfirmSignUpInput,
  confirmSignUp as finishSignUp,
  type ResendSignUpCodeInput,
  type SignInInput,
  type SignUpInput,
  resendSignUpCode as sendCodeAgain,
} from 'aws-amplify/auth'

import { signIn as startSignIn, signUp as startSignUp } from './lateAnswers'

// Several people may have signed up with one address, and only a code tells whose it is. It must finish the sign-up
// that was made here: another one has another password.
let ownSignUp: string | undefined

const named = () => (ownSignUp ? { clientMetadata: { signUp: ownSignUp } } : undefined)

export const signUp = async (input: SignUpInput) => {
  const result = await startSignUp(input)
  ownSignUp = result.userId
  return result
}

export const confirmSignUp = (input: ConfirmSignUpInput) => finishSignUp({ ...input, options: named() })

export const resendSignUpCode = (input: ResendSignUpCodeInput) => sendCodeAgain({ ...input, options: named() })

/** A password may lead back to an earlier sign-up. */
export const signIn = (input: SignInInput) => {
  ownSignUp = undefined
  return startSignIn(input)
}
