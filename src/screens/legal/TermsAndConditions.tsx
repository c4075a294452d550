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

const looks = {
  title: { h3: true, style: styles.title },
  heading: { h6: true, style: styles.heading },
  subheading: { h6: true, style: [styles.heading, styles.paragraph] },
  paragraph: { h6: true, style: styles.paragraph },
}

const linkOfHeight = (lineHeight: number) => ({ fontSize: normalize(16), lineHeight: normalize(lineHeight) })

export const TermsAndConditionsModal = () => (
  <LegalModal>
    <LegalText link={linkOfHeight(28.68)} looks={looks} text={termsBeforeSignIn} />
  </LegalModal>
)

export const TermsAndConditionsScreen = () => (
  <InfoFrame contentStyle={styles.content} showsScrollIndicator={false} title="Terms and Conditions">
    <LegalText link={linkOfHeight(21)} looks={looks} text={termsInMenu} />
  </InfoFrame>
)
