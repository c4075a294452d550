/*
 * Common look of a car panel: white, rounded and softly shadowed.
 */
import type { ViewStyle } from 'react-native'

import { colorPalette } from '@/ui/theme'

export const carPanel: ViewStyle = {
  backgroundColor: colorPalette.white,
  borderRadius: 15,
  boxShadow: '0 2px 8px rgba(46, 46, 48, 0.14)',
}
