import { useRef } from 'react'

import { pushScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { PlanStep as Step } from '@/services/records/routes'
import { storeDate, storeRooms } from '@/services/store/bookingSlice'
import { changeStaysDates } from '@/services/store/bulkBookingSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { dayText, formatSearchDates, getNumberOfNights } from '@/services/utils/dates'
import { getDisplayRoomText } from '@/services/utils/travellers'
import { Input } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { RoomsSheet } from '@/ui/rooms/RoomsSheet'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

import { PlanStep } from './PlanStep'
import { stayRoomEdit } from './stayRoomEdit'
import { usePlanEntity } from './usePlanEntity'

/** Confirms the dates and the rooms of a stay before it is booked. */
export const TripPlanStaysSearch: ScreenOf<Step | undefined> = ({ route: { params } }) => {
  const position = params?.currentActiveBookingItem ?? 1
  const dispatch = useAppDispatch()
  const stay = usePlanEntity(position, 'stays')
  const calendar = useRef<SheetRef>(null)
  const roomsSheet = useRef<SheetRef>(null)
  const { CheckInDate = '', CheckOutDate = '', Rooms = [] } = stay?.searchRequest ?? {}

  const goOn = () => {
    if (!stay) return
    dispatch(storeDate({ CheckInDate, CheckOutDate }))
    dispatch(storeRooms(Rooms))
    // On a stack of its own: the screens of an earlier item may still stand further down.
    pushScreen('ExploreStack', {
      screen: 'HotelDetails',
      params: {
        item: stay,
        numberOfNights: Math.max(1, getNumberOfNights(CheckInDate, CheckOutDate)),
        numberOfRooms: Math.max(1, Rooms.length),
        currentActiveBookingItem: position,
      },
    })
  }

  return (
    <>
      <PlanStep onSaveAndApply={goOn} position={position} title="Confirm Stay Travel Details">
        <Input disabled editable={false} icon="Explore" placeholder="Destination" value={stay?.DisplayName} />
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
          onInputPress={() => roomsSheet.current?.present()}
          placeholder="Rooms & Guests"
          value={getDisplayRoomText(Rooms)}
        />
      </PlanStep>
      <DateRangeCalendarSheet
        buttonText="Select dates"
        dateRange={{ startDate: CheckInDate, endDate: CheckOutDate }}
        displayDurationInNight
        endDateText="Select a check-out date"
        onClose={() => calendar.current?.close()}
        onDateSelection={(start, end) => {
          dispatch(changeStaysDates({ startDate: dayText(start), endDate: dayText(end) }))
        }}
        ref={calendar}
        snapPoints={['94%']}
        startDateText="Select a check-in date"
        title="Select dates"
      />
      <RoomsSheet
        childrenAges="2 - 17 years old"
        isLive
        onEdit={edit => dispatch(stayRoomEdit(edit))}
        ref={roomsSheet}
        rooms={Rooms}
      />
    </>
  )
}
