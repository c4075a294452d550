import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useGetBookingQuery } from '@/services/api/bookingApi'
import { useGetTripsByCircleIdQuery } from '@/services/api/tripsApi'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { CodeToCopy } from '@/ui/fields/CodeToCopy'
import { EditFrame } from '@/ui/forms/EditFrame'

import { EndCircle } from './EndCircle'

/** What is said of one's paid bookings before the circle's trips are lost; nothing if there are known to be none. */
const usePaidNote = (circleId: string) => {
  const { data: trips } = useGetTripsByCircleIdQuery(circleId)
  const { data: bookings } = useGetBookingQuery({}, { refetchOnMountOrArgChange: true })
  const isPaid = bookings?.some(
    ({ BookingStatus, BookingRequest: { TripExploreId } }) =>
      BookingStatus === 'CONFIRMED' && trips?.some(({ id }) => id === TripExploreId),
  )
  return trips && bookings && !isPaid ? '' : '\nYour paid bookings stay valid, and you can still open them.'
}

/** What a member may do with somebody else's circle: tell others its code, or leave it. */
export const LeaveCircleScreen: ScreenOf<{ circleId: string; id: string; name: string }> = ({ route: { params } }) => {
  const { circleId, id, name } = params
  const { circles, leaveCircle } = useCircleContext()
  const circle = circles?.Records.find(({ Id }) => Id === id)
  const paidNote = usePaidNote(circleId)
  return (
    <EditFrame canSave={false} isRunning={false} title=" Circle Settings ">
      <CodeToCopy code={circle?.Code} copied="Circle ID is copied" label="CIRCLE ID" />
      <EndCircle
        buttonText="Leave Circle"
        description="Leaving will remove you from this circle and any active trips you are currently a part of."
        description2={`You can still access any past trips \nyou went on.${paidNote}`}
        onConfirm={() => leaveCircle(circleId)}
        onDone={() =>
          // It may have been the last one among those that the tab shows.
          openScreen('TabNavigator', { screen: 'Circles', params: { leftCircleName: name, activeTabName: 'ALL' } })
        }
        question={'Are you sure you want to \nleave this Circle?'}
      />
    </EditFrame>
  )
}
