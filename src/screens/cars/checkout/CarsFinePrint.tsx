import link from '@assets/marks/link-circle.png'
import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

const { navigateToPrivacyPolicyScreen, navigateToTermsAndConditionsScreen } = WenlowNavigationUtil

const TermsLink = ({ onPress }: { onPress: () => void }) => (
  <Text onPress={onPress} role="link" style={checkoutStyles.link}>
    terms and conditions
  </Text>
)

export const CarsFinePrint = ({ openCarTerms }: { openCarTerms: () => void }) => (
  <View style={[checkoutStyles.section, styles.section]}>
    <Text h4 role="heading" style={checkoutStyles.heading}>
      The fine print
    </Text>
    <Text body_1>
      {'By clicking "Book & Pay" I agree to Wenlow\'s '}
      <TermsLink onPress={navigateToTermsAndConditionsScreen} />
      {", supplier's "}
      <TermsLink onPress={openCarTerms} />
    </Text>
    <Text body_1>Please see our Privacy Statement to understand how we use and protect your personal information.</Text>
    <Pressable
      hitSlop={8}
      onPress={navigateToPrivacyPolicyScreen}
      role="link"
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text body_1 style={checkoutStyles.link}>
        Privacy Statement
      </Text>
      <Image source={link} style={styles.mark} />
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  section: { gap: normalize(12) },
  link: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: normalize(6) },
  pressed: { opacity: 0.6 },
  mark: { height: normalize(24), width: normalize(24) },
})
