import { zodResolver } from '@hookform/resolvers/zod'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { z } from 'zod'

import { openScreen } from '@/platform/navigation'
import { Button, Checkbox, Input, InputPhone, LoadingSpinner, Tabs, Text } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { colorPalette, normalize } from '@/ui/theme'

import { AuthHeader } from './AuthHeader'
import { AuthScreen } from './AuthScreen'
import { logIn, type LoginWay } from './logIn'
import { shortEmailRules } from './rules'
import { TermsLine } from './TermsLine'

const PHONE = 1
const EMAIL = 2
const tabs = [
  { id: PHONE, label: 'PHONE' },
  { id: EMAIL, label: 'EMAIL' },
]

const phoneForm = z.object({ phoneNumber: z.string(), email: z.string(), password: z.string() })
const emailForm = phoneForm.extend({
  email: shortEmailRules,
  password: z.string().min(1, 'Please enter password.'),
})
const empty = { phoneNumber: '', email: '', password: '' }

export const LoginScreen = () => {
  const [tab, setTab] = useState(PHONE)
  // Stays on after a completed sign-in, until the signed-in screens take over.
  const [isBusy, setBusy] = useState(false)
  const isPhone = tab === PHONE
  const { control, handleSubmit, reset, formState } = useForm({
    defaultValues: empty,
    mode: 'onChange',
    resolver: zodResolver(isPhone ? phoneForm : emailForm),
  })
  const { isDirty, isValid, isSubmitting } = formState

  useFocusEffect(useCallback(() => setBusy(false), []))

  const openTab = (id: number) => {
    setTab(id)
    reset(empty)
  }

  const submit = handleSubmit(async values => {
    const way: LoginWay = isPhone ? 'phone' : 'email'
    const isSignedIn = await logIn(way, values)
    if (isSignedIn) setBusy(true)
  })

  return (
    <AuthScreen>
      <AuthHeader title=" Log In " />
      <Tabs tabs={tabs} activeTabId={tab} onTabItemPress={openTab} />
      <View style={styles.content}>
        {isPhone ? (
          <>
            <Text h5 style={styles.bold}>
              Enter your phone number
            </Text>
            <Text body_2 style={styles.description}>
              We'll send you a 8 digit code to your phone.
            </Text>
            <FormField control={control} name="phoneNumber">
              {field => <InputPhone {...field} placeholder="Phone number*" />}
            </FormField>
          </>
        ) : (
          <>
            <FormField control={control} name="email">
              {field => (
                <Input {...field} placeholder="Email*" keyboardType="email-address" autoCapitalize="none" autoComplete="email" />
              )}
            </FormField>
            <FormField control={control} name="password">
              {field => <Input {...field} placeholder="Password*" secureTextEntry autoComplete="current-password" />}
            </FormField>
            <Text
              h6
              style={styles.forgot}
              role="link"
              onPress={() => openScreen('AuthStack', { screen: 'ResetPasswordScreen', params: { resetWith: 'email' } })}
            >
              Forgot Password
            </Text>
          </>
        )}
        <Button
          text={isPhone ? 'Send Code' : 'Log In'}
          fullWidth
          disabled={!isDirty || !isValid || isSubmitting || isBusy}
          loader={isSubmitting}
          onPress={submit}
        />
        {isBusy && (
          <View style={styles.spinner}>
            <LoadingSpinner color={colorPalette.cyan[900]} />
          </View>
        )}
      </View>
      <View style={styles.consent}>
        <Checkbox checked label="" aria-label="Agreed" onPress={() => undefined} />
        <Text body_2 style={styles.consentText}>
          I agree that my phone number will be used to send trip details, promotional offers, and account-related
          communications.
        </Text>
      </View>
      <TermsLine />
    </AuthScreen>
  )
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    marginTop: normalize(24),
  },
  bold: {
    fontWeight: 'bold',
  },
  description: {
    marginTop: normalize(8),
    marginBottom: normalize(24),
    color: colorPalette.black[500],
  },
  forgot: {
    alignSelf: 'flex-start',
    marginVertical: normalize(16),
    fontWeight: 'bold',
    color: colorPalette.cyan[900],
  },
  spinner: {
    alignSelf: 'center',
    marginTop: normalize(24),
  },
  consent: {
    flexDirection: 'row',
    marginBottom: normalize(16),
  },
  consentText: {
    flex: 1,
    color: colorPalette.black[500],
  },
})
