import { Hono } from 'hono'
import { z } from 'zod'

import type { ItemVoter, Reaction, TripVotes, UserVote } from '@/services/records/trips'

import { type Backend, body, currentUser, done, refuse } from '../../frame'
import { faceOf } from '../social/profiles'
import { tripForMember, tripForPlanner } from './access'
import { alertTrip } from './alertTrip'
import { voteOf, voteTypes } from './reactions'
import { removeWhere, type StoredVote, voteKey, votesOf, votesOn, wishlistOf } from './store'

const newVote = z.object({
  tripListId: z.string(),
  voteType: z.object({
    voteType: z.enum(['LIKE', 'DISLIKE']),
    reactions: z
      .array(z.object({ name: z.string() }))
      .min(1, 'Please choose a reaction.')
      .max(7),
  }),
})

const byPerson = (backend: Backend, votes: StoredVote[]): ItemVoter[] =>
  [...new Set(votes.map(one => one.userId))].map(userId => {
    const { Name, ImageUrl } = faceOf(backend, userId)
    const own = votes.filter(one => one.userId === userId)
    return { name: Name, picture: ImageUrl, votes: own.map(({ vote }) => ({ votedType: vote })) }
  })

export const voteRoutes = (backend: Backend) => {
  const routes = new Hono()
  const votes = votesOf(backend.db)

  routes.get('/trips/voteTypes', c => c.json(voteTypes))

  const findReaction = (id: string | number) => {
    for (const voteType of ['LIKE', 'DISLIKE'] as const) {
      const found = Object.values<Reaction>(voteTypes[voteType]).find(
        ({ name, value }) => name === id || String(value) === String(id),
      )
      if (found) return { ...found, voteType }
    }
    return refuse(404, 'There is no such reaction.')
  }

  routes.get('/trips/voteType/:id', c => c.json(findReaction(c.req.param('id'))))

  // Reactions are fixed, since the app has an image for each: an existing one is returned instead of a new one.
  routes.post('/trips/voteType', async c => {
    const { name } = await body(c, z.object({ name: z.string() }))
    return c.json(findReaction(name))
  })

  routes.post('/trips/:tripId/vote', async c => {
    const { userId } = currentUser(c)
    const trip = tripForMember(backend, c.req.param('tripId'), userId)
    const { tripListId, voteType } = await body(c, newVote)
    if (wishlistOf(backend.db)[tripListId]?.tripId !== trip.id) refuse(404, 'This item is no longer in the wishlist.')
    const vote = voteOf(
      voteType.voteType,
      voteType.reactions.map(reaction => reaction.name),
    )

    const isFirst = !votesOn(backend.db, trip.id).some(one => one.userId === userId)
    votes[voteKey(tripListId, userId)] = { tripId: trip.id, itemId: tripListId, userId, vote }
    // The planner is notified once per voter instead of once per vote.
    if (isFirst) alertTrip(backend, trip, { type: 'TRIP_LIST_VOTE', to: [trip.plannerId], by: userId })
    return done(c)
  })

  routes.get('/trips/:tripId/user/votes', c => {
    const { userId } = currentUser(c)
    const trip = tripForMember(backend, c.req.param('tripId'), userId)
    const own = votesOn(backend.db, trip.id).filter(one => one.userId === userId)
    return c.json(own.map(({ itemId, vote }): UserVote => ({ tripListId: itemId, voteType: vote, userId })))
  })

  // The id of a wishlist item, or of a trip for all its votes.
  routes.get('/trips/:id/votes', c => {
    const { userId } = currentUser(c)
    const id = c.req.param('id')
    const trip = tripForMember(backend, wishlistOf(backend.db)[id]?.tripId ?? id, userId)
    const found = votesOn(backend.db, trip.id).filter(one => id === trip.id || one.itemId === id)
    const reply: TripVotes = { votes: byPerson(backend, found) }
    return c.json(reply)
  })

  routes.delete('/trips/:tripId/votes', c => {
    const trip = tripForPlanner(backend, c.req.param('tripId'), currentUser(c).userId)
    removeWhere(votes, vote => vote.tripId === trip.id)
    return done(c)
  })

  return routes
}
