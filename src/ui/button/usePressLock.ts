import { useEffect, useRef, useState } from 'react'
import type { GestureResponderEvent } from 'react-native'

const LOCK_MS = 500

type Press = (event: GestureResponderEvent) => void

// The React Compiler skips hooks that contain `finally`.
const callThen = (call: () => void, then: () => void) => {
  try {
    call()
  } finally {
    then()
  }
}

/**
 * Ignores presses for half a second after one, against double taps. If the screen sets `disabled` meanwhile, resetting
 * it ends the lock.
 */
export const usePressLock = (onPress: Press | undefined, disabled: boolean) => {
  // A second press can arrive before the re-render; the ref blocks it.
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
      // An ignored press must not reach a pressable below the button.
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
