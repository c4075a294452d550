import apple from '@assets/marks/apple.png'
import emailMark from '@assets/marks/email.png'
import facebook from '@assets/marks/facebook.png'
import google from '@assets/marks/google.png'
import logo from '@assets/marks/logo.png'
import { useEffect, useEffectEvent, useState } from 'react'
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { showAlert } from '@/platform/alert'
import { forgetSignIn, listenToAuth, type Provider, signInWithProvider } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { isIos } from '@/services/utils/device'
import { SOMETHING_WENT_WRONG } from '@/services/utils/failure'
import { Button, LoadingSpinner, Text } from '@/ui'
import { FormArea } from '@/ui/forms/FormArea'
import { colorPalette, normalize } from '@/ui/theme'

import { TermsLine } from './TermsLine'

const providers = [
  ...(isIos ? [{ provider: 'Apple', mark: apple } as const] : []),
  { provider: 'Google', mark: google },
  { provider: 'Facebook', mark: facebook },
] as const

const ChoiceButton = ({ text, mark, onPress }: { text: string; mark: ImageSourcePropType; onPress: () => void }) => (
  <Button
    text={text}
    type="secondary"
    fullWidth
    textStyle={styles.choiceText}
    leftIcon={<Image source={mark} style={styles.mark} aria-hidden />}
    onPress={onPress}
  />
)

type Props = {
  title: string
  formText: string
  onForm: () => void
  switchText: string
  onSwitch: () => void
}

const SignInChoices = ({ title, formText, onForm, switchText, onSwitch }: Props) => {
  // True from the redirect back until the signed-in screens mount.
  const [isEntering, setEntering] = useState(false)
  const isOpen = useScreenActiveCheck()
  useEffect(() => forgetSignIn, [])

  const follow = useEffectEvent((event: string) => {
    // The other choice screen below on the stack listens too.
    if (event === 'signInWithRedirect_failure' && isOpen()) {
      showAlert(
        `${title} Error`,
        'An account with same email / password already exist. Please try login with Email / Phone option.',
      )
    }
  })
  useEffect(() => listenToAuth(event => follow(event)), [])

  const start = async (provider: Provider) => {
    try {
      setEntering(await signInWithProvider(provider, () => setEntering(true)))
    } catch {
      setEntering(false)
      if (isOpen()) showAlert('Error', SOMETHING_WENT_WRONG)
    }
  }

  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        <Image source={logo} style={styles.logo} resizeMode="contain" alt="Wenlow" />
        <FormArea isSending={isEntering} style={styles.form}>
          <View style={styles.choices}>
            <Text h5 aria-level={1} role="heading" style={styles.title}>
              {title}
            </Text>
            <ChoiceButton text={formText} mark={emailMark} onPress={onForm} />
            {providers.map(({ provider, mark }) => (
              <ChoiceButton
                key={provider}
                text={`Continue with ${provider}`}
                mark={mark}
                onPress={() => start(provider)}
              />
            ))}
            <View style={styles.spinner}>{isEntering && <LoadingSpinner color={colorPalette.cyan[900]} />}</View>
          </View>
          <Text body_2 style={styles.or}>
            OR
          </Text>
          <Button text={switchText} type="tertiary" fullWidth onPress={onSwitch} />
          <TermsLine />
        </FormArea>
      </ScrollView>
    </SafeAreaView>
  )
}

export const ChooseLogin = () => (
  <SignInChoices
    title="Log In"
    formText="Use phone / email"
    onForm={() => openScreen('AuthStack', { screen: 'LoginScreen' })}
    switchText="Sign up"
    onSwitch={() => openScreen('AuthStack', { screen: 'ChooseSignUp' })}
  />
)

export const ChooseSignUp = () => (
  <SignInChoices
    title="Sign Up"
    formText="Use phone and email"
    onForm={() => openScreen('AuthStack', { screen: 'SignUpNameScreen' })}
    switchText="Log in"
    onSwitch={() => openScreen('AuthStack', { screen: 'ChooseLogin' })}
  />
)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: colorPalette.white,
  },
  content: {
    flexGrow: 1,
    paddingHorizontal: normalize(30),
    paddingVertical: normalize(24),
  },
  logo: {
    alignSelf: 'center',
    width: normalize(160),
    height: normalize(20),
  },
  form: {
    flexGrow: 1,
  },
  choices: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingTop: normalize(32),
  },
  title: {
    marginBottom: normalize(24),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  choiceText: {
    flex: 1,
    fontSize: normalize(17),
    textAlign: 'center',
    // Balances the icon and its gap, so that the label is centred.
    marginRight: normalize(34),
  },
  mark: {
    width: normalize(24),
    height: normalize(24),
  },
  spinner: {
    height: normalize(48),
    alignItems: 'center',
    justifyContent: 'center',
  },
  or: {
    marginBottom: normalize(4),
    textAlign: 'center',
    color: colorPalette.black[500],
  },
})
