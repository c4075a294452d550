import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { currentAlert } from './alert'
import { countOverlays } from './overlayStack'
import { isTyping } from './typing'

const POLL_MS = 200

const isFree = () => countOverlays() === 0 && !currentAlert() && !isTyping()

/**
 * For overlays that open without a press: calls back once no other overlay is open and the user isn't typing. Returns a
 * cancel function.
 */
export const openWhenIdle = (open: () => void) => {
  if (isFree()) {
    open()
    return () => undefined
  }
  const timer = setInterval(() => {
    if (!isFree()) return
    clearInterval(timer)
    open()
  }, POLL_MS)
  return () => clearInterval(timer)
}

/** Also waits until the screen is focused. */
export const useOpenWhenIdle = (isWaiting: boolean, onIdle: () => void) => {
  const isFocused = useIsFocused()
  const open = useEffectEvent(onIdle)
  useEffect(() => (isFocused && isWaiting ? openWhenIdle(() => open()) : undefined), [isFocused, isWaiting])
}
