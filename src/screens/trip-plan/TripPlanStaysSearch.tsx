import { useRef } from 'react'

import { pushScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { PlanStep as Step } from '@/services/records/routes'
import { storeDate, storeRooms } from '@/services/store/bookingSlice'
import { changeStaysDates } from '@/services/store/bulkBookingSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { dayText, getNumberOfNights } from '@/services/utils/dates'
import { hasNotch } from '@/services/utils/device'
import { Input } from '@/ui'
import { RoomsSheet } from '@/ui/rooms/RoomsSheet'
import { StayFields } from '@/ui/rooms/StayFields'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

import { PlanStep } from './PlanStep'
import { stayRoomEdit } from './stayRoomEdit'
import { usePlanEntity } from './usePlanEntity'

export const TripPlanStaysSearch: ScreenOf<Step | undefined> = ({ route: { params } }) => {
  const position = params?.currentActiveBookingItem ?? 1
  const dispatch = useAppDispatch()
  const stay = usePlanEntity(position, 'stays')
  const roomsSheet = useRef<SheetRef>(null)
  const { CheckInDate = '', CheckOutDate = '', Rooms = [] } = stay?.searchRequest ?? {}

  const onSaveAndApply = () => {
    if (!stay) return
    dispatch(storeDate({ CheckInDate, CheckOutDate }))
    dispatch(storeRooms(Rooms))
    // On a new stack, since the screens of an earlier item may still be open below.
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
      <PlanStep onSaveAndApply={onSaveAndApply} position={position} title="Confirm Stay Travel Details">
        <Input disabled editable={false} icon="Explore" placeholder="Destination" value={stay?.DisplayName} />
        <StayFields
          checkIn={CheckInDate}
          checkOut={CheckOutDate}
          height="94%"
          onDatesChange={(start, end) => {
            dispatch(changeStaysDates({ startDate: dayText(start), endDate: dayText(end) }))
          }}
          onRoomsPress={() => roomsSheet.current?.present()}
          rooms={Rooms}
        />
      </PlanStep>
      <RoomsSheet
        childrenAges="2 - 17 years old"
        isLive
        onEdit={edit => dispatch(stayRoomEdit(edit))}
        ref={roomsSheet}
        rooms={Rooms}
        snapPoints={[hasNotch ? '52%' : '55%', '94%']}
      />
    </>
  )
}
