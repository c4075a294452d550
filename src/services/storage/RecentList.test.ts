import AsyncStorage from '@react-native-async-storage/async-storage'

import { RecentList } from './RecentList'

const cities = new RecentList<{ id: number; name?: string }>('CITIES', 3, ({ id }) => id)

beforeEach(() => cities.clear())

test('the newest come first, each once, and the oldest go', async () => {
  for (const id of [1, 2, 3, 1, 4]) await cities.save({ id })
  expect(await cities.read()).toEqual([{ id: 4 }, { id: 1 }, { id: 3 }])
})

test.each(['not a list', '{"id":1}', 'null'])('a stored %s counts as empty and is replaced', async text => {
  await AsyncStorage.setItem('CITIES', text)
  expect(await cities.read()).toEqual([])
  expect(await cities.save({ id: 2 })).toEqual([{ id: 2 }])
})

test('storage errors don’t reject', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('full')).mockRejectedValueOnce(new Error('full'))
  expect(await cities.read()).toEqual([])
  expect(await cities.save({ id: 1 })).toEqual([])
})
