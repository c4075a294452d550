import type { NativeStackScreenProps } from '@react-navigation/native-stack'

import { showAlert } from '@/platform/alert'
import { resetPassword } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { checkEmailOrPhoneAvailbility } from '@/services/api/accountAvailability'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'
import { InputPhone } from '@/ui'
import { EmailField } from '@/ui/forms/EmailField'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { emailRules, phoneRules } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'

import { AuthScreen } from './AuthScreen'
import type { Next } from './logIn'
import type { AuthStackParams } from './routes'
import { signInFlow } from './signInFlow'

/** If the check fails, the account counts as existing and the reset request decides. */
const checkEmailOrPhoneExists = async (address: { Email: string; Phone: string }) => {
  if (!address.Email && !address.Phone) return false
  return !(await checkEmailOrPhoneAvailbility(address).catch(() => false))
}

const emailForm = { email: emailRules }
const phoneForm = { phoneNumber: phoneRules }

type Props = NativeStackScreenProps<AuthStackParams, 'ResetPasswordScreen'>

export const ResetPasswordScreen = ({ route }: Props) => {
  const isByPhone = route.params?.resetWith === 'phone'

  const sendCode = async (email: string, phone: string): Promise<Next> => {
    if (!(await checkEmailOrPhoneExists({ Email: email, Phone: phone }))) {
      const named = isByPhone ? 'Phone number' : 'Email'
      return () => showAlert('Error', `${named} hasn't been registered with us yet, please check and try again.`)
    }
    const username = email || phone
    const { nextStep } = await resetPassword({ username })
    if (nextStep.resetPasswordStep !== 'CONFIRM_RESET_PASSWORD_WITH_CODE') {
      return () => openScreen('AuthStack', { screen: 'LoginScreen' })
    }
    const { destination = '' } = nextStep.codeDeliveryDetails
    return () => {
      signInFlow.set({ username, destination, showErrorState: false })
      openScreen('AuthStack', { screen: 'ResetPasswordCodeScreen' })
    }
  }

  const { control, submit, canSubmit, isRunning } = useTextForm({
    rules: isByPhone ? phoneForm : emailForm,
    start: { email: '', phoneNumber: '' },
    onSubmit: ({ email, phoneNumber }) => sendCode(email, removePhoneFormatingAndAddCountryCode(phoneNumber)),
    onDone: next => next?.(),
  })

  return (
    <AuthScreen title="Reset" next={{ disabled: !canSubmit, isRunning, onPress: submit }}>
      <Question
        text="Forgot password"
        description={`We'll ${isByPhone ? 'SMS' : 'email'} you a code to reset your password.`}
      />
      {isByPhone ? (
        <FormField control={control} name="phoneNumber">
          {field => <InputPhone {...field} placeholder="Phone number*" onSubmitEditing={submit} />}
        </FormField>
      ) : (
        <FormField control={control} name="email">
          {field => <EmailField {...field} onSubmitEditing={submit} />}
        </FormField>
      )}
    </AuthScreen>
  )
}
