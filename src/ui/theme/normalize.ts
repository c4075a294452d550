import { Platform } from 'react-native'

import { pixelRatio, screenHeight, screenWidth } from '@/platform/window'
import { zoom } from '@/platform/zoom'

export const SCREEN_WIDTH = screenWidth
export const SCREEN_HEIGHT = screenHeight

export type Axis = 'width' | 'height'

/** Scales a size and rounds it to the pixel grid, then to a whole unit. */
export const scaleToWindow = (size: number, factor: number) =>
  Math.round(Math.round(size * factor * pixelRatio) / pixelRatio)

/** Scales a size of the design screen (375 × 667) to this window. */
export const normalize = (size: number, axis: Axis = 'width') => {
  const scaled = scaleToWindow(size, axis === 'height' ? SCREEN_HEIGHT / 667 : (SCREEN_WIDTH * zoom) / 375)
  return Platform.OS === 'android' ? scaled - 2 : scaled
}
