import { useRef } from 'react'

import { useIsOpen } from './useIsOpen'
import { useWhenLeft } from './useWhenLeft'

/** For what may end long after: gives a function that tells whether people have stayed on the screen ever since. */
export const useWatchVisit = () => {
  const isOpen = useIsOpen()
  const departures = useRef(0)
  useWhenLeft(() => {
    departures.current += 1
  })
  return () => {
    const before = departures.current
    return () => departures.current === before && isOpen()
  }
}
