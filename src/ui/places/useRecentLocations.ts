import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

/** What a list of recent places is read from and emptied by. Give it from outside the component: it must not change. */
export type RecentPlaces<Entry> = {
  getRecentSearchedLocations: () => Promise<Entry[]>
  clearRecentSearchedLocations: () => Promise<unknown>
}

/** The places that this device remembers, read anew whenever the screen comes into view. */
export const useRecentLocations = <Entry>(service: RecentPlaces<Entry>) => {
  const [entries, setEntries] = useState<Entry[]>([])

  // The library runs the effect again whenever it gets another function.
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
      .catch((error: unknown) => console.warn('The recent places could not be cleared:', error))
  }
  return { entries, read, clear }
}
