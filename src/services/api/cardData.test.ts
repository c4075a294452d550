import { inspect } from 'node:util'

import { configureStore, type Middleware } from '@reduxjs/toolkit'

import type { PaymentRequest } from '@/services/records/bookings'

import { bookingApi } from './bookingApi'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

const number = '4111111111111111'
const body = () => ({ paymentMethod: { type: 'scheme', number, cvc: '737' } }) as unknown as PaymentRequest

test.each([
  ['a payment', async () => new Response('{"resultCode":"Authorised"}')],
  ['a refused payment', async () => new Response('{"message":"Already paid."}', { status: 409 })],
  ['a lost payment', () => Promise.reject(new TypeError('Network request failed'))],
])('%s leaves the card in no action and not in the state', async (_, answer) => {
  const fetched = jest.spyOn(globalThis, 'fetch').mockImplementation(answer)
  const seen: { meta?: { baseQueryMeta?: unknown } }[] = []
  const listen: Middleware = () => next => action => {
    seen.push(action as (typeof seen)[number])
    return next(action)
  }
  const store = configureStore({
    reducer: { [bookingApi.reducerPath]: bookingApi.reducer },
    middleware: defaults => defaults().concat(bookingApi.middleware, listen),
    enhancers: defaults => defaults({ autoBatch: false }),
  })
  await store.dispatch(bookingApi.endpoints.postPayment.initiate({ bookingId: '1', body }))

  expect(await (fetched.mock.lastCall![0] as Request).text()).toContain(number)
  // `meta` would hold the request, whose body is kept as text on phones.
  expect(seen.filter(({ meta }) => meta?.baseQueryMeta)).toEqual([])
  expect(inspect([seen, store.getState()], { depth: 30, showHidden: true })).not.toContain(number)
})
