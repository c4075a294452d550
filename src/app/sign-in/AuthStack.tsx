import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { type ReactNode, useEffect } from 'react'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { clearAlerts } from '@/platform/alert'
import { LightStatusBar } from '@/platform/lightStatusBar'
import { openScreen } from '@/platform/navigation'
import { isIos } from '@/services/utils/device'
import { colorPalette } from '@/ui/theme'

import { legal } from '../features'
import { GettingStartedScreen } from '../onboarding/GettingStartedScreen'
import { stackOptions } from '../stackOptions'
import { startUp } from '../startUp'
import { ConfirmOTPScreen } from './ConfirmOTPScreen'
import { ConfirmResetPasswordScreen } from './ConfirmResetPasswordScreen'
import { ConfirmSignUpScreen } from './ConfirmSignUpScreen'
import { LogInCredentials } from './LogInCredentials'
import { LoginScreen } from './LoginScreen'
import { OTPLoginScreen } from './OTPLoginScreen'
import { ResetPasswordCodeScreen } from './ResetPasswordCodeScreen'
import { ResetPasswordScreen } from './ResetPasswordScreen'
import type { AuthStackParams } from './routes'
import { ChooseLogin, ChooseSignUp } from './SignInChoices'
import { SignUpBirthdayScreen } from './SignUpBirthdayScreen'
import { SignUpNameScreen } from './SignUpNameScreen'
import { SignUpPhoneEmailScreen } from './SignUpPhoneEmailScreen'
import { type SignInChoice, StartScreen } from './StartScreen'
import { signInFlow } from './signInFlow'

const Stack = createNativeStackNavigator<AuthStackParams>()

const openChoice = (screen: SignInChoice) => openScreen('AuthStack', { screen })
startUp.onOpenChoice(openChoice)

const Start = () => (
  <>
    <LightStatusBar />
    <StartScreen open={openChoice} bottomInset={useSafeAreaInsets().bottom} />
  </>
)

const TermsAndConditionsModal = legal('TermsAndConditionsModal')
const PrivacyModal = legal('PrivacyModal')

const EmptyScreen = () => <ScrollView style={{ backgroundColor: colorPalette.white }} />

/** On iOS modals are sheets on a black background. */
const Sheet = ({ children }: { children: ReactNode }) => (
  <>
    {isIos && <LightStatusBar />}
    {children}
  </>
)

export const AuthStack = () => {
  // After signing in, drop typed data and open alerts: a late response may have completed an earlier attempt.
  useEffect(
    () => () => {
      signInFlow.clear()
      clearAlerts()
    },
    [],
  )

  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name="StartScreen" component={Start} />
      <Stack.Screen name="ChooseLogin" component={ChooseLogin} />
      <Stack.Screen name="ChooseSignUp" component={ChooseSignUp} />
      <Stack.Screen name="LogInCredentials" component={LogInCredentials} />
      <Stack.Screen name="SignUpNameScreen" component={SignUpNameScreen} />
      <Stack.Screen name="HomeScreen" component={EmptyScreen} />
      <Stack.Screen name="SignUpPhoneEmailScreen" component={SignUpPhoneEmailScreen} />
      <Stack.Screen name="ConfirmSignUpScreen" component={ConfirmSignUpScreen} />
      <Stack.Screen name="SignUpBirthdayScreen" component={SignUpBirthdayScreen} />
      <Stack.Screen name="GettingStartedScreen" component={GettingStartedScreen} />
      <Stack.Screen name="LoginScreen" component={LoginScreen} />
      <Stack.Screen name="OTPLoginScreen" component={OTPLoginScreen} />
      <Stack.Screen name="ConfirmOTPScreen" component={ConfirmOTPScreen} />
      <Stack.Screen name="ResetPasswordScreen" component={ResetPasswordScreen} />
      <Stack.Screen name="ResetPasswordCodeScreen" component={ResetPasswordCodeScreen} />
      <Stack.Screen name="ConfirmResetPasswordScreen" component={ConfirmResetPasswordScreen} />
      <Stack.Group screenLayout={Sheet} screenOptions={{ presentation: 'modal' }}>
        <Stack.Screen name="TermsAndConditionsModal" component={TermsAndConditionsModal} />
        <Stack.Screen name="PrivacyModal" component={PrivacyModal} />
      </Stack.Group>
    </Stack.Navigator>
  )
}
