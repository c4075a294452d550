import { showAlert } from '@/platform/alert'
import { pushScreen } from '@/platform/navigation'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'
import { setHasBooked } from '@/services/store/bulkBookingSlice'
import { store } from '@/services/store/store'
import { bookedOffer } from '@/services/utils/bookedOffer'

import type { UnsettledPayment } from './unsettledPayments'

type Payment = Pick<UnsettledPayment, 'bookingId' | 'planItemId'>

/** Reports a booking's final status by an alert. `settle` runs once the alert was closed. */
export const showBookingOutcome = (
  { bookingId, planItemId }: Payment,
  { booking }: FullBookingReply,
  settle?: () => void,
) => {
  const { screen, name } = bookedOffer(booking)
  const isConfirmed = booking.BookingStatus === FinalBookingStatus.CONFIRMED
  const { bookingData, currentActiveItem, isBulkBookingActive } = store.getState().bulkBooking
  const position = bookingData.findIndex(({ Id }) => Id === planItemId) + 1
  if (position && isConfirmed) store.dispatch(setHasBooked())
  // The page leads on to the next item only if the plan's checkout is still at this one.
  const place =
    isBulkBookingActive && position === currentActiveItem ? { currentActiveBookingItem: position } : { fromTrip: true }

  const view = () => {
    settle?.()
    pushScreen('ExploreStack', { screen, params: { BookingId: bookingId, ...place } })
  }
  const outcome = isConfirmed ? 'is booked' : 'is not booked'
  showAlert(
    isConfirmed ? 'Your payment went through' : 'Your booking cannot be completed',
    // The name of a flight lists all of its legs.
    booking.BookingType === 'FLIGHT' ? `Your flight ${outcome}: ${name}` : `${name} ${outcome}.`,
    [
      { text: 'OK', style: 'cancel', onPress: settle },
      { text: 'View Booking', onPress: view },
    ],
    { onlyButtonCloses: true },
  )
}
