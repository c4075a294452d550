import { useRef, useState } from 'react'

import type { SearchRoom } from '@/services/records/hotels'
import { formatSearchDates } from '@/services/utils/dates'
import { getDisplayRoomText } from '@/services/utils/travellers'
import { Input } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { type DraftRoom, editRooms } from '@/ui/rooms/roomEdits'
import { RoomsSheet } from '@/ui/rooms/RoomsSheet'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

/** Empty until it is filled. The calendar writes a time behind the days, which means nothing. */
export type StayForm = { CheckInDate?: string; CheckOutDate?: string; Rooms?: SearchRoom[] }

type Props = { searchParams: StayForm; setSearchParams: (change: (form: StayForm) => StayForm) => void }

const oneAdult: SearchRoom[] = [{ AdultsCount: 1 }]

/** A child counts as a baby until somebody says how old it is. */
const youngest = (rooms: DraftRoom[]): SearchRoom[] =>
  rooms.map(room => ({ ...room, KidsAges: room.KidsAges?.map(age => age ?? 0) }))

/** The days and the guests of a stay, each in a sheet of its own. */
export const HotelDetailsSearch = ({ searchParams, setSearchParams }: Props) => {
  const { CheckInDate = '', CheckOutDate = '', Rooms } = searchParams
  const calendar = useRef<SheetRef>(null)
  const rooms = useRef<SheetRef>(null)
  const [draft, setDraft] = useState(oneAdult)

  return (
    <>
      <Input
        editable={false}
        icon="Calendar"
        onInputPress={() => calendar.current?.present()}
        placeholder="Select dates"
        value={formatSearchDates(CheckInDate, CheckOutDate)}
      />
      <Input
        editable={false}
        icon="Eye"
        onInputPress={() => {
          setDraft(Rooms?.length ? Rooms : oneAdult)
          rooms.current?.present()
        }}
        placeholder="Rooms & Guests"
        value={getDisplayRoomText(Rooms)}
      />
      <DateRangeCalendarSheet
        buttonText="Select dates"
        dateRange={{ startDate: CheckInDate, endDate: CheckOutDate }}
        displayDurationInNight
        endDateText="Select a check-out date"
        onClose={() => calendar.current?.close()}
        onDateSelection={(start, end) =>
          setSearchParams(form => ({ ...form, CheckInDate: start, CheckOutDate: end }))
        }
        ref={calendar}
        snapPoints={['90%']}
        startDateText="Select a check-in date"
        title="Select dates"
      />
      <RoomsSheet
        isLive
        onEdit={edit => setDraft(before => youngest(editRooms(before, edit)))}
        onApply={chosen => setSearchParams(form => ({ ...form, Rooms: chosen }))}
        ref={rooms}
        rooms={draft}
        snapPoints={['90%']}
      />
    </>
  )
}
