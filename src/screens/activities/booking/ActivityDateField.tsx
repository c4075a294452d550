import { useRef } from 'react'

import { selectActivityDate } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { formatCalendarDate } from '@/services/utils/dates'
import { Input } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

type Props = { placeholder: string; onPick?: () => void }

export const ActivityDateField = ({ placeholder, onPick }: Props) => {
  const dispatch = useAppDispatch()
  const date = useAppSelector(({ activities }) => activities.selectedActivityDate)
  const calendar = useRef<SheetRef>(null)
  return (
    <>
      <Input
        editable={false}
        icon="Calendar"
        onInputPress={() => calendar.current?.present()}
        placeholder={placeholder}
        value={formatCalendarDate(date, 'EEE, MMM d yyyy')}
      />
      <DateRangeCalendarSheet
        dateRange={date ? { startDate: date } : undefined}
        onClose={() => calendar.current?.close()}
        onDateSelection={day => {
          onPick?.()
          dispatch(selectActivityDate(day))
        }}
        ref={calendar}
        singleDate
        snapPoints={['90%']}
        startDateText="Select departure date"
        title="When?"
      />
    </>
  )
}
