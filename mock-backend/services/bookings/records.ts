import type { BookingRecord } from '@/services/records/bookings'

import type { StoredBooking } from './store'

/** A booking as its owner reads it. */
export const recordOf = ({
  BookingTravelers: _travelers,
  CreatedAt: _createdAt,
  Payment: _payment,
  refund: _refund,
  ...record
}: StoredBooking): BookingRecord => record

const personal = new Set([
  'contactDetails',
  'passengers',
  'bookerInfo',
  'perBookingQuestions',
  'specialRequirement',
  'Driver',
  'Flight',
])

/**
 * Companions see what was booked, but not how to reach the travellers or what they have told about themselves, nor the
 * code with which anybody could change the booking.
 */
export const withoutPersonalData = (booking: BookingRecord): BookingRecord => ({
  ...JSON.parse(JSON.stringify(booking, (field, value) => (personal.has(field) ? undefined : value))),
  BookingCode: '',
})
