import { useEffect, useEffectEvent } from 'react'

/** Closes a dialog-like screen by the Escape key. */
export const useEscape = (close: () => void) => {
  const leave = useEffectEvent(close)
  useEffect(() => {
    const onKey = ({ key }: KeyboardEvent) => key === 'Escape' && leave()
    document.addEventListener('keydown', onKey)
    return () => document.removeEventListener('keydown', onKey)
  }, [])
}
