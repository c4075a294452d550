import { createSignal } from './createSignal'
import { onBackKey } from './onBackKey'

type Close = () => void
/** Height of the screen that remains visible above the overlay. */
type Free = () => number

// Open sheets, dialogs and pickers, the newest last.
const open: { close: Close; free: Free }[] = []
const { emit: changed, subscribe } = createSignal()

/**
 * Registers an overlay, which Back closes before it leaves the screen. Returns a function to call when it has closed.
 * Without `free` the overlay covers the whole screen.
 */
export const registerOverlay = (close: Close, free: Free = () => 0) => {
  const own = { close, free }
  open.push(own)
  // Added now, it precedes the navigation's listener.
  const ignoreBackKey = onBackKey(closeTopOverlay)
  changed()
  return () => {
    const index = open.indexOf(own)
    if (index < 0) return
    ignoreBackKey()
    open.splice(index, 1)
    changed()
  }
}

/** Call it when an overlay has changed its height. */
export const notifyOverlayMoved = changed

/** Height of the screen that remains visible above all overlays. */
export const spaceAboveOverlays = () => Math.min(...open.map(({ free }) => free()))

export const countOverlays = () => open.length

/** Returns false when none is open. */
export const closeTopOverlay = () => {
  const top = open.at(-1)
  top?.close()
  return top !== undefined
}

export const closeAllOverlays = () => {
  for (const { close } of [...open].reverse()) close()
}

export const onOverlayChange = subscribe
