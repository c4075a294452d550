import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { useReturnToApp } from './useReturnToApp'

const listeners = new Set<() => void>()

/** Call it when a push reports a change by another user. */
export const emitRefreshSignal = () => listeners.forEach(listener => listener())

/** Calls back on a push and on each return to the app, whether the screen has focus or not. */
export const useRefreshSignal = (onSignal: () => void) => {
  useReturnToApp(onSignal)
  const signal = useEffectEvent(onSignal)
  useEffect(() => {
    const listener = () => signal()
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }, [])
}

/**
 * Keeps loaded data fresh: calls `load` when the screen gains focus and when `key` changes, and, while it has focus, on
 * a push and on the return to the app.
 */
export const useRefresh = (load: () => unknown, key?: unknown) => {
  const isFocused = useIsFocused()
  const loadInView = useEffectEvent(() => {
    if (isFocused) load()
  })
  useEffect(() => loadInView(), [isFocused, key])
  useRefreshSignal(() => {
    if (isFocused) load()
  })
}
