import { useState } from 'react'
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
  const [hasBegun, setBegun] = useState(false)
  const { control, reset, submit, canSubmit } = useTextForm({
    rules: passwordForm,
    start: { currentPassword: '', newPassword: '', confirmPassword: '' },
    onSubmit: ({ currentPassword, newPassword }) => changePassword(currentPassword, newPassword),
    onDone: () => {
      showDone({ text1: 'Password has been changed successfully.' })
      reset()
      setBegun(false)
    },
    onFailure: tellFailure,
    saves: true,
  })
  // From the first letter until the form is reset, every field shows its message.
  const values = useWatch({ control })
  if (!hasBegun && Object.values(values).some(Boolean)) setBegun(true)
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
