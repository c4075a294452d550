import { Platform, type TextStyle, type ViewStyle } from 'react-native'

// Phones set it on the letters' baseline.
const inTheMiddle: TextStyle = Platform.OS === 'web' ? { verticalAlign: 'middle' } : { transform: [{ translateY: 4 }] }

/** A round mark within a text, in the middle of its line. */
export const markInLine: ViewStyle = {
  alignItems: 'center',
  borderRadius: 10,
  height: 20,
  justifyContent: 'center',
  width: 20,
  ...inTheMiddle,
}
