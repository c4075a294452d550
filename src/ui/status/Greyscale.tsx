import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

export type GreyscaleProps = { isGrey: boolean; style?: StyleProp<ViewStyle>; children: ReactNode }

export const Greyscale = ({ isGrey, style, children }: GreyscaleProps) => (
  <View style={[style, isGrey && { filter: 'grayscale(1)' }]}>{children}</View>
)
