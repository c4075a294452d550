import { autoSignIn, resendSignUpCode, signUp } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { nameOf } from '@/services/utils/failure'
import { firstPasswordRules } from '@/ui/forms/rules'
import { untilReplaced } from '@/ui/forms/useAction'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AuthScreen } from './AuthScreen'
import { type Next, openConfirmation, signInByPassword } from './logIn'
import { NewPassword } from './NewPassword'
import { hasPendingPhone, storePendingSignUp, usernameOf } from './pendingSignUp'
import { type SignUpAttributes, signInFlow } from './signInFlow'

type SignUp = Partial<SignUpAttributes>

/** Creates the account and returns the next step; never resolves while the new user is being signed in. */
const createAccount = async (userAttributes: SignUp, username: string, password: string): Promise<Next> => {
  const { nextStep } = await signUp({ username, password, options: { userAttributes, autoSignIn: true } })
  if (nextStep.signUpStep === 'COMPLETE_AUTO_SIGN_IN') {
    await autoSignIn()
    return untilReplaced()
  }
  if (nextStep.signUpStep !== 'CONFIRM_SIGN_UP') return () => openScreen('AuthStack', { screen: 'LoginScreen' })
  await storePendingSignUp(userAttributes)
  return () => openConfirmation(username, password, nextStep.codeDeliveryDetails.attributeName)
}

/**
 * Signs in to an account that exists already: the sign-up's response was lost, or the user has left the code screen and
 * submitted again.
 */
const resumeAccount = async (userAttributes: SignUp, username: string, password: string): Promise<Next> => {
  const next = await signInByPassword(username, password).catch(() => undefined)
  if (next) await storePendingSignUp(userAttributes)
  return next
}

export const LogInCredentials = () => {
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules: { password: firstPasswordRules(signInFlow.get().signUp) },
    start: { password: '' },
    onSubmit: async ({ password }) => {
      const userAttributes = signInFlow.get().signUp
      const username = usernameOf(userAttributes.email)
      const hasSamePhone = await hasPendingPhone(userAttributes)
      try {
        return await createAccount(userAttributes, username, password)
      } catch (error) {
        // The code would go to the phone number of the earlier sign-up.
        if (hasSamePhone === false) throw error
        const next = await resumeAccount(userAttributes, username, password)
        if (next) return next
        // Any other account may be a stranger's, so only this device's own sign-up goes on without its password.
        if (!hasSamePhone) throw error
        const { attributeName } = await resendSignUpCode({ username }).catch(failure => {
          // The account is confirmed already.
          throw nameOf(failure) === 'InvalidParameterException' ? error : failure
        })
        return () => openConfirmation(username, password, attributeName)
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
