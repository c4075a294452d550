import { configureStore } from '@reduxjs/toolkit'

import type { TripTraveller, TripUpdateRequest } from '@/services/records/trips'
import { setSelectedTrip, tripsSlice } from '@/services/store/tripsSlice'

import { areInvited } from './tripChanges'
import { tripsApi } from './tripsApi'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

const {
  createTripByName,
  createTripVote,
  deleteTrip,
  deleteTripPlan,
  deleteTripTraveller,
  getTripList,
  getTripPlanner,
  getTrips,
  getTripsCircles,
  getTripsThemes,
  getTripsTravellers,
  inviteToTrip,
  moveTriplistToTripPlan,
  postInviteTripMembers,
  resetVotes,
  softDeleteTriplist,
  updateTrips,
  updateTripSetting,
  updateTripTraveller,
} = tripsApi.endpoints

const openStore = () =>
  configureStore({
    reducer: { [tripsApi.reducerPath]: tripsApi.reducer, trips: tripsSlice.reducer },
    middleware: defaults => defaults().concat(tripsApi.middleware),
    enhancers: defaults => defaults({ autoBatch: false }),
  })

type Answer = unknown | Promise<unknown>

/** Mocks responses by method; an error drops the connection. */
const answerWith = (answers: Record<string, () => Answer>) => {
  globalThis.fetch = (async (request: Request) => {
    const answer = await answers[request.method]!()
    if (answer instanceof Error) throw answer
    return answer instanceof Response ? answer : Response.json(answer)
  }) as typeof fetch
}

// The timeout would outlast the tests.
jest.useFakeTimers()

const realFetch = globalThis.fetch
afterEach(() => {
  globalThis.fetch = realFetch
})

const lost = () => new TypeError('Network request failed')
const afterBreak = (answer: unknown) => {
  let isBroken = true
  return () => {
    const now = isBroken ? lost() : answer
    isBroken = false
    return now
  }
}
const named = { id: 't1', name: 'Lisbon', image: null }
const whole: TripUpdateRequest = {
  id: 't1',
  name: 'Lisbon',
  coverImage: 'trips/c1.jpg',
  startDate: '2031-05-02',
  location: { name: 'Lisbon' },
  setting: { GroupType: 2 },
}
const stored = {
  ...named,
  image: 'trips/c1.jpg',
  startDate: '2031-05-02',
  location: { name: 'Lisbon' },
  setting: { GroupType: 2 },
}

test('a stale list never reverts a change', async () => {
  const store = openStore()
  store.dispatch(setSelectedTrip(named))
  const bringList: ((trips: object[]) => void)[] = []
  answerWith({
    GET: () => new Promise(resolve => bringList.push(resolve)),
    PUT: () => null,
    DELETE: () => null,
  })
  const old = [named, { id: 't2', name: 'Rome' }]
  const first = store.dispatch(getTrips.initiate())
  await jest.advanceTimersByTimeAsync(0)
  bringList[0]!(old)
  await first
  const asked = store.dispatch(getTrips.initiate(undefined, { forceRefetch: true }))
  await store.dispatch(updateTrips.initiate(whole))
  await store.dispatch(deleteTrip.initiate('t2'))
  expect(store.getState().trips.selectedTrip).toEqual(stored)

  bringList[1]!(old)
  await jest.advanceTimersByTimeAsync(0)
  expect(getTrips.select()(store.getState()).data).toEqual([expect.objectContaining(stored)])
  bringList[2]!([stored])
  expect((await asked).data).toEqual([expect.objectContaining(stored)])
})

const vote = { tripListId: 'w1', voteType: { voteType: 'LIKE' as const, reactions: [] } }

type Change = ReturnType<typeof updateTrips.initiate>
const castVote = () => createTripVote.initiate({ tripId: 't1', body: vote })

