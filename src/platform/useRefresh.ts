import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { createSignal } from './createSignal'
import { useReturnToApp } from './useReturnToApp'

const pushes = createSignal()

/** Call it when a push reports a change by another user. */
export const emitRefreshSignal = pushes.emit

/** Calls back on a push and on each return to the app, whether the screen has focus or not. */
export const useRefreshSignal = (onSignal: () => void) => {
  useReturnToApp(onSignal)
  const signal = useEffectEvent(onSignal)
  useEffect(() => pushes.subscribe(() => signal()), [])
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
