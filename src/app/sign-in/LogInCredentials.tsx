import { v5 as uuid } from 'uuid'

import { autoSignIn, signUp } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { isSame } from '@/services/utils/keepUnchanged'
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
  signInFlow.set({ created: userAttributes })
  await AsyncStorageUtils.setStringValue(SIGNUP_USERNAME, username)
  return () => openConfirmation(username, password, nextStep.codeDeliveryDetails.attributeName)
}

/**
 * Signs in to an account that exists already: the sign-up's response was lost, or the user went back from the code screen
 * and submitted again.
 */
const resumeAccount = async (username: string, password: string): Promise<Next> => {
  const next = await signInByPassword(username, password).catch(() => undefined)
  if (next) await AsyncStorageUtils.setStringValue(SIGNUP_USERNAME, username)
  return next
}

export const LogInCredentials = () => {
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules: { password: firstPasswordRules(signInFlow.get().signUp) },
    start: { password: '' },
    onSubmit: async ({ password }) => {
      const flow = signInFlow.get()
      // Deterministic: the same address gives the same user name.
      const username = uuid(flow.signUp.email ?? '', uuid.DNS)
      // An earlier sign-up with this address may have another phone number, to which the code would go.
      const isRepeated = (await AsyncStorageUtils.getStringValue(SIGNUP_USERNAME)) === username
      const isOther = isRepeated && !isSame(flow.signUp, flow.created)
      try {
        return await createAccount(username, password)
      } catch (error) {
        const next = isOther ? undefined : await resumeAccount(username, password)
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
