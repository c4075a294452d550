import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { currentAlert } from './alert'
import { countOverlays } from './overlayStack'
import { isTyping } from './typing'

const LOOK_MS = 200

const isFree = () => countOverlays() === 0 && !currentAlert() && !isTyping()

/**
 * For what opens by itself: calls back once nothing lies over the screen and nobody is writing. Gives a function that
 * calls it off. The platform keeps presses from it at first.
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

/** The same for a screen: it also waits until people have that before them. */
export const useOpenWhenIdle = (isWaiting: boolean, onTurn: () => void) => {
  const isInView = useIsFocused()
  const open = useEffectEvent(onTurn)
  useEffect(() => (isInView && isWaiting ? openWhenIdle(() => open()) : undefined), [isInView, isWaiting])
}
