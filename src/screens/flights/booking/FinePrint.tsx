import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

const { navigateToPrivacyPolicyScreen, navigateToTermsAndConditionsScreen } = WenlowNavigationUtil

export const FinePrint = () => (
  <View style={[checkoutStyles.section, styles.texts]}>
    <Text h4 role="heading" style={checkoutStyles.heading}>
      The fine print
    </Text>
    <Text body_1>
      By tapping &quot;Book and pay&quot; you agree with the{' '}
      <Text onPress={navigateToTermsAndConditionsScreen} role="link" style={checkoutStyles.link}>
        terms and conditions
      </Text>{' '}
      and{' '}
      <Text onPress={navigateToPrivacyPolicyScreen} role="link" style={checkoutStyles.link}>
        privacy policies
      </Text>
      .
    </Text>
  </View>
)

const styles = StyleSheet.create({ texts: { gap: normalize(8) } })
