import { useRef } from 'react'

import { useScreenActiveCheck } from './useScreenActiveCheck'
import { useScreenBlur } from './useScreenBlur'

/** For what may end long after: gives a function that tells whether people have stayed on the screen ever since. */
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
