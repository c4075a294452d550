/*
 * Reports how far a group has come with voting and buying, and sends reminders between the planner
 * and the companions. Every route first calls tripForMember, so outsiders are refused before
 * anything is counted or sent. The two summary functions are served separately and also merged
 * into one reply. Both count people by distinct id, since one person can vote or buy several
 * times.
 */
import { Hono } from 'hono'
import { z } from 'zod'

import type { TripPurchasesSummary, TripSummary, TripVotesSummary } from '@/services/records/trips'

import { type Backend, body, currentUser, done, refuse } from '../../frame'
import { tripForMember } from './access'
import { alertTrip } from './alertTrip'
import { bookedFor } from './bookings'
import { type StoredTrip, votesOn, wishesOn } from './store'
import { companionsOf } from './travellers'
import { goingOf } from './tripView'

const nudge = z.object({ nudgeType: z.enum(['wish', 'plan', 'confirm', 'vote', 'book']) })

/**
 * Counts distinct ids: ['a', 'b', 'a'] gives 2.
 */
const countOf = (ids: string[]) => new Set(ids).size

const votesSummary = (backend: Backend, trip: StoredTrip): TripVotesSummary => {
  const voters = votesOn(backend.db, trip.id).map(({ userId }) => userId)
  // The planner is left out only when IsOwnerGoing is exactly false; a trip without settings
  // counts the planner as going.
  const planner = trip.setting?.IsOwnerGoing === false ? [] : [trip.plannerId]
  return {
    uniqueWishList: wishesOn(backend.db, trip.id).length,
    uniqueVoters: countOf(voters),
    // Voters who are not going count here too, so that there are never more voters than travellers.
    totalTravelers: countOf([...planner, ...companionsOf(backend, trip), ...voters]),
  }
}

/**
 * Cancelled bookings are dropped first. Entity keys include the booking type, so a hotel and an
 * activity with equal ids count as two. Buyers are added to the travellers so that the first
 * number cannot exceed the second: with a and b going and purchases by b, b and c, there are 2
 * buyers among 3 travellers.
 */
const purchasesSummary = (backend: Backend, trip: StoredTrip): TripPurchasesSummary => {
  const purchases = bookedFor(backend, trip.id).filter(booking => booking.BookingStatus === 'CONFIRMED')
  const buyers = purchases.map(booking => booking.BookingUserId)
  return {
    tripPurchases: purchases.length,
    purchasedEntities: countOf(purchases.map(booking => `${booking.BookingType}/${booking.BookingEntityId}`)),
    purchasedTravelers: countOf(buyers),
    tripTravelers: countOf([...goingOf(backend, trip), ...buyers]),
  }
}

/** Progress of the group, and nudges. */
export const groupRoutes = (backend: Backend) => {
  const routes = new Hono()

  routes.get('/trips/:tripId/summary', c => {
    const trip = tripForMember(backend, c.req.param('tripId'), currentUser(c).userId)
    const summary: TripSummary = { ...votesSummary(backend, trip), ...purchasesSummary(backend, trip) }
    return c.json(summary)
  })

  routes.get('/trips/:tripId/votes/summary', c =>
    c.json(votesSummary(backend, tripForMember(backend, c.req.param('tripId'), currentUser(c).userId))),
  )

  routes.get('/trips-purchases/:tripId/summary', c =>
    c.json(purchasesSummary(backend, tripForMember(backend, c.req.param('tripId'), currentUser(c).userId))),
  )

  routes.post('/trips/:tripId/nudge', async c => {
    const { userId } = currentUser(c)
    const trip = tripForMember(backend, c.req.param('tripId'), userId)
    const { nudgeType } = await body(c, nudge)
    const IsPlanner = trip.plannerId === userId
    // The nudge type decides the direction: wish and plan go from a companion to the planner,
    // while confirm, vote and book go from the planner to the companions.
    const isForPlanner = nudgeType === 'wish' || nudgeType === 'plan'
    // Equal values mean a wrong sender: both true is a planner reminding themselves, both false is
    // a companion sending a reminder reserved for the planner.
    if (isForPlanner === IsPlanner) {
      refuse(403, IsPlanner ? 'This reminder is for the planner.' : 'Only the planner can send this reminder.')
    }
    alertTrip(backend, trip, {
      type: 'TRIP_NUDGE',
      to: isForPlanner ? [trip.plannerId] : companionsOf(backend, trip),
      by: userId,
      data: { NudgeType: nudgeType, IsPlanner },
    })
    return done(c)
  })

  return routes
}
