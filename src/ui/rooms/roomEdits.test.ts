import { completeRooms, type DraftRoom, editRooms, type RoomEdit, shareForRooms } from './roomEdits'

const rooms: DraftRoom[] = [{ AdultsCount: 2, KidsAges: [4, 7] }, { AdultsCount: 1 }]

test.each<[edit: RoomEdit, expected: DraftRoom[]]>([
  [{ type: 'addRoom' }, [...rooms, { AdultsCount: 1 }]],
  [{ type: 'removeRoom', room: 0 }, [{ AdultsCount: 1 }]],
  [{ type: 'adults', room: 1, count: 2 }, [rooms[0]!, { AdultsCount: 2 }]],
  [{ type: 'children', room: 1, step: 1 }, [rooms[0]!, { AdultsCount: 1, KidsAges: [null] }]],
  [{ type: 'children', room: 0, step: -1 }, [{ AdultsCount: 2, KidsAges: [4] }, rooms[1]!]],
  [{ type: 'age', room: 0, child: 1, age: 0 }, [{ AdultsCount: 2, KidsAges: [4, 0] }, rooms[1]!]],
])('%j', (edit, expected) => {
  expect(editRooms(rooms, edit)).toEqual(expected)
})

test('rooms are complete once every child has an age, be it 0', () => {
  expect(completeRooms([{ AdultsCount: 1, KidsAges: [0] }])).toEqual([{ AdultsCount: 1, KidsAges: [0] }])
  expect(completeRooms([{ AdultsCount: 1, KidsAges: [0, null] }])).toBeUndefined()
})

test.each([
  [[{ AdultsCount: 1 }], 52, 53],
  [[{ AdultsCount: 1 }], 55, 55],
  [[{ AdultsCount: 1, KidsAges: [1] }], 55, 75],
  [rooms, 55, 94],
  [[{ AdultsCount: 1 }, { AdultsCount: 1 }, { AdultsCount: 1 }], 55, 80],
])('%j need a share of the screen', (given, base, share) => {
  expect(shareForRooms(given, base)).toBe(share)
})
