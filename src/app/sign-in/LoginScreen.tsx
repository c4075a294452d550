import { StyleSheet, View } from 'react-native'

import { Input, InputPhone } from '@/ui'
import { EmailField } from '@/ui/forms/EmailField'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { knownPasswordRules, shortEmailRules } from '@/ui/forms/rules'
import { normalize } from '@/ui/theme'

import { ForgotPassword } from './ForgotPassword'
import { LoginFrame } from './LoginFrame'
import { logIn } from './logIn'
import { useLoginForm } from './useLoginForm'

const emailRules = { email: shortEmailRules, password: knownPasswordRules }
const empty = { phoneNumber: '', email: '', password: '' }

export const LoginScreen = () => {
  const { control, method, choose, submit, canSubmit, isRunning, isSignedIn } = useLoginForm({
    emailRules,
    start: empty,
    onSubmit: logIn,
  })
  const isPhone = method === 'phone'

  return (
    <LoginFrame
      method={method}
      onChoose={choose}
      next={{
        text: isPhone ? 'Send Code' : 'Log In',
        disabled: !canSubmit,
        isRunning,
        isDone: isSignedIn,
        onPress: submit,
      }}
    >
      {isPhone ? (
        <>
          <Question text="Enter your phone number" description="We'll send you a 8 digit code to your phone." />
          <FormField control={control} name="phoneNumber">
            {field => <InputPhone {...field} placeholder="Phone number*" onSubmitEditing={submit} />}
          </FormField>
        </>
      ) : (
        <View style={styles.fields}>
          <FormField control={control} name="email">
            {field => <EmailField {...field} onSubmitEditing={submit} />}
          </FormField>
          <FormField control={control} name="password">
            {field => (
              <Input
                {...field}
                autoCapitalize="none"
                autoComplete="current-password"
                onSubmitEditing={submit}
                placeholder="Password*"
                secureTextEntry
              />
            )}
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
