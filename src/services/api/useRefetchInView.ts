import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

/** Asks a query again each time its screen comes into view. A skipped query can't be asked: then `isOn` is false. */
export const useRefetchInView = (refetch: () => unknown, isOn = true) => {
  const isWanted = useIsFocused() && isOn
  useEffect(() => {
    if (isWanted) refetch()
  }, [isWanted, refetch])
}
