import { StyleSheet, View } from 'react-native'

import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'
import { InputPhone } from '@/ui'
import { EmailField } from '@/ui/forms/EmailField'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { shortEmailRules } from '@/ui/forms/rules'
import { normalize } from '@/ui/theme'

import { ForgotPassword } from './ForgotPassword'
import { LoginFrame } from './LoginFrame'
import { type LoginMethod, type Next, openCodeScreen, requestCode } from './logIn'
import { useLoginForm } from './useLoginForm'

const emailRules = { email: shortEmailRules }
const empty = { phoneNumber: '', email: '' }

const sendCode = async (method: LoginMethod, { phoneNumber, email }: typeof empty): Promise<Next> => {
  const username = method === 'phone' ? removePhoneFormatingAndAddCountryCode(phoneNumber) : email
  const step = await requestCode(username, method === 'phone' ? 'SMS_OTP' : 'EMAIL_OTP')
  const isSent = step === 'CONFIRM_SIGN_IN_WITH_SMS_CODE' || step === 'CONFIRM_SIGN_IN_WITH_EMAIL_CODE'
  return isSent ? () => openCodeScreen(username) : undefined
}

/** Signs in with a one-time code sent by text message or e-mail. */
export const OTPLoginScreen = () => {
  const { control, method, choose, submit, canSubmit, isRunning } = useLoginForm({
    emailRules,
    start: empty,
    onSubmit: sendCode,
  })

  return (
    <LoginFrame
      method={method}
      onChoose={choose}
      next={{ text: 'Log In', disabled: !canSubmit, isRunning, onPress: submit }}
    >
      {method === 'phone' ? (
        <>
          <Question text="Enter your phone number" description="We’ll send you a 8 digit code to your phone." />
          <FormField control={control} name="phoneNumber">
            {field => <InputPhone {...field} placeholder="Phone number*" onSubmitEditing={submit} />}
          </FormField>
        </>
      ) : (
        <View style={styles.fields}>
          <FormField control={control} name="email">
            {field => <EmailField {...field} onSubmitEditing={submit} />}
          </FormField>
          <ForgotPassword />
        </View>
      )}
    </LoginFrame>
  )
}

const styles = StyleSheet.create({
  fields: {
    gap: normalize(16),
  },
})
