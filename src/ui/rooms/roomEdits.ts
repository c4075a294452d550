import type { SearchRoom } from '@/services/records/hotels'

/** A room being edited; the age of a child is null until it is selected. */
export type DraftRoom = { AdultsCount: number; KidsAges?: (number | null)[] }

export type RoomEdit =
  | { type: 'addRoom' }
  | { type: 'removeRoom'; room: number }
  | { type: 'adults'; room: number; count: number }
  /** Adds a child, or removes the last one. */
  | { type: 'children'; room: number; step: 1 | -1 }
  | { type: 'age'; room: number; child: number; age: number }

export const MOST_ROOMS = 4

const changed = (rooms: DraftRoom[], at: number, change: (room: DraftRoom) => Partial<DraftRoom>) =>
  rooms.map((room, index) => (index === at ? { ...room, ...change(room) } : room))

export const editRooms = (rooms: DraftRoom[], edit: RoomEdit, newAge: number | null = null): DraftRoom[] => {
  switch (edit.type) {
    case 'addRoom':
      return [...rooms, { AdultsCount: 1 }]
    case 'removeRoom':
      return rooms.filter((_, index) => index !== edit.room)
    case 'adults':
      return changed(rooms, edit.room, () => ({ AdultsCount: edit.count }))
    case 'children':
      return changed(rooms, edit.room, ({ KidsAges }) => {
        const ages = KidsAges ?? []
        return { KidsAges: edit.step > 0 ? [...ages, newAge] : ages.slice(0, -1) }
      })
    case 'age':
      return changed(rooms, edit.room, ({ KidsAges = [] }) => ({ KidsAges: KidsAges.with(edit.child, edit.age) }))
  }
}

/** The rooms of the search; undefined while an age is missing. */
export const completeRooms = (rooms: DraftRoom[]): SearchRoom[] | undefined =>
  rooms.some(({ KidsAges }) => KidsAges?.includes(null)) ? undefined : (rooms as SearchRoom[])

/** Height of the sheet in percent of the screen. */
export const shareForRooms = (rooms: DraftRoom[], base: number) => {
  const children = rooms.map(({ KidsAges }) => KidsAges?.length ?? 0)
  const forChildren = children.reduce((sum, count) => sum + (count && count * 12 + 8), 0)
  const isLong = rooms.length > 2 || children.some(count => count > 2)
  const share = base + Math.max(0, rooms.length - 1) * 10 + forChildren + (isLong ? 5 : 0)
  return Math.min(94, Math.max(53, share))
}
