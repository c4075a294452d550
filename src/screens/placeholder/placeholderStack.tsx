import type { ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { toCome } from './toCome'

/** A stack whose screens are all still to come. */
export const placeholderStack = <Params extends ParamListBase>(titles: Record<keyof Params & string, string>) => {
  const Stack = createNativeStackNavigator()
  return function PlaceholderStack() {
    // The compiler loses components that a function makes.
    'use no memo'
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {Object.entries<string>(titles).map(([name, title]) => (
          <Stack.Screen key={name} name={name}>
            {toCome(title)}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    )
  }
}
