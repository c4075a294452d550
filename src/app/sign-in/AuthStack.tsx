import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { openScreen } from '@/platform/navigation'
import { PlaceholderScreen } from '@/screens/placeholder/PlaceholderScreen'

import { startUp } from '../startUp'
import { ChooseLogin } from './ChooseLogin'
import { ChooseSignUp } from './ChooseSignUp'
import { ConfirmOTPScreen } from './ConfirmOTPScreen'
import { LoginScreen } from './LoginScreen'
import type { AuthStackParams } from './routes'
import { signInFlow } from './signInFlow'
import { StartScreen, type WayIn } from './StartScreen'

const Stack = createNativeStackNavigator<AuthStackParams>()

const openWayIn = (screen: WayIn) => openScreen('AuthStack', { screen })
startUp.onWayIn(openWayIn)

const Start = () => <StartScreen open={openWayIn} bottomInset={useSafeAreaInsets().bottom} />

/** Every screen that a signed-out person can see. */
export const AuthStack = () => {
  // Once somebody is signed in, nothing typed here is needed any more.
  useEffect(() => signInFlow.clear, [])

  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="StartScreen" component={Start} />
      <Stack.Screen name="ChooseLogin" component={ChooseLogin} />
      <Stack.Screen name="ChooseSignUp" component={ChooseSignUp} />
      <Stack.Screen name="LoginScreen" component={LoginScreen} />
      <Stack.Screen name="ConfirmOTPScreen" component={ConfirmOTPScreen} />
      <Stack.Group screenOptions={{ presentation: 'modal' }}>
        <Stack.Screen name="TermsAndConditionsModal">
          {() => <PlaceholderScreen title="Terms & Conditions" />}
        </Stack.Screen>
        <Stack.Screen name="PrivacyModal">{() => <PlaceholderScreen title="Privacy Statement" />}</Stack.Screen>
      </Stack.Group>
    </Stack.Navigator>
  )
}
