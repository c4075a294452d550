import { StyleSheet } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { unbroken } from '@/services/utils/texts'
import { Text } from '@/ui'
import { colorPalette } from '@/ui/theme'

export const TermsLine = () => (
  <Text body_2 style={styles.text}>
    By signing in or creating an account, you agree with our{' '}
    <Text
      body_2
      style={styles.link}
      role="link"
      onPress={() => openScreen('AuthStack', { screen: 'TermsAndConditionsModal' })}
    >
      {unbroken('Terms & Conditions')}
    </Text>{' '}
    and{' '}
    <Text body_2 style={styles.link} role="link" onPress={() => openScreen('AuthStack', { screen: 'PrivacyModal' })}>
      {unbroken('Privacy Statement')}
    </Text>
  </Text>
)

const styles = StyleSheet.create({
  text: {
    textAlign: 'center',
    color: colorPalette.black[500],
  },
  link: {
    color: colorPalette.cyan[1000],
    textDecorationLine: 'underline',
  },
})
