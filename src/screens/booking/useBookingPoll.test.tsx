import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { showAlert } from '@/platform/alert'
import { bookingApi } from '@/services/api/bookingApi'
import { RestApiUtils } from '@/services/api/RestApiUtils'
import { store } from '@/services/store/store'

import { useBookingPoll } from './useBookingPoll'

jest.mock('@/platform/alert')

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

const hotel = { BookingEntityInfo: { DisplayName: 'Sea Hotel' }, BookingRequest: {} }
const booking = { BookingId: 'paid', BookingType: 'HOTEL', BookingStatus: 'PENDING', ...hotel }
const answers: Record<string, () => Response> = {
  pending: () => Response.json({ booking }),
  confirmed: () => Response.json({ booking: { ...booking, BookingStatus: 'CONFIRMED' } }),
  failed: () => Response.json({ booking: { ...booking, BookingStatus: 'FAILED' } }),
  silence: () => Response.json({}, { status: 500 }),
  refusal: () => Response.json({}, { status: 403 }),
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(RestApiUtils, 'getAuthorizationHeader').mockResolvedValue({ Authorization: 'Bearer token' })
  jest.mocked(showAlert).mockClear()
})

test.each([
  ['a tunnel', ['pending', 'silence', 'silence', 'confirmed'], 0],
  ['a long silence', ['pending', ...Array<string>(30).fill('silence')], 1],
  ['a refusal', ['pending', 'refusal'], 1],
  ['what had failed before the page opened', ['confirmed'], 0],
])('a paid booking is followed through %s', async (_way, given, alerts) => {
  const coming = ['refusal', ...given]
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answers[coming.shift()!]!())
  await store.dispatch(bookingApi.endpoints.getFullBooking.initiate('paid', { subscribe: false }))
  const { result, unmount } = renderHook(() => useBookingPoll('paid'), { wrapper })
  for (const _ of given) await act(async () => void (await jest.advanceTimersByTimeAsync(3000)))
  expect(showAlert).toHaveBeenCalledTimes(alerts)
  expect(result.current.isBookingConfirmed).toBe(given.includes('confirmed'))
  unmount()
  store.dispatch(bookingApi.util.resetApiState())
  await jest.advanceTimersByTimeAsync(100)
})

test.each([
  ['refuses it', 'failed', ['Sea Hotel is not booked.']],
  ['confirms it', 'confirmed', []],
])('whoever has left a paid booking hears of it only if the travel company %s', async (_how, end, told) => {
  const coming = ['pending', 'pending', end]
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answers[coming.shift()!]!())
  const { unmount } = renderHook(() => useBookingPoll('paid'), { wrapper })
  await act(async () => void (await jest.advanceTimersByTimeAsync(1000)))
  unmount()
  await jest.advanceTimersByTimeAsync(5000)
  expect(jest.mocked(showAlert).mock.calls.map(([, text]) => text)).toEqual(told)
  store.dispatch(bookingApi.util.resetApiState())
})
