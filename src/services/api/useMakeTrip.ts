import { useRef } from 'react'

import { onSignOut } from '@/platform/session'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useCreateTripByNameMutation, useLazyGetTripsQuery, useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { runQueued } from '@/services/utils/changes'
import { isOutcomeUnknown } from '@/services/utils/failure'

/** State that the next attempt needs to find a trip created with a lost response. */
export type TripAttempt = {
  name: string
  /** Ids of the trips before the attempt; absent without a trip list, and then no trip can be found by its name. */
  earlierIds?: string[]
  /** Id of the trip, once known. */
  id?: string
}

/**
 * Creates a trip by name and resolves with its id. After a lost response the trip is looked up, at once and at the next
 * attempt, so that no duplicate is created.
 */
export const useMakeTrip = () => {
  const userId = useAuthContext().auth.user?.userId
  const [getTrips] = useLazyGetTripsQuery()
  const [createTripByName] = useCreateTripByNameMutation()
  const [updateTrips] = useUpdateTripsMutation()

  const findTrip = async ({ id, name, earlierIds }: TripAttempt) => {
    if (id || !earlierIds) return id
    const trips = await getTrips().unwrap()
    return trips.find(
      trip => trip.name === name && !trip.setting && trip.planner.plannerId === userId && !earlierIds.includes(trip.id),
    )?.id
  }

  return async (name: string, last: TripAttempt | undefined, remember: (attempt: TripAttempt) => void) => {
    const madeId = last && (await findTrip(last))
    if (madeId) {
      if (name !== last.name) await updateTrips({ id: madeId, name }).unwrap()
      remember({ ...last, name, id: madeId })
      return madeId
    }
    // Not unwrapped, since that throws the error of the last refresh although a list is cached.
    const { data: trips } = await getTrips(undefined, true)
    const attempt = { name, earlierIds: trips?.map(({ id }) => id) }
    remember(attempt)
    const { data, error } = await createTripByName({ name, plannerId: userId })
    const id = isOutcomeUnknown(error) ? await findTrip(attempt).catch(() => undefined) : data?.tripId
    if (error && !id) throw error as unknown
    remember({ ...attempt, id })
    return id
  }
}

// A user who left before the response may repeat the same trip.
const unreported = new Map<string, TripAttempt>()
onSignOut(() => unreported.clear())

/** Keeps the last attempt for retries, also from a remounted screen. */
export const useMakeOneTrip = () => {
  const makeTrip = useMakeTrip()
  const isOpen = useScreenActiveCheck()
  const attempt = useRef<TripAttempt>(undefined)
  return (name: string) =>
    runQueued('new trip', async () => {
      const id = await makeTrip(name, attempt.current ?? unreported.get(name), next => {
        attempt.current = next
        // The trip may have been deleted meanwhile.
        unreported.set(name, { ...next, id: undefined })
      })
      if (isOpen()) unreported.delete(name)
      return id
    })
}
