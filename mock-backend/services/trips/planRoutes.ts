/*
 * Serves the group plan of a trip and the planner's own view across trips. Members may read a
 * plan, while adding, removing and announcing go through tripForPlanner. New items are validated
 * per entity type and then stored by savePlanItem, which also handles repeated saves. On reading,
 * stored items pass isDrawable before they are turned into views, since every member's screen
 * shows them.
 */
import { Hono } from 'hono'
import { z } from 'zod'

import type {
  EntityTripLinks,
  EntityType,
  GroupPlanReadyNotice,
  PlannedTrip,
  TripPlanItem,
} from '@/services/records/trips'

import { type Backend, body, currentUser, done, refuse } from '../../frame'
import { circleOf } from '../social/circles'
import { tripForMember, tripForPlanner } from './access'
import { alertTrip } from './alertTrip'
import { isDrawable } from './drawable'
import { savePlanItem } from './savePlanItem'
import { sentOffer } from './sentOffers'
import { planOf, planOn, type StoredPlanItem, tripsOf, wishlistOf } from './store'
import { companionsOf } from './travellers'
import { bySoonest } from './tripView'
import { withPictures } from './withPictures'

const entityType = z.enum(['stays', 'flight', 'activity', 'car'])

/**
 * Coercion turns a numeric id such as 700101 into "700101", so that it matches stored ids under
 * strict comparison. An empty id is refused.
 */
const itemOf = <Type extends EntityType>(type: Type) =>
  z.object({ entityId: z.coerce.string().min(1), entityInfo: sentOffer(type), entityType: z.literal(type) })

/**
 * The entityType in the body picks the schema, so the offer is checked against the rules of its
 * own type.
 */
const newItem = z.discriminatedUnion('entityType', [
  itemOf('stays'),
  itemOf('flight'),
  itemOf('activity'),
  itemOf('car'),
])

const itemView = ({ id, entityId, entityType: EntityType, entityInfo, createdAt }: StoredPlanItem) =>
  ({ Id: id, EntityId: entityId, EntityType, EntityInfo: entityInfo, CreatedAt: createdAt }) as TripPlanItem

/** Trips of a planner that hold an offer. */
const tripLinksOf = (backend: Backend, userId: string, type: EntityType, entityId: string): EntityTripLinks => {
  // A trip that is no longer stored gives undefined here, so entries left behind by it are
  // skipped.
  const isOwn = (tripId: string) => tripsOf(backend.db)[tripId]?.plannerId === userId
  // Wishlist entries are searched for stays alone; for other types tripList is empty and only plan
  // items can match.
  const wishes = type === 'stays' ? Object.values(wishlistOf(backend.db)) : []
  return {
    tripList: wishes
      .filter(wish => wish.entityId === entityId && isOwn(wish.tripId))
      .map(({ tripId, id }) => ({ tripId, tripListId: id })),
    tripPlanner: Object.values(planOf(backend.db))
      .filter(item => item.entityType === type && item.entityId === entityId && isOwn(item.tripId))
      .map(({ tripId, id }) => ({ tripId, tripPlannerId: id })),
  }
}

export const planRoutes = (backend: Backend) => {
  const routes = new Hono()
  const items = planOf(backend.db)

  routes.get('/trips/planner', c => {
    const { userId } = currentUser(c)
    // Object.values makes a new array, so sorting it does not reorder the stored trips. An empty
    // image and a missing circle or circle name are sent as null.
    return c.json(
      Object.values(tripsOf(backend.db))
        .filter(trip => trip.plannerId === userId)
        .sort(bySoonest(backend))
        .map(
          ({ id, name, image, circleId }): PlannedTrip => ({
            tripId: id,
            id,
            tripName: name,
            tripPhoto: image || null,
            circleName: (circleId && circleOf(backend, circleId)?.Name) || null,
          }),
        ),
    )
  })

  routes.get('/trips/user/:entityType/:entityId', c => {
    const { userId } = currentUser(c)
    // safeParse gives no data for an unknown type, which turns into a 404 instead of a validation
    // error.
    const type = entityType.safeParse(c.req.param('entityType')).data ?? refuse(404, 'There are no such offers.')
    return c.json(tripLinksOf(backend, userId, type, c.req.param('entityId')))
  })

  routes.get('/trips/:tripId/planner', c => {
    const trip = tripForMember(backend, c.req.param('tripId'), currentUser(c).userId)
    // Items that fail the check are left out of the reply but stay in the store.
    const planned = planOn(backend.db, trip.id).filter(one => isDrawable(one.entityType, one.entityInfo))
    return c.json(withPictures(c, planned.map(itemView)))
  })

  routes.post('/trips/:tripId/planner', async c => {
    const trip = tripForPlanner(backend, c.req.param('tripId'), currentUser(c).userId)
    // Saving the same offer twice returns the id of the existing item, so the client can repeat
    // this request without creating duplicates.
    const { item } = savePlanItem(backend, trip.id, await body(c, newItem))
    return c.json({ tripPlannerId: item.id })
  })

  // In this route the id is the plan item's.
  routes.delete('/trips/:id/planner', c => {
    const { userId } = currentUser(c)
    const item = items[c.req.param('id')] ?? refuse(404, 'This item is no longer in the group plan.')
    // The path names no trip, so permission is checked through the item's own trip. This must come
    // before the delete, which would otherwise remove items from other planners' trips.
    tripForPlanner(backend, item.tripId, userId)
    delete items[item.id]
    return done(c)
  })

  routes.post('/trips/:tripId/notify-group-plan-ready', c => {
    const { userId } = currentUser(c)
    const trip = tripForPlanner(backend, c.req.param('tripId'), userId)
    // Read once so that the stored time and the reply are identical. Each further call overwrites
    // it and alerts the companions again.
    const LastGroupPlanReadySentOn = backend.now().toISOString()
    trip.lastGroupPlanReadySentOn = LastGroupPlanReadySentOn
    alertTrip(backend, trip, { type: 'TRIP_GROUP_PLAN_READY', to: companionsOf(backend, trip), by: userId })
    const reply: GroupPlanReadyNotice = { LastGroupPlanReadySentOn }
    return c.json(reply)
  })

  return routes
}
