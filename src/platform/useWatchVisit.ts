import { useRef } from 'react'

import { useScreenActiveCheck } from './useScreenActiveCheck'
import { useScreenBlur } from './useScreenBlur'

/** Returns a function that starts a check of whether the user has stayed on the screen since. */
export const useWatchVisit = () => {
  const isOpen = useScreenActiveCheck()
  const blurs = useRef(0)
  useScreenBlur(() => {
    blurs.current += 1
  })
  return () => {
    const before = blurs.current
    return () => blurs.current === before && isOpen()
  }
}
