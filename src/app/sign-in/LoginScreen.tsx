import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { Input, InputPhone, LoadingSpinner, Text } from '@/ui'
import { keepFocus } from '@/ui/fields/keepFocus'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { colorPalette, normalize } from '@/ui/theme'

import { AuthScreen } from './AuthScreen'
import { ConsentLine } from './ConsentLine'
import { EmailField } from './EmailField'
import { logIn } from './logIn'
import { LoginWays, PHONE } from './LoginWays'
import { NextButton } from './NextButton'
import { knownPasswordRules, shortEmailRules } from './rules'
import { TermsLine } from './TermsLine'
import { useAuthForm } from './useAuthForm'
import { useIsOpen } from './useIsOpen'

const emailForm = { email: shortEmailRules, password: knownPasswordRules }
const empty = { phoneNumber: '', email: '', password: '' }

const openReset = () => openScreen('AuthStack', { screen: 'ResetPasswordScreen', params: { resetWith: 'email' } })

export const LoginScreen = () => {
  const [way, setWay] = useState(PHONE)
  // Stays on after a completed sign-in, until the signed-in screens take over.
  const [isBusy, setBusy] = useState(false)
  const isPhone = way === PHONE
  const isOpen = useIsOpen()
  const { control, reset, submit, canSubmit, isSubmitting } = useAuthForm({
    rules: isPhone ? {} : emailForm,
    start: empty,
    onSubmit: async values => setBusy(await logIn(isPhone ? 'phone' : 'email', values, isOpen)),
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
        disabled={!canSubmit || isBusy}
        isWaiting={isSubmitting}
        onPress={submit}
      />
      {isBusy && (
        <View style={styles.spinner}>
          <LoadingSpinner color={colorPalette.cyan[900]} />
        </View>
      )}
    </AuthScreen>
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
