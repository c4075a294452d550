/*
 * Creates, lists, changes and deletes trips. Changes and deletions go through tripForPlanner,
 * while lists are built from the trips that isInTrip grants the user. A trip starts with little
 * more than a name, and later requests fill in the rest field by field, where a missing field
 * means no change. Deleting a trip also clears the records and notifications that refer to it,
 * since the collections are linked by nothing but the trip's id.
 */
import { randomUUID } from 'node:crypto'

import { Hono } from 'hono'
import { z } from 'zod'

import type { SharedTripItem } from '@/services/records/trips'

import { type Backend, body, calendarDay, currentUser, done, query, refuse } from '../../frame'
import { circleForMember } from '../social/circles'
import { notificationsOf } from '../social/notify'
import { storedPhoto } from '../social/storedPhoto'
import { isInTrip, tripForPlanner } from './access'
import { sentPlace } from './sentOffers'
import { allTravellers, linkCircle, planOf, removeWhere, type StoredTrip, tripsOf, votesOf, wishlistOf } from './store'
import { bySoonest, tripView } from './tripView'

const name = z
  .string()
  .min(3, 'The name of a trip has at least 3 characters.')
  .max(50, 'The name of a trip has at most 50 characters.')

const settingChanges = z
  .object({
    GroupType: z.int().min(1).max(4).nullable(),
    GroupPayType: z.int().min(1).max(2).nullable(),
    TravelOptions: z.array(z.int().min(1).max(5)).max(5),
    BudgetType: z.literal([1, 2, 3]).nullable(),
    AdultsCount: z.int().min(0).max(99).nullable(),
    ChildrenCount: z.int().min(0).max(99).nullable(),
    IsOwnerGoing: z.boolean().nullable(),
  })
  .partial()

const tripChanges = z
  .object({
    name,
    coverImage: storedPhoto.nullable(),
    circleId: z.string().nullable(),
    location: sentPlace.nullable(),
    startDate: calendarDay.nullable(),
    endDate: calendarDay.nullable(),
    themeId: z.coerce.number().int().min(1).max(20).nullable(),
    setting: settingChanges.nullable(),
  })
  .partial()
  .extend({ id: z.string() })

/** The planner is going by default. */
const changeSetting = (trip: StoredTrip, changes: z.output<typeof settingChanges>) => {
  // Later spreads win: the default applies until an answer is stored, and stored answers stay
  // unless the request names them. With { IsOwnerGoing: false } stored, a change of BudgetType
  // alone keeps the false.
  trip.setting = { IsOwnerGoing: true, ...trip.setting, ...changes }
}

export const tripRoutes = (backend: Backend) => {
  const routes = new Hono()
  const trips = tripsOf(backend.db)
  const tripsWith = (userId: string) =>
    Object.values(trips)
      .filter(trip => isInTrip(backend, trip, userId))
      .sort(bySoonest(backend))

  routes.get('/trips', c => c.json(tripsWith(currentUser(c).userId).map(trip => tripView(backend, trip))))

  routes.post('/trips', async c => {
    const { userId } = currentUser(c)
    const request = await body(c, z.object({ name }))
    const id = randomUUID()
    trips[id] = {
      id,
      plannerId: userId,
      name: request.name,
      image: '',
      circleId: null,
      location: null,
      startDate: null,
      endDate: null,
      themeId: null,
      setting: null,
      inviteSentToCircleAt: null,
      lastGroupPlanReadySentOn: null,
      createdAt: backend.now().toISOString(),
    }
    return c.json({ tripId: id })
  })

  routes.put('/trips', async c => {
    const { userId } = currentUser(c)
    // Takes out the fields that need their own handling, so the rest can be copied onto the trip
    // as it is.
    const { id, coverImage, circleId, setting, ...changes } = await body(c, tripChanges)
    const trip = tripForPlanner(backend, id, userId)
    // Lays the request over the stored trip, because it may hold just one of the dates. If a trip
    // ends on the 10th, a request with only a start on the 12th is refused. With either date null
    // there is nothing to compare.
    const { startDate, endDate } = { ...trip, ...changes }
    if (startDate && endDate && endDate < startDate) refuse(400, 'A trip can’t end before it starts.')
    // Sending the current circle again must not reach linkCircle, which would forget that the
    // invitation was sent. Membership is checked before the first write, so a refused request
    // leaves the trip unchanged.
    if (circleId !== undefined && (circleId || null) !== trip.circleId) {
      if (circleId) circleForMember(backend, circleId, userId)
      linkCircle(trip, circleId || null)
    }
    if (coverImage !== undefined) trip.image = coverImage ?? ''
    // A null setting is treated like a missing one and keeps the stored answers.
    if (setting) changeSetting(trip, setting)
    Object.assign(trip, changes)
    return done(c)
  })

  // Shared by both deleting routes; the planner check comes before anything is removed.
  const remove = (tripId: string, userId: string) => {
    const trip = tripForPlanner(backend, tripId, userId)
    // These collections have a tripId in their records, so one condition fits them all. Left
    // behind, the records would point to a trip that can't be looked up any more.
    for (const records of [allTravellers, wishlistOf, planOf, votesOf]) {
      removeWhere<{ tripId: string }>(records(backend.db), record => record.tripId === trip.id)
    }
    // Removes links to the deleted trip.
    removeWhere(notificationsOf(backend.db), alert => alert.Data.TripId === trip.id)
    delete trips[trip.id]
  }

  // Removes the same data as the DELETE route and keeps no copy; the two differ just in where the
  // id comes from.
  routes.put('/trips/softDelete', async c => {
    const { userId } = currentUser(c)
    remove((await body(c, z.object({ id: z.string() }))).id, userId)
    return done(c)
  })

  routes.delete('/trips/:tripId', c => {
    remove(c.req.param('tripId'), currentUser(c).userId)
    return done(c)
  })

  routes.put('/trips/:tripId/setting', async c => {
    const trip = tripForPlanner(backend, c.req.param('tripId'), currentUser(c).userId)
    changeSetting(trip, await body(c, settingChanges))
    return done(c)
  })

  routes.get('/trips/shared-trips', c => {
    const viewer = currentUser(c)
    const { userId } = query(c, z.object({ userId: z.string() }))
    // Starts from the viewer's own trips and narrows them to those that the other user is in too,
    // so the other user's remaining trips aren't revealed.
    return c.json(
      tripsWith(viewer.userId)
        .filter(trip => isInTrip(backend, trip, userId))
        .map(({ id, name: Name, image }): SharedTripItem => ({ Id: id, Name, CoverImage: image || null })),
    )
  })

  // A linked trip stays hidden from the circle until its invitation was sent.
  routes.get('/trips/circle/:circleId/trips', c => {
    const { userId } = currentUser(c)
    const circle = circleForMember(backend, c.req.param('circleId'), userId)
    const linked = tripsWith(userId).filter(trip => trip.circleId === circle.Id)
    return c.json(linked.map(trip => tripView(backend, trip)))
  })

  return routes
}
