import type { ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { PlaceholderScreen } from './PlaceholderScreen'

/** A stack whose screens are still to come: each shows its title and leads back. */
export const placeholderStack = <Params extends ParamListBase>(titles: Record<keyof Params & string, string>) => {
  const Stack = createNativeStackNavigator()
  return function PlaceholderStack() {
    // The compiler loses components that a function makes.
    'use no memo'
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {Object.entries<string>(titles).map(([name, title]) => (
          <Stack.Screen key={name} name={name}>
            {() => <PlaceholderScreen title={title} leadsBack />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    )
  }
}
