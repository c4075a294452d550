import type { ScreenOf } from '@/platform/screenOf'
import { Input } from '@/ui'
import { EditFrame } from '@/ui/forms/EditFrame'
import { FormField } from '@/ui/forms/FormField'
import { useTextForm } from '@/ui/forms/useTextForm'

import { nameForm, splitStringAtFirstSpace } from './accountRules'
import type { OwnProfileParams } from './ownProfileParams'
import { useSaveProfile } from './useSaveProfile'

export const EditName: ScreenOf<OwnProfileParams> = ({ route }) => {
  const { profile } = route.params
  const [first, others] = splitStringAtFirstSpace(profile.firstName ?? '')
  const { save, isRunning } = useSaveProfile('name')
  const handleSave = async ({ firstName, middleName, lastName }: Record<keyof typeof nameForm, string>) => {
    await save({ firstName: `${firstName} ${middleName}`.trim(), lastName: lastName.trim() })
  }
  const { control, submit, canSubmit } = useTextForm({
    rules: nameForm,
    start: { firstName: first, middleName: others, lastName: profile.lastName ?? '' },
    onSubmit: handleSave,
  })

  return (
    <EditFrame canSave={canSubmit && !isRunning} isRunning={false} onSave={submit} title="Edit Name">
      <FormField control={control} name="firstName">
        {field => <Input {...field} autoComplete="given-name" placeholder="First name*" />}
      </FormField>
      <FormField control={control} name="middleName">
        {field => <Input {...field} autoComplete="additional-name" placeholder="Middle name (optional)" />}
      </FormField>
      <FormField control={control} name="lastName">
        {field => <Input {...field} autoComplete="family-name" onSubmitEditing={submit} placeholder="Last name*" />}
      </FormField>
    </EditFrame>
  )
}
