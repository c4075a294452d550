import type { BookingRecord, BookingStatus, BookingTraveler } from '@/services/records/bookings'

import type { Backend, Database } from '../../frame'
import { seedOf } from '../../seeded'

export type StoredBooking = BookingRecord & {
  BookingTravelers: BookingTraveler[]
  CreatedAt: string
  Payment?: { paidAt: string; outcome: BookingStatus }
  /** Of a cancelled booking. */
  refund?: number
}

export const bookingsOf = (db: Database) => db.collection<StoredBooking>('bookings')

export const bookingsForTrip = (db: Database, tripId: string) =>
  Object.values(bookingsOf(db)).filter(({ BookingRequest }) => BookingRequest.TripExploreId === tripId)

const CONFIRMATION_MS = 5000

/** Confirmation code, derived from a text. */
export const referenceFor = (text: string) => seedOf(text).toString(36).padStart(6, '7').slice(-6).toUpperCase()

/** Current state of a booking, which is confirmed some seconds after its payment. */
export const upToDate = ({ now }: Backend, booking: StoredBooking): StoredBooking => {
  const { BookingId, Payment } = booking
  if (!Payment || now().getTime() < Date.parse(Payment.paidAt) + CONFIRMATION_MS) return booking
  return { ...booking, BookingStatus: Payment.outcome, BookingCode: referenceFor(BookingId) }
}
