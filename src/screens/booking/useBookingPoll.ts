import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { resetToTab } from '@/platform/navigation'
import { bookedLaterNote, endPlanCheckout } from '@/screens/trip-plan'
import { useGetFullBookingQuery } from '@/services/api/bookingApi'
import { followBooking } from '@/services/api/followBooking'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'
import { forgetPayment } from '@/services/storage/unsettledPayments'
import { isOutcomeUnknown } from '@/services/utils/failure'

const POLL_MS = 3000
/** A tunnel is shorter. */
const SILENCE_MS = 60_000

const detailsOf = ({ booking, documents, travelers, cancelDetails }: FullBookingReply) => ({
  ...booking,
  bookingDocuments: documents,
  BookingTravelers: travelers,
  CancelDetails: cancelDetails,
})

export type BookingDetailsRecord = ReturnType<typeof detailsOf>

/**
 * Follows a paid booking until the travel company has confirmed or refused it; from a trip it loads once. While nobody
 * answers it goes on asking, and tells of that only after a long silence.
 */
export const useBookingPoll = (bookingId: string, fromTrip = false) => {
  const { data, error, isLoading, refetch } = useGetFullBookingQuery(bookingId, {
    // The checkout has left the unpaid booking behind.
    refetchOnMountOrArgChange: true,
  })
  // What failed before this page opened is being asked for again.
  const [earlierError] = useState(error)
  const [isSilent, setSilent] = useState(false)
  const failure = error === earlierError ? undefined : error
  const isUnheard = isOutcomeUnknown(failure)
  const isError = isSilent || (failure !== undefined && !isUnheard)
  const status = data?.booking.BookingStatus ?? FinalBookingStatus.PENDING
  const isPending = status === FinalBookingStatus.PENDING
  const isPolling = isPending && !isError && (!fromTrip || isUnheard)

  useEffect(() => {
    if (!isPolling) return
    const timer = setInterval(() => void refetch(), POLL_MS)
    return () => clearInterval(timer)
  }, [isPolling, refetch])

  useEffect(() => {
    if (!isUnheard) return
    const timer = setTimeout(() => setSilent(true), SILENCE_MS)
    return () => clearTimeout(timer)
  }, [isUnheard])

  const [noteBookedLater] = useState(bookedLaterNote)
  // Whoever closes the app before comes back to this page.
  const settle = useEffectEvent(() => {
    if (data && !fromTrip) void forgetPayment(data.booking.BookingUserId, bookingId)
  })
  useEffect(() => {
    if (!isPending) settle()
  }, [isPending])
  const leave = useEffectEvent(() => {
    settle()
    if (isPolling && !fromTrip) noteBookedLater(followBooking(bookingId))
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

export type BookingProgress = Pick<
  ReturnType<typeof useBookingPoll>,
  'isBookingInProgress' | 'isBookingConfirmed' | 'isBookingFailed' | 'isBookingCancelled'
>
