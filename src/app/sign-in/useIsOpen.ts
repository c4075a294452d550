import { useEffect, useRef } from 'react'
import { useIsFocused } from '@react-navigation/native'

/** Tells an answer that comes late whether the screen that asked is still the one that people see. */
export const useIsOpen = () => {
  const isFocused = useIsFocused()
  const isOpen = useRef(isFocused)
  useEffect(() => {
    isOpen.current = isFocused
    return () => {
      isOpen.current = false
    }
  }, [isFocused])
  return () => isOpen.current
}
