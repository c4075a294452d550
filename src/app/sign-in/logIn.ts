import { showAlert } from '@/platform/alert'
import { resendSignUpCode, signIn } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { failureText, nameOf } from '@/services/utils/failure'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'
import { untilReplaced } from '@/ui/forms/useAction'

import { pendingUsernameOf, SIGNUP_USERNAME, usernameOf } from './pendingSignUp'
import { signInFlow } from './signInFlow'

export type LoginMethod = 'phone' | 'email'

/** Next step after a response; skipped if the user has left the screen. */
export type Next = (() => void) | undefined

export const openConfirmation = (username: string, password: string, attributeKey = 'phone_number') => {
  signInFlow.set({ username, password, attributeKey })
  openScreen('AuthStack', { screen: 'ConfirmSignUpScreen' })
}

export const openPasswordReset = () =>
  openScreen('AuthStack', { screen: 'ResetPasswordScreen', params: { resetWith: 'email' } })

export const PASSWORD_RESET = 'PasswordResetRequiredException'

/** Starts a sign-in. An administrator's password reset is a refusal, which the client reports as a step. */
const startSignIn = async (input: Parameters<typeof signIn>[0]) => {
  const result = await signIn(input)
  if (result.nextStep.signInStep === 'RESET_PASSWORD') throw Object.assign(new Error(), { name: PASSWORD_RESET })
  return result
}

/** Requests a new sign-up code. If that fails, the earlier one may still be valid. */
const openNewConfirmation = async (username: string, password = '', fallbackKey = ''): Promise<Next> => {
  const attributeKey = await resendSignUpCode({ username }).then(
    ({ attributeName }) => attributeName,
    () => fallbackKey,
  )
  return () => openConfirmation(username, password, attributeKey)
}

/** Signs in by password. Opens the confirmation if the sign-up is unfinished, else the root navigator takes over. */
export const signInByPassword = async (username: string, password: string, onSignedIn?: () => void): Promise<Next> => {
  const { isSignedIn, nextStep } = await startSignIn({ username, password })
  if (nextStep.signInStep === 'CONFIRM_SIGN_UP') return openNewConfirmation(username, password)
  await AsyncStorageUtils.setStringValue(SIGNUP_USERNAME, '').catch(console.warn)
  if (!isSignedIn) return undefined
  onSignedIn?.()
  return untilReplaced()
}

/** Requests a sign-in code and returns the next sign-in step. */
export const requestCode = async (username: string, preferredChallenge: 'SMS_OTP' | 'EMAIL_OTP' = 'SMS_OTP') => {
  const { nextStep } = await startSignIn({ username, options: { authFlowType: 'USER_AUTH', preferredChallenge } })
  return nextStep.signInStep
}

export const openCodeScreen = (username: string) => {
  signInFlow.set({ username })
  openScreen('AuthStack', { screen: 'ConfirmOTPScreen' })
}

const signInByPhone = async (phoneNumber: string): Promise<Next> => {
  const phone = removePhoneFormatingAndAddCountryCode(phoneNumber)
  // A phone number signs in only once it is verified, a user name always does.
  const username = (await pendingUsernameOf(phone)) ?? phone
  const step = await requestCode(username)
  if (step === 'CONFIRM_SIGN_IN_WITH_SMS_CODE') return () => openCodeScreen(username)
  if (step === 'CONFIRM_SIGN_UP') return openNewConfirmation(username, '', 'phone_number')
  return () => showAlert('Account Not Found', "We couldn't find an account linked to this phone number. Try again.")
}

/** After too many attempts or for a disabled account, only the message differs from that of a wrong password. */
export const isLocked = (error: unknown) => /exceeded|disabled/.test(failureText(error))

/** The user pool's settings decide which of the two errors an unknown user name causes. */
const isRefused = (error: unknown) =>
  nameOf(error) === 'UserNotFoundException' || (nameOf(error) === 'NotAuthorizedException' && !isLocked(error))

/**
 * Signs in by e-mail address or, since only a verified one signs in, by the account's user name. This device's unfinished
 * sign-up comes last: its address may have been spelled differently.
 */
const signInByEmail = async (email: string, password: string, onSignedIn: () => void): Promise<Next> => {
  const usernames = new Set([email, usernameOf(email)])
  const pending = await AsyncStorageUtils.getStringValue(SIGNUP_USERNAME).catch(() => null)
  if (pending) usernames.add(pending)
  let refusal: unknown
  for (const username of usernames) {
    try {
      return await signInByPassword(username, password, onSignedIn)
    } catch (error) {
      if (!isRefused(error)) throw error
      // A wrong password is reported, even if a later user name is unknown.
      if (!refusal || nameOf(error) === 'NotAuthorizedException') refusal = error
    }
  }
  throw refusal
}

type Values = { phoneNumber: string; email: string; password: string }

export const logIn = (method: LoginMethod, { phoneNumber, email, password }: Values, onSignedIn: () => void) =>
  method === 'phone' ? signInByPhone(phoneNumber) : signInByEmail(email, password, onSignedIn)
