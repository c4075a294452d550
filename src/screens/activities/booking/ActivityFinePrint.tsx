import infoCircle from '@assets/marks/infoCircle.png'
import openLink from '@assets/marks/open-link.png'
import { Image } from 'expo-image'
import { Pressable, StyleSheet } from 'react-native'

import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { Section } from './Section'

export const ActivityFinePrint = () => (
  <Section title="The fine print">
    <Text body_1>
      By clicking &quot;Next step&quot; and completing a booking, you agree with the terms and conditions.
    </Text>
    <Link
      mark={infoCircle}
      onPress={WenlowNavigationUtil.navigateToTermsAndConditionsScreen}
      text="Terms and conditions"
    />
    <Text body_1>Please see our Privacy Statement to understand how we use and protect your personal information.</Text>
    <Link mark={openLink} onPress={WenlowNavigationUtil.navigateToPrivacyPolicyScreen} text="Privacy Statement" />
  </Section>
)

const Link = ({ text, mark, onPress }: { text: string; mark: number; onPress: () => void }) => (
  <Pressable
    hitSlop={8}
    onPress={onPress}
    role="link"
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <Text body_1 style={styles.text}>
      {text}
    </Text>
    <Image source={mark} style={styles.mark} />
  </Pressable>
)

const styles = StyleSheet.create({
  link: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: normalize(6) },
  pressed: { opacity: 0.6 },
  text: { color: colorPalette.cyan[900], fontWeight: '700' },
  mark: { height: normalize(18), width: normalize(18) },
})
