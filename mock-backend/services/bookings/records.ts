import type { BookingRecord } from '@/services/records/bookings'

import type { StoredBooking } from './store'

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

/** Other travellers see the booked offer, but neither personal data nor the booking code, which allows changes. */
export const withoutPersonalData = (booking: BookingRecord): BookingRecord => ({
  ...JSON.parse(JSON.stringify(booking, (field, value) => (personal.has(field) ? undefined : value))),
  BookingCode: '',
})
