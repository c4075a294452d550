import { useWatch } from 'react-hook-form'

import { showAlert } from '@/platform/alert'
import { failureText, showFailure } from '@/services/utils/failure'
import { PasswordInput } from '@/ui'
import { EditFrame } from '@/ui/forms/EditFrame'
import { FormField } from '@/ui/forms/FormField'
import { isFilled, nextPasswordRules, text } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'
import { showDone } from '@/ui/toasts/showDone'

import { changePassword } from './changePassword'

const passwordForm = {
  currentPassword: text([[isFilled, 'Please enter current password.']]),
  newPassword: nextPasswordRules,
  confirmPassword: (again: string, { newPassword = '' }: { newPassword?: string }) => {
    if (!again) return 'Please enter confirm password.'
    return again === newPassword ? undefined : "Passwords don't match."
  },
}

const tellFailure = (error: unknown) => {
  if (failureText(error).includes('Incorrect username or password')) {
    showAlert('Error', 'The current password you entered is incorrect. Please try again.')
  } else showFailure(error)
}

export const ChangePasswordScreen = () => {
  const { control, reset, submit, canSubmit } = useTextForm({
    rules: passwordForm,
    start: { currentPassword: '', newPassword: '', confirmPassword: '' },
    onSubmit: ({ currentPassword, newPassword }) => changePassword(currentPassword, newPassword),
    onDone: () => {
      showDone({ text1: 'Password has been changed successfully.' })
      reset()
    },
    onFailure: tellFailure,
  })
  // Each field's message depends on the others, and all of them tell what is missing once one has been filled in.
  const values = useWatch({ control })
  const hasBegun = Object.values(values).some(Boolean)
  const mistakeIn = (name: keyof typeof passwordForm) =>
    hasBegun ? passwordForm[name](values[name] ?? '', values) : undefined

  return (
    <EditFrame canSave={canSubmit} isRunning={false} onSave={submit} title="Change Password">
      <FormField control={control} name="currentPassword">
        {field => (
          <PasswordInput
            {...field}
            errorText={mistakeIn('currentPassword')}
            passwordStrength={false}
            placeholder="Current Password"
          />
        )}
      </FormField>
      <FormField control={control} name="newPassword">
        {field => <PasswordInput {...field} errorText={mistakeIn('newPassword')} placeholder="New Password" />}
      </FormField>
      <FormField control={control} name="confirmPassword">
        {field => (
          <PasswordInput
            {...field}
            errorText={mistakeIn('confirmPassword')}
            onSubmitEditing={submit}
            placeholder="Confirm Password"
          />
        )}
      </FormField>
    </EditFrame>
  )
}
