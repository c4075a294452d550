/** @jest-environment node */
import { configureStore } from '@reduxjs/toolkit'

import { tripsApi } from '@/services/api/tripsApi'
import type { Page, UserNotification } from '@/services/records/social'
import type { Trip, TripPlanItemCreateRequest, WishlistItemCreateRequest } from '@/services/records/trips'

import { testBackend } from '../../test-utils/testBackend'
import { type Person, samplePeople } from '../samplePeople'
import { seed as seedBookings } from './bookings'
import { accountsOf } from './identity/accounts'
import social, { seed as seedSocial } from './social'
import { circlesOf } from './social/circles'
import { notificationsOf } from './social/notify'
import { sampleCircles } from './social/seed'
import trips, { seed as seedTrips } from './trips'
import { activityOffer, stayOffer } from './trips/sampleOffers'
import { sampleTrips } from './trips/seed'
import { planOf, type StoredTrip, tripsOf, wishlistOf } from './trips/store'

/**
 * Tests the trips service through the app's own `tripsApi` client, whose requests are led into a
 * mock backend that also runs the social service. `call` sets the token of a person, runs one
 * endpoint in a store of its own and returns either data or the status of the refusal. A table
 * first checks each endpoint against three kinds of users. The later tests play through longer
 * stories, mixing client calls, raw requests to the social service and direct changes of the
 * stored data. They share one database, which is restored before each test.
 */
let mockToken = ''
// Jest moves this call above the imports and lets its factory use outer variables only if their
// names begin with "mock". The token is read when a request asks for it, so setting `mockToken`
// later still works.
jest.mock('@/platform/identity', () => ({ idToken: async () => mockToken, renewSession: async () => false }))

const server = testBackend({ '/api/social/v1': social, '/api/trips/v1': trips }, [seedSocial, seedTrips, seedBookings])
// The client uses the global `fetch`, so replacing it brings its requests to the backend above
// instead of the network.
global.fetch = server.fetch as typeof fetch
/**
 * Taken once and used in all tests, also after a restore. It therefore depends on `restore`
 * refilling this same object.
 */
const { db } = server.backend
const sample = server.snapshot()
beforeEach(() => server.restore(sample))

const { planner, traveller, newcomer, maya, omar } = samplePeople

type Endpoints = typeof tripsApi.endpoints
type Name = keyof Endpoints
/**
 * Takes the argument type from the client itself, so a changed endpoint shows up here as a type
 * error.
 */
type Argument<N extends Name> = Parameters<Endpoints[N]['initiate']>[0]
type Reply<N extends Name> = Endpoints[N] extends { Types: { ResultType: infer Result } } ? Result : never

/**
 * Each call gets a new store with an empty cache, so that an answer fetched for one person is
 * never served to another.
 */
const newStore = () =>
  configureStore({
    reducer: { [tripsApi.reducerPath]: tripsApi.reducer },
    // Both checks merely warn about state during development, so leaving them out saves time and
    // changes no result. The middleware of the API is required for its requests and cache.
    middleware: defaults => defaults({ serializableCheck: false, immutableCheck: false }).concat(tripsApi.middleware),
  })

/** Calls an endpoint of the app's client as the given user, and returns its data or error status. */
const call = async <N extends Name>(person: Person, name: N, ...[argument]: [Argument<N>?]) => {
  // The token is shared by the whole module. Calls for different people must therefore run one
  // after the other; only calls for the same person may overlap.
  mockToken = server.tokenOf(person)
  const store = newStore()
  // The endpoints' types differ; the signature above checks name and argument together.
  const result = await store.dispatch((tripsApi.endpoints[name].initiate as (value: unknown) => never)(argument))
  // Drops the cache and its subscriptions, so that no cache timers outlive the call.
  store.dispatch(tripsApi.util.resetApiState())
  const { data, error } = result as { data?: Reply<N>; error?: { status: number } }
  // After a refusal `data` is undefined in spite of its type, and after a success `refused` is.
  // Tests should check `refused` before relying on `data` where a refusal is possible.
  return { data: data as Reply<N>, refused: error?.status }
}

const id = sampleTrips.tulum
/**
 * These ids are read once from the seeded data and stay valid, since each restore brings back the
 * same records.
 */
