import { showAlert } from '@/platform/alert'
import { resendSignUpCode, signIn } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { nameOf, SOMETHING_WENT_WRONG } from '@/services/utils/failure'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'

import { SIGNUP_USERNAME, signInFlow } from './signInFlow'

export type LoginWay = 'phone' | 'email'

/** False once the person has left the screen that asked. */
type IsWanted = () => boolean

type Values = { phoneNumber: string; email: string; password: string }

const openConfirmation = (username: string, password: string, attributeKey: string) => {
  signInFlow.set({ username, password, attributeKey })
  openScreen('AuthStack', { screen: 'ConfirmSignUpScreen' })
}

/**
 * An account made on this device whose code was never typed refuses every sign-in. It gets a new code instead.
 * Answers whether the code screen was opened.
 */
const resumeSignUp = async (password: string, isWanted: IsWanted) => {
  try {
    const username = await AsyncStorageUtils.getStringValue(SIGNUP_USERNAME)
    if (!username) return false
    const { isSignedIn, nextStep } = await signIn({ username, password })
    if (isSignedIn || nextStep.signInStep !== 'CONFIRM_SIGN_UP') return false
    const delivery = await resendSignUpCode({ username })
    if (!isWanted() || (!delivery.destination && !delivery.attributeName)) return false
    openConfirmation(username, password, delivery.attributeName ?? 'phone_number')
    return true
  } catch {
    return false
  }
}

/** Has a code for signing in sent. Answers whether one is on its way. */
export const requestCode = async (username: string, preferredChallenge: 'SMS_OTP' | 'EMAIL_OTP' = 'SMS_OTP') => {
  const { nextStep } = await signIn({ username, options: { authFlowType: 'USER_AUTH', preferredChallenge } })
  const { signInStep } = nextStep
  return signInStep === 'CONFIRM_SIGN_IN_WITH_SMS_CODE' || signInStep === 'CONFIRM_SIGN_IN_WITH_EMAIL_CODE'
}

export const openCodeScreen = (username: string) => {
  signInFlow.set({ username })
  openScreen('AuthStack', { screen: 'ConfirmOTPScreen' })
}

const byPhone = async (phoneNumber: string, isWanted: IsWanted) => {
  const username = removePhoneFormatingAndAddCountryCode(phoneNumber)
  const isSent = await requestCode(username)
  if (!isWanted()) return false
  if (isSent) openCodeScreen(username)
  else showAlert('Account Not Found', "We couldn't find an account linked to this phone number. Try again.")
  return false
}

const byEmail = async (username: string, password: string, isWanted: IsWanted) => {
  const { isSignedIn, nextStep } = await signIn({ username, password })
  if (nextStep.signInStep === 'CONFIRM_SIGN_UP') {
    if (isWanted()) openConfirmation(username, password, '')
    return false
  }
  await AsyncStorageUtils.setStringValue(SIGNUP_USERNAME, '')
  return isSignedIn
}

export const showWrongCredentials = (way: LoginWay) => {
  const named = way === 'phone' ? 'phone number' : 'email address'
  showAlert(`Incorrect ${way}/password`, `The ${named} or password were incorrect.`)
}

/** Signs in, or shows why not. Answers whether somebody is signed in now; the root navigator then takes over. */
export const logIn = async (
  way: LoginWay,
  { phoneNumber, email, password }: Values,
  isWanted: IsWanted,
): Promise<boolean> => {
  try {
    return way === 'phone' ? await byPhone(phoneNumber, isWanted) : await byEmail(email, password, isWanted)
  } catch (error) {
    const isRefused = nameOf(error) === 'NotAuthorizedException'
    if (isRefused && (await resumeSignUp(password, isWanted))) return false
    if (!isWanted()) return false
    if (isRefused) showWrongCredentials(way)
    else showAlert('Error', SOMETHING_WENT_WRONG)
    return false
  }
}
