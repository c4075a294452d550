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
export const closeOnBack = (close: Close, free: Free = () => 0) => {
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
export const openHasMoved = changed

/** What is free of the screen above all that lies over it. */
export const freeAboveOpen = () => Math.min(...open.map(({ free }) => free()))

export const countOpen = () => open.length

/** Closes the newest open thing; false when there is none. */
export const closeTop = () => {
  const top = open.at(-1)
  top?.close()
  return top !== undefined
}

export const closeAll = () => {
  for (const { close } of [...open].reverse()) close()
}

export const onOpenChange = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
