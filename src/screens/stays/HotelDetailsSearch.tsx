import { useRef, useState } from 'react'

import type { SearchRoom } from '@/services/records/hotels'
import { RoomsSheet } from '@/ui/rooms/RoomsSheet'
import { type DraftRoom, editRooms } from '@/ui/rooms/roomEdits'
import { StayFields } from '@/ui/rooms/StayFields'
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
  const { CheckInDate, CheckOutDate, Rooms } = searchParams
  const sheet = useRef<SheetRef>(null)
  const [draft, setDraft] = useState(oneAdult)

  return (
    <>
      <StayFields
        checkIn={CheckInDate}
        checkOut={CheckOutDate}
        onDatesChange={(start, end) => setSearchParams(form => ({ ...form, CheckInDate: start, CheckOutDate: end }))}
        onRoomsPress={() => {
          setDraft(Rooms?.length ? Rooms : oneAdult)
          sheet.current?.present()
        }}
        rooms={Rooms}
      />
      <RoomsSheet
        isLive
        onEdit={edit => setDraft(before => youngest(editRooms(before, edit)))}
        onApply={chosen => setSearchParams(form => ({ ...form, Rooms: chosen }))}
        ref={sheet}
        rooms={draft}
        snapPoints={['90%']}
      />
    </>
  )
}
