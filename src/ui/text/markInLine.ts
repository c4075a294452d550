import { Platform, type TextStyle, type ViewStyle } from 'react-native'

// Phones align it to the text's baseline.
const inTheMiddle: TextStyle = Platform.OS === 'web' ? { verticalAlign: 'middle' } : { transform: [{ translateY: 4 }] }

/** A round mark within a text, vertically centred in its line. */
export const markInLine: ViewStyle = {
  alignItems: 'center',
  borderRadius: 10,
  height: 20,
  justifyContent: 'center',
  width: 20,
  ...inTheMiddle,
}
