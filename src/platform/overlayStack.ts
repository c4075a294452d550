type Close = () => void
/** How much of the screen is free above it. */
type Free = () => number

// Sheets, dialogs and pickers that are open, the newest last.
const open: { close: Close; free: Free }[] = []
const listeners = new Set<() => void>()
const changed = () => listeners.forEach(listener => listener())

/**
 * Registers something that Back closes before it leaves the screen. Call the result when it has closed. What doesn't say
 * how much it leaves free covers the whole screen.
 */
export const registerOverlay = (close: Close, free: Free = () => 0) => {
  const own = { close, free }
  open.push(own)
  changed()
  return () => {
    const index = open.indexOf(own)
    if (index < 0) return
    open.splice(index, 1)
    changed()
  }
}

/** To be called when one of them has got another height. */
export const notifyOverlayMoved = changed

/** What is free of the screen above all that lies over it. */
export const spaceAboveOverlays = () => Math.min(...open.map(({ free }) => free()))

export const countOverlays = () => open.length

/** Closes the newest open thing; false when there is none. */
export const closeTopOverlay = () => {
  const top = open.at(-1)
  top?.close()
  return top !== undefined
}

export const closeAllOverlays = () => {
  for (const { close } of [...open].reverse()) close()
}

export const onOverlayChange = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