const wishId = Object.values(wishlistOf(db)).find(wish => wish.tripId === id)!.id
const planId = Object.values(planOf(db)).find(item => item.tripId === id)!.id
const component = { long_name: 'Mexico', short_name: 'MX', types: ['country'] }
const days = { from: '2031-05-02', to: '2031-05-06' }
/**
 * The picture has a full address of the app's own, because the wishlist is later expected to
 * return the offer exactly as it was sent.
 */
const stay: WishlistItemCreateRequest = {
  tripId: id,
  entityId: '700201',
  entityJson: {
    ...stayOffer(700201, days),
    DefaultImage: { FullSize: 'http://localhost:4000/photos/public/samples/hotel-01.webp' },
    hotelImages: [],
  },
  availability: true,
  entityType: 'stays',
}
const activity: TripPlanItemCreateRequest = {
  entityId: 'P7',
  entityInfo: activityOffer('Street Food Tasting Walk', 'Tulum', days),
  availability: true,
  entityType: 'activity',
}
const like = { voteType: 'LIKE' as const, reactions: [{ name: 'FIRE' as const, value: 3 }] }

/**
 * "members" means the planner and the traveller. "traveller" leaves out the planner, for things
 * that only an invited guest may do.
 */
type Group = 'everybody' | 'members' | 'planner' | 'traveller'
/**
 * Checks the argument against the named endpoint while the table is written. Afterwards the rows
 * are a mixed union, and that link is lost.
 */
const row = <N extends Name>(allowed: Group, name: N, argument?: Argument<N>) => [name, allowed, argument] as const

/**
 * Arguments have to be acceptable to the service, since those allowed must succeed. Some endpoints
 * have two rows because the answer can depend on the argument: a nudge of type "vote" is for the
 * planner, one of type "wish" for the traveller.
 */
const rows = [
  row('everybody', 'getTripsThemes'),
  row('everybody', 'getTripsFacilities', '17'),
  row('everybody', 'getPopularDestions', 17),
  row('everybody', 'getTrips'),
  row('everybody', 'getSharedTrips', planner.userId),
  row('members', 'getTripsByCircleId', sampleCircles.wanderers),
  row('everybody', 'getMyTrip'),
  row('everybody', 'createTripByName', { name: 'Lisbon' }),
  row('planner', 'updateTrips', { id, name: 'Tulum again' }),
  row('planner', 'updateTripSetting', { id, dto: { AdultsCount: 9 } }),
  row('planner', 'deleteTrip', id),
  row('planner', 'softDeleteTrip', { id }),
  row('everybody', 'getTripsCircles'),
  row('planner', 'inviteToTrip', sampleTrips.charleston),
  row('planner', 'postInviteTripMembers', {
    tripId: id,
    body: { Invitees: [{ Name: 'Jo', Phone: '' }], Message: '' },
  }),
  row('everybody', 'getTripInvitesByTimeStamp', encodeURIComponent('2020-01-01T00:00:00.000Z')),
  row('members', 'getTripsTravellers', id),
  row('traveller', 'updateTripTraveller', { tripId: id, body: { isGoing: false } }),
  row('planner', 'deleteTripTraveller', { tripId: id, ids: ['x', 'y'] }),
  row('members', 'getTripList', id),
  row('planner', 'createTripList', stay),
  row('planner', 'updateTripList', { id: wishId, payload: { entityJson: stay.entityJson } }),
  row('planner', 'softDeleteTriplist', wishId),
  row('members', 'getTripPlanner', id),
  row('planner', 'createTripPlan', { tripId: id, body: activity }),
  row('planner', 'moveTriplistToTripPlan', wishId),
  row('planner', 'deleteTripPlan', planId),
  row('planner', 'notifyGroupPlanReady', id),
  row('everybody', 'getUserTrips', { entityType: 'stays', entityId: 700101 }),
  row('everybody', 'getVoteTypes'),
  row('everybody', 'getVoteTypeById', 'FIRE'),
  row('everybody', 'createVoteType', { voteType: 'LIKE', name: 'FIRE', value: 9 }),
  row('members', 'createTripVote', { tripId: id, body: { tripListId: wishId, voteType: like } }),
  row('members', 'getVotes', wishId),
  row('members', 'getTripVotes', id),
  row('members', 'getTripVotesByTripId', id),
  row('members', 'getUserVotes', id),
  row('planner', 'resetVotes', id),
  row('members', 'getTripsBookings', { tripid: id }),
  row('members', 'getTripsBookings', { tripid: id, userid: planner.userId }),
  row('members', 'getTripsSummary', id),
  row('members', 'getTripsVotesSummary', id),
  row('members', 'getTripsPurchasesSummary', id),
  row('planner', 'nudgeTripTravelers', { tripId: id, body: { nudgeType: 'vote' } }),
  row('traveller', 'nudgeTripTravelers', { tripId: id, body: { nudgeType: 'wish' } }),
]

