import { useRef, useState } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { dayText, formatSearchDates } from '@/services/utils/dates'
import { Input } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { daysAfter, today } from '@/ui/calendar/dayRange'

/** "yyyy-MM-dd", or null while nobody knows. */
export type TripDates = { startDate: string | null; endDate: string | null }

type Props = { dates: TripDates; onPick: (dates: TripDates) => void }

/** A trip that runs or is about to start keeps its own first day, though none so early can be chosen for a new one. */
const firstDayFor = (start: string | null, end: string | null) => {
  const day = dayText(start)
  return day && day < daysAfter(today(), 2) && dayText(end) >= today() ? day : undefined
}

/** Shows when a trip starts and ends, and asks for it in a calendar. */
export const TripDatesField = ({ dates: { startDate, endDate }, onPick }: Props) => {
  const sheet = useRef<SheetRef>(null)
  const [firstDay] = useState(() => firstDayFor(startDate, endDate))
  return (
    <>
      <Input
        editable={false}
        icon="Calendar"
        onInputPress={() => sheet.current?.present()}
        placeholder="Select dates"
        value={formatSearchDates(startDate, endDate)}
      />
      <DateRangeCalendarSheet
        buttonText="Select dates"
        dateRange={{ startDate, endDate }}
        displayDurationInNight
        endDateText="Select a check-out date"
        minDate={firstDay}
        onClose={() => sheet.current?.dismiss()}
        onDateSelection={(start, end) => onPick({ startDate: dayText(start) || null, endDate: dayText(end) || null })}
        ref={sheet}
        snapPoints={['90%']}
        startDateText="Select a check-in date"
        title="Select dates"
      />
    </>
  )
}
