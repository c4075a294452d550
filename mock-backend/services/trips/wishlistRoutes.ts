import { randomUUID } from 'node:crypto'

import { Hono } from 'hono'
import { z } from 'zod'

import type { MovedToPlan, WishlistItem } from '@/services/records/trips'

import { type Backend, body, currentUser, done, refuse } from '../../frame'
import { tripForMember, tripForPlanner } from './access'
import { alertTrip } from './alertTrip'
import { isDrawable } from './drawable'
import { savePlanItem } from './savePlanItem'
import { sentOffer } from './sentOffers'
import { planOn, removeWhere, type StoredWish, votesOf, votesOn, wishesOn, wishlistOf } from './store'
import { companionsOf } from './travellers'
import { withPictures } from './withPictures'

const newWish = z.object({
  tripId: z.string(),
  entityId: z.coerce.string().min(1),
  entityJson: sentOffer('stays'),
  entityType: z.literal('stays', 'Only stays can be saved to a wishlist.'),
})

const wishView = (backend: Backend, { id, tripId, entityId, entityInfo, createdAt }: StoredWish): WishlistItem => {
  const votes = votesOn(backend.db, tripId).filter(one => one.itemId === id)
  const count = (side: 'LIKE' | 'DISLIKE') => votes.filter(({ vote }) => vote.voteType === side).length
  return {
    TripListId: id,
    EntityId: entityId,
    EntityType: 'stays',
    EntityInfo: entityInfo,
    CreatedAt: createdAt,
    VoteCounts: { totalLikes: count('LIKE'), totalDislikes: count('DISLIKE') },
    AddedToPlanner: planOn(backend.db, tripId).some(item => item.entityType === 'stays' && item.entityId === entityId),
  }
}

export const wishlistRoutes = (backend: Backend) => {
  const routes = new Hono()
  const wishes = wishlistOf(backend.db)

  const ownWish = (id: string, userId: string) => {
    const wish = wishes[id] ?? refuse(404, 'This item is no longer in the wishlist.')
    return { wish, trip: tripForPlanner(backend, wish.tripId, userId) }
  }

  routes.get('/trips/tripList/:tripId', c => {
    const trip = tripForMember(backend, c.req.param('tripId'), currentUser(c).userId)
    const saved = wishesOn(backend.db, trip.id).filter(({ entityInfo }) => isDrawable('stays', entityInfo))
    return c.json(
      withPictures(
        c,
        saved.map(wish => wishView(backend, wish)),
      ),
    )
  })

  routes.post('/trips/tripList', async c => {
    const { userId } = currentUser(c)
    const { tripId, entityId, entityJson } = await body(c, newWish)
    const trip = tripForPlanner(backend, tripId, userId)
    const earlier = wishesOn(backend.db, tripId).find(wish => wish.entityId === entityId)
    if (earlier) {
      // Saving a stay again updates its dates and price and keeps its votes.
      earlier.entityInfo = entityJson
      return done(c)
    }
    const id = randomUUID()
    wishes[id] = { id, tripId, entityId, entityInfo: entityJson, createdAt: backend.now().toISOString() }
    alertTrip(backend, trip, { type: 'TRIP_LIST_NEW_ITEM', to: companionsOf(backend, trip), by: userId })
    return done(c)
  })

  routes.put('/trips/tripList/:id', async c => {
    const { wish } = ownWish(c.req.param('id'), currentUser(c).userId)
    const { entityJson } = await body(c, z.object({ entityJson: sentOffer('stays').optional() }))
    if (entityJson) wish.entityInfo = entityJson
    return done(c)
  })

  routes.delete('/trips/tripList/:id', c => {
    const { wish } = ownWish(c.req.param('id'), currentUser(c).userId)
    removeWhere(votesOf(backend.db), vote => vote.itemId === wish.id)
    delete wishes[wish.id]
    return done(c)
  })

  routes.post('/trips/tripPlanner/:id', c => {
    const { userId } = currentUser(c)
    const { wish, trip } = ownWish(c.req.param('id'), userId)
    const { entityId, entityInfo } = wish
    const { item, isNew } = savePlanItem(backend, trip.id, { entityType: 'stays', entityId, entityInfo })
    if (isNew) alertTrip(backend, trip, { type: 'TRIP_ITINERARY_SAVED', to: companionsOf(backend, trip), by: userId })
    const reply: MovedToPlan = { tripPlannerId: item.id }
    return c.json(reply)
  })

  return routes
}
