import { act, render } from '@testing-library/react-native'
import { createRef } from 'react'

import { AreaMap, type AreaMapRef } from './areaMap'

const mockFit = jest.fn()
let mockReady = () => {}
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: ({ ref, onMapReady }: { ref: { current: object }; onMapReady: () => void }) => {
    mockReady = onMapReady
    ref.current = { fitToCoordinates: mockFit }
    return null
  },
}))

test('the map fits its points once it is ready, and keeps its position when it comes back into view', () => {
  const map = createRef<AreaMapRef>()
  const margins = { top: 0, right: 0, bottom: 0, left: 0 }
  const fit = (latitude: number) => map.current?.fit([{ latitude, longitude: 12 }], margins)
  render(<AreaMap ref={map} />)
  fit(41)
  fit(42)
  expect(mockFit).not.toHaveBeenCalled()

  act(mockReady)
  act(mockReady)
  expect(mockFit.mock.calls).toEqual([[[{ latitude: 42, longitude: 12 }], expect.anything()]])

  fit(43)
  expect(mockFit).toHaveBeenCalledTimes(2)
})
