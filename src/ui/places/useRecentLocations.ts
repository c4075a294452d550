import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

/** Storage of recent places. Must be a stable reference: another one reads the list again. */
export type RecentPlaces<Entry> = {
  getRecentSearchedLocations: () => Promise<Entry[]>
  clearRecentSearchedLocations: () => Promise<unknown>
}

/** The recent places of this device, read on every focus. */
export const useRecentLocations = <Entry>(service: RecentPlaces<Entry>) => {
  const [entries, setEntries] = useState<Entry[]>([])

  // useFocusEffect runs again for every new function.
  const read = useCallback(() => {
    let isCurrent = true
    void service.getRecentSearchedLocations().then(found => {
      if (isCurrent) setEntries(found)
    })
    return () => {
      isCurrent = false
    }
  }, [service])
  useFocusEffect(read)

  const clear = () => {
    service
      .clearRecentSearchedLocations()
      .then(() => setEntries([]))
      .catch((error: unknown) => console.warn('Clearing the recent places failed:', error))
  }
  return { entries, read, clear }
}