test.each(rows)('%s is for %s', async (name, allowed, argument) => {
  // "everybody" is missing here because the loop treats it separately. The newcomer belongs to no
  // group, so any other row must refuse them.
  const groups = { planner: ['members', 'planner'], traveller: ['members', 'traveller'], newcomer: [] as string[] }
  for (const person of ['planner', 'traveller', 'newcomer'] as const) {
    // Each person starts from the seeded data, or the traveller would meet a trip that the planner
    // has just deleted.
    server.restore(sample)
    const { data, refused } = await call(samplePeople[person], name, argument as never)
    if (allowed === 'everybody' || groups[person].includes(allowed)) {
      // The person is part of the comparison so that a failure tells who was treated wrongly.
      expect([person, refused]).toEqual([person, undefined])
      // Endpoints open to everybody still answer with a person's own data: the id of a trip that
      // the newcomer isn't part of mustn't appear anywhere in the reply.
      if (person === 'newcomer') expect(JSON.stringify(data)).not.toContain(id)
      continue
    }
    expect([person, refused]).toEqual([person, 403])
    // A refused call mustn't change anything. Sessions are left out of the comparison, since
    // obtaining a token can change them.
    const { sessions: _before, ...before } = JSON.parse(sample)
    const { sessions: _after, ...after } = JSON.parse(server.snapshot())
    expect(after).toEqual(before)
  }
})

test('the table covers every endpoint of the app', () => {
  // Works in both directions: a new endpoint without a row fails, and so does a row for an
  // endpoint that is gone. The sets ignore second rows.
  expect(new Set(rows.map(([name]) => name))).toEqual(new Set(Object.keys(tripsApi.endpoints)))
})

test('every endpoint needs a session', async () => {
  expect((await server.fetch(new Request('http://localhost/api/trips/v1/themes'))).status).toBe(401)
})

// Screens compare a held trip with the listed one, and would refetch endlessly if they differed.
test('a refetch without changes keeps the identity of all records', async () => {
  mockToken = server.tokenOf(planner)
  // One store is kept for all loads here, unlike in `call`, because the identity of cached records
  // is what is being tested.
  const store = newStore()
  const load = () => store.dispatch(tripsApi.endpoints.getTrips.initiate(undefined, { forceRefetch: true })).unwrap()
  const first = await load()
  // Runs in another store, so this one learns of the new name only by refetching. It also leaves
  // the token on the planner, which the next load needs.
  await call(planner, 'updateTrips', { id, name: 'Tulum again' })
  const second = await load()
  // Compares by reference: the renamed trip is a new object, while all others must be the objects
  // of the first load.
  const changed = second.filter((trip, index) => trip !== first[index])
  expect(changed.map(trip => trip.name)).toEqual(['Tulum again'])
  // With nothing changed, even the list itself has to be the same object.
  expect(await load()).toBe(second)
  store.dispatch(tripsApi.util.resetApiState())
})

/**
 * The trips client doesn't reach the social service, so these requests are built by hand. The raw
 * response is returned, and a refusal doesn't throw.
 */
const callSocial = (person: Person, method: string, path: string) => {
  const headers = { authorization: `Bearer ${server.tokenOf(person)}` }
  return server.fetch(new Request(`http://localhost/api/social/v1/${path}`, { method, headers }))
}

const createTrip = async (person: Person) =>
  (await call(person, 'createTripByName', { name: 'Two in Nashville' })).data.tripId

/**
 * Lists the types of a person's alerts about one trip in stored order. It reads the store
 * directly, so that looking can't itself assign an invitation or add an alert.
 */
const alertsOf = (person: Person, tripId: string) =>
  Object.values(notificationsOf(db)).flatMap(alert =>
    alert.UserId === person.userId && alert.Data.TripId === tripId ? [alert.Type] : [],
  )

