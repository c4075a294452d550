import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { currentAlert } from './alert'
import { countOverlays } from './overlayStack'
import { isTyping } from './typing'

const LOOK_MS = 200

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
  }, LOOK_MS)
  return () => clearInterval(timer)
}

/** Also waits until the screen is focused. */
export const useOpenWhenIdle = (isWaiting: boolean, onTurn: () => void) => {
  const isInView = useIsFocused()
  const open = useEffectEvent(onTurn)
  useEffect(() => (isInView && isWaiting ? openWhenIdle(() => open()) : undefined), [isInView, isWaiting])
}
