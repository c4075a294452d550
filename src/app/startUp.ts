import type { WayIn } from './sign-in/StartScreen'

// Small and without imports that run: it belongs to the browser's first download.
const waiting = new Set<() => void>()
let isReady = false
let openWayIn = (_way: WayIn) => {}

/** How the app tells what covers it that its first screen stands. */
export const startUp = {
  whenReady: (listener: () => void) => {
    if (isReady) listener()
    else waiting.add(listener)
    return () => void waiting.delete(listener)
  },
  markReady: () => {
    if (isReady) return
    isReady = true
    waiting.forEach(listener => listener())
    waiting.clear()
  },
  /** Opens what somebody pressed on the start screen before the app was there. */
  openWayIn: (way: WayIn) => openWayIn(way),
  onWayIn: (open: (way: WayIn) => void) => {
    openWayIn = open
  },
}
