import { wait } from '@/platform/wait'
import { bookingApi } from '@/services/api/bookingApi'
import { tripsApi } from '@/services/api/tripsApi'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'
import { store } from '@/services/store/store'
import { isUnanswered } from '@/services/utils/failure'

/** Nothing more can be paid for a booking that the travel company has confirmed, refused or cancelled. */
export const isOver = ({ booking }: FullBookingReply) => booking.BookingStatus !== FinalBookingStatus.PENDING

/** Asks the service, past what is known here, whether a booking is over. Throws when nobody answers. */
export const isBookingOver = async (bookingId: string) => {
  const options = { forceRefetch: true, subscribe: false }
  const ask = bookingApi.endpoints.getFullBooking.initiate(bookingId, options)
  const { data, error } = await store.dispatch(ask)
  if (isUnanswered(error)) throw error as unknown
  return data !== undefined && isOver(data)
}

const ASK_EVERY_MS = 2000

/** Asks until a booking is over, but no longer than so many seconds. */
export const isBookingOverWithin = async (seconds: number, bookingId: string) => {
  for (let passed = 0; passed < seconds * 1000; passed += ASK_EVERY_MS) {
    await wait(ASK_EVERY_MS)
    if (await isBookingOver(bookingId).catch(() => false)) return true
  }
  return false
}

/**
 * Follows a booking whose page was left too early, and shows it on its trip once the travel company has decided. Answers
 * whether it is confirmed.
 */
export const followBooking = async (bookingId: string) => {
  if (!(await isBookingOverWithin(60, bookingId))) return false
  store.dispatch(tripsApi.util.invalidateTags(['GetTripsPurchases']))
  const { data } = bookingApi.endpoints.getFullBooking.select(bookingId)(store.getState())
  return data?.booking.BookingStatus === FinalBookingStatus.CONFIRMED
}