test('planner and traveller see each other’s changes of a trip', async () => {
  const tripId = await createTrip(planner)
  const both = async <N extends Name>(name: N, argument?: Argument<N>) => {
    // The two calls wait for each other because they need different tokens. Both replies must be
    // equal, so returning the planner's is enough.
    const [one, other] = [await call(planner, name, argument), await call(newcomer, name, argument)]
    expect(other).toEqual(one)
    return one.data
  }

  // The address is written with capitals, yet must reach the newcomer's account. The message
  // itself goes to the address as typed.
  await call(planner, 'postInviteTripMembers', {
    tripId,
    body: { Invitees: [{ Name: 'Nina', Email: 'New@Example.com', Phone: '' }], Message: 'Come along!' },
  })
  expect(server.messages.at(-1)).toMatchObject({
    to: 'New@Example.com',
    text: expect.stringContaining('Come along!'),
  })
  expect((await call(newcomer, 'getTripInvitesByTimeStamp', '2020-01-01T00:00:00Z')).data).toMatchObject([
    { TripId: tripId, trip: { name: 'Two in Nashville' }, invitedBy: { name: 'Paula' } },
  ])

  await call(newcomer, 'updateTripTraveller', { tripId, body: { isGoing: true, ChildrenCount: null } })
  // An answered invitation is no longer listed among the open ones.
  expect((await call(newcomer, 'getTripInvitesByTimeStamp', '2020-01-01T00:00:00Z')).data).toEqual([])
  const [guest] = (await call(planner, 'getTripsTravellers', tripId)).data
  expect(guest).toMatchObject({ profile: { name: 'Nina' }, travellerInfo: { IsGoing: true, ChildrenCount: null } })

  await call(planner, 'createTripList', { ...stay, tripId })
  const [item] = await both('getTripList', tripId)
  expect(item).toMatchObject({ EntityInfo: stay.entityJson, VoteCounts: { totalLikes: 0, totalDislikes: 0 } })

  const vote = { tripListId: item!.TripListId, voteType: like }
  await call(planner, 'createTripVote', { tripId, body: vote })
  await call(newcomer, 'createTripVote', { tripId, body: vote })
  const dislike = { voteType: 'DISLIKE' as const, reactions: [{ name: 'SAD' as const, value: 7 }] }
  // The newcomer's second vote replaces the first: three votes are sent, but the counts end at one
  // like and one dislike.
  await call(newcomer, 'createTripVote', { tripId, body: { ...vote, voteType: dislike } })
  expect(await both('getTripList', tripId)).toMatchObject([{ VoteCounts: { totalLikes: 1, totalDislikes: 1 } }])
  expect((await both('getVotes', item!.TripListId)).votes).toMatchObject([
    { name: 'Paula Planner', votes: [{ votedType: like }] },
    { name: 'Nina Newman', votes: [{ votedType: dislike }] },
  ])
  expect((await call(newcomer, 'getUserVotes', tripId)).data).toMatchObject([
    { userId: newcomer.userId, voteType: dislike },
  ])

  // Moving a wish into the plan keeps it in the wishlist and marks it as added. Deleting the plan
  // item takes the mark away again, so the wish can be moved once more.
  const { tripPlannerId } = (await call(planner, 'moveTriplistToTripPlan', item!.TripListId)).data
  expect(await both('getTripPlanner', tripId)).toMatchObject([{ Id: tripPlannerId, EntityId: '700201' }])
  expect(await both('getTripList', tripId)).toMatchObject([{ AddedToPlanner: true }])
  await call(planner, 'deleteTripPlan', tripPlannerId!)
  expect(await both('getTripList', tripId)).toMatchObject([{ AddedToPlanner: false }])
  // Two voters although three votes were sent, and two travellers because the planner counts along
  // with the guest.
  expect(await both('getTripsSummary', tripId)).toMatchObject({
    uniqueWishList: 1,
    uniqueVoters: 2,
    totalTravelers: 2,
  })

  // The lists are compared exactly, so a missing, repeated or misdirected alert fails, as does one
  // out of order.
  expect(alertsOf(newcomer, tripId)).toEqual([4, 7, 8])
  expect(alertsOf(planner, tripId)).toEqual([5, 9])

  // Removing the guest has to take everything along: access to the trip, the alerts about it and
  // the guest's votes, which leaves one of the two voters.
  await call(planner, 'deleteTripTraveller', { tripId, ids: [guest!.travellerInfo.TripInviteId!] })
  expect((await call(newcomer, 'getTripList', tripId)).refused).toBe(403)
  expect(alertsOf(newcomer, tripId)).toEqual([])
  expect((await call(planner, 'getVotes', tripId)).data.votes).toHaveLength(1)
})

