import { useCreateTripByNameMutation, useLazyGetTripsQuery, useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'

/** What the next try to make a trip has to know of the last one. */
export type TripAttempt = {
  name: string
  /** The trips that there were before. */
  earlierIds: string[]
  /** The trip itself, once its making was answered. */
  id?: string
}

/**
 * Makes a trip by its name and gives its id. When a connection breaks, the trip may exist though nobody was told; so
 * whoever tries again hands over the last attempt, and a trip that came of it is taken instead of a second one.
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
      trip =>
        trip.name === name && !trip.setting && trip.planner.plannerId === userId && !earlierIds.includes(trip.id),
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
    const { tripId } = await createTripByName({ name }).unwrap()
    remember({ ...attempt, id: tripId })
    return tripId
  }
}
