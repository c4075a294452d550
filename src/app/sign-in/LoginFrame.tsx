import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Checkbox, Tabs, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { AuthScreen } from './AuthScreen'
import type { LoginMethod } from './logIn'
import type { SubmitButton } from './NextButton'
import { TermsLine } from './TermsLine'

const CONSENT =
  'I agree that my phone number will be used to send trip details, promotional offers, and account-related communications.'

/** Always ticked: signing in implies consent. */
const ConsentLine = () => (
  <View style={styles.consent}>
    <Checkbox checked aria-label={CONSENT} />
    <Text body_2 style={styles.consentText} aria-hidden>
      {CONSENT}
    </Text>
  </View>
)

const methods: LoginMethod[] = ['phone', 'email']
const tabs = methods.map((method, id) => ({ id, label: method.toUpperCase() }))

type Props = {
  method: LoginMethod
  onChoose: (method: LoginMethod) => void
  next: SubmitButton
  children: ReactNode
}

/** Frame of the log-in forms, with tabs for phone and e-mail. */
export const LoginFrame = ({ method, onChoose, next, children }: Props) => (
  <AuthScreen
    title=" Log In "
    next={next}
    footer={
      <>
        <ConsentLine />
        <TermsLine />
      </>
    }
  >
    <View style={styles.strip}>
      <Tabs tabs={tabs} activeTabId={methods.indexOf(method)} onTabItemPress={id => onChoose(methods[id] ?? 'phone')} />
    </View>
    {children}
  </AuthScreen>
)

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    marginBottom: normalize(32),
  },
  consent: {
    flexDirection: 'row',
    marginBottom: normalize(20),
  },
  consentText: {
    flex: 1,
    color: colorPalette.black[500],
  },
})
