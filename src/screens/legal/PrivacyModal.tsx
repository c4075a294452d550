import { StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme'

import { LegalModal } from './LegalModal'
import { LegalText } from './LegalText'
import { privacyHead, privacyIntroduction, privacyOfBookings, privacyRights } from './privacyText'

const styles = StyleSheet.create({
  title: { fontWeight: '700', marginBottom: 6, marginTop: 8 },
  heading: { marginBottom: 4, marginTop: 40 },
  subheading: { fontWeight: '700', marginVertical: 4 },
  paragraph: { marginVertical: 4 },
  closing: { marginVertical: 8 },
})

const link = { fontSize: normalize(16), lineHeight: normalize(28.68) }

const blockProps = {
  title: { h3: true, style: styles.title },
  heading: { h4: true, style: styles.heading },
  subheading: { h6: true, style: styles.subheading },
  paragraph: { h6: true, style: styles.paragraph },
}

export const PrivacyModal = () => (
  <LegalModal>
    <LegalText link={link} blockProps={blockProps} text={privacyHead + privacyIntroduction + privacyOfBookings} />
    <LegalText
      link={link}
      blockProps={{ ...blockProps, title: { h3: true, style: styles.closing } }}
      text={privacyRights}
    />
  </LegalModal>
)
