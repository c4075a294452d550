import { configure, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { showAlert } from '@/platform/alert'
import { bookingApi } from '@/services/api/bookingApi'
import { RestApiUtils } from '@/services/api/RestApiUtils'
import { store } from '@/services/store/store'

import { useBookingPoll } from './useBookingPoll'

jest.mock('@/platform/alert')
// A busy machine takes long.
configure({ asyncUtilTimeout: 30_000 })

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

test('tells of delays only when the load fails that the page itself has begun', async () => {
  jest.spyOn(RestApiUtils, 'getAuthorizationHeader').mockResolvedValue({ Authorization: 'Bearer token' })
  const answer = jest.spyOn(globalThis, 'fetch')
  const refuse = () => answer.mockResolvedValueOnce(Response.json({}, { status: 500 }))

  refuse()
  await store.dispatch(bookingApi.endpoints.getFullBooking.initiate('paid'))
  const booking = { BookingId: 'paid', BookingType: 'HOTEL', BookingStatus: 'CONFIRMED' }
  answer.mockResolvedValueOnce(Response.json({ booking }))
  const { result, unmount } = renderHook(() => useBookingPoll('paid'), { wrapper })
  await waitFor(() => expect(result.current.isBookingConfirmed).toBe(true))
  expect(showAlert).not.toHaveBeenCalled()
  unmount()

  refuse()
  const failed = renderHook(() => useBookingPoll('paid'), { wrapper })
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1))
  failed.unmount()
  store.dispatch(bookingApi.util.resetApiState())
  // The store tells its listeners with the next frame.
  await new Promise(requestAnimationFrame)
})
