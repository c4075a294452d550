import type { WayIn } from './sign-in/StartScreen'

// Part of the browser's first chunk: keep it small and without runtime imports.
const waiting = new Set<() => void>()
let isReady = false
let openWayIn = (_way: WayIn) => {}

/** Connects the browser's start screen to the app that loads behind it. */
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
  /** Opens the screen whose button was pressed before the app had loaded. */
  openWayIn: (way: WayIn) => openWayIn(way),
  onWayIn: (open: (way: WayIn) => void) => {
    openWayIn = open
  },
}
