/*
 * Lets planners invite and remove travellers, and lets travellers see their open invitations and
 * answer them. The routes first establish the current user's right to the trip, then read its
 * travellers through travellersOf, which syncs them with the linked circle before it returns them.
 * Because of that sync, even a plain read can add or remove records and send alerts. The two view
 * functions turn stored records into what the app receives, and travellerView decides by viewer
 * which addresses are included.
 */
import { Hono } from 'hono'
import { z } from 'zod'

import type { TripInvite, TripTraveller } from '@/services/records/trips'

import { type Backend, body, currentUser, done, optionalText, query, refuse } from '../../frame'
import { holderOf, isSameAddress } from '../social/addresses'
import { circleView } from '../social/circleRoutes'
import { circleOf, circlesOf, isMember } from '../social/circles'
import { profileOf } from '../social/profiles'
import { writeInvitation } from '../social/writeInvitation'
import { tripForMember, tripForPlanner } from './access'
import { alertTrip } from './alertTrip'
import { type StoredTraveller, type StoredTrip, tripsOf } from './store'
import { addTraveller, removeTraveller, travellersOf } from './travellers'

const text = optionalText(5000)

const invitation = z.object({
  Invitees: z
    .array(z.object({ Name: text, Email: text, Phone: text, UserId: text }))
    .min(1, 'Please choose somebody to invite.')
    .max(200),
  Message: text,
})

/**
 * Null is a valid value and clears an earlier count.
 */
const count = z.int().min(0).max(99).nullable()

/**
 * A field that is left out stays as it is, whereas null resets the answer or count.
 */
const travellerChanges = z
  .object({
    isGoing: z.boolean().nullable(),
    TravelOptions: z.array(z.int().min(1).max(5)).max(5),
    AdultsCount: count,
    ChildrenCount: count,
  })
  .partial()

const travellerView = (
  backend: Backend,
  trip: StoredTrip,
  traveller: StoredTraveller,
  viewerId: string,
): TripTraveller => {
  // Stays undefined for a traveller without an account and when no profile is found; the view then
  // falls back on the typed name.
  const profile = traveller.userId ? profileOf(backend, traveller.userId) : undefined
  const isSelf = traveller.userId === viewerId
  // Only travellers themselves see their addresses, and the planner those that they typed.
  const isTyped = viewerId === trip.plannerId
  // The name in the view falls back on these filtered values, so an address that is hidden from
  // the viewer doesn't show up as a name either.
  const email = isSelf ? (profile?.email ?? '') : isTyped ? traveller.email : ''
  const phone = isSelf ? (profile?.phoneNumber ?? '') : isTyped ? traveller.phone : ''
  // A traveller from an earlier circle keeps that circle's id. After a switch from circle A to
  // circle B, those from A no longer match and are shown as single invitees with a TripInviteId.
  const circleId = traveller.circleId === trip.circleId ? traveller.circleId : null
  return {
    profile: {
      userId: profile?.userId ?? '',
      name: profile?.firstName ?? (traveller.name || email || phone || 'Guest'),
      lastName: profile?.lastName ?? '',
      email,
      picture: profile?.avatarUrl ?? '',
    },
    travellerInfo: {
      Id: traveller.id,
      ...(circleId === null ? { TripInviteId: traveller.id } : { CircleId: circleId }),
      TravellerType: traveller.userId ? 'TRIP_TRAVELLER' : 'TRIP_INVITE',
      TravellerUserId: traveller.userId ?? '',
      IsGoing: traveller.isGoing,
      TravelOptions: traveller.travelOptions,
      AdultsCount: traveller.adultsCount,
      ChildrenCount: traveller.childrenCount,
      Email: email,
      Phone: phone,
    },
    isFromCircle: circleId !== null,
  }
}

const inviteView = (backend: Backend, trip: StoredTrip, invitedAt: string): TripInvite => {
  const planner = profileOf(backend, trip.plannerId)
  // Without a linked circle, or when it can't be found, the answer has no circle key at all,
  // because spreading undefined adds nothing.
  const circle = trip.circleId ? circleOf(backend, trip.circleId) : undefined
  return {
    TripId: trip.id,
    CreatedAt: invitedAt,
    trip: { name: trip.name, tripPhoto: trip.image || null },
    invitedBy: {
      name: planner?.firstName ?? '',
      lastName: planner?.lastName ?? '',
      photo: planner?.avatarUrl ?? '',
    },
    ...(circle && {
      circle: {
        name: circle.Name,
        members: circle.Members.map(({ UserId }) => {
          const member = profileOf(backend, UserId)
          return {
            userId: UserId,
            firstName: member?.firstName ?? '',
            lastName: member?.lastName ?? '',
            photo: member?.avatarUrl ?? '',
          }
        }),
      },
    }),
  }
}