test.each<[string, ...(() => unknown)[]]>([
  ['two names', ...Array(2).fill(() => updateTrips.initiate(named))],
  ['two settings', ...Array(2).fill(() => updateTripSetting.initiate({ id: 't1', dto: { IsOwnerGoing: true } }))],
  [
    'two answers of a traveller',
    ...Array(2).fill(() => updateTripTraveller.initiate({ tripId: 't1', body: { Id: '1', isGoing: true } })),
  ],
  ['two votes', castVote, castVote],
  ['a reset of the votes and a new vote', () => resetVotes.initiate('t1'), castVote],
  [
    'a stay that is saved to the plan and removed from the wishlist',
    () => moveTriplistToTripPlan.initiate('w1'),
    () => softDeleteTriplist.initiate('w1'),
  ],
])('changes of one trip are sent in order: %s', async (_, ...changes) => {
  const answers: ((answer: null) => void)[] = []
  const send = () => new Promise(resolve => answers.push(resolve))
  answerWith({ PUT: send, POST: send, DELETE: send, GET: () => [{ TripListId: 'w1' }] })
  const store = openStore()
  await store.dispatch(getTripList.initiate('t1'))
  const sent = changes.map(change => store.dispatch(change() as Change))
  await jest.advanceTimersByTimeAsync(0)
  expect(answers).toHaveLength(1)
  answers[0]!(null)
  await jest.advanceTimersByTimeAsync(0)
  answers[1]!(null)
  await Promise.all(sent)
})

test('a change shows while another request is slow and refetches fail', async () => {
  const store = openStore()
  const wish = (TripListId: string) => ({
    TripListId,
    EntityId: `hotel of ${TripListId}`,
    EntityInfo: {},
    VoteCounts: { totalLikes: 2, totalDislikes: 1 },
  })
  const traveller = (TripInviteId: string) => ({ profile: {}, travellerInfo: { Id: TripInviteId, TripInviteId } })
  const lists: Record<string, unknown> = {
    planner: [{ Id: 'p1', EntityId: 'hotel of w2', EntityType: 'stays', EntityInfo: {} }],
    t1: [wish('w1'), { ...wish('w2'), AddedToPlanner: true }, wish('w3')],
    trips: [
      { id: 't1', status: 'Upcoming', startDate: '2031-05-02', circleId: 'c1', planner: { plannerId: 'me' } },
      { id: 'over', status: 'Past', startDate: '2020-05-02' },
    ],
    travellers: [traveller('i1'), traveller('i2')],
    circles: [
      {
        Id: 'c1',
        Members: [
          { Id: 'm1', UserId: 'me' },
          { Id: 'm2', UserId: 'ann', Name: 'Ann' },
        ],
      },
    ],
  }
  let isOut = false
  globalThis.fetch = (async ({ method, url }: Request) => {
    const name = url.split('/').at(-1)!
    if (method !== 'GET') return Response.json(method === 'POST' ? { tripId: 'new', tripPlannerId: 'p2' } : null)
    if (name === 'themes') return new Promise(() => undefined)
    if (isOut) throw lost()
    return Response.json(lists[name])
  }) as typeof fetch
  await store.dispatch(getTripPlanner.initiate('t1'))
  await store.dispatch(getTripList.initiate('t1'))
  await store.dispatch(getTrips.initiate())
  await store.dispatch(getTripsTravellers.initiate('t1'))
  await store.dispatch(getTripsCircles.initiate())
  void store.dispatch(getTripsThemes.initiate())
  isOut = true

  await store.dispatch(moveTriplistToTripPlan.initiate('w1'))
  await store.dispatch(deleteTripPlan.initiate('p1'))
  await store.dispatch(softDeleteTriplist.initiate('w3'))
  await store.dispatch(resetVotes.initiate('t1'))
  await store.dispatch(createTripByName.initiate({ name: 'Lisbon', plannerId: 'me' }))
  await store.dispatch(deleteTripTraveller.initiate({ tripId: 't1', ids: ['i1'] }))
  const Invitees = [{ Name: 'Zed', Phone: '+15550101' }]
  await store.dispatch(postInviteTripMembers.initiate({ tripId: 't1', body: { Invitees, Message: '' } }))
  await store.dispatch(inviteToTrip.initiate('t1'))
  await jest.advanceTimersByTimeAsync(0)
  const state = store.getState()
  expect(getTripPlanner.select('t1')(state).data).toMatchObject([{ Id: 'p2', EntityId: 'hotel of w1' }])
  const VoteCounts = { totalLikes: 0, totalDislikes: 0 }
  expect(getTripList.select('t1')(state).data).toMatchObject([
    { TripListId: 'w1', AddedToPlanner: true, VoteCounts },
    { TripListId: 'w2', AddedToPlanner: false, VoteCounts },
  ])
  expect(getTrips.select()(state).data).toMatchObject([{ id: 't1' }, { id: 'new' }, { id: 'over' }])
  expect(getTripsTravellers.select('t1')(state).data).toMatchObject([
    { travellerInfo: { TripInviteId: 'i2' } },
    { profile: { name: 'Zed' }, travellerInfo: { IsGoing: null } },
    { profile: { name: 'Ann', userId: 'ann' }, isFromCircle: true },
  ])
  // The second request was sent at once.
  expect(getTripPlanner.select('t1')(state).isError).toBe(true)
})

