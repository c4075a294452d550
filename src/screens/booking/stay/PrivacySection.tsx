import { StyleSheet } from 'react-native'

import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Text } from '@/ui'

import { checkoutStyles } from '../checkoutStyles'

const { navigateToPrivacyPolicyScreen, navigateToTermsAndConditionsScreen } = WenlowNavigationUtil

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Text body_2 onPress={onPress} role="link" style={checkoutStyles.link}>
    {text}
  </Text>
)

/** What people agree to when they book. */
export const PrivacySection = () => (
  <Text body_2 style={styles.text}>
    By clicking on the button below, I acknowledge that I have reviewed the{' '}
    <Link onPress={navigateToPrivacyPolicyScreen} text="Privacy Statement" /> and Government Travel Advice and have
    reviewed and accept the <Link onPress={navigateToTermsAndConditionsScreen} text="Rules & Restrictions" /> and{' '}
    <Link onPress={navigateToTermsAndConditionsScreen} text="Terms of Use" />.
  </Text>
)

const styles = StyleSheet.create({ text: { marginTop: 4 } })
