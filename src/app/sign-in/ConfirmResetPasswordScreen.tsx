import { showAlert } from '@/platform/alert'
import { confirmResetPassword } from '@/platform/identity'
import { goBack, openScreen } from '@/platform/navigation'
import { doOnce, isOverLimit, isUnanswered, showFailure } from '@/services/utils/failure'
import { PasswordInput } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { newPasswordRules } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AuthScreen } from './AuthScreen'
import { enter } from './logIn'
import { NextButton } from './NextButton'
import { signInFlow } from './signInFlow'

const returnToCode = () => {
  signInFlow.set({ showErrorState: true })
  goBack()
}

const changePassword = (newPassword: string) => {
  const { username, code: confirmationCode } = signInFlow.get()
  return doOnce(
    () => confirmResetPassword({ username, confirmationCode, newPassword }),
    // Where the new password is set already, it lets its owner in.
    async () => Boolean(await enter(username, newPassword)),
  )
}

export const ConfirmResetPasswordScreen = () => {
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules: { password: newPasswordRules },
    start: { password: '' },
    onSubmit: ({ password }) => changePassword(password),
    onDone: () => openScreen('AuthStack', { screen: 'LoginScreen' }),
    onFailure: error => {
      // Nobody has looked at the code yet, so it may well be right.
      if (isUnanswered(error) || isOverLimit(error)) showFailure(error)
      else
        showAlert('Error', 'Your code is invalid or expired. Please try again.', [
          { text: 'OK', onPress: returnToCode },
        ])
    },
  })

  return (
    <AuthScreen title="Reset">
      <Question
        text="Reset Password"
        description="Enter a combination of at least 8 characters consisting of numbers, letters and special characters. (like ! and *)"
      />
      <FormField control={control} name="password">
        {({ errorText, ...field }) => (
          <PasswordInput
            {...field}
            errorText={field.touched ? errorText : undefined}
            onSubmitEditing={submit}
            placeholder="Password"
          />
        )}
      </FormField>
      <NextButton text="Change password" disabled={!canSubmit} isRunning={isRunning} onPress={submit} />
    </AuthScreen>
  )
}
