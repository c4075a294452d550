import { useSyncExternalStore } from 'react'

const TICK_MS = 10_000

const everyTick = (onTick: () => void) => {
  const timer = setInterval(onTick, TICK_MS)
  return () => clearInterval(timer)
}

/** Re-renders when a value that depends on the current time changes. */
export const useClockValue = <Value extends string | boolean>(read: () => Value) =>
  useSyncExternalStore(everyTick, read)
