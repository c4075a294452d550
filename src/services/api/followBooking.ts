import { openWhenIdle } from '@/platform/openWhenIdle'
import { captureSession } from '@/platform/session'
import { FinalBookingStatus } from '@/services/records/bookings'

import { pollUntilFinal, showInTrips } from './fetchBooking'
import { showBookingOutcome } from './showBookingOutcome'

/** Follows a booking whose page was left before the travel company has decided. Answers whether it is confirmed. */
export const followBooking = async (bookingId: string) => {
  const isSameSession = captureSession()
  const reply = await pollUntilFinal(60, bookingId)
  if (!reply) return false
  showInTrips()
  const isConfirmed = reply.booking.BookingStatus === FinalBookingStatus.CONFIRMED
  // Whoever has gone on takes it for booked.
  if (!isConfirmed) openWhenIdle(() => isSameSession() && showBookingOutcome({ bookingId }, reply))
  return isConfirmed
}
