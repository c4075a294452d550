import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'
import { InputPhone } from '@/ui'
import { EmailField } from '@/ui/forms/EmailField'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { shortEmailRules } from '@/ui/forms/rules'

import { LoginFrame } from './LoginFrame'
import { type LoginWay, type Next, openCodeScreen, requestCode } from './logIn'
import { NextButton } from './NextButton'
import { useLoginForm } from './useLoginForm'

const emailRules = { email: shortEmailRules }
const empty = { phoneNumber: '', email: '' }

const sendCode = async (way: LoginWay, { phoneNumber, email }: typeof empty): Promise<Next> => {
  const username = way === 'phone' ? removePhoneFormatingAndAddCountryCode(phoneNumber) : email
  const step = await requestCode(username, way === 'phone' ? 'SMS_OTP' : 'EMAIL_OTP')
  const isSent = step === 'CONFIRM_SIGN_IN_WITH_SMS_CODE' || step === 'CONFIRM_SIGN_IN_WITH_EMAIL_CODE'
  return isSent ? () => openCodeScreen(username) : undefined
}

/** Logs in by a code alone, sent to the phone or by e-mail. */
export const OTPLoginScreen = () => {
  const { control, way, choose, submit, canSubmit, isRunning } = useLoginForm({
    emailRules,
    start: empty,
    onSubmit: sendCode,
  })

  return (
    <LoginFrame way={way} onChoose={choose}>
      {way === 'phone' ? (
        <>
          <Question text="Enter your phone number" description="We’ll send you a 8 digit code to your phone." />
          <FormField control={control} name="phoneNumber">
            {field => <InputPhone {...field} placeholder="Phone number*" onSubmitEditing={submit} />}
          </FormField>
        </>
      ) : (
        <FormField control={control} name="email">
          {field => <EmailField {...field} onSubmitEditing={submit} />}
        </FormField>
      )}
      <NextButton text="Log In" disabled={!canSubmit} isRunning={isRunning} onPress={submit} />
    </LoginFrame>
  )
}
