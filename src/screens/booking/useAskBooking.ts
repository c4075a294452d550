import { bookingApi } from '@/services/api/bookingApi'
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
