import type { ScreenOf } from '@/platform/screenOf'
import { Input } from '@/ui'
import { EditFrame } from '@/ui/forms/EditFrame'
import { FormField } from '@/ui/forms/FormField'
import { useTextForm } from '@/ui/forms/useTextForm'

import { allowStored, nameForm, splitStringAtFirstSpace } from './accountRules'
import type { OwnProfileParams } from './ownProfileParams'
import { useKnownProfile } from './useKnownProfile'
import { useSaveProfile } from './useSaveProfile'

export const EditName: ScreenOf<OwnProfileParams> = ({ route }) => {
  const known = useKnownProfile(route.params.profile)
  const [first, others] = splitStringAtFirstSpace(known.firstName ?? '')
  const { save } = useSaveProfile('name')
  const { control, submit, canSubmit } = useTextForm({
    rules: {
      firstName: allowStored(first, nameForm.firstName),
      middleName: allowStored(others, nameForm.middleName),
      lastName: allowStored(known.lastName, nameForm.lastName),
    },
    start: { firstName: first, middleName: others, lastName: known.lastName ?? '' },
    onSubmit: async ({ firstName, middleName, lastName }) => {
      await save({ firstName: `${firstName} ${middleName}`.trim(), lastName })
    },
  })

  return (
    <EditFrame canSave={canSubmit} isRunning={false} onSave={submit} title=" Edit Name ">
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
