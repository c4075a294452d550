import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

/** Options of every native stack. */
export const stackOptions: NativeStackNavigationOptions = {
  headerShown: false,
  // From iOS 26 on the back swipe would start anywhere on the screen and take drags from switches, sliders and maps.
  fullScreenGestureEnabled: false,
}
