import { type Backend, refuse } from '../../frame'
import { type StoredTrip, tripsOf } from './store'
import { travellersOf } from './travellers'

export const isInTrip = (backend: Backend, trip: StoredTrip, userId: string) =>
  trip.plannerId === userId || travellersOf(backend, trip).some(one => one.userId === userId)

/** The trip, if the user is its planner or invited; otherwise responds with an error. */
export const tripForMember = (backend: Backend, tripId: string, userId: string): StoredTrip => {
  const trip = tripsOf(backend.db)[tripId] ?? refuse(404, 'This trip no longer exists.')
  return isInTrip(backend, trip, userId) ? trip : refuse(403, 'You are not invited to this trip.')
}

/** The trip, if the user is its planner; otherwise responds with an error. */
export const tripForPlanner = (backend: Backend, tripId: string, userId: string): StoredTrip => {
  const trip = tripsOf(backend.db)[tripId] ?? refuse(404, 'This trip no longer exists.')
  return trip.plannerId === userId ? trip : refuse(403, 'Only the planner of this trip can do that.')
}
