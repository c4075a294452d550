import { wait } from '@/platform/wait'
import { bookingApi } from '@/services/api/bookingApi'
import { tripsApi } from '@/services/api/tripsApi'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'
import { useAppDispatch } from '@/services/store/hooks'

/** Nothing more can be paid for a booking that the travel company has confirmed, refused or cancelled. */
export const isOver = ({ booking }: FullBookingReply) => booking.BookingStatus !== FinalBookingStatus.PENDING

/** Asks the service, past what is known here, whether a booking is over. */
export const useAskBooking = () => {
  const dispatch = useAppDispatch()
  return async (bookingId: string) => {
    const ask = bookingApi.endpoints.getFullBooking.initiate(bookingId, { forceRefetch: true, subscribe: false })
    const { data } = await dispatch(ask)
    return data !== undefined && isOver(data)
  }
}

const FOLLOW_EVERY_MS = 3000
const FOLLOW_TIMES = 20

/** Follows a booking whose page was left too early, and shows it on its trip once the travel company has decided. */
export const useFollowBooking = () => {
  const dispatch = useAppDispatch()
  const isBookingOver = useAskBooking()
  return async (bookingId: string) => {
    for (let times = 0; times < FOLLOW_TIMES; times++) {
      await wait(FOLLOW_EVERY_MS)
      if (await isBookingOver(bookingId)) return void dispatch(tripsApi.util.invalidateTags(['GetTripsPurchases']))
    }
  }
}
