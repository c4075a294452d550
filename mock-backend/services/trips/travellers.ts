import { randomUUID } from 'node:crypto'

import type { Backend, Person } from '../../frame'
import { isMeant } from '../social/addresses'
import { circleOf, isMember } from '../social/circles'
import { notificationsOf } from '../social/notify'
import { alertTrip } from './alertTrip'
import { statusOf } from './status'
import {
  allTravellers,
  linkCircle,
  removeWhere,
  type StoredTraveller,
  type StoredTrip,
  travellersOn,
  travellersWithoutAccount,
  tripsOf,
  votesOf,
} from './store'

const listed = (backend: Backend, trip: StoredTrip) => travellersOn(backend.db, trip.id)

const alertInvited = (backend: Backend, trip: StoredTrip, userId: string) =>
  alertTrip(backend, trip, { type: 'TRIP_INVITATION_SENT', to: [userId], by: trip.plannerId })

type Invited = Partial<Pick<StoredTraveller, 'userId' | 'name' | 'email' | 'phone' | 'circleId'>>

export const addTraveller = (backend: Backend, trip: StoredTrip, invited: Invited) => {
  const id = randomUUID()
  allTravellers(backend.db)[id] = {
    id,
    tripId: trip.id,
    userId: null,
    name: '',
    email: '',
    phone: '',
    circleId: null,
    isGoing: null,
    travelOptions: [],
    adultsCount: null,
    childrenCount: null,
    invitedAt: backend.now().toISOString(),
    ...invited,
  }
  if (invited.userId) alertInvited(backend, trip, invited.userId)
}

/** Removes a traveller with their votes and the notifications that open the trip. */
export const removeTraveller = (backend: Backend, { id, tripId, userId }: StoredTraveller) => {
  delete allTravellers(backend.db)[id]
  removeWhere(votesOf(backend.db), vote => vote.tripId === tripId && vote.userId === userId)
  removeWhere(notificationsOf(backend.db), alert => alert.Data.TripId === tripId && alert.UserId === userId)
}

/** Assigns single invitations to the user who has verified the address. */
export const claimPlaces = (backend: Backend, person: Person) => {
  const { userId } = person
  for (const traveller of travellersWithoutAccount(backend.db)) {
    const trip = tripsOf(backend.db)[traveller.tripId]
    if (!trip || !isMeant(backend, person, traveller.email, traveller.phone)) continue
    if (userId === trip.plannerId || listed(backend, trip).some(one => one.userId === userId)) {
      delete allTravellers(backend.db)[traveller.id]
      continue
    }
    allTravellers(backend.db)[traveller.id] = { ...traveller, userId }
    alertInvited(backend, trip, userId)
  }
}

const tripsAheadOf = (backend: Backend, circleId: string) =>
  Object.values(tripsOf(backend.db)).filter(trip => trip.circleId === circleId && statusOf(backend, trip) !== 'Past')

/** A user who leaves a circle also leaves its current and upcoming trips, even if invited singly. */
export const leaveTripsOf = (backend: Backend, circleId: string, userId: string) => {
  for (const trip of tripsAheadOf(backend, circleId)) {
    const own = listed(backend, trip).find(one => one.userId === userId)
    if (own) removeTraveller(backend, own)
  }
}

/** New members are hidden from a planner who has left the circle. */
export const unlinkTripsOf = (backend: Backend, circleId: string, plannerIds: string[]) => {
  for (const trip of tripsAheadOf(backend, circleId)) if (plannerIds.includes(trip.plannerId)) linkCircle(trip, null)
}

/** Syncs travellers with the members of the invited circle, except on past trips. */
const followCircle = (backend: Backend, trip: StoredTrip) => {
  const circle = trip.circleId && trip.inviteSentToCircleAt ? circleOf(backend, trip.circleId) : undefined
  if (!circle || statusOf(backend, trip) === 'Past') return
  for (const traveller of listed(backend, trip)) {
    const hasLeft = traveller.circleId === circle.Id && !isMember(circle, traveller.userId ?? '')
    if (hasLeft) removeTraveller(backend, traveller)
  }
  const present = [trip.plannerId, ...listed(backend, trip).map(one => one.userId)]
  for (const { UserId } of circle.Members) {
    if (!present.includes(UserId)) addTraveller(backend, trip, { userId: UserId, circleId: circle.Id })
  }
}

/** All invited travellers without the planner, after a sync with the circle. */
export const travellersOf = (backend: Backend, trip: StoredTrip): StoredTraveller[] => {
  followCircle(backend, trip)
  return listed(backend, trip)
}

/** User ids of the travellers who haven't declined. */
export const companionsOf = (backend: Backend, trip: StoredTrip): string[] =>
  travellersOf(backend, trip).flatMap(({ userId, isGoing }) => (userId && isGoing !== false ? [userId] : []))
