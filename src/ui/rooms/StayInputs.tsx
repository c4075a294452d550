import type { SearchRoom } from '@/services/records/hotels'
import { formatSearchDates } from '@/services/utils/dates'
import { getDisplayRoomText } from '@/services/utils/travellers'
import { Input } from '@/ui/fields/Input'

type Props = {
  checkIn?: string
  checkOut?: string
  rooms?: SearchRoom[]
  onDatesPress: () => void
  onRoomsPress: () => void
}

/** Fields for the dates and the rooms of a stay. */
export const StayInputs = ({ checkIn, checkOut, rooms, onDatesPress, onRoomsPress }: Props) => (
  <>
    <Input
      editable={false}
      icon="Calendar"
      onInputPress={onDatesPress}
      placeholder="Select dates"
      value={formatSearchDates(checkIn, checkOut)}
    />
    <Input
      editable={false}
      icon="Eye"
      onInputPress={onRoomsPress}
      placeholder="Rooms & Guests"
      value={getDisplayRoomText(rooms)}
    />
  </>
)
