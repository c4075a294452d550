import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { Input, InputPhone, LoadingSpinner, Text } from '@/ui'
import { keepFocus } from '@/ui/fields/keepFocus'
import { EmailField } from '@/ui/forms/EmailField'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { knownPasswordRules, shortEmailRules } from '@/ui/forms/rules'
import { colorPalette, normalize } from '@/ui/theme'

import { LoginFrame } from './LoginFrame'
import { logIn } from './logIn'
import { NextButton } from './NextButton'
import { useLoginForm } from './useLoginForm'

const emailRules = { email: shortEmailRules, password: knownPasswordRules }
const empty = { phoneNumber: '', email: '', password: '' }

const openReset = () => openScreen('AuthStack', { screen: 'ResetPasswordScreen', params: { resetWith: 'email' } })

export const LoginScreen = () => {
  const { control, way, choose, submit, canSubmit, isRunning, isSignedIn } = useLoginForm({
    emailRules,
    start: empty,
    onSubmit: logIn,
  })
  const isPhone = way === 'phone'

  return (
    <LoginFrame way={way} onChoose={choose}>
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
          {/* A field that loses the focus may show its error, and the link would slip away under the press. */}
          <View {...keepFocus} style={styles.forgot}>
            <Text h6 role="link" style={styles.forgotText} onPress={openReset}>
              Forgot Password
            </Text>
          </View>
        </View>
      )}
      <NextButton
        text={isPhone ? 'Send Code' : 'Log In'}
        disabled={!canSubmit}
        isRunning={isRunning && !isSignedIn}
        onPress={submit}
      />
      {isSignedIn && (
        <View style={styles.spinner}>
          <LoadingSpinner color={colorPalette.cyan[900]} />
        </View>
      )}
    </LoginFrame>
  )
}

const styles = StyleSheet.create({
  fields: {
    gap: normalize(16),
  },
  forgot: {
    alignSelf: 'flex-start',
  },
  forgotText: {
    fontWeight: 'bold',
    color: colorPalette.cyan[900],
  },
  spinner: {
    alignSelf: 'center',
    marginTop: normalize(24),
  },
})
