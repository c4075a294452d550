import { StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme'

import { InfoFrame } from './InfoFrame'
import { LegalModal } from './LegalModal'
import { LegalText } from './LegalText'
import { termsBeforeSignIn, termsInMenu } from './termsText'

const styles = StyleSheet.create({
  content: { paddingBottom: normalize(16), paddingHorizontal: normalize(10) },
  title: { fontWeight: '700', marginBottom: normalize(8) },
  heading: { fontWeight: '700', marginTop: normalize(28) },
  paragraph: { marginTop: normalize(10) },
})

const blockProps = {
  title: { h3: true, style: styles.title },
  heading: { h6: true, style: styles.heading },
  subheading: { h6: true, style: [styles.heading, styles.paragraph] },
  paragraph: { h6: true, style: styles.paragraph },
}

const TermsContent = ({ text, linkHeight }: { text: string; linkHeight: number }) => (
  <LegalText
    link={{ fontSize: normalize(16), lineHeight: normalize(linkHeight) }}
    blockProps={blockProps}
    text={text}
  />
)

export const TermsAndConditionsModal = () => (
  <LegalModal>
    <TermsContent linkHeight={28.68} text={termsBeforeSignIn} />
  </LegalModal>
)

export const TermsAndConditionsScreen = () => (
  <InfoFrame contentStyle={styles.content} showsScrollIndicator={false} title="Terms and Conditions">
    <TermsContent linkHeight={21} text={termsInMenu} />
  </InfoFrame>
)
