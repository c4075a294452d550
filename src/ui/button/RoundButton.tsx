import moreMark from '@assets/marks/MoreButton.png'
import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { type ColorValue, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type Props = {
  'aria-label': string
  onPress?: () => void
  /** Diameter. */
  size?: number
  color?: ColorValue
  hitSlop?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

export const RoundButton = ({ size = normalize(34), color = colorPalette.black[200], style, ...rest }: Props) => (
  <Pressable
    hitSlop={6}
    role="button"
    style={({ pressed }) => [
      styles.disc,
      { backgroundColor: color, height: size, width: size },
      pressed && styles.pressed,
      style,
    ]}
    {...rest}
  />
)

export const MoreButton = (props: Omit<Props, 'children' | 'size'>) => (
  <RoundButton {...props}>
    <Image source={moreMark} style={styles.dots} />
  </RoundButton>
)

const styles = StyleSheet.create({
  disc: { alignItems: 'center', borderRadius: 100, justifyContent: 'center' },
  pressed: { opacity: 0.75 },
  dots: { height: normalize(34), width: normalize(34) },
})
