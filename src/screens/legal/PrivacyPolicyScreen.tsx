import { StyleSheet, type TextStyle } from 'react-native'

import { normalize } from '@/ui/theme'

import { InfoFrame } from './InfoFrame'
import { LegalText } from './LegalText'
import { privacyHead, privacyIntroduction, privacyOfBookings } from './privacyText'

const styles = StyleSheet.create({
  content: { paddingBottom: normalize(50) },
  title: { fontWeight: '700', marginTop: normalize(16) },
  heading: { fontWeight: '700', marginBottom: normalize(15), marginTop: normalize(36) },
  date: { fontStyle: 'italic', marginTop: normalize(10) },
  introduction: { fontFamily: 'System', marginTop: normalize(20) },
  paragraph: { fontFamily: 'System', marginBottom: normalize(15) },
})

const link = { fontSize: normalize(14), lineHeight: normalize(21) }

const blockProps = {
  title: { h2: true, style: styles.title },
  heading: { h3: true, style: styles.heading },
  subheading: { h6: true },
  paragraph: { body_1: true, style: styles.paragraph },
}
const withParagraph = (style: TextStyle) => ({ ...blockProps, paragraph: { body_1: true, style } })

/** Only the policy's part on bookings; `PrivacyModal` shows the whole text. */
export const PrivacyPolicyScreen = () => (
  <InfoFrame contentStyle={styles.content} title="Privacy Policy">
    <LegalText link={link} blockProps={withParagraph(styles.date)} text={privacyHead} />
    <LegalText link={link} blockProps={withParagraph(styles.introduction)} plainSites text={privacyIntroduction} />
    <LegalText link={link} blockProps={blockProps} plainSites text={privacyOfBookings} />
  </InfoFrame>
)
