import { useState } from 'react'

import { useLatest } from '@/platform/useLatest'
import { useRefresh } from '@/platform/useRefresh'
import { isGoneFor } from '@/services/utils/failure'

/**
 * Loads the record of an id and refreshes it like the lists. The last response stays meanwhile and after a failure; the
 * latest request wins, and the record of another id counts as none.
 */
export const useFetchOnFocus = <Value>(id: string | null | undefined, load: (id: string) => Promise<Value>) => {
  const [loaded, setLoaded] = useState<{ id: string; value: Value }>()
  const [failedId, setFailedId] = useState<string>()
  const startRequest = useLatest()

  const fetchRecord = async () => {
    if (!id) return
    const isLatest = startRequest()
    setFailedId(undefined)
    try {
      const value = await load(id)
      if (isLatest()) setLoaded({ id, value })
    } catch (error) {
      console.warn('A detail of the trip could not be loaded:', error)
      if (isLatest() && !isGoneFor(error)) setFailedId(id)
    }
  }
  useRefresh(fetchRecord, id)

  const value = loaded?.id === id ? loaded?.value : undefined
  return {
    value,
    /** False for a record that the user may not see. */
    hasFailed: value === undefined && failedId !== undefined && failedId === id,
    reload: () => void fetchRecord(),
  }
}
