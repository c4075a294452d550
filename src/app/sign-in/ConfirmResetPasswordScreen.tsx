import { showAlert } from '@/platform/alert'
import { confirmResetPassword } from '@/platform/identity'
import { goBack, openScreen } from '@/platform/navigation'
import { useIsOpen } from '@/platform/useIsOpen'
import { isUnanswered, SOMETHING_WENT_WRONG } from '@/services/utils/failure'
import { PasswordInput } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { newPasswordRules } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AuthScreen } from './AuthScreen'
import { NextButton } from './NextButton'
import { signInFlow } from './signInFlow'

const returnToCode = () => {
  signInFlow.set({ wasCodeRefused: true })
  goBack()
}

export const ConfirmResetPasswordScreen = () => {
  const isOpen = useIsOpen()
  const { control, submit, canSubmit, isSubmitting } = useTextForm({
    rules: { password: newPasswordRules },
    start: { password: '' },
    onSubmit: async ({ password: newPassword }) => {
      const { username, code: confirmationCode } = signInFlow.get()
      try {
        await confirmResetPassword({ username, confirmationCode, newPassword })
        if (isOpen()) openScreen('AuthStack', { screen: 'LoginScreen' })
      } catch (error) {
        if (!isOpen()) return
        // Nobody has looked at the code yet, so it may well be right.
        if (isUnanswered(error)) showAlert('Error', SOMETHING_WENT_WRONG)
        else showAlert('Error', 'Your code is invalid or expired. Please try again.', [{ text: 'OK', onPress: returnToCode }])
      }
    },
  })

  return (
    <AuthScreen title="Reset">
      <Question
        text="Reset Password"
        description="Enter a combination of at least 8 characters consisting of numbers, letters and special characters. (like ! and *)"
      />
      <FormField control={control} name="password">
        {field => <PasswordInput {...field} placeholder="Password" onSubmitEditing={submit} />}
      </FormField>
      <NextButton text="Change password" disabled={!canSubmit} isWaiting={isSubmitting} onPress={submit} />
    </AuthScreen>
  )
}
