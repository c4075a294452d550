import { captureSession } from '@/platform/session'
import { wait } from '@/platform/wait'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'
import { store } from '@/services/store/store'
import { isNotFound } from '@/services/utils/failure'

import { bookingApi } from './bookingApi'
import { tripsApi } from './tripsApi'

/** Nothing more can be paid for a booking that the travel company has confirmed, refused or cancelled. */
export const isOver = ({ booking }: FullBookingReply) => booking.BookingStatus !== FinalBookingStatus.PENDING

/** A booking as the service has it, past what is known here; nothing when it has none. Throws when nobody can tell. */
export const fetchBooking = async (bookingId: string) => {
  const options = { forceRefetch: true, subscribe: false }
  const ask = bookingApi.endpoints.getFullBooking.initiate(bookingId, options)
  const { data, error } = await store.dispatch(ask)
  if (error && !isNotFound(error)) throw error as unknown
  return error ? undefined : data
}

const ASK_EVERY_MS = 2000

/** Asks until a booking is over, but no longer than so many seconds, and only for whoever is there now. */
export const pollUntilFinal = async (seconds: number, bookingId: string) => {
  const isSameSession = captureSession()
  for (let passed = 0; passed < seconds * 1000; passed += ASK_EVERY_MS) {
    await wait(ASK_EVERY_MS)
    if (!isSameSession()) return undefined
    const reply = await fetchBooking(bookingId).catch(() => undefined)
    if (reply && isOver(reply)) return reply
  }
  return undefined
}

/** To be called when a booking has become final: its trip shows it from then on, or the list of those without one. */
export const showInTrips = () => {
  store.dispatch(tripsApi.util.invalidateTags(['GetTripsPurchases']))
  void store.dispatch(bookingApi.endpoints.getBooking.initiate({}, { forceRefetch: true, subscribe: false }))
}
