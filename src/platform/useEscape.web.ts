import { useEffect, useEffectEvent } from 'react'

/** For a screen that looks like a dialog: the Escape key closes it. */
export const useEscape = (close: () => void) => {
  const leave = useEffectEvent(close)
  useEffect(() => {
    const onKey = ({ key }: KeyboardEvent) => key === 'Escape' && leave()
    document.addEventListener('keydown', onKey)
    return () => document.removeEventListener('keydown', onKey)
  }, [])
}
