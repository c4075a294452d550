import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

/** Storage of recent places. Must be a stable reference: another one reads the list again. */
export type RecentPlaces<Entry> = {
  getRecentSearchedLocations: () => Promise<Entry[]>
  clearRecentSearchedLocations: () => Promise<unknown>
}

/** The recent places of this device, read on mount and, with `readsOnFocus`, when the screen gains or loses focus. */
export const useRecentLocations = <Entry>(service: RecentPlaces<Entry>, readsOnFocus = true) => {
  const [entries, setEntries] = useState<Entry[]>([])
  const isFocused = useIsFocused()
  const visit = readsOnFocus && isFocused

  useEffect(() => {
    let isCurrent = true
    void service.getRecentSearchedLocations().then(found => {
      if (isCurrent) setEntries(found)
    })
    return () => {
      isCurrent = false
    }
  }, [service, visit])

  const clear = () => {
    service
      .clearRecentSearchedLocations()
      .then(() => setEntries([]))
      .catch((error: unknown) => console.warn('Clearing the recent places failed:', error))
  }
  return { entries, clear }
}
