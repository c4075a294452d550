import type { ViewProps } from 'react-native'

import { guardUnexpectedOverlays } from './guardUnexpectedOverlays'
import { navigationRef } from './navigation'

const DOUBLE_TAP_MS = 400
/** A finger doesn't hit the same place twice. */
const APART = 24

let last = { x: 0, y: 0, time: -Infinity, screen: undefined as string | undefined }
let coveredUntil = 0

const lateRises = guardUnexpectedOverlays(duration => {
  coveredUntil = Date.now() + duration
})

/**
 * For the phone app's outermost view: it keeps the second tap of a double tap when the first has opened another screen,
 * and every tap while something has only just risen by itself, so that nothing is pressed there. Browsers have
 * `pressShield`.
 */
export const keepSecondTaps: ViewProps = {
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX: x, pageY: y, timestamp: time } }) => {
    lateRises.notePress()
    const screen = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined
    const isSecond = time - last.time < DOUBLE_TAP_MS && Math.hypot(x - last.x, y - last.y) < APART
    const isKept = isSecond && screen !== last.screen
    last = { x, y, time, screen }
    return isKept || Date.now() < coveredUntil
  },
}
