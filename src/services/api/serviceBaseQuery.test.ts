import { configureStore } from '@reduxjs/toolkit'
import { createApi } from '@reduxjs/toolkit/query/react'

import { emitRefreshSignal } from '@/platform/refreshSignal'
import { notifySignedOut } from '@/platform/session'
import { REQUEST_TIMEOUT_MS } from '@/platform/withTimeout'
import { failureText } from '@/services/utils/failure'

import { path, serviceBaseQuery } from './serviceBaseQuery'

const mockIdToken = jest.fn(async () => 'token')
jest.mock('@/platform/identity', () => ({ idToken: () => mockIdToken(), renewSession: async () => true }))

const api = createApi({
  baseQuery: serviceBaseQuery('https://service.example/v1', { keepsChanges: true }),
  endpoints: build => ({
    getTrips: build.query<string[], void>({ query: () => '/trips' }),
    pay: build.mutation<unknown, void>({ query: () => ({ url: '/pay', method: 'POST' }) }),
  }),
})
const openStore = () =>
  configureStore({
    reducer: { api: api.reducer },
    middleware: defaults => defaults().concat(api.middleware),
    enhancers: defaults => defaults({ autoBatch: false }),
  })

const reply = (status: number, body: string) => async () => new Response(body, { status })
const untilAborted = (request: Request) =>
  new Promise<Response>((_, refuse) => request.signal.addEventListener('abort', () => refuse(request.signal.reason)))

const answerWith = (answer: (request: Request) => Promise<Response>) => {
  globalThis.fetch = jest.fn(answer) as unknown as typeof fetch
}

const refused = (body: string) => () => answerWith(reply(400, body))

const realFetch = globalThis.fetch
afterEach(() => {
  globalThis.fetch = realFetch
  jest.useRealTimers()
})

const OWN = 'Failed to create trip'

test.each<[string, failing: () => void, words: string]>([
  ['a dropped connection', () => answerWith(() => Promise.reject(new TypeError('Network request failed'))), OWN],
  ['a refusal with a message', refused('{"message":"Only the planner may do this."}'), 'Only the planner may do this.'],
  ['a refusal with an inner message', refused('{"error":{"message":"Closed."}}'), 'Closed.'],
  ['a refusal with several messages', refused('{"error":{"message":["Too long.","Not a name."]}}'), 'Too long.'],
  ['a refusal without words', refused('{"error":"Bad Request"}'), OWN],
  ['an error page', refused('<html>Bad gateway</html>'), OWN],
  ['a success that is not JSON', () => answerWith(reply(200, '<html>Log in to the Wi-Fi</html>')), OWN],
  ['no answer in time', () => answerWith(untilAborted), OWN],
  [
    'a session that can’t be renewed',
    () => mockIdToken.mockRejectedValueOnce(new Error('A network error has occurred.')),
    OWN,
  ],
  ['a session whose renewal never ends', () => mockIdToken.mockReturnValueOnce(new Promise(() => undefined)), OWN],
])('%s leaves the right words and what was there, and can be repeated', async (_, failing, words) => {
  const store = openStore()
  const ask = () => store.dispatch(api.endpoints.getTrips.initiate(undefined, { forceRefetch: true }))
  answerWith(reply(200, '["Lisbon"]'))
  await ask()

  jest.useFakeTimers()
  failing()
  const asked = ask()
  await jest.advanceTimersByTimeAsync(REQUEST_TIMEOUT_MS)
  const failed = await asked
  jest.useRealTimers()
  expect(failureText(failed.error, OWN)).toBe(words)
  const message = words === OWN ? undefined : words
  expect(failed.error).toMatchObject({ message, data: { message, error: { message } } })
  expect(api.endpoints.getTrips.select()(store.getState()).data).toEqual(['Lisbon'])

  answerWith(reply(200, '["Lisbon","Porto"]'))
  expect((await ask()).data).toEqual(['Lisbon', 'Porto'])
})

test('a call whose token was refused is sent again with a new one, but never for the next person', async () => {
  const store = openStore()
  const ask = () => store.dispatch(api.endpoints.getTrips.initiate(undefined, { forceRefetch: true }))
  const statuses = [401, 200]
  answerWith(async () => new Response('["Lisbon"]', { status: statuses.shift() }))
  expect((await ask()).data).toEqual(['Lisbon'])

  answerWith(async () => {
    notifySignedOut()
    return new Response('{}', { status: 401 })
  })
  expect((await ask()).isError).toBe(true)
  expect(fetch).toHaveBeenCalledTimes(1)
})

const overtaken: [name: string, first: () => Promise<Response>][] = [
  ['a response that was on its way during a push', reply(200, '["Lisbon"]')],
  ['a connection that was lost before the return to the app', () => Promise.reject(new TypeError('Failed to fetch'))],
]

const refreshDuring = (first: () => Promise<Response>) => {
  const responses = [first, reply(200, '["Lisbon","Porto"]')]
  answerWith(async () => {
    if (responses.length === 2) emitRefreshSignal()
    return responses.shift()!()
  })
}

test.each(overtaken)('%s is replaced by a newer response', async (_, first) => {
  refreshDuring(first)
  const { data } = await openStore().dispatch(api.endpoints.getTrips.initiate())
  expect(data).toEqual(['Lisbon', 'Porto'])
})

test.each(overtaken)('%s repeats no payment', async (_, first) => {
  refreshDuring(first)
  await openStore().dispatch(api.endpoints.pay.initiate())
  expect(fetch).toHaveBeenCalledTimes(1)
})

test('an inserted value can open no other address', () => {
  expect(path`/trips/${'a/../b?x=1#y%'}/votes`).toBe('/trips/a%2F..%2Fb%3Fx%3D1%23y%25/votes')
  expect(path`/locations?q=${'New York, NY & more'}`).toBe('/locations?q=New%20York,%20NY%20%26%20more')
  expect(() => path`/trips/${'..'}`).toThrow()
})
