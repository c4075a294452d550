import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { store } from '@/services/store/store'
import { setExistingTrips } from '@/services/store/tripsSlice'

import { useTripSelection } from './useTripSelection'

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

test("ticks the trips that hold the offer and the explored one, and keeps the user's changes", () => {
  // A selection that another offer left behind.
  store.dispatch(setExistingTrips('old'))
  const { result, rerender, unmount } = renderHook(
    ({ linked }: { linked: string[] }) => useTripSelection(linked, 'explored'),
    { initialProps: { linked: [] as string[] }, wrapper },
  )
  expect(result.current.selection).toEqual({ explored: true })

  rerender({ linked: ['explored', 'held'] })
  expect(result.current.selection).toEqual({ explored: true, held: true })

  act(() => {
    result.current.toggle('held')
    result.current.toggle('explored')
  })
  rerender({ linked: ['explored', 'held', 'new'] })
  expect(result.current.selection).toEqual({ explored: true, held: false, new: true })

  unmount()
  expect(store.getState().trips.existingTripsDraft).toEqual({})
})

test('a trip that is searched for and holds the offer already is ticked once', () => {
  const { result } = renderHook(() => useTripSelection(['explored'], 'explored'), { wrapper })
  expect(result.current.selection).toEqual({ explored: true })
})
