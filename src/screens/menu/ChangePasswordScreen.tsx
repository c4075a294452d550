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

import { createPasswordChange } from './changePassword'

const passwordForm = {
  currentPassword: text([[isFilled, 'Please enter current password.']]),
  newPassword: nextPasswordRules,
  confirmPassword: (again: string, { newPassword = '' }: { newPassword?: string }) => {
    if (!again) return 'Please enter confirm password.'
    return again === newPassword ? undefined : "Passwords don't match."
  },
}

const showPasswordFailure = (error: unknown) => {
  if (failureText(error).includes('Incorrect username or password')) {
    showAlert('Error', 'The current password you entered is incorrect. Please try again.')
  } else showFailure(error)
}

export const ChangePasswordScreen = () => {
  const [isEdited, setEdited] = useState(false)
  const [changePassword] = useState(createPasswordChange)
  const { control, reset, submit, canSubmit } = useTextForm({
    rules: passwordForm,
    start: { currentPassword: '', newPassword: '', confirmPassword: '' },
    onSubmit: ({ currentPassword, newPassword }) => changePassword(currentPassword, newPassword),
    onDone: () => {
      showDone({ text1: 'Password has been changed successfully.' })
      reset()
      setEdited(false)
    },
    onFailure: showPasswordFailure,
    saves: true,
  })
  // From the first input until the reset, every field shows its message.
  const values = useWatch({ control })
  if (!isEdited && Object.values(values).some(Boolean)) setEdited(true)
  const errorOf = (name: keyof typeof passwordForm) =>
    isEdited ? passwordForm[name](values[name] ?? '', values) : undefined

  return (
    <EditFrame canSave={canSubmit} isRunning={false} onSave={submit} title="Change Password">
      <FormField control={control} name="currentPassword">
        {field => (
          <PasswordInput
            {...field}
            errorText={errorOf('currentPassword')}
            passwordStrength={false}
            placeholder="Current Password"
          />
        )}
      </FormField>
      <FormField control={control} name="newPassword">
        {field => <PasswordInput {...field} errorText={errorOf('newPassword')} placeholder="New Password" />}
      </FormField>
      <FormField control={control} name="confirmPassword">
        {field => (
          <PasswordInput
            {...field}
            errorText={errorOf('confirmPassword')}
            onSubmitEditing={submit}
            placeholder="Confirm Password"
          />
        )}
      </FormField>
    </EditFrame>
  )
}
