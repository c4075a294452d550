import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { Text } from '@/ui'
import { keepFocus } from '@/ui/fields/keepFocus'
import { colorPalette } from '@/ui/theme'

const openReset = () => openScreen('AuthStack', { screen: 'ResetPasswordScreen', params: { resetWith: 'email' } })

export const ForgotPassword = () => (
  // Blurring a field can show its error, which would move the link away from the press.
  <View {...keepFocus} style={styles.place}>
    <Text h6 role="link" style={styles.text} onPress={openReset}>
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
