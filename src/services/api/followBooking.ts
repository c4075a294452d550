import { takeTurn } from '@/platform/ownTurn'
import { watchPerson } from '@/platform/personLeft'
import { FinalBookingStatus } from '@/services/records/bookings'

import { overWithin, showInTrips } from './askBooking'
import { tellBookingEnd } from './tellBookingEnd'

/** Follows a booking whose page was left before the travel company has decided. Answers whether it is confirmed. */
export const followBooking = async (bookingId: string) => {
  const isPersonHere = watchPerson()
  const reply = await overWithin(60, bookingId)
  if (!reply) return false
  showInTrips()
  const isConfirmed = reply.booking.BookingStatus === FinalBookingStatus.CONFIRMED
  // Whoever has gone on takes it for booked.
  if (!isConfirmed) takeTurn(() => isPersonHere() && tellBookingEnd({ bookingId }, reply))
  return isConfirmed
}
