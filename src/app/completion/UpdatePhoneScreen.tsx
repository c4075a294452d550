import { showAlert } from '@/platform/alert'
import { signOut, updateUserAttribute, updateUserAttributes } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { ProfileService } from '@/services/api/ProfileService'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'
import { InputPhone } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { phoneRules } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AuthScreen } from '../sign-in/AuthScreen'
import { askToLeaveVerification } from '../sign-in/askToLeaveVerification'
import { nameFromEmail } from './missingSteps'

const rules = { phoneNumber: phoneRules }

export const UpdatePhoneScreen = () => {
  const { userAttributes } = useAuthContext().auth
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules,
    start: { phoneNumber: '' },
    onSubmit: async ({ phoneNumber }) => {
      const value = removePhoneFormatingAndAddCountryCode(phoneNumber)
      // Verifying the number would take it from the other account, which its user might then no longer reach.
      if ((await ProfileService.checkPhoneExists({ Phone: value })).Exists) return undefined
      const name = nameFromEmail(userAttributes)
      if (name.given_name) await updateUserAttributes({ userAttributes: name })
      await updateUserAttribute({ userAttribute: { attributeKey: 'phone_number', value } })
      return value
    },
    onDone: attributeValue => {
      if (attributeValue) openScreen('ConfirmAttributeScreen', { attributeKey: 'phone_number', attributeValue })
      else showAlert('An account with this phone number already exists.')
    },
  })

  return (
    <AuthScreen
      title="Sign Up"
      onBack={() => askToLeaveVerification(() => void signOut())}
      next={{ disabled: !canSubmit, isRunning, onPress: submit }}
    >
      <Question
        text="Just one more step, what is your phone number?"
        description="Your phone number will be used to send you special alerts for high priority actions as well as for account verification when needed."
      />
      <FormField control={control} name="phoneNumber">
        {field => <InputPhone {...field} placeholder="Phone number*" onSubmitEditing={submit} />}
      </FormField>
    </AuthScreen>
  )
}
