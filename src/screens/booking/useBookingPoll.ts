import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { resetToTab } from '@/platform/navigation'
import { bookedLaterNote, endPlanCheckout } from '@/screens/trip-plan'
import { useGetFullBookingQuery } from '@/services/api/bookingApi'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'

import { followBooking } from './askBooking'

const POLL_MS = 3000

const detailsOf = ({ booking, documents, travelers, cancelDetails }: FullBookingReply) => ({
  ...booking,
  bookingDocuments: documents,
  BookingTravelers: travelers,
  CancelDetails: cancelDetails,
})

/** A booking as the confirmation pages read it. */
export type BookingDetailsRecord = ReturnType<typeof detailsOf>

/** Follows a paid booking until the travel company has confirmed or refused it. From a trip it loads once. */
export const useBookingPoll = (bookingId: string, fromTrip = false) => {
  const { data, error, isLoading, refetch, ...query } = useGetFullBookingQuery(bookingId, {
    // The checkout has left the unpaid booking behind.
    refetchOnMountOrArgChange: true,
  })
  // What failed before this page opened is being asked for again.
  const [earlierError] = useState(error)
  const isError = query.isError && error !== earlierError
  const status = data?.booking.BookingStatus ?? FinalBookingStatus.PENDING
  const isPending = status === FinalBookingStatus.PENDING
  const isPolling = isPending && !fromTrip && !isError

  useEffect(() => {
    if (!isPolling) return
    const timer = setInterval(() => void refetch(), POLL_MS)
    return () => clearInterval(timer)
  }, [isPolling, refetch])

  const [noteBookedLater] = useState(bookedLaterNote)
  const leave = useEffectEvent(() => {
    if (isPolling) noteBookedLater(followBooking(bookingId))
  })
  useEffect(() => () => leave(), [])

  useEffect(() => {
    if (!isError) return
    const leave = () => {
      endPlanCheckout()
      resetToTab('Home')
    }
    showAlert(
      'We are experiencing delays.',
      'We will notify you once the status of your booking is updated.',
      [{ text: 'Ok', onPress: leave }],
      { onlyButtonCloses: true },
    )
  }, [isError])

  const isBookingCancelled = status === FinalBookingStatus.CANCELLED
  return {
    bookingDetails: data?.booking ? detailsOf(data) : null,
    isLoading,
    isError,
    isBookingInProgress: isPending && !fromTrip,
    isBookingConfirmed: status === FinalBookingStatus.CONFIRMED,
    isBookingFailed: status === FinalBookingStatus.FAILED,
    isBookingCancelled,
    refundAmount: isBookingCancelled ? data?.cancelDetails?.cancelRequest.refundAmount : 0,
  }
}

/** How a booking stands, as its page shows it. */
export type BookingProgress = Pick<
  ReturnType<typeof useBookingPoll>,
  'isBookingInProgress' | 'isBookingConfirmed' | 'isBookingFailed' | 'isBookingCancelled'
>