test('an invitation is assigned to a later account with the verified address', async () => {
  const tripId = await createTrip(planner)
  const Invitees = [{ Name: 'Ada', Email: '', Phone: '+1 (415) 555-0190' }]
  // Inviting the same number twice must lead to one guest, as the list of names shows further
  // down.
  for (let time = 0; time < 2; time += 1) {
    await call(planner, 'postInviteTripMembers', { tripId, body: { Invitees, Message: '' } })
  }
  // Invitees without an address need a name; those without either are dropped.
  const withNobody = {
    Invitees: [
      { Name: 'Bo', Email: '', Phone: '' },
      { Name: ' ', Email: '', Phone: '' },
    ],
    Message: '',
  }
  expect((await call(planner, 'postInviteTripMembers', { tripId, body: withNobody })).refused).toBeUndefined()
  const names = (await call(planner, 'getTripsTravellers', tripId)).data.map(({ profile }) => profile.name)
  expect(names).toEqual(['Ada', 'Bo'])

  const ada = { ...newcomer, userId: 'ada' }
  const attributes = { given_name: 'Ada', phone_number: '+14155550190', email: 'ada@example.com' }
  // The number equals the invited one apart from its formatting, but it isn't verified yet. Until
  // then, the account mustn't see the trip.
  accountsOf(db).ada = { userId: 'ada', username: 'ada', confirmed: true, attributes, pending: {} }
  expect((await call(ada, 'getTrips')).data).toEqual([])
  accountsOf(db).ada!.attributes.phone_number_verified = 'true'
  // Asking the social service for alerts is enough to assign the trip invitation. The trips
  // service then lists the trip, and there is still just one alert.
  const { Records } = (await (await callSocial(ada, 'GET', 'notification')).json()) as Page<UserNotification>
  expect(Records).toMatchObject([{ Type: 4, Data: { TripId: tripId } }])
  expect((await call(ada, 'getTrips')).data).toMatchObject([{ id: tripId }])
  expect(alertsOf(ada, tripId)).toEqual([4])
})

test('travellers follow the members of an invited circle, except on past trips', async () => {
  const tripId = await createTrip(planner)
  const guests = async () => (await call(planner, 'getTripsTravellers', tripId)).data.map(one => one.profile.userId)
  // Linking a circle to a trip invites nobody by itself. Only the explicit invitation brings in
  // its members.
  await call(planner, 'updateTrips', { id: tripId, circleId: sampleCircles.wanderers })
  expect(await guests()).toEqual([])
  await call(planner, 'inviteToTrip', tripId)
  expect(await guests()).toHaveLength(5)

  const circle = circlesOf(db)[sampleCircles.wanderers]!
  // Members are changed directly in the store, without any request that could update the trip. The
  // next read of the travellers has to notice the difference by itself.
  circle.Members = circle.Members.filter(member => member.UserId !== maya.userId)
  circle.Members.push({ Id: 'new', UserId: omar.userId, Role: 'MEMBER', JoinedAt: '' })
  expect(await guests()).toEqual(expect.arrayContaining([traveller.userId, omar.userId]))
  expect(await guests()).not.toContain(maya.userId)

  // With its dates in the past, the trip no longer follows the circle, so Omar stays a traveller
  // after leaving it.
  Object.assign(tripsOf(db)[tripId]!, { startDate: '2020-01-01', endDate: '2020-01-05' })
  circle.Members = circle.Members.filter(member => member.UserId !== omar.userId)
  expect(await guests()).toContain(omar.userId)
})

