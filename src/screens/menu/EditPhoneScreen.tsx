import type { ScreenOf } from '@/platform/screenOf'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'
import { InputPhone } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { isAtMost, isFilled, text } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AttributeFrame } from './AttributeFrame'
import type { OwnProfileParams } from './ownProfileParams'
import { useAttributeChange } from './useAttributeChange'

const ownPhoneRules = text([
  [isFilled, 'Please enter your phone number.'],
  [isAtMost(15), 'Your phone number is too long. It should have a maximum of 15 characters.'],
])

export const EditPhoneScreen: ScreenOf<OwnProfileParams> = ({ route }) => {
  const { change, ...then } = useAttributeChange('phone_number')
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules: { phoneNumber: ownPhoneRules },
    start: { phoneNumber: route.params.profile.phoneNumber ?? '' },
    onSubmit: ({ phoneNumber }) => change(removePhoneFormatingAndAddCountryCode(phoneNumber)),
    ...then,
  })

  return (
    <AttributeFrame
      canSubmit={canSubmit}
      description="Your phone number will be used to send you special alerts for high priority actions as well as for account verification when needed."
      isRunning={isRunning}
      onNext={submit}
      title="Edit Phone"
    >
      <FormField control={control} name="phoneNumber">
        {field => <InputPhone {...field} onSubmitEditing={submit} placeholder="Phone number*" />}
      </FormField>
    </AttributeFrame>
  )
}
