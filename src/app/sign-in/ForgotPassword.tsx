import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { keepFocus } from '@/ui/fields/keepFocus'
import { colorPalette } from '@/ui/theme'

import { openPasswordReset } from './logIn'

export const ForgotPassword = () => (
  // Blurring a field can show its error, which would move the link away from the press.
  <View {...keepFocus} style={styles.place}>
    <Text h6 role="link" style={styles.text} onPress={openPasswordReset}>
      Forgot Password
    </Text>
  </View>
)

const styles = StyleSheet.create({
  place: {
    alignSelf: 'flex-start',
  },
  text: {
    fontWeight: 'bold',
    color: colorPalette.cyan[900],
  },
})
