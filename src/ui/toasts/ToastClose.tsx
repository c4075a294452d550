import type { ColorValue } from 'react-native'

import { Icon } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { hideToast } from './showToast'

export const CLOSE_SIZE = normalize(18)

export const ToastClose = ({ color = colorPalette.black[400] }: { color?: ColorValue }) => (
  <Icon accessibilityLabel="Close" color={color} name="Close" onPress={hideToast} size={CLOSE_SIZE} />
)
