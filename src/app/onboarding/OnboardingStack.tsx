import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { GettingStartedScreen } from './GettingStartedScreen'

const Stack = createNativeStackNavigator<{ GettingStartedScreen: undefined }>()

export const OnboardingStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="GettingStartedScreen" component={GettingStartedScreen} />
  </Stack.Navigator>
)
