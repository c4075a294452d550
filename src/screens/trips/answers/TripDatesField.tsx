import { useRef, useState } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { useClockValue } from '@/platform/useClockValue'
import { dayText, formatSearchDates } from '@/services/utils/dates'
import { Input } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'

import { firstDayFor } from './firstDayFor'

/** "yyyy-MM-dd", or null if unknown. */
export type TripDates = { startDate: string | null; endDate: string | null }

type Props = { dates: TripDates; onPick: (dates: TripDates) => void }

/** Date range field with a calendar sheet. */
export const TripDatesField = ({ dates: { startDate, endDate }, onPick }: Props) => {
  const sheet = useRef<SheetRef>(null)
  const [initialStart] = useState(startDate)
  const firstDay = useClockValue(() => firstDayFor(initialStart))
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
