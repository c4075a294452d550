import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { goBack, openScreen } from '@/platform/navigation'
import { useRefreshSignal } from '@/platform/useRefresh'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { bindLateConfirmation, endPlanCheckout } from '@/screens/trip-plan'
import { useGetFullBookingQuery } from '@/services/api/bookingApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { FinalBookingStatus, type FullBookingReply, isFinalStatus } from '@/services/records/bookings'
import { failureText, statusOf } from '@/services/utils/failure'

import { payableAmount } from './payment/payableAmount'
import { followBooking, promiseReport, reportSettledPayments } from './payment/reportSettledPayments'
import { forgetPayment, setPaymentStatus } from './payment/unsettledPayments'

const POLL_MS = 3000
/** Report a lost connection or server errors after so long. */
const INTERRUPTED_MS = 10_000

const detailsOf = ({ booking, documents, travelers, cancelDetails }: FullBookingReply) => ({
  ...booking,
  Amount: payableAmount({ booking, documents }),
  bookingDocuments: documents,
  BookingTravelers: travelers,
  CancelDetails: cancelDetails,
})

export type BookingDetailsRecord = ReturnType<typeof detailsOf>

/**
 * Loads a booking, and again on a push and on the return to the app. After a payment it also polls until a refetch
 * shows a final status.
 */
export const useBookingPoll = (bookingId: string, fromTrip = false) => {
  const userId = useAuthContext().auth.user?.userId ?? ''
  const { data, error, refetch } = useGetFullBookingQuery(bookingId, {
    // The cache holds the booking as it was before the payment.
    refetchOnMountOrArgChange: true,
  })
  // The cache also keeps an error from before this page opened.
  const [earlierError] = useState(error)
  const [isError, setError] = useState(false)
  const [isSettled, setSettled] = useState(fromTrip)
  const failure = error === earlierError ? undefined : statusOf(error)
  // One lost request, timeout or server error mustn't end the polling of a paid booking.
  const isInterrupted = failure === 'FETCH_ERROR' || failure === 'TIMEOUT_ERROR' || Number(failure) >= 500
  const status = data?.booking.BookingStatus
  const isFinal = isFinalStatus(status)
  // After a payment, a response without a booking changes nothing.
  const isRefused = failure !== undefined && !isInterrupted && (fromTrip || failure !== 'PARSING_ERROR')
  const isWaiting = fromTrip ? !data : !isFinal
  const isPolling = !isError && (isWaiting || !isSettled || isInterrupted)

  const poll = useEffectEvent(async () => {
    const reply = await refetch()
    if (reply.isSuccess && isFinalStatus(reply.data.booking.BookingStatus)) setSettled(true)
  })
  useEffect(() => {
    if (!isPolling) return
    const timer = setInterval(() => void poll(), POLL_MS)
    return () => clearInterval(timer)
  }, [isPolling])

  // A booking can be cancelled by phone or by the supplier while its page is open.
  useRefreshSignal(refetch)

  // A booking that was loaded stays readable without a connection.
  const isFailing = isWaiting && (isInterrupted || isRefused)
  useEffect(() => {
    if (!isFailing) return
    const timer = setTimeout(() => setError(true), isInterrupted ? INTERRUPTED_MS : 0)
    return () => clearTimeout(timer)
  }, [isFailing, isInterrupted])

  // This page reports the final status, unless it arrives behind the notice of a delay.
  const isReported = isFinal && !isError
  useEffect(() => {
    if (isReported) void forgetPayment(userId, bookingId)
  }, [bookingId, isReported, userId])
  const [onLateConfirmation] = useState(bindLateConfirmation)
  const leave = useEffectEvent(() => {
    if (isReported || fromTrip) return
    // The notice of a delay promised to report a confirmation too.
    if (isError) return void reportSettledPayments(userId)
    void setPaymentStatus(userId, bookingId, 'left')
    onLateConfirmation(followBooking(userId, bookingId))
  })
  useEffect(() => () => leave(), [])

  const isActive = useScreenActiveCheck()
  const reportDelay = useEffectEvent(() => {
    // Nothing is awaited, and no notice will follow.
    if (fromTrip) {
      // An earlier alert or a tapped push may have opened another screen.
      const back = [{ text: 'OK', onPress: () => isActive() && goBack() }]
      return showAlert("Your booking couldn't be loaded", failureText(error), back, { onlyButtonCloses: true })
    }
    // If the app is closed now, an alert reports the status at the next start.
    void setPaymentStatus(userId, bookingId, 'left')
    promiseReport(bookingId)
    const goHome = () => {
      endPlanCheckout()
      openScreen('TabNavigator', { screen: 'Home' })
    }
    showAlert(
      'We are experiencing delays.',
      'We will notify you once the status of your booking is updated.',
      [{ text: 'Ok', onPress: goHome }],
      { onlyButtonCloses: true },
    )
  })
  useEffect(() => {
    if (isError) reportDelay()
  }, [isError])

  const isBookingCancelled = status === FinalBookingStatus.CANCELLED
  const ownerId = data?.booking.BookingUserId
  return {
    bookingDetails: data?.booking ? detailsOf(data) : null,
    isError,
    isBookingInProgress: !isFinal && !fromTrip,
    isBookingConfirmed: status === FinalBookingStatus.CONFIRMED,
    isBookingFailed: status === FinalBookingStatus.FAILED,
    isBookingCancelled,
    /** Other members of a trip can open its bookings. */
    isOwnBooking: !fromTrip || !ownerId || ownerId === userId,
    refundAmount: isBookingCancelled ? data?.cancelDetails?.cancelRequest.refundAmount : 0,
  }
}

export type BookingProgress = Pick<
  ReturnType<typeof useBookingPoll>,
  'isBookingInProgress' | 'isBookingConfirmed' | 'isBookingFailed' | 'isBookingCancelled' | 'isOwnBooking'
>
