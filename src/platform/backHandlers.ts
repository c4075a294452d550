type Close = () => void

// Sheets, dialogs and pickers that are open, the newest last.
const open: Close[] = []
const listeners = new Set<() => void>()
const changed = () => listeners.forEach(listener => listener())

/** Registers something that Back closes before it leaves the screen. Call the result when it has closed. */
export const closeOnBack = (close: Close) => {
  open.push(close)
  changed()
  return () => {
    const index = open.lastIndexOf(close)
    if (index < 0) return
    open.splice(index, 1)
    changed()
  }
}

export const countOpen = () => open.length

/** Closes the newest open thing; false when there is none. */
export const closeTop = () => {
  const close = open.at(-1)
  close?.()
  return close !== undefined
}

export const closeAll = () => {
  for (const close of [...open].reverse()) close()
}

export const onOpenChange = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
