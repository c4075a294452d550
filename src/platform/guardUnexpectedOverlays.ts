import { countOverlays, onOverlayChange } from './overlayStack'

/** An overlay that opens within this time after a press or release was opened by it. */
const PRESS_OPENS_MS = 700
const COVERED_MS = 600

/**
 * An overlay that a response or a timer opens can appear under a finger that is about to press something else. `cover`
 * is called to block presses for a moment; overlays opened by a press accept presses at once.
 */
export const guardUnexpectedOverlays = (cover: (duration: number) => void) => {
  let pressedAt = -Infinity
  let before = 0
  onOverlayChange(() => {
    const hasOpened = countOverlays() > before
    before = countOverlays()
    if (hasOpened && performance.now() - pressedAt > PRESS_OPENS_MS) cover(COVERED_MS)
  })
  return {
    /** Call it on each press and release. */
    recordPress: () => {
      pressedAt = performance.now()
    },
  }
}
