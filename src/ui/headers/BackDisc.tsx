/*
 * Draws a round back button that leaves the screen through `goBack`. Its parent places it, unless
 * `isAlone` is set: then it is positioned absolutely, below the top safe-area inset.
 */
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { RoundButton } from '@/ui/button/RoundButton'
import { Icon } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type Props = {
  /** Positions the button itself, while its header isn't rendered yet. */
  isAlone?: boolean
}

/** Back button on top of pictures. */
export const BackDisc = ({ isAlone = false }: Props) => {
  // Needed only for the button on its own: with an inset of 48 it sits at 56.
  const { top } = useSafeAreaInsets()
  return (
    <RoundButton
      aria-label="Back"
      color={colorPalette.white}
      hitSlop={10}
      onPress={goBack}
      size={normalize(34)}
      style={isAlone && [styles.alone, { top: top + 8 }]}
    >
      <Icon name="ArrowLeft" size={normalize(20)} />
    </RoundButton>
  )
}

const styles = StyleSheet.create({ alone: { left: normalize(12), position: 'absolute' } })
