import { useRef } from 'react'

import type { SearchRoom } from '@/services/records/hotels'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

import { StayInputs } from './StayInputs'

type Props = {
  checkIn?: string
  checkOut?: string
  rooms?: SearchRoom[]
  /** Height of the calendar sheet. */
  height?: string
  /** Receives "yyyy-MM-dd 00:00:00" texts. */
  onDatesChange: (checkIn: string, checkOut: string) => void
  /** Opens the caller's `RoomsSheet`. */
  onRoomsPress: () => void
}

/** `StayInputs` with their calendar sheet. */
export const StayFields = ({ checkIn, checkOut, rooms, height = '90%', onDatesChange, onRoomsPress }: Props) => {
  const calendar = useRef<SheetRef>(null)
  return (
    <>
      <StayInputs
        checkIn={checkIn}
        checkOut={checkOut}
        onDatesPress={() => calendar.current?.present()}
        onRoomsPress={onRoomsPress}
        rooms={rooms}
      />
      <DateRangeCalendarSheet
        buttonText="Select dates"
        dateRange={{ startDate: checkIn, endDate: checkOut }}
        displayDurationInNight
        endDateText="Select a check-out date"
        onClose={() => calendar.current?.close()}
        onDateSelection={onDatesChange}
        ref={calendar}
        snapPoints={[height]}
        startDateText="Select a check-in date"
        title="Select dates"
      />
    </>
  )
}
