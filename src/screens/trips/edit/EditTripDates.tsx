import { useRef, useState } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { DateRangeCalendarSheet } from '@/screens/explore'
import { dayText, formatCalendarDate } from '@/services/utils/dates'
import { Input } from '@/ui'

import { EditFrame } from './EditFrame'
import { useTripEdit } from './useTripEdit'

const write = (day: string) => formatCalendarDate(day, 'EEE, MMM d')

export const EditTripDates = () => {
  const { trip, isSaving, saveTrip } = useTripEdit()
  const sheet = useRef<SheetRef>(null)
  const [{ startDate, endDate }, setDates] = useState({
    startDate: trip.startDate ?? null,
    endDate: trip.endDate ?? null,
  })
  const isChanged = startDate !== trip.startDate || endDate !== trip.endDate

  return (
    <EditFrame
      canSave={Boolean(startDate && endDate) && isChanged}
      isSaving={isSaving}
      onSave={() => void saveTrip({ startDate, endDate })}
      question="When are you going?"
      title="When are you going"
    >
      <Input
        editable={false}
        icon="Calendar"
        onInputPress={() => sheet.current?.present()}
        placeholder="Select dates"
        value={startDate && endDate ? `${write(startDate)} - ${write(endDate)}` : ''}
      />
      <DateRangeCalendarSheet
        ref={sheet}
        buttonText="Select dates"
        dateRange={{ startDate: startDate ?? '', endDate: endDate ?? '' }}
        displayDurationInNight
        endDateText="Select a check-out date"
        onClose={() => sheet.current?.dismiss()}
        onDateSelection={(start, end) => setDates({ startDate: dayText(start) || null, endDate: dayText(end) || null })}
        snapPoints={['90%']}
        startDateText="Select a check-in date"
        title="Select dates"
      />
    </EditFrame>
  )
}
