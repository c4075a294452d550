import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { colorPalette, normalize } from '@/ui/theme'
import { useToastOffset } from '@/ui/toasts/useToastOffset'

type Props = {
  /** Beside each other, as a price and its button. */
  isRow?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Holds the buttons that stay at a screen's foot while its content scrolls. */
export const ScreenFooter = ({ isRow, style, children }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const onLayout = useToastOffset()
  return (
    <View
      onLayout={onLayout}
      style={[styles.footer, { paddingBottom: bottom + normalize(10) }, isRow && styles.row, style]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {
    backgroundColor: colorPalette.white,
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    paddingHorizontal: normalize(16),
    paddingTop: normalize(10),
  },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(12),
    justifyContent: 'space-between',
  },
})
