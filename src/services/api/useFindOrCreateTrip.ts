import { useCreateTripByNameMutation, useLazyGetTripsQuery, useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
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
 * attempt, so that no duplicate is created. The caller keeps the attempt.
 */
export const useFindOrCreateTrip = () => {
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
