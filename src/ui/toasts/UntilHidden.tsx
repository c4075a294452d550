import { type ReactNode, useEffect, useState } from 'react'

const SLIDE_OUT = 400

/** Takes a toast away once it has slid out. The toast host alone would leave it there, unseen but read aloud. */
export const UntilHidden = ({ isVisible, children }: { isVisible: boolean; children: ReactNode }) => {
  const [isGone, setIsGone] = useState(!isVisible)
  if (isVisible && isGone) setIsGone(false)

  useEffect(() => {
    if (isVisible) return
    const timer = setTimeout(() => setIsGone(true), SLIDE_OUT)
    return () => clearTimeout(timer)
  }, [isVisible])

  return isGone ? null : children
}
