import { configureStore } from '@reduxjs/toolkit'

import type { TripVote } from '@/services/records/trips'

import { tripsApi } from './tripsApi'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

// The timeout would outlast the tests.
jest.useFakeTimers()

const { createTripVote, deleteTripPlan, getTripList, getTrips, getUserVotes, notifyGroupPlanReady } = tripsApi.endpoints

const realFetch = globalThis.fetch
afterEach(() => {
  globalThis.fetch = realFetch
})

const openStore = () =>
  configureStore({
    reducer: { [tripsApi.reducerPath]: tripsApi.reducer },
    middleware: defaults => defaults().concat(tripsApi.middleware),
    enhancers: defaults => defaults({ autoBatch: false }),
  })

const LOST = new TypeError('Network request failed')

/** Mocks the responses of one URL in order; the last one repeats. */
const answerWith = (answers: Record<string, unknown[]>) => {
  const asked: string[] = []
  globalThis.fetch = (async ({ method, url }: Request) => {
    const call = `${method} ${new URL(url, 'http://localhost').pathname.replace(/.*\/v1/, '')}`
    asked.push(call)
    const list = answers[call] ?? [new Response('{}', { status: 404 })]
    const answer = list.length > 1 ? list.shift() : list[0]
    if (answer === LOST) throw LOST
    return answer instanceof Response ? answer : Response.json(answer)
  }) as typeof fetch
  return asked
}

const vote = (side: 'LIKE' | 'DISLIKE'): TripVote => ({
  tripListId: 'w1',
  voteType: { voteType: side, reactions: [side === 'LIKE' ? { name: 'LOVE', value: 2 } : { name: 'SAD', value: 7 }] },
})

test('a changed vote counts at once, beside what others have voted, also when nothing can be loaded again', async () => {
  const store = openStore()
  const counts = (totalLikes: number, totalDislikes: number) => ({
    TripListId: 'w1',
    VoteCounts: { totalLikes, totalDislikes },
  })
  answerWith({
    'GET /trips/tripList/t1': [[counts(3, 1)], LOST],
    'GET /trips/t1/user/votes': [[{ ...vote('LIKE'), userId: 'me' }], LOST],
    'POST /trips/t1/vote': [LOST, null],
  })
  await store.dispatch(getTripList.initiate('t1'))
  await store.dispatch(getUserVotes.initiate('t1'))

  const result = await store.dispatch(createTripVote.initiate({ tripId: 't1', body: vote('DISLIKE') }))
  expect(result).not.toHaveProperty('error')
  await jest.advanceTimersByTimeAsync(0)
  expect(getTripList.select('t1')(store.getState()).data).toMatchObject([counts(2, 2)])
  expect(getUserVotes.select('t1')(store.getState()).data).toEqual([{ ...vote('DISLIKE'), userId: 'me' }])
})

test('what is gone from the plan counts as removed, and a refusal as a failure', async () => {
  const store = openStore()
  answerWith({
    'DELETE /trips/p1/planner': [LOST, new Response('{}', { status: 404 })],
    'DELETE /trips/p2/planner': [new Response('{}', { status: 403 })],
  })
  expect(await store.dispatch(deleteTripPlan.initiate('p1'))).not.toHaveProperty('error')
  expect(await store.dispatch(deleteTripPlan.initiate('p2'))).toHaveProperty('error.status', 403)
})

test.each([
  ['has arrived', '2031-05-02T10:00:00Z', { data: { LastGroupPlanReadySentOn: '2031-05-02T10:00:00Z' } }],
  ['is lost too', '2031-01-01T10:00:00Z', { error: expect.anything() }],
])(
  'the group is told once that the plan is ready; when the answer is lost and the notice %s',
  async (_, now, outcome) => {
    const trip = (lastGroupPlanReadySentOn: string) => [{ id: 't1', name: 'Rome', lastGroupPlanReadySentOn }]
    const asked = answerWith({
      'GET /trips': [trip('2031-01-01T10:00:00Z'), trip(now)],
      'POST /trips/t1/notify-group-plan-ready': [LOST],
    })
    const store = openStore()
    await store.dispatch(getTrips.initiate())
    expect(await store.dispatch(notifyGroupPlanReady.initiate('t1'))).toMatchObject(outcome)
    expect(asked.filter(call => call.startsWith('POST'))).toHaveLength(1)
  },
)
