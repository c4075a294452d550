import type { ViewProps } from 'react-native'

import { guardUnexpectedOverlays } from './guardUnexpectedOverlays'
import { navigationRef } from './navigation'
import { emitPressStart } from './pressStart'

const DOUBLE_TAP_MS = 400
/** Distance between the taps of a double tap. */
const APART = 24

let last = { x: 0, y: 0, time: -Infinity, screen: undefined as string | undefined }
let coveredUntil = 0

const { recordPress } = guardUnexpectedOverlays(duration => {
  coveredUntil = performance.now() + duration
})

/**
 * For the outermost view of the phone app: blocks the second tap of a double tap whose first one has opened another
 * screen, and all taps for a moment after an overlay has opened without a press. Browsers use `blockSecondTaps`.
 */
export const secondTapGuard: ViewProps = {
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX: x, pageY: y, timestamp: time } }) => {
    recordPress()
    emitPressStart()
    const screen = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined
    const isSecond = time - last.time < DOUBLE_TAP_MS && Math.hypot(x - last.x, y - last.y) < APART
    const isBlocked = isSecond && screen !== last.screen
    last = { x, y, time, screen }
    return isBlocked || performance.now() < coveredUntil
  },
  // A slow press opens its overlay on release.
  onTouchEndCapture: recordPress,
}
