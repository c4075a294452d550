import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { showAlert } from '@/platform/alert'
import { emitRefreshSignal } from '@/platform/refreshSignal'
import { bookingApi } from '@/services/api/bookingApi'
import { AuthContext } from '@/services/contexts/AuthContext'
import { store } from '@/services/store/store'

import { useBookingPoll } from './useBookingPoll'

jest.mock('@/platform/alert')
jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

const auth = { auth: { user: { userId: 'Ana' } }, updateAuth: () => undefined }

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <AuthContext value={auth as never}>{children}</AuthContext>
  </Provider>
)

const hotel = { BookingEntityInfo: { DisplayName: 'Sea Hotel' }, BookingRequest: {} }
const booking = { BookingId: 'paid', BookingType: 'HOTEL', BookingStatus: 'PENDING', ...hotel }
const responses: Record<string, () => Response> = {
  pending: () => Response.json({ booking }),
  processing: () => Response.json({ booking: { ...booking, BookingStatus: 'PROCESSING' } }),
  empty: () => Response.json({}),
  confirmed: () => Response.json({ booking: { ...booking, BookingStatus: 'CONFIRMED' } }),
  offline: () => {
    throw new TypeError('Network request failed')
  },
  canceled: () => Response.json({ booking: { ...booking, BookingStatus: 'CANCELLED' } }),
  'server error': () => Response.json({}, { status: 500 }),
  refusal: () => Response.json({}, { status: 403 }),
  'error page': () => new Response('<html>Forbidden</html>', { status: 403 }),
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.mocked(showAlert).mockClear()
})

afterEach(async () => {
  store.dispatch(bookingApi.util.resetApiState())
  await jest.advanceTimersByTimeAsync(100)
})

/** Re-renders every second. */
const pass = async (seconds: number) => {
  for (let second = 0; second < seconds; second += 1)
    await act(async () => void (await jest.advanceTimersByTimeAsync(1000)))
}

test.each([
  { given: ['processing', 'empty', 'confirmed'], requests: 3, alerts: 0 },
  { given: ['confirmed', 'confirmed'], requests: 2, alerts: 0 },
  { given: ['pending', 'offline', 'offline', 'confirmed'], requests: 4, alerts: 0 },
  { given: ['pending', ...Array<string>(10).fill('offline')], requests: 5, alerts: 1 },
  { given: ['pending', 'server error', 'confirmed'], requests: 3, alerts: 0 },
  { given: ['pending', ...Array<string>(10).fill('server error')], requests: 5, alerts: 1 },
  { given: ['refusal'], requests: 1, alerts: 1 },
  { given: ['pending', ...Array<string>(10).fill('error page')], requests: 5, alerts: 1 },
  { given: ['pending'], requests: 1, alerts: 0, fromTrip: true },
  { given: ['offline', 'confirmed'], requests: 2, alerts: 0, fromTrip: true },
  { given: ['empty'], requests: 1, alerts: 1, fromTrip: true },
])('polls through $given', async ({ given, requests, alerts, fromTrip = false }) => {
  const coming = ['refusal', ...given]
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => responses[coming.shift()!]!())
  // The page ignores an error that is already in the cache.
  await store.dispatch(bookingApi.endpoints.getFullBooking.initiate('paid', { subscribe: false }))
  fetch.mockClear()
  const { result } = renderHook(() => useBookingPoll('paid', fromTrip), { wrapper })
  await pass(30)
  expect(fetch).toHaveBeenCalledTimes(requests)
  expect(showAlert).toHaveBeenCalledTimes(alerts)
  expect(result.current.isBookingConfirmed).toBe(given.includes('confirmed'))
})

test('an open booking of a trip stays readable without a connection, and shows that it was cancelled', async () => {
  const coming = ['pending', ...Array<string>(7).fill('offline'), 'confirmed', 'canceled']
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => responses[coming.shift() ?? 'offline']!())
  const { result } = renderHook(() => useBookingPoll('paid', true), { wrapper })
  for (const isCancelled of [false, false, false, true, true]) {
    await pass(15)
    expect(result.current.isBookingCancelled).toBe(isCancelled)
    act(emitRefreshSignal)
  }
  expect(showAlert).not.toHaveBeenCalled()
})

test('a confirmed booking that is in progress again is polled until it is cancelled', async () => {
  const coming = ['confirmed', 'confirmed', 'processing', 'processing']
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => responses[coming.shift() ?? 'canceled']!())
  const { result } = renderHook(() => useBookingPoll('paid'), { wrapper })
  await pass(10)
  expect(result.current.isBookingConfirmed).toBe(true)
  act(emitRefreshSignal)
  await pass(10)
  expect(result.current.isBookingCancelled).toBe(true)
})
