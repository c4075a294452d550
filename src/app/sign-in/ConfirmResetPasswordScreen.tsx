import { showAlert } from '@/platform/alert'
import { confirmResetPassword } from '@/platform/identity'
import { goBack, openScreen } from '@/platform/navigation'
import { sendWithCheck } from '@/services/utils/changes'
import { isOutcomeUnknown, showFailure } from '@/services/utils/failure'
import { newPasswordRules } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AuthScreen } from './AuthScreen'
import { signInByPassword } from './logIn'
import { NewPassword } from './NewPassword'
import { signInFlow } from './signInFlow'

const returnToCode = () => {
  signInFlow.set({ showErrorState: true })
  goBack()
}

const changePassword = (newPassword: string) => {
  const { username, code: confirmationCode } = signInFlow.get()
  return sendWithCheck(
    () => confirmResetPassword({ username, confirmationCode, newPassword }),
    // After a lost response, the new password signs in if it was set.
    async () => Boolean(await signInByPassword(username, newPassword)),
  )
}

export const ConfirmResetPasswordScreen = () => {
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules: { password: newPasswordRules },
    start: { password: '' },
    onSubmit: ({ password }) => changePassword(password),
    onDone: () => openScreen('AuthStack', { screen: 'LoginScreen' }),
    onFailure: error => {
      // Without a response the code may still be valid.
      if (isOutcomeUnknown(error)) showFailure(error)
      else
        showAlert('Error', 'Your code is invalid or expired. Please try again.', [
          { text: 'OK', onPress: returnToCode },
        ])
    },
  })

  return (
    <AuthScreen title="Reset" next={{ text: 'Change password', disabled: !canSubmit, isRunning, onPress: submit }}>
      <NewPassword control={control} onSubmit={submit} placeholder="Password" text="Reset Password" />
    </AuthScreen>
  )
}
