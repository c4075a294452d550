import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { colorPalette, normalize } from '@/ui/theme'
import { useToastOffset } from '@/ui/toasts/useToastOffset'

type Props = {
  /** Lays the children out in a row. */
  isRow?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Fixed footer below scrolling content. Toasts appear above it. */
export const ScreenFooter = ({ isRow, style, children }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const onLayout = useToastOffset()
  return (
    <View
      onLayout={onLayout}
      style={[styles.footer, { paddingBottom: bottom || normalize(12) }, isRow && styles.row, style]}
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
