import { useState } from 'react'

import { showAlert } from '@/platform/alert'
import { autoSignIn, confirmSignUp, resendSignUpCode, signIn } from '@/platform/identity'
import { goBack, openScreen } from '@/platform/navigation'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { nameOf } from '@/services/utils/failure'
import { CodeVerificationForm } from '@/ui/forms/CodeVerificationForm'
import { untilReplaced } from '@/ui/forms/useAction'
import { useCodeEntry } from '@/ui/forms/useCodeEntry'

import { AuthScreen } from './AuthScreen'
import { askToLeaveVerification } from './askToLeaveVerification'
import { SIGNUP_USERNAME } from './pendingSignUp'
import { signInFlow } from './signInFlow'

/** Signs the confirmed user in and returns whether that worked, or whether the password was refused. */
const signInConfirmed = async (signUpStep: string) => {
  const { username, password } = signInFlow.get()
  try {
    if (signUpStep === 'COMPLETE_AUTO_SIGN_IN') return (await autoSignIn()).isSignedIn
    if (signUpStep === 'DONE' && password) return (await signIn({ username, password })).isSignedIn
  } catch (error) {
    console.warn('The new account could not be signed in:', error)
    if (nameOf(error) === 'NotAuthorizedException') return 'refused'
  }
  return false
}

export const ConfirmSignUpScreen = () => {
  const isOpen = useScreenActiveCheck()
  const [attributeKey, setAttributeKey] = useState(signInFlow.get().attributeKey)

  const confirm = async (confirmationCode: string) => {
    try {
      const { isSignUpComplete, nextStep } = await confirmSignUp({
        username: signInFlow.get().username,
        confirmationCode,
      })
      if (!isSignUpComplete) return undefined
      await AsyncStorageUtils.removeValue(SIGNUP_USERNAME).catch(console.warn)
      const isSignedIn = isOpen() && (await signInConfirmed(nextStep.signUpStep))
      return isSignedIn === true ? untilReplaced() : isSignedIn
    } catch (error) {
      // Another account has verified the phone number meanwhile, and the log-in by phone must find that one.
      if (nameOf(error) === 'AliasExistsException') await AsyncStorageUtils.removeValue(SIGNUP_USERNAME)
      // The response may have been lost after the code was accepted. Then the password signs in.
      const isWrong = nameOf(error) === 'CodeMismatchException'
      if (isWrong || !isOpen() || (await signInConfirmed('DONE')) !== true) throw error
      await AsyncStorageUtils.removeValue(SIGNUP_USERNAME)
      return untilReplaced()
    }
  }

  const entry = useCodeEntry({
    confirm,
    onDone: isSignedIn => {
      if (isSignedIn === undefined) return
      openScreen('AuthStack', { screen: 'LoginScreen' })
      if (isSignedIn === 'refused') {
        showAlert(
          'Account Verified',
          'You had signed up before, so your first password is still the valid one. Please log in with it, or with a code to your phone.',
        )
      }
    },
    resend: async () => {
      const { attributeName } = await resendSignUpCode({ username: signInFlow.get().username })
      if (attributeName) setAttributeKey(attributeName)
    },
    startAgain: goBack,
  })
  const channel = attributeKey === 'phone_number' ? 'phone' : 'email'

  return (
    <AuthScreen
      title="Sign Up"
      onBack={() => askToLeaveVerification(() => openScreen('AuthStack', { screen: 'StartScreen' }))}
    >
      <CodeVerificationForm
        {...entry}
        header="Verify Phone"
        subHeader={`Verify yourself by entering the code we just sent to your ${channel}. Your code will expire in 5 minutes.`}
      />
    </AuthScreen>
  )
}