test('leaving a circle also leaves its trips, except past ones', async () => {
  const invitedTo = async (days: Partial<StoredTrip>) => {
    const tripId = await createTrip(planner)
    // Maya is invited twice, by e-mail and through the circle. Leaving the circle must end both,
    // or she would keep the trip ahead.
    const Invitees = [{ Name: 'Maya', Email: maya.email, Phone: '' }]
    await call(planner, 'postInviteTripMembers', { tripId, body: { Invitees, Message: '' } })
    await call(planner, 'updateTrips', { id: tripId, circleId: sampleCircles.wanderers })
    await call(planner, 'inviteToTrip', tripId)
    // The dates are set last, so that both trips are filled with guests in the same way before one
    // of them becomes a past trip.
    Object.assign(tripsOf(db)[tripId]!, days)
    return tripId
  }
  const [ahead, over] = [await invitedTo({}), await invitedTo({ startDate: '2020-01-01', endDate: '2020-01-05' })]
  expect((await callSocial(maya, 'POST', `circles-members/leave/${sampleCircles.wanderers}`)).status).toBe(200)
  const left = (await call(maya, 'getTrips')).data.map(trip => trip.id)
  expect([left.includes(ahead), left.includes(over)]).toEqual([false, true])
})

test('new members of a circle aren’t invited once the planner has left it', async () => {
  // Here the traveller is the planner of the trip, and leaves the linked circle. Omar joins only
  // afterwards, so the number of guests must stay as it was.
  const tripId = await createTrip(traveller)
  await call(traveller, 'updateTrips', { id: tripId, circleId: sampleCircles.wanderers })
  await call(traveller, 'inviteToTrip', tripId)
  const before = (await call(traveller, 'getTripsTravellers', tripId)).data.length
  await callSocial(traveller, 'POST', `circles-members/leave/${sampleCircles.wanderers}`)
  circlesOf(db)[sampleCircles.wanderers]!.Members.push({ Id: 'new', UserId: omar.userId, Role: 'MEMBER', JoinedAt: '' })
  expect((await call(traveller, 'getTripsTravellers', tripId)).data).toHaveLength(before)
})

test('travellers from a deleted circle can be removed from the trip', async () => {
  const tripId = sampleTrips.charleston
  const guests = async () => (await call(planner, 'getTripsTravellers', tripId)).data
  // Read while the circle still exists, because its id has to remain usable after the circle is
  // gone.
  const [first] = await guests()
  await callSocial(planner, 'DELETE', `circles/${sampleCircles.wanderers}`)
  // Uses the traveller's own `Id`, whereas the guest invited by e-mail was removed by
  // `TripInviteId`.
  await call(planner, 'deleteTripTraveller', { tripId, ids: [first!.travellerInfo.Id!] })
  expect((await guests()).map(one => one.profile.name)).not.toContain(first!.profile.name)
})

test('absent fields of an update stay, and null clears', async () => {
  const find = async (): Promise<Trip> => (await call(planner, 'getTrips')).data.find(trip => trip.id === id)!
  const before = await find()
  // Settings are merged as well: `ChildrenCount` becomes 2 and the other settings stay, while the
  // two nulls clear their fields.
  await call(planner, 'updateTrips', { id, endDate: null, themeId: null, setting: { ChildrenCount: 2 } })
  expect(await find()).toEqual({
    ...before,
    endDate: null,
    themeId: null,
    setting: { ...before.setting, ChildrenCount: 2 },
  })
  expect((await call(planner, 'updateTrips', { id, endDate: '2020-01-01 00:00:00' })).refused).toBe(400)
  // The planner is going by default.
  const newId = await createTrip(planner)
  await call(planner, 'updateTripSetting', { id: newId, dto: { BudgetType: 2 } })
  const trips: Trip[] = (await call(planner, 'getTrips')).data
  expect(trips.find(trip => trip.id === newId)?.setting).toEqual({ IsOwnerGoing: true, BudgetType: 2 })
  // Linking a foreign circle would reveal its name and members.
  circlesOf(db).foreign = {
    Id: 'foreign',
    Name: 'Others',
    ImageUrl: '',
    CreatedBy: omar.userId,
    Code: '',
    Members: [],
  }
  // The name is sent along to show that an update is taken as a whole or not at all: the refused
  // circle keeps the name from changing too.
  const foreign = await call(planner, 'updateTrips', { id, circleId: 'foreign', name: 'Not taken' })
  expect(foreign.refused).toBe(403)
  expect((await find()).name).toBe(before.name)
})

