/*
 * Derives the status of a trip from its dates and bookings whenever it is asked for; the dates are
 * checked first, so a booking matters just for trips that haven't begun or have no start date.
 */
import type { TripStatus } from '@/services/records/trips'
import { HOUR } from '@/services/utils/durations'

import type { Backend } from '../../frame'
import { bookedFor } from './bookings'
import type { StoredTrip } from './store'

/** A day ends when it has ended in the last time zone. */
const LAST_ZONE = -12

/**
 * At 10:00 UTC on the 5th it is still the 4th in zone -12, so a trip that ended on the 4th isn't
 * Past yet.
 */
const dayIn = (now: Date, zone: number) => new Date(now.getTime() + zone * HOUR).toISOString().slice(0, 10)

export const statusOf = (backend: Backend, trip: StoredTrip): TripStatus => {
  const lastDay = trip.endDate ?? trip.startDate
  if (lastDay && lastDay < dayIn(backend.now(), LAST_ZONE)) return 'Past'
  if (trip.startDate && trip.startDate <= dayIn(backend.now(), 0)) return 'Active'
  const isBooked = bookedFor(backend, trip.id).some(booking => booking.BookingStatus === 'CONFIRMED')
  return isBooked ? 'Upcoming' : 'Planning'
}
