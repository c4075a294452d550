import { useEffect, useRef, useState } from 'react'
import type { GestureResponderEvent } from 'react-native'

const LOCK_MS = 500

type Press = (event: GestureResponderEvent) => void

// The compiler can't work on a hook that holds a `finally` itself.
const callThen = (call: () => void, then: () => void) => {
  try {
    call()
  } finally {
    then()
  }
}

/**
 * Lets a press through once and refuses the next ones for half a second, so that a double tap doesn't pay twice.
 * A screen that switches `disabled` on during its work and off again unlocks the button at that moment.
 */
export const usePressLock = (onPress: Press | undefined, disabled: boolean) => {
  // The second press of a quick pair can come before the screen is drawn anew: the reference stops that one.
  const locked = useRef(false)
  const [looksLocked, setLooksLocked] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const setLocked = (value: boolean) => {
    locked.current = value
    setLooksLocked(value)
  }

  useEffect(() => {
    if (disabled) return
    locked.current = false
    setLooksLocked(false)
  }, [disabled])

  useEffect(() => () => clearTimeout(timer.current), [])

  const press: Press = event => {
    if (disabled || locked.current) {
      // What lies under the button must not take the refused press.
      event?.stopPropagation?.()
      return
    }
    clearTimeout(timer.current)
    setLocked(true)
    callThen(
      () => onPress?.(event),
      () => {
        timer.current = setTimeout(() => setLocked(false), LOCK_MS)
      },
    )
  }

  return { press, isLocked: looksLocked }
}
