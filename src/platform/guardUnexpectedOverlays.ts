import { countOverlays, onOverlayChange } from './overlayStack'

/** What a press opens is there by then. */
const PRESS_OPENS_MS = 700
/** Nobody can read anything faster than that. */
const COVERED_MS = 600

/**
 * A sheet or dialog that an answer or a clock brings rises under a finger that means something else: `cover` is told to
 * keep presses away for a moment. What people open themselves takes presses at once.
 */
export const guardUnexpectedOverlays = (cover: (duration: number) => void) => {
  let pressedAt = 0
  let before = 0
  onOverlayChange(() => {
    const isRisen = countOverlays() > before
    before = countOverlays()
    if (isRisen && Date.now() - pressedAt > PRESS_OPENS_MS) cover(COVERED_MS)
  })
  return {
    notePress: () => {
      pressedAt = Date.now()
    },
  }
}
