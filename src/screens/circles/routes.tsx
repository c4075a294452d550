import type { NavigatorScreenParams } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { toCome } from '../placeholder/toCome'
import { CreateCirclePickImageScreen } from './CreateCirclePickImageScreen'

/** The photo grid hands its result to the screen that its opener names, with all parameters it was opened with. */
type PickImageParams = {
  nextScreen: string
  nextScreenStack: 'CirclesStack' | 'TripsStack' | 'MenuStack'
  /** Shows the part of the photo that a round picture keeps. */
  cropperCircleOverlay?: boolean
  [passedOn: string]: unknown
}

export type CirclesStackParams = {
  CircleDetails: { circleId: string; selectedTab?: 'Trips'; refreshTrigger?: number }
  InviteToCircleScreen: undefined
  CreateCirclePickImageScreen: PickImageParams
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      CirclesStack: NavigatorScreenParams<CirclesStackParams>
    }
  }
}

const Stack = createNativeStackNavigator<CirclesStackParams>()

export const CirclesStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="CircleDetails">{toCome('Circle')}</Stack.Screen>
    <Stack.Screen name="InviteToCircleScreen">{toCome('Invite to circle')}</Stack.Screen>
    <Stack.Screen component={CreateCirclePickImageScreen} name="CreateCirclePickImageScreen" />
  </Stack.Navigator>
)
