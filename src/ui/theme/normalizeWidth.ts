import { Platform } from 'react-native'

import { type Axis, normalize as normalizeBoth, SCREEN_HEIGHT, SCREEN_WIDTH, scaleToWindow } from './normalize'

export { SCREEN_HEIGHT, SCREEN_WIDTH }

/** For text, buttons and spinners, which ignore the requested axis. */
export const normalize = (size: number, _axis?: Axis) => normalizeBoth(size)

/** Scales a size of a 414 × 896 design screen. */
export const normalizeRequired = (size: number, axis: Axis = 'height') => {
  const scaled = scaleToWindow(size, axis === 'height' ? SCREEN_HEIGHT / 896 : SCREEN_WIDTH / 414)
  return Platform.OS === 'android' ? scaled + 2 : scaled
}
