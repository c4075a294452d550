import { v5 as uuid } from 'uuid'

import { autoSignIn, signUp } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { useIsOpen } from '@/platform/useIsOpen'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { showFailure } from '@/services/utils/failure'
import { PasswordInput } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { firstPasswordRules } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AuthScreen } from './AuthScreen'
import { NextButton } from './NextButton'
import { SIGNUP_USERNAME, signInFlow } from './signInFlow'

/** Creates the account. Answers which screen goes on, or nothing when the new person is already being signed in. */
const createAccount = async (password: string) => {
  const userAttributes = signInFlow.get().signUp
  // The same address always gives the same user name.
  const username = uuid(userAttributes.email ?? '', uuid.DNS)
  const { nextStep } = await signUp({ username, password, options: { userAttributes, autoSignIn: true } })
  if (nextStep.signUpStep === 'COMPLETE_AUTO_SIGN_IN') {
    await autoSignIn()
    return undefined
  }
  if (nextStep.signUpStep !== 'CONFIRM_SIGN_UP') return 'LoginScreen'
  await AsyncStorageUtils.setStringValue(SIGNUP_USERNAME, username)
  const attributeKey = nextStep.codeDeliveryDetails.attributeName ?? 'phone_number'
  signInFlow.set({ username, attributeKey, password })
  return 'ConfirmSignUpScreen'
}

export const LogInCredentials = () => {
  const isOpen = useIsOpen()
  const { control, submit, canSubmit, isSubmitting } = useTextForm({
    rules: { password: firstPasswordRules(signInFlow.get().signUp) },
    start: { password: '' },
    onSubmit: async ({ password }) => {
      try {
        const screen = await createAccount(password)
        if (screen && isOpen()) openScreen('AuthStack', { screen })
      } catch (error) {
        if (isOpen()) showFailure(error)
      }
    },
  })

  return (
    <AuthScreen title="Sign Up">
      <Question
        text="Set your login credentials"
        description="Enter a combination of at least 8 characters consisting of numbers, letters and special characters. (like ! and *)"
      />
      <FormField control={control} name="password">
        {field => <PasswordInput {...field} placeholder="Password*" onSubmitEditing={submit} />}
      </FormField>
      <NextButton disabled={!canSubmit} isWaiting={isSubmitting} onPress={submit} />
    </AuthScreen>
  )
}
