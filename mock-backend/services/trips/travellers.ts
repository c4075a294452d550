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

/** Takes somebody out of a trip, and with them their votes and the alerts that would open it. */
export const removeTraveller = (backend: Backend, { id, tripId, userId }: StoredTraveller) => {
  delete allTravellers(backend.db)[id]
  removeWhere(votesOf(backend.db), vote => vote.tripId === tripId && vote.userId === userId)
  removeWhere(notificationsOf(backend.db), alert => alert.Data.TripId === tripId && alert.UserId === userId)
}

/** Whoever was invited by an address gets their place as soon as they have proved that the address is theirs. */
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

/** Whoever leaves a circle leaves its trips too, even if they were invited alone, but for those that are over. */
export const leaveTripsOf = (backend: Backend, circleId: string, userId: string) => {
  for (const trip of tripsAheadOf(backend, circleId)) {
    const own = listed(backend, trip).find(one => one.userId === userId)
    if (own) removeTraveller(backend, own)
  }
}

/** A circle's new members are no business of a planner who isn't in it any more. */
export const unlinkTripsOf = (backend: Backend, circleId: string, plannerIds: string[]) => {
  for (const trip of tripsAheadOf(backend, circleId)) if (plannerIds.includes(trip.plannerId)) linkCircle(trip, null)
}

/** Whoever joins the invited circle later is invited too, and whoever leaves it leaves the trip, unless it is over. */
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

/**
 * Everybody who is invited to a trip, whatever they have answered; the planner is not among them. Catches up first
 * with what has happened to the circle since the last look.
 */
export const travellersOf = (backend: Backend, trip: StoredTrip): StoredTraveller[] => {
  followCircle(backend, trip)
  return listed(backend, trip)
}

/** User ids of the invited people who have not said no. */
export const companionsOf = (backend: Backend, trip: StoredTrip): string[] =>
  travellersOf(backend, trip).flatMap(({ userId, isGoing }) => (userId && isGoing !== false ? [userId] : []))