export const travellerRoutes = (backend: Backend) => {
  const routes = new Hono()

  routes.on('GET', ['/trips/invites', '/trips/invites/'], c => {
    const { userId } = currentUser(c)
    const { timeStamp } = query(c, z.object({ timeStamp: z.iso.datetime({ offset: true }).optional() }))
    // Brings the time to the UTC form in which invitedAt is stored, since the two are compared as
    // text: 10:00+02:00 becomes 08:00:00.000Z.
    const since = timeStamp ? new Date(timeStamp).toISOString() : ''
    // Goes through the trips of all users, since an invitation is found only by its traveller
    // record. The sync on the way also brings in members who joined an invited circle lately.
    const waiting = Object.values(tripsOf(backend.db)).flatMap(trip =>
      travellersOf(backend, trip)
        .filter(one => one.userId === userId && one.isGoing === null && one.invitedAt >= since)
        .map(one => inviteView(backend, trip, one.invitedAt)),
    )
    return c.json(waiting.sort((one, other) => other.CreatedAt.localeCompare(one.CreatedAt)))
  })

  routes.get('/trips/circles', c => {
    const { userId } = currentUser(c)
    const own = Object.values(circlesOf(backend.db)).filter(circle => isMember(circle, userId))
    return c.json(own.map(circle => circleView(backend, circle, userId)))
  })

  routes.post('/trips/:tripId/circles', c => {
    const trip = tripForPlanner(backend, c.req.param('tripId'), currentUser(c).userId)
    if (!trip.circleId || !circleOf(backend, trip.circleId)) refuse(400, 'Please link a Circle to this trip first.')
    // Keeps the time of the first sending when the request is repeated. Linking another circle
    // resets it to null, so that circle can be invited in turn.
    trip.inviteSentToCircleAt ??= backend.now().toISOString()
    // Called for its effect: with the time set above, the sync now adds the circle's members and
    // alerts them. Before that line it would have done nothing for a circle not yet invited.
    travellersOf(backend, trip)
    return done(c)
  })

  routes.get('/trips/:tripId/travellers', c => {
    const { userId } = currentUser(c)
    const trip = tripForMember(backend, c.req.param('tripId'), userId)
    return c.json(travellersOf(backend, trip).map(one => travellerView(backend, trip, one, userId)))
  })

  routes.post('/trips/:tripId/invites', async c => {
    const { userId } = currentUser(c)
    const trip = tripForPlanner(backend, c.req.param('tripId'), userId)
    const { Invitees, Message } = await body(c, invitation)
    const invited = Invitees.map(({ Name: name, Email: email, Phone: phone, UserId }) => {
      // A given user id counts if it has a profile; otherwise the holder of the email address or
      // phone number is taken. Null means that the invitation waits for claimPlaces.
      const account = (UserId && profileOf(backend, UserId)?.userId) || holderOf(backend, email, phone) || null
      return { account, name, email, phone }
    }).filter(one => Object.values(one).some(Boolean))
    // The schema demands one entry, but entries without any usable value have just been dropped,
    // so the list can still be empty.
    if (!invited.length) refuse(400, 'Please enter a name, an email address or a phone number.')
    for (const { account, name, email, phone } of invited) {
      // Reads the travellers anew for each invitee, so a person entered twice in one request is
      // found the second time. Names are compared only if there is neither an account nor an
      // address, since two people may share a name.
      const isInvited = travellersOf(backend, trip).some(
        one =>
          (account && one.userId === account) ||
          isSameAddress(one.email, email) ||
          isSameAddress(one.phone, phone) ||
          (!account && !email && !phone && one.name === name),
      )
      if (account === trip.plannerId) continue
      if (!isInvited) addTraveller(backend, trip, { userId: account, name, email, phone })
      // Runs for people who are already invited too, so inviting them again repeats the message
      // without a second record.
      writeInvitation(backend, {
        kind: 'trip-invite',
        to: { userId: account, email, phone },
        by: userId,
        deed: `go on the trip “${trip.name}”`,
        message: Message,
      })
    }
    return done(c)
  })

  routes.delete('/trips/:tripId/invites', c => {
    const trip = tripForPlanner(backend, c.req.param('tripId'), currentUser(c).userId)
    // Collects repeated parameters, as in ?ids=a&ids=b. Ids that don't belong to this trip match
    // nothing and are ignored.
    const ids = c.req.queries('ids') ?? []
    const removed = travellersOf(backend, trip).filter(one => ids.includes(one.id))
    // Checked before the loop, so one circle member in the request keeps the others from being
    // removed as well. Were a member removed here, the next sync would add them again.
    if (removed.some(one => one.circleId && one.circleId === trip.circleId)) {
      refuse(400, 'Members of the linked Circle can only be removed there.')
    }
    for (const traveller of removed) removeTraveller(backend, traveller)
    return done(c)
  })

  // The ids in the body are ignored: users change only their own record.
  routes.put('/trips/:tripId/traveller', async c => {
    const { userId } = currentUser(c)
    const trip = tripForMember(backend, c.req.param('tripId'), userId)
    const changes = await body(c, travellerChanges)
    // The planner has no traveller record, so a planner who answers here ends up at the refusal.
    const own =
      travellersOf(backend, trip).find(one => one.userId === userId) ??
      refuse(403, 'The planner’s own answer belongs to the settings of the trip.')
    // Has to be worked out before the answer is overwritten. It holds when an open or negative
    // answer turns into a yes; a repeated yes or a refusal doesn't alert the planner.
    const isNews = changes.isGoing === true && !own.isGoing
    // Compares with undefined because false and null are answers to be stored.
    if (changes.isGoing !== undefined) own.isGoing = changes.isGoing
    if (changes.TravelOptions) own.travelOptions = changes.TravelOptions
    if (changes.AdultsCount !== undefined) own.adultsCount = changes.AdultsCount
    if (changes.ChildrenCount !== undefined) own.childrenCount = changes.ChildrenCount
    if (isNews) alertTrip(backend, trip, { type: 'TRIP_INVITATION_REPLY', to: [trip.plannerId], by: userId })
    return done(c)
  })

  return routes
}
