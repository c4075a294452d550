import {
  addStaysRoom,
  removeRoom,
  updateAdultsCount,
  updateChildren,
  updateChildrenAge,
} from '@/services/store/bulkBookingSlice'
import type { RoomEdit } from '@/ui/rooms/roomEdits'

/** Maps a room edit to the action that changes the plan's current stay. */
export const stayRoomEdit = (edit: RoomEdit) => {
  switch (edit.type) {
    case 'addRoom':
      return addStaysRoom()
    case 'removeRoom':
      return removeRoom({ index: edit.room })
    case 'adults':
      return updateAdultsCount({ index: edit.room, value: edit.count })
    case 'children':
      return updateChildren({ index: edit.room, value: edit.step })
    case 'age':
      return updateChildrenAge({ roomIndex: edit.room, childIndex: edit.child, value: String(edit.age) })
  }
}
