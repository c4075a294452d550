import type { ScreenOf } from '@/platform/screenOf'
import { EmailField } from '@/ui/forms/EmailField'
import { FormField } from '@/ui/forms/FormField'
import { shortEmailRules } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AttributeFrame } from './AttributeFrame'
import { allowStored } from './accountRules'
import type { OwnProfileParams } from './ownProfileParams'
import { useAttributeChange } from './useAttributeChange'

export const EditEmailScreen: ScreenOf<OwnProfileParams> = ({ route }) => {
  const { email: known = '' } = route.params.profile
  const { change, ...then } = useAttributeChange('email')
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules: { email: allowStored(known, shortEmailRules) },
    start: { email: known },
    onSubmit: ({ email }) => change(email),
    ...then,
  })

  return (
    <AttributeFrame
      canSubmit={canSubmit}
      description="Your email will be used to send you special alerts for high priority actions as well as for account verification when needed."
      hint="You'll have the option to use this email when you log in, and if you ever need to reset your password."
      isRunning={isRunning}
      onNext={submit}
      title="Edit Email"
    >
      <FormField control={control} name="email">
        {field => (
          <EmailField {...field} error={field.value !== known && Boolean(field.errorText)} onSubmitEditing={submit} />
        )}
      </FormField>
    </AttributeFrame>
  )
}
