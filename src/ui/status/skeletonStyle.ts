import type { ViewStyle } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'

export const SHINE_MS = 1400

export const skeletonStyle: ViewStyle = {
  backgroundColor: colorPalette.black[300],
  borderRadius: 5,
  overflow: 'hidden',
}
