import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { subscribeToPushes } from './refreshSignal'
import { useReturnToApp } from './useReturnToApp'

/** Calls back on a push and on each return to the app, whether the screen has focus or not. */
export const useRefreshSignal = (onSignal: () => void) => {
  useReturnToApp(onSignal)
  const signal = useEffectEvent(onSignal)
  useEffect(() => subscribeToPushes(() => signal()), [])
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
