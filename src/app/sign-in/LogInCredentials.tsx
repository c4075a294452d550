import { useRef } from 'react'
import { v5 as uuid } from 'uuid'

import { autoSignIn, signUp } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { isOutcomeUnknown } from '@/services/utils/failure'
import { firstPasswordRules } from '@/ui/forms/rules'
import { untilReplaced } from '@/ui/forms/useAction'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AuthScreen } from './AuthScreen'
import { type Next, openConfirmation, signInByPassword } from './logIn'
import { NewPassword } from './NewPassword'
import { SIGNUP_USERNAME, signInFlow } from './signInFlow'

/** Creates the account and returns the next step; never resolves while the new user is being signed in. */
const createAccount = async (username: string, password: string): Promise<Next> => {
  const userAttributes = signInFlow.get().signUp
  const { nextStep } = await signUp({ username, password, options: { userAttributes, autoSignIn: true } })
  if (nextStep.signUpStep === 'COMPLETE_AUTO_SIGN_IN') {
    await autoSignIn()
    return untilReplaced()
  }
  if (nextStep.signUpStep !== 'CONFIRM_SIGN_UP') return () => openScreen('AuthStack', { screen: 'LoginScreen' })
  await AsyncStorageUtils.setStringValue(SIGNUP_USERNAME, username)
  return () => openConfirmation(username, password, nextStep.codeDeliveryDetails.attributeName)
}

/** Signs in to an account that a request without a response may have created. The log-in screen does so later. */
const resumeAccount = async (username: string, password: string): Promise<Next> => {
  await AsyncStorageUtils.setStringValue(SIGNUP_USERNAME, username)
  return signInByPassword(username, password)
}

export const LogInCredentials = () => {
  const isUnanswered = useRef(false)
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules: { password: firstPasswordRules(signInFlow.get().signUp) },
    start: { password: '' },
    onSubmit: async ({ password }) => {
      // Deterministic: the same address gives the same user name.
      const username = uuid(signInFlow.get().signUp.email ?? '', uuid.DNS)
      try {
        return await createAccount(username, password)
      } catch (error) {
        // Only after a lost response: an older account would send its code to the phone number that it was created with.
        isUnanswered.current ||= isOutcomeUnknown(error)
        const next = isUnanswered.current ? await resumeAccount(username, password).catch(() => undefined) : undefined
        if (next) return next
        throw error
      }
    },
    onDone: next => next?.(),
  })

  return (
    <AuthScreen title="Sign Up" next={{ disabled: !canSubmit, isRunning, onPress: submit }}>
      <NewPassword control={control} onSubmit={submit} placeholder="Password*" text="Set your login credentials" />
    </AuthScreen>
  )
}
