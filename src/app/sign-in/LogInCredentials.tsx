import { v5 as uuid } from 'uuid'

import { autoSignIn, signUp } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { firstPasswordRules } from '@/ui/forms/rules'
import { untilReplaced } from '@/ui/forms/useAction'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AuthScreen } from './AuthScreen'
import { enter, type Next, openConfirmation } from './logIn'
import { NewPassword } from './NewPassword'
import { NextButton } from './NextButton'
import { SIGNUP_USERNAME, signInFlow } from './signInFlow'

/** Creates the account and leads on, unless the new person is being signed in already. */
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

/** The account may have been made although it failed, with only the answer lost. Then its password leads on. */
const resumeAccount = async (username: string, password: string): Promise<Next> => {
  const next = await enter(username, password).catch(() => undefined)
  if (next) await AsyncStorageUtils.setStringValue(SIGNUP_USERNAME, username)
  return next
}

export const LogInCredentials = () => {
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules: { password: firstPasswordRules(signInFlow.get().signUp) },
    start: { password: '' },
    onSubmit: async ({ password }) => {
      // The same address always gives the same user name.
      const username = uuid(signInFlow.get().signUp.email ?? '', uuid.DNS)
      try {
        return await createAccount(username, password)
      } catch (error) {
        const next = await resumeAccount(username, password)
        if (next) return next
        throw error
      }
    },
    onDone: next => next?.(),
  })

  return (
    <AuthScreen title="Sign Up">
      <NewPassword control={control} onSubmit={submit} placeholder="Password*" text="Set your login credentials" />
      <NextButton disabled={!canSubmit} isRunning={isRunning} onPress={submit} />
    </AuthScreen>
  )
}
