import { useRef } from 'react'

import { pushScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { PlanStep as Step } from '@/services/records/routes'
import { changeActivityDates } from '@/services/store/bulkBookingSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { formatCalendarDate } from '@/services/utils/dates'
import { Input } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

import { PlanStep } from './PlanStep'
import { usePlanEntity } from './usePlanEntity'

export const TripPlanActivitiesSearch: ScreenOf<Step | undefined> = ({ route: { params } }) => {
  const position = params?.currentActiveBookingItem ?? 1
  const dispatch = useAppDispatch()
  const activity = usePlanEntity(position, 'activity')
  const calendar = useRef<SheetRef>(null)
  const { startDate = '', endDate = '' } = activity?.searchRequest ?? {}
  const days = [startDate, endDate].map(date => formatCalendarDate(date, 'EEE, MMM dd')).filter(Boolean)

  const onSaveAndApply = () => {
    if (!activity) return
    pushScreen('ExploreStack', {
      screen: 'ActivityDetails',
      params: { item: activity, currentActiveBookingItem: position },
    })
  }

  return (
    <>
      <PlanStep onSaveAndApply={onSaveAndApply} position={position} title="Confirm Activity Travel Details">
        <Input disabled editable={false} icon="Explore" placeholder="Destination" value={activity?.title} />
        <Input
          editable={false}
          icon="Calendar"
          onInputPress={() => calendar.current?.present()}
          placeholder="Select dates"
          value={days.join(' - ')}
        />
      </PlanStep>
      <DateRangeCalendarSheet
        buttonText="Select dates"
        dateRange={{ startDate, endDate }}
        endDateText="Select return date"
        onClose={() => calendar.current?.close()}
        onDateSelection={(start, end) => {
          dispatch(changeActivityDates({ startDate: start, endDate: end }))
        }}
        ref={calendar}
        snapPoints={['90%']}
        startDateText="Select departure date"
        title="When?"
      />
    </>
  )
}
