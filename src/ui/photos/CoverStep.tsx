import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { WizardFrame } from '@/ui/forms/WizardFrame'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

import { CoverPhoto } from './CoverPhoto'

type Props = { footer: ReactNode; isSending?: boolean; onExit: () => void; onPick: () => void }

/** Shared by the wizards for circles and trips. */
export const CoverStep = ({ footer, isSending, onExit, onPick }: Props) => (
  <WizardFrame
    description="Select a photo, that represents your Circle from your camera, you can change it anytime!"
    footer={footer}
    isSending={isSending}
    onExit={onExit}
    title="Now let’s add a cover photo"
  >
    <CoverPhoto onPick={onPick} />
    <Text style={styles.hint}>
      This photo will later be used for the profile image of your Circle page. We recommend using an image in a
      landscape orientation.
    </Text>
  </WizardFrame>
)

const styles = StyleSheet.create({
  hint: {
    color: colorPalette.black[500],
    fontSize: normalize(14),
    lineHeight: normalize(20),
    marginTop: normalize(16),
    textAlign: 'center',
  },
})
