import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { RoundButton } from '@/ui/button/RoundButton'
import { Icon } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

/** The way back from a page whose pictures begin at the screen's upper edge. Alone, it stands where its header will. */
export const BackDisc = ({ isAlone = false }: { isAlone?: boolean }) => {
  const { top } = useSafeAreaInsets()
  return (
    <RoundButton
      aria-label="Back"
      color={colorPalette.white}
      hitSlop={10}
      onPress={goBack}
      size={40}
      style={isAlone && [styles.alone, { top: top + 8 }]}
    >
      <Icon name="ArrowLeft" size={24} />
    </RoundButton>
  )
}

const styles = StyleSheet.create({ alone: { left: normalize(12), position: 'absolute' } })
