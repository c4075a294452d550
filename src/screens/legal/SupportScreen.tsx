import messages from '@assets/marks/messages-gray.png'
import { Image, StyleSheet } from 'react-native'

import { openAddress } from '@/platform/openAddress'
import { settings } from '@/platform/settings'
import { Text } from '@/ui'
import { SupportPhone } from '@/ui/links/SupportPhone'
import { colorPalette, normalize } from '@/ui/theme'

import { InfoFrame } from './InfoFrame'

const { supportMail } = settings.operator

export const SupportScreen = () => (
  <InfoFrame contentStyle={styles.content} title="Support">
    <Image source={messages} style={styles.picture} />
    <Text h2 role="heading" style={styles.heading}>
      Need Help?
    </Text>
    <Text body_1 style={styles.question}>
      If you have any questions please contact us toll free at
    </Text>
    <SupportPhone h4 style={styles.contact} />
    <Text body_1>or email us at</Text>
    <Text h4 onPress={() => openAddress(`mailto:${supportMail}`)} role="link" style={styles.contact}>
      {supportMail}
    </Text>
  </InfoFrame>
)

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: normalize(12), marginTop: normalize(40) },
  picture: { height: normalize(104), width: normalize(104) },
  heading: { fontWeight: '700' },
  question: { maxWidth: normalize(250), textAlign: 'center' },
  contact: { color: colorPalette.cyan[1000], fontWeight: '700', textAlign: 'center' },
})
