import { configureStore, type Middleware, type Reducer, type UnknownAction } from '@reduxjs/toolkit'

import { caches } from './caches'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

type Endpoint = { useQuery?: unknown; initiate: (sent: unknown) => UnknownAction }
type Cache = { reducerPath: string; reducer: Reducer; middleware: Middleware; endpoints: Record<string, Endpoint> }

const all = caches as unknown as Cache[]

/** No screen reads these responses, or an empty one counts as zeros. */
const UNREAD = [
  ...['getBooking', 'getBookingCancelPolicy', 'getPaymentMethods', 'getRedbook', 'getTermsAndConditions'],
  ...['getVoteTypeById', 'getTripsSummary', 'getTripsVotesSummary', 'getTripsPurchasesSummary'],
]

/** Mutations whose response is used. */
const ANSWERED = [
  ...['searchFlights', 'revalidateFlights', 'searchCars', 'refreshCars', 'getDestinations', 'getDestinationsV2'],
  ...['getProducts', 'getProductAvailability', 'getAvailabilitySchedules', 'createTripByName'],
]

/** These fail without a record. */
const NEEDS_RECORD = ['createTripByName', 'getFullBooking', 'getProduct', 'getCarDetails']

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

test.each(endpoints)(
  '%s takes an absent response as empty and a wrong one as a failure',
  async (name, { initiate }) => {
    for (const response of ['', 'null', '"Not now."', '7']) {
      globalThis.fetch = jest.fn(async () => new Response(response))
      const { error } = (await store.dispatch(initiate(response))) as { error?: { status: string } }
      const isAbsent = !response || response === 'null'
      expect(error?.status).toBe(isAbsent && !NEEDS_RECORD.includes(name) ? undefined : 'PARSING_ERROR')
    }
  },
)
