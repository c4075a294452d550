import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { tripsApi } from '@/services/api/tripsApi'
import type { TripTraveller } from '@/services/records/trips'
import { store } from '@/services/store/store'
import { setSelectedTrip } from '@/services/store/tripsSlice'

import { useOptimisticTravellers, useOptimisticTrip } from './useOptimisticTrip'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

const { updateTrips, updateTripSetting, updateTripTraveller } = tripsApi.endpoints

// The request timeout would outlast the tests.
jest.useFakeTimers()

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

const realFetch = globalThis.fetch
afterEach(() => {
  globalThis.fetch = realFetch
})

test('a form that opens while changes are saved starts from them, and from what was stored when one fails', async () => {
  const answers: ((answer: Response) => void)[] = []
  globalThis.fetch = (() => new Promise(resolve => answers.push(resolve))) as typeof fetch
  const settle = () => act(() => jest.advanceTimersByTimeAsync(100))
  store.dispatch(setSelectedTrip({ id: 't1', name: 'Lisbon', setting: { AdultsCount: 2, IsOwnerGoing: true } }))
  const { result } = renderHook(useOptimisticTrip, { wrapper })

  void store.dispatch(updateTrips.initiate({ id: 't1', name: 'Porto' }))
  void store.dispatch(updateTripSetting.initiate({ id: 't1', dto: { IsOwnerGoing: false } }))
  void store.dispatch(updateTrips.initiate({ id: 't2', name: 'Rome' }))
  await settle()
  const setting = { AdultsCount: 2, IsOwnerGoing: false }
  expect(result.current).toEqual({ id: 't1', name: 'Porto', setting })
  answers[0]!(Response.json({}, { status: 400 }))
  await settle()
  expect(result.current).toEqual({ id: 't1', name: 'Lisbon', setting })
})

test("a traveller's pending answers apply to their own trip only", () => {
  globalThis.fetch = (() => new Promise(() => undefined)) as typeof fetch
  const traveller = { travellerInfo: { TravellerUserId: 'u1', AdultsCount: null } } as TripTraveller
  void store.dispatch(updateTripTraveller.initiate({ tripId: 't1', userId: 'u1', body: { AdultsCount: 4 } }))
  const countIn = (tripId: string) =>
    renderHook(() => useOptimisticTravellers(tripId, [traveller]), { wrapper }).result.current?.[0]?.travellerInfo
      .AdultsCount
  expect([countIn('t1'), countIn('t2')]).toEqual([4, null])
})
