import { StyleSheet } from 'react-native'

import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Text } from '@/ui'
import { colorPalette } from '@/ui/theme'

const { navigateToPrivacyPolicyScreen, navigateToTermsAndConditionsScreen } = WenlowNavigationUtil

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Text body_2 onPress={onPress} role="link" style={styles.link}>
    {text}
  </Text>
)

export const PrivacySection = () => (
  <Text body_2 style={styles.text}>
    By clicking on the button below, I acknowledge that I have reviewed the{' '}
    <Link onPress={navigateToPrivacyPolicyScreen} text="Privacy Statement" /> and Government Travel Advice and have
    reviewed and accept the <Link onPress={navigateToTermsAndConditionsScreen} text="Rules & Restrictions" /> and{' '}
    <Link onPress={navigateToTermsAndConditionsScreen} text="Terms of Use" />.
  </Text>
)

const styles = StyleSheet.create({ link: { color: colorPalette.cyan[1000] }, text: { marginVertical: 20 } })
