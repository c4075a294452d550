import { configureStore, type Middleware, type Reducer, type UnknownAction } from '@reduxjs/toolkit'

import { caches } from './caches'

jest.mock('@aws-amplify/api-rest', () => ({}))
jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

type Endpoint = { useQuery?: unknown; initiate: (sent: unknown) => UnknownAction }
type Cache = { reducerPath: string; reducer: Reducer; middleware: Middleware; endpoints: Record<string, Endpoint> }

const all = caches as unknown as Cache[]

/** Nobody reads their answers, or an empty one counts as zeros. */
const UNREAD = [
  ...['getBooking', 'getBookingCancelPolicy', 'getPaymentMethods', 'getRedbook', 'getTermsAndConditions'],
  ...['getVoteTypeById', 'getTripsSummary', 'getTripsVotesSummary', 'getTripsPurchasesSummary'],
]

/** Changes whose answers screens go on with. */
const ANSWERED = [
  ...['searchFlights', 'revalidateFlights', 'searchCars', 'refreshCars', 'getDestinations', 'getDestinationsV2'],
  ...['getProducts', 'getProductAvailability', 'getAvailabilitySchedules', 'createTripByName'],
]

const endpoints = all
  .flatMap(({ endpoints: own }) => Object.entries(own))
  .filter(([name, { useQuery }]) => (useQuery ? !UNREAD.includes(name) : ANSWERED.includes(name)))

const store = configureStore({
  reducer: Object.fromEntries(all.map(({ reducerPath, reducer }) => [reducerPath, reducer])),
  middleware: defaults => defaults().concat(all.map(({ middleware }) => middleware)),
  enhancers: defaults => defaults({ autoBatch: false }),
})

const realFetch = globalThis.fetch
afterEach(() => {
  globalThis.fetch = realFetch
})

test.each(endpoints)('%s takes nothing, and nothing else than it asked for, as a failure', async (_, { initiate }) => {
  for (const answer of ['null', '"Not now."', '7']) {
    globalThis.fetch = jest.fn(async () => new Response(answer))
    const { data, error } = (await store.dispatch(initiate('x'))) as { data?: unknown; error?: unknown }
    expect({ data, error }).toMatchObject({ data: undefined, error: { status: 'PARSING_ERROR' } })
  }
})
