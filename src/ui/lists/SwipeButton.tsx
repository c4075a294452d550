import { type ColorValue, Pressable, StyleSheet } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'

type Props = {
  text: string
  /** Name of the row, read by screen readers after the text. */
  name: string
  color: ColorValue
  onPress: () => void
}

/** The action below a row of `SwipeRows`. */
export const SwipeButton = ({ text, name, color, onPress }: Props) => (
  <Pressable
    aria-label={`${text} ${name}`}
    // Otherwise VoiceOver taps the button's centre, which the row covers.
    onAccessibilityTap={onPress}
    onPress={onPress}
    role="button"
    style={[styles.button, { backgroundColor: color }]}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  button: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  text: { color: colorPalette.white, fontWeight: '700' },
})
