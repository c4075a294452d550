import type { ViewStyle } from 'react-native'

import { colorPalette } from '@/ui/theme'

export const carPanel: ViewStyle = {
  backgroundColor: colorPalette.white,
  borderColor: colorPalette.black[300],
  borderRadius: 15,
  borderWidth: 1,
  boxShadow: '0 2px 6px rgba(46, 46, 48, 0.08)',
}