test('texts that all travellers see must be texts', async () => {
  // An object disguised as a string, to get past the compiler and reach the checks of the service.
  const notText = {} as string
  const entityInfo = { ...stay.entityJson, CityName: notText }
  // Running these at once is possible because they all use the planner's token. Each puts the
  // object at a different place: the location's name, one of its address components, a wish and a
  // plan item.
  const refusals = await Promise.all([
    call(planner, 'updateTrips', { id, location: { name: notText } }),
    call(planner, 'updateTrips', { id, location: { address_components: [{ ...component, long_name: notText }] } }),
    call(planner, 'createTripList', { ...stay, entityJson: entityInfo }),
    call(planner, 'createTripPlan', {
      tripId: id,
      body: { entityId: '7', availability: true, entityType: 'stays', entityInfo },
    }),
  ])
  expect(refusals.map(({ refused }) => refused)).toEqual([400, 400, 400, 400])
})

test.each([
  ['stays', 'PropertyCategory'],
  ['flight', 'airportName'],
  ['activity', 'startDate'],
  ['car', 'Doors'],
] as const)('one broken offer (%s: %s) is not taken, and hides no other that is there', async (entityType, part) => {
  const item = Object.values(planOf(db)).find(one => one.tripId === id && one.entityType === entityType)!
  // Replaces the named part wherever it occurs in a copy of a valid offer, at any depth, so that
  // the rest of the offer stays intact.
  const entityInfo = JSON.parse(JSON.stringify(item.entityInfo), (name, value) => (name === part ? [{}] : value))
  const body = { entityId: '7', availability: true, entityType, entityInfo } as const
  expect((await call(planner, 'createTripPlan', { tripId: id, body })).refused).toBe(400)

  const shown = async () => (await call(traveller, 'getTripPlanner', id)).data.map(({ Id }) => Id)
  const before = await shown()
  // Puts the broken offer into the store past the check that has just refused it. Reading the plan
  // must then leave out this one item and still show the others in their order.
  item.entityInfo = entityInfo
  expect(await shown()).toEqual(before.filter(one => one !== item.id))
})

test('a saved offer keeps no external images', async () => {
  const image = (url: string) => ({ variants: [{ url }] })
  const ours = 'http://localhost:4000/photos/public/samples/leisure-01.webp'
  // Another host, an address without a scheme, an own picture with a query string, and inline
  // data. None of them may be kept.
  const foreign = ['https://example.com/a.jpg', '//example.com/a.jpg', `${ours}?by=me`, 'data:image/png;base64,AA']
  const entityInfo = { ...activity.entityInfo, images: [ours, ...foreign].map(image) }
  await call(planner, 'createTripPlan', { tripId: id, body: { ...activity, entityId: 'P8', entityInfo } })
  // Looks at the stored item and not at a reply, since the rule is about what is saved. Rejected
  // images keep their place with an empty address, so five go in and five come out.
  const saved = Object.values(planOf(db)).find(item => item.entityId === 'P8')
  expect(saved?.entityInfo).toMatchObject({ images: ['public/samples/leisure-01.webp', '', '', '', ''].map(image) })
})

// Days count from today. The same dates give "Planning" without a booking and "Upcoming" with one.
// A trip that ends today, from -4 to 0, is still "Active", and one without dates is in "Planning".
test.each([
  ['Planning', 10, 14, false],
  ['Upcoming', 10, 14, true],
  ['Active', -1, 3, false],
  ['Active', -4, 0, true],
  ['Past', -9, -3, true],
  ['Planning', undefined, undefined, false],
])('a trip is %s from day %s to %s, booked: %s', async (status, first, last, isBooked) => {
  // Adds whole days in milliseconds and keeps the first ten characters of the ISO text, which is
  // the date in UTC.
  const day = (offset?: number) =>
    offset === undefined ? null : new Date(Date.now() + offset * 86_400_000).toISOString().slice(0, 10)
  // The booked cases use the Tulum trip and the others the reunion, so the bookings come from the
  // seeded data and only the dates are set here.
  const tripId = isBooked ? id : sampleTrips.reunion
  Object.assign(tripsOf(db)[tripId]!, { startDate: day(first), endDate: day(last) })
  expect((await call(planner, 'getTrips')).data.find(trip => trip.id === tripId)!.status).toBe(status)
})
