import { captureSession } from '@/platform/session'
import { wait } from '@/platform/wait'
import { withTimeout } from '@/platform/withTimeout'
import { bookingApi } from '@/services/api/bookingApi'
import { tripsApi } from '@/services/api/tripsApi'
import { type FullBookingReply, isFinalStatus } from '@/services/records/bookings'
import { store } from '@/services/store/store'
import { isNotFound } from '@/services/utils/failure'

export const isOver = ({ booking }: FullBookingReply) => isFinalStatus(booking.BookingStatus)

/** Requests a booking past the cache. Returns undefined when the service has none, and throws on any other failure. */
export const fetchBooking = async (bookingId: string) => {
  const options = { forceRefetch: true, subscribe: false }
  const request = bookingApi.endpoints.getFullBooking.initiate(bookingId, options)
  const { data, error } = await store.dispatch(request)
  if (error && !isNotFound(error)) throw error as unknown
  return error ? undefined : data
}

const POLL_MS = 2000

/** Polls until the status is final, for about so many seconds; signing out ends it. */
export const pollUntilFinal = async (seconds: number, bookingId: string) => {
  const isSameSession = captureSession()
  const end = performance.now() + seconds * 1000
  do {
    await wait(POLL_MS)
    if (!isSameSession()) return undefined
    const request = withTimeout({ response: fetchBooking(bookingId) }, seconds * 1000)
    const reply = await request.catch(() => undefined)
    if (reply && isOver(reply)) return reply
  } while (performance.now() < end)
  return undefined
}

/** Reloads the lists that show a booking once its status is final. */
export const showInTrips = () => {
  store.dispatch(tripsApi.util.invalidateTags(['GetTripsPurchases']))
  void store.dispatch(bookingApi.endpoints.getBooking.initiate({}, { forceRefetch: true, subscribe: false }))
}
