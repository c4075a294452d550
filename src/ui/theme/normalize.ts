import { Platform } from 'react-native'

import { pixelRatio, screenHeight, screenWidth } from '@/platform/window'

export const SCREEN_WIDTH = screenWidth
export const SCREEN_HEIGHT = screenHeight

export type Axis = 'width' | 'height'

/** Scales a size, snaps it to the pixel grid and rounds it to a whole unit; halves go up. */
export const scaleToWindow = (size: number, factor: number) =>
  Math.round(Math.round(size * factor * pixelRatio) / pixelRatio)

/** Scales a size of the 375 × 667 design screen to this window. */
export const normalize = (size: number, axis: Axis = 'width') => {
  const scaled = scaleToWindow(size, axis === 'height' ? SCREEN_HEIGHT / 667 : SCREEN_WIDTH / 375)
  return Platform.OS === 'android' ? scaled - 2 : scaled
}