test.each<[string, () => Answer, () => Answer, boolean]>([
  ['a change that arrived', lost, () => [{ ...stored, image: 'public/trips/c1.jpg' }], true],
  ['a change that arrived before the connection broke for a moment', lost, afterBreak([stored]), true],
  ['a change that got lost', lost, () => [named], false],
  ['a change whose outcome stays unknown', lost, lost, false],
  ['a refusal', () => Response.json({ message: 'No.' }, { status: 403 }), () => [stored], false],
])('after a lost response, the stored trip decides: %s', async (_, PUT, GET, isDone) => {
  answerWith({ PUT, GET })
  // The calendar returns dates with a time.
  const sent = openStore().dispatch(updateTrips.initiate({ ...whole, startDate: '2031-05-02 00:00:00' }))
  await jest.advanceTimersByTimeAsync(5000)
  const { error } = await sent
  expect(error === undefined).toBe(isDone)
})

test('deleting a missing trip succeeds', async () => {
  const gone = () => Response.json({ message: 'This trip no longer exists.' }, { status: 404 })
  for (const DELETE of [lost, gone]) {
    answerWith({ DELETE, GET: () => [named] })
    expect((await openStore().dispatch(deleteTrip.initiate('t2'))).error).toBeUndefined()
    expect((await openStore().dispatch(deleteTrip.initiate('t1'))).error).toBeDefined()
  }
})

test('a move into the plan is never sent twice after a lost response, and only a new item proves it', async () => {
  const saved = { TripListId: 'w1', Id: 'p1', EntityId: 'h1', EntityType: 'stays', EntityInfo: {} }
  const forOtherDates = { ...saved, Id: 'p0' }
  for (const { planned, moved } of [
    { planned: [forOtherDates, saved], moved: { Id: 'p1' } },
    { planned: [forOtherDates, { ...saved, EntityId: 'h2' }], moved: undefined },
    { planned: [forOtherDates], moved: undefined },
  ]) {
    const POST = jest.fn(lost)
    answerWith({ POST, GET: () => [forOtherDates] })
    const store = openStore()
    await store.dispatch(getTripList.initiate('t1'))
    await store.dispatch(getTripPlanner.initiate('t1'))
    answerWith({ POST, GET: () => planned })
    const { data } = await store.dispatch(moveTriplistToTripPlan.initiate('w1'))
    expect(data).toEqual(moved)
    expect(POST).toHaveBeenCalledTimes(1)
  }
})

test('a traveller’s answer is looked for in their own record', async () => {
  const traveller = (Id: string, IsGoing: boolean) => ({ travellerInfo: { Id, IsGoing, AdultsCount: 1 } })
  answerWith({ PUT: lost, GET: () => [traveller('1', false), traveller('2', true)] })
  const answer = (Id: string) =>
    openStore().dispatch(updateTripTraveller.initiate({ tripId: 't1', body: { Id, isGoing: true } }))
  expect((await answer('2')).error).toBeUndefined()
  expect((await answer('1')).error).toBeDefined()
})

test.each([
  [{ UserId: 'u1' }, true],
  [{ Email: 'Ann@Example.com' }, true],
  [{ Phone: '+1(555)0101' }, true],
  [{ Email: 'zed@example.com' }, false],
  // A name alone doesn't identify a traveller, so the invitation is sent again.
  [{}, false],
])('knows whether a contact with %j is among the travellers', (address, expected) => {
  const travellerInfo = { TravellerUserId: 'u1', Email: 'ann@example.com', Phone: '+15550101' }
  const travellers = [{ travellerInfo }] as TripTraveller[]
  expect(areInvited(travellers, [{ Name: 'Ann', Phone: '', ...address }])).toBe(expected)
})
