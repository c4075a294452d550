import { type ColorValue, StyleSheet, View } from 'react-native'

import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  isSaved: boolean
  size?: number
  /** Of the empty heart. */
  heartSize?: number
  face?: ColorValue
}

/** The heart that saves an offer to a trip, filled once a trip holds it. Who shows it makes it pressable. */
export const HeartDisc = ({ isSaved, size = normalize(34), heartSize = 24, face = colorPalette.white }: Props) => (
  <View style={[styles.disc, { backgroundColor: face, height: size, width: size }]}>
    {isSaved ? (
      <Icon color={colorPalette.error[900]} name="HeartFilled" size={20} />
    ) : (
      <Icon name="HeartDefault" size={heartSize} />
    )}
  </View>
)

const styles = StyleSheet.create({ disc: { alignItems: 'center', borderRadius: 100, justifyContent: 'center' } })
