import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { colorPalette, normalize } from '@/ui/theme'

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode }

/** Holds the buttons that stay at a screen's foot while its content scrolls. */
export const ScreenFooter = ({ style, children }: Props) => {
  const { bottom } = useSafeAreaInsets()
  return <View style={[styles.footer, { paddingBottom: bottom + normalize(10) }, style]}>{children}</View>
}

const styles = StyleSheet.create({
  footer: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    paddingHorizontal: normalize(22),
    paddingTop: normalize(10),
  },
})
