import { useRef } from 'react'

import type { SearchRoom } from '@/services/records/hotels'
import { RoomsSheet } from '@/ui/rooms/RoomsSheet'
import { StayFields } from '@/ui/rooms/StayFields'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

/** Dates from the calendar end with " 00:00:00", which is ignored. */
export type StayForm = { CheckInDate?: string; CheckOutDate?: string; Rooms?: SearchRoom[] }

type Props = { searchParams: StayForm; setSearchParams: (change: (form: StayForm) => StayForm) => void }

export const HotelDetailsSearch = ({ searchParams, setSearchParams }: Props) => {
  const { CheckInDate, CheckOutDate, Rooms } = searchParams
  const sheet = useRef<SheetRef>(null)

  return (
    <>
      <StayFields
        checkIn={CheckInDate}
        checkOut={CheckOutDate}
        onDatesChange={(start, end) => setSearchParams(form => ({ ...form, CheckInDate: start, CheckOutDate: end }))}
        onRoomsPress={() => sheet.current?.present()}
        rooms={Rooms}
      />
      <RoomsSheet
        onApply={chosen => setSearchParams(form => ({ ...form, Rooms: chosen }))}
        ref={sheet}
        rooms={Rooms}
        snapPoints={['90%']}
        startsUnder1
      />
    </>
  )
}
