import { useRef } from 'react'

import { onSignOut } from '@/platform/session'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useCreateTripByNameMutation, useLazyGetTripsQuery, useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { runQueued } from '@/services/utils/changes'
import { isOutcomeUnknown } from '@/services/utils/failure'

/** What the next try to make a trip has to know of the last one. */
export type TripAttempt = {
  name: string
  /** The trips that there were before. */
  earlierIds: string[]
  /** The trip itself, once its making was answered. */
  id?: string
}

/**
 * Makes a trip by its name and gives its id. When a connection breaks, the trip may exist though nobody was told: then
 * it is looked for, at once and again at the next try, which hands over the last attempt. So no second one is made.
 */
export const useMakeTrip = () => {
  const userId = useAuthContext().auth.user?.userId
  const [getTrips] = useLazyGetTripsQuery()
  const [createTripByName] = useCreateTripByNameMutation()
  const [updateTrips] = useUpdateTripsMutation()

  const findTrip = async ({ id, name, earlierIds }: TripAttempt) => {
    if (id) return id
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
    const trips = await getTrips(undefined, true).unwrap()
    const attempt = { name, earlierIds: trips.map(({ id }) => id) }
    remember(attempt)
    const { data, error } = await createTripByName({ name, plannerId: userId })
    const id = isOutcomeUnknown(error) ? await findTrip(attempt).catch(() => undefined) : data?.tripId
    if (error && !id) throw error as unknown
    remember({ ...attempt, id })
    return id
  }
}

// Whoever leaves before the answer comes, and asks for the same trip again, hasn't heard that it was made.
const untold = new Map<string, TripAttempt>()
onSignOut(() => untold.clear())

/** For a screen that makes a trip by name: however often people try, here or from a new copy, one trip comes of it. */
export const useMakeOneTrip = () => {
  const makeTrip = useMakeTrip()
  const isOpen = useScreenActiveCheck()
  const attempt = useRef<TripAttempt>(undefined)
  return (name: string) =>
    runQueued('new trip', async () => {
      const id = await makeTrip(name, attempt.current ?? untold.get(name), next => {
        attempt.current = next
        // Not by its id: it may be deleted by then.
        untold.set(name, { ...next, id: undefined })
      })
      if (isOpen()) untold.delete(name)
      return id
    })
}
