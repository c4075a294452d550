import { useSyncExternalStore } from 'react'

const TICK_MS = 10_000

const everyTick = (tell: () => void) => {
  const timer = setInterval(tell, TICK_MS)
  return () => clearInterval(timer)
}

/** What `read` says as time goes by. Read while drawing, the time would stay what it was when the screen was opened. */
export const useClockValue = <Value extends string | boolean>(read: () => Value) =>
  useSyncExternalStore(everyTick, read)
