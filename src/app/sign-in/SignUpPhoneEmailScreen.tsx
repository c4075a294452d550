import { StyleSheet } from 'react-native'

import { showAlert } from '@/platform/alert'
import { openScreen } from '@/platform/navigation'
import { checkEmailOrPhoneAvailbility } from '@/services/api/accountAvailability'
import { SOMETHING_WENT_WRONG } from '@/services/utils/failure'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'
import { unbroken } from '@/services/utils/texts'
import { InputPhone, Text } from '@/ui'
import { EmailField } from '@/ui/forms/EmailField'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { phoneRules, shortEmailRules } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'
import { colorPalette, normalize } from '@/ui/theme'

import { AuthScreen } from './AuthScreen'
import { hasPendingPhone } from './pendingSignUp'
import { signInFlow } from './signInFlow'

const EMAIL_OR_PHONE = unbroken('email / phone')

const rules = { phone_number: phoneRules, email: shortEmailRules }

export const SignUpPhoneEmailScreen = () => {
  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules,
    start: { phone_number: '', email: '' },
    onSubmit: async ({ email, ...typed }) => {
      const phone_number = removePhoneFormatingAndAddCountryCode(typed.phone_number)
      const isFree = await checkEmailOrPhoneAvailbility({ Email: email, Phone: phone_number })
      // An account that awaits its code may count as taken.
      const canGoOn = isFree || (await hasPendingPhone({ email, phone_number }))
      return { canGoOn, email, phone_number }
    },
    onDone: ({ canGoOn, ...addresses }) => {
      if (canGoOn) {
        signInFlow.addToSignUp(addresses)
        openScreen('AuthStack', { screen: 'LogInCredentials' })
      } else {
        showAlert(
          'Duplicate Account',
          `An account with this ${EMAIL_OR_PHONE} already exists. Try another ${EMAIL_OR_PHONE} or log in.`,
        )
      }
    },
    onFailure: () => showAlert('Error', SOMETHING_WENT_WRONG),
  })

  return (
    <AuthScreen title="Sign Up" next={{ disabled: !canSubmit, isRunning, onPress: submit }}>
      <Question
        text="What is your phone number & email?"
        description="Your phone number will be used to send you special alerts for high priority actions as well as for account verification when needed."
      />
      <FormField control={control} name="phone_number">
        {field => <InputPhone {...field} placeholder="Phone number*" onSubmitEditing={submit} />}
      </FormField>
      <Text body_2 style={styles.note}>
        You’ll have the option to use this email when you log in, and if you ever need to reset your password.
      </Text>
      <FormField control={control} name="email">
        {field => <EmailField {...field} onSubmitEditing={submit} />}
      </FormField>
    </AuthScreen>
  )
}

const styles = StyleSheet.create({
  note: {
    marginTop: normalize(24),
    marginBottom: normalize(16),
    lineHeight: normalize(20),
    color: colorPalette.black[500],
  },
})
