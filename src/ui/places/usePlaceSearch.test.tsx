import { act, renderHook } from '@testing-library/react-native'

import { PlaceService } from '@/services/api/PlaceService'
import type { Place, PlaceSuggestion } from '@/services/records/places'
import { PermissionUtils } from '@/services/utils/PermissionUtils'

import { usePlaceSearch } from './usePlaceSearch'

jest.mock('@/services/utils/PermissionUtils', () => ({ PermissionUtils: { getPermissionsForLocation: jest.fn() } }))

const rome: PlaceSuggestion = { place_id: 'rome' }
const paris: PlaceSuggestion = { place_id: 'paris' }

/** Pending responses, resolved by `answer`. */
const answers = new Map<unknown, (answer: never) => void>()
const held = (name: unknown) => new Promise<never>(answer => answers.set(name, answer))
const answer = (name: string, what: unknown) => act(async () => answers.get(name)?.(what as never))

let picked: (Place | undefined)[]
const start = () => renderHook(() => usePlaceSearch({ delay: 0, onPick: (_, place) => void picked.push(place) }))

beforeEach(() => {
  jest.useFakeTimers()
  picked = []
  jest.spyOn(PlaceService, 'search').mockImplementation(held)
  jest.spyOn(PlaceService, 'details').mockImplementation(held)
  jest.spyOn(PermissionUtils, 'getPermissionsForLocation').mockImplementation(() => held('position'))
})

test('details of an earlier choice, or after unmount, are ignored', async () => {
  const { result, unmount } = await start()
  await act(async () => result.current.pick(rome))
  await act(async () => result.current.pick(paris))
  await answer('paris', { name: 'Paris' })
  await answer('rome', { name: 'Rome' })
  expect(picked).toEqual([{ name: 'Paris' }])

  await act(async () => result.current.pick(rome))
  await unmount()
  await answer('rome', { name: 'Rome' })
  expect(picked).toHaveLength(1)
})

test('the latest search wins, by text or nearby', async () => {
  const { result } = await start()
  const type = (text: string) =>
    act(async () => {
      result.current.type(text)
      await jest.runAllTimersAsync()
    })
  await act(async () => result.current.searchNearby())
  await type('rom')
  await type('paris')
  await answer('paris', [paris])
  await answer('rom', [rome])
  await answer('position', false)
  expect(result.current).toMatchObject({ rows: [paris], note: undefined, isSearching: false })
})
