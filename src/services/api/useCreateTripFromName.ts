import { useRef } from 'react'

import { onSignOut } from '@/platform/session'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { runQueued } from '@/services/utils/changes'

import { type TripAttempt, useFindOrCreateTrip } from './useFindOrCreateTrip'

// A user who left before the response may repeat the same trip.
const unreported = new Map<string, TripAttempt>()
onSignOut(() => unreported.clear())

/** Creates a trip that has only a name so far. Keeps the last attempt for retries, also from a remounted screen. */
export const useCreateTripFromName = () => {
  const findOrCreateTrip = useFindOrCreateTrip()
  const isOpen = useScreenActiveCheck()
  const attempt = useRef<TripAttempt>(undefined)
  return (name: string) =>
    runQueued('new trip', async () => {
      const id = await findOrCreateTrip(name, attempt.current ?? unreported.get(name), next => {
        attempt.current = next
        // The trip may have been deleted meanwhile.
        unreported.set(name, { ...next, id: undefined })
      })
      if (isOpen()) unreported.delete(name)
      return id
    })
}
