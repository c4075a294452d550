import { Keyboard, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { Input } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'
import { nameRules } from '@/ui/forms/rules'
import { useTextForm } from '@/ui/forms/useTextForm'
import { normalize } from '@/ui/theme'

import { AuthScreen } from './AuthScreen'
import { NextButton } from './NextButton'
import { signInFlow } from './signInFlow'

const rules = { given_name: nameRules('first'), family_name: nameRules('last') }

export const SignUpNameScreen = () => {
  const { control, submit, canSubmit } = useTextForm({
    rules,
    start: { given_name: '', family_name: '' },
    onSubmit: names => {
      Keyboard.dismiss()
      signInFlow.addToSignUp(names)
      openScreen('AuthStack', { screen: 'SignUpBirthdayScreen' })
    },
  })

  return (
    <AuthScreen title="Sign Up">
      <Question text="What is your name?" description="Please provide your first and last name." />
      <View style={styles.fields}>
        <FormField control={control} name="given_name">
          {field => (
            <Input
              {...field}
              autoCapitalize="words"
              autoComplete="given-name"
              onSubmitEditing={submit}
              placeholder="First name*"
            />
          )}
        </FormField>
        <FormField control={control} name="family_name">
          {field => (
            <Input
              {...field}
              autoCapitalize="words"
              autoComplete="family-name"
              onSubmitEditing={submit}
              placeholder="Last name*"
            />
          )}
        </FormField>
      </View>
      <NextButton disabled={!canSubmit} onPress={submit} />
    </AuthScreen>
  )
}

const styles = StyleSheet.create({
  fields: {
    gap: normalize(16),
  },
})
