import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { nameOf, SOMETHING_WENT_WRONG } from '@/services/utils/identityFailures'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'
import { InputPhone } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'

import { AuthScreen } from './AuthScreen'
import { ConsentLine } from './ConsentLine'
import { EmailField } from './EmailField'
import { openCodeScreen, requestCode, showWrongCredentials } from './logIn'
import { LoginWays, PHONE } from './LoginWays'
import { NextButton } from './NextButton'
import { shortEmailRules } from './rules'
import { TermsLine } from './TermsLine'
import { useAuthForm } from './useAuthForm'
import { useIsOpen } from './useIsOpen'

const emailForm = { email: shortEmailRules }
const empty = { phoneNumber: '', email: '' }

/** Logs in by a code alone, sent to the phone or by e-mail. */
export const OTPLoginScreen = () => {
  const [way, setWay] = useState(PHONE)
  const [isBusy, setBusy] = useState(false)
  const isPhone = way === PHONE
  const isOpen = useIsOpen()

  const sendCode = async ({ phoneNumber, email }: typeof empty) => {
    const username = isPhone ? removePhoneFormatingAndAddCountryCode(phoneNumber) : email
    try {
      const isSent = await requestCode(username, isPhone ? 'SMS_OTP' : 'EMAIL_OTP')
      if (!isSent || !isOpen()) return
      setBusy(true)
      openCodeScreen(username)
    } catch (error) {
      if (!isOpen()) return
      if (nameOf(error) === 'NotAuthorizedException') showWrongCredentials(isPhone ? 'phone' : 'email')
      else showAlert('Error', SOMETHING_WENT_WRONG)
    }
  }

  const { control, reset, submit, canSubmit, isSubmitting } = useAuthForm({
    rules: isPhone ? {} : emailForm,
    start: empty,
    onSubmit: sendCode,
  })

  useFocusEffect(useCallback(() => setBusy(false), []))

  const choose = (next: number) => {
    setWay(next)
    reset(empty)
  }

  return (
    <AuthScreen
      title=" Log In "
      footer={
        <>
          <ConsentLine />
          <TermsLine />
        </>
      }
    >
      <LoginWays chosen={way} onChoose={choose} />
      {isPhone ? (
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
      <NextButton text="Log In" disabled={!canSubmit || isBusy} isWaiting={isSubmitting} onPress={submit} />
    </AuthScreen>
  )
}
