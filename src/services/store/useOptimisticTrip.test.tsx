import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { tripsApi } from '@/services/api/tripsApi'
import { store } from '@/services/store/store'
import { setSelectedTrip } from '@/services/store/tripsSlice'

import { useOptimisticTrip } from './useOptimisticTrip'

jest.mock('@aws-amplify/api-rest', () => ({}))
jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

const { updateTrips, updateTripSetting } = tripsApi.endpoints

// The request timeout would outlast the tests.
jest.useFakeTimers()

const realFetch = globalThis.fetch
afterEach(() => {
  globalThis.fetch = realFetch
})

test('a form that opens while changes are saved starts from them, and from what was stored when one fails', async () => {
  const answers: ((answer: Response) => void)[] = []
  globalThis.fetch = (() => new Promise(resolve => answers.push(resolve))) as typeof fetch
  const settle = () => act(() => jest.advanceTimersByTimeAsync(100))
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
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
