import { useRef } from 'react'

import { useScreenActiveCheck } from './useScreenActiveCheck'
import { useScreenBlur } from './useScreenBlur'

/** Returns a function that starts a check of whether the user has stayed on the screen since. */
export const useWatchVisit = () => {
  const isOpen = useScreenActiveCheck()
  const departures = useRef(0)
  useScreenBlur(() => {
    departures.current += 1
  })
  return () => {
    const before = departures.current
    return () => departures.current === before && isOpen()
  }
}
