import { useState } from 'react'

import { useLatest } from '@/platform/useLatest'
import { useRefresh } from '@/platform/useRefresh'

/**
 * Loads the record of an id and refreshes it like the lists. The last response stays meanwhile and after a failure; the
 * latest request wins, and the record of another id counts as none.
 */
export const useFetchOnFocus = <Value>(
  id: string | null | undefined,
  load: (id: string) => Promise<Value>,
): Value | undefined => {
  const [loaded, setLoaded] = useState<{ id: string; value: Value }>()
  const startRequest = useLatest()

  const fetchRecord = async () => {
    if (!id) return
    const isLatest = startRequest()
    try {
      const value = await load(id)
      if (isLatest()) setLoaded({ id, value })
    } catch (error) {
      console.warn('A detail of the trip could not be loaded:', error)
    }
  }
  useRefresh(fetchRecord, id)

  return loaded?.id === id ? loaded?.value : undefined
}
