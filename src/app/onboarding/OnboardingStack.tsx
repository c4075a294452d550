import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { stackOptions } from '../stackOptions'
import { GettingStartedScreen } from './GettingStartedScreen'

const Stack = createNativeStackNavigator<{ GettingStartedScreen: undefined }>()

export const OnboardingStack = () => (
  <Stack.Navigator screenOptions={stackOptions}>
    <Stack.Screen name="GettingStartedScreen" component={GettingStartedScreen} />
  </Stack.Navigator>
)
