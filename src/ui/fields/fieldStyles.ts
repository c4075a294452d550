import { StyleSheet } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'
import { typefaceStyle } from '@/ui/theme/typeface'

type FieldState = { focused: boolean; filled: boolean; failed: boolean; active?: boolean }

export const frameColor = ({ focused, filled, failed, active = false }: FieldState) => {
  if (failed) return colorPalette.error[900]
  if (filled && !focused) return colorPalette.black[900]
  return focused || active ? colorPalette.cyan[900] : colorPalette.black[300]
}

export const fieldStyles = StyleSheet.create({
  // One height for all kinds of fields.
  frame: { backgroundColor: colorPalette.white, borderRadius: 10, borderWidth: 1.5, height: normalize(45) },
  text: {
    ...typefaceStyle('400'),
    color: colorPalette.black[900],
    fontSize: normalize(16),
    // The frame shows the focus already.
    outlineWidth: 0,
  },
  smallError: {
    color: colorPalette.error[900],
    fontSize: normalize(12),
    fontWeight: '500',
    lineHeight: normalize(15),
  },
})
