import { useRef, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { openScreen } from '@/platform/navigation'
import type { useScreen } from '@/platform/screenOf'
import { usePostBookingMutation } from '@/services/api/bookingApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { BookingEnvelope } from '@/services/records/bookings'
import { useAppStore } from '@/services/store/hooks'
import { failureText, statusOf } from '@/services/utils/failure'

import { findEarlierPayment } from './payment/findEarlierPayment'
import { reportSettledPayments } from './payment/reportSettledPayments'
import { type ConfirmationRoute, isPaid, type PaymentRoute } from './payment/unsettledPayments'

export type ScreenNavigation = Pick<ReturnType<typeof useScreen>, 'goBack' | 'isFocused'>

const withTrip = (envelope: BookingEnvelope, TripExploreId: string) =>
  (TripExploreId
    ? { ...envelope, BookingRequest: { ...envelope.BookingRequest, TripExploreId } }
    : envelope) as BookingEnvelope

/** Expired sign-in, timeout, too many requests: the same request may succeed later. */
const temporaryRefusals = [401, 408, 429]

const isRefusedForGood = (error: unknown) => {
  const status = Number(statusOf(error))
  return status >= 400 && status < 500 && !temporaryRefusals.includes(status)
}

const startFailureText = (error: unknown, reason: string) => {
  if (reason.includes('packages'))
    return 'No packages available for the hotel. Please adjust your dates or select another hotel.'
  // Such as an offer that has run out, or a trip that the user was removed from.
  if (isRefusedForGood(error) && reason) return reason
  return "Oops! We couldn't start your booking. Please try again in a moment."
}

/** Creates a booking of any product and opens its payment screen. */
export const useBooking = (navigation: ScreenNavigation) => {
  const [postBooking] = usePostBookingMutation()
  const store = useAppStore()
  const userId = useAuthContext().auth.user?.userId ?? ''
  // A second press can arrive before the re-render; the ref blocks it.
  const isRunning = useRef(false)
  const [isBooking, setBooking] = useState(false)
  const [bookingError, setBookingError] = useState('')

  const begin = async (envelope: BookingEnvelope, nextRoute: PaymentRoute, extraParams: object) => {
    const openBooking = (BookingId: string, screen: PaymentRoute | ConfirmationRoute = nextRoute) => {
      // The user has left, and nothing new was paid.
      if (navigation.isFocused()) openScreen('ExploreStack', { screen, params: { BookingId, ...extraParams } })
    }
    try {
      const earlier = await findEarlierPayment(userId, envelope, navigation)
      if (earlier) return openBooking(earlier.bookingId, isPaid(earlier) ? earlier.confirmation : earlier.checkout)
      // An earlier payment that went through may change what the user wants to book.
      void reportSettledPayments(userId)
      const reply = await postBooking(withTrip(envelope, store.getState().trips.tripExploreId)).unwrap()
      if (reply?.BookingId) return openBooking(reply.BookingId)
      console.warn('The booking service gave no booking:', reply)
      if (navigation.isFocused()) showAlert('Booking', 'Please try after some time')
    } catch (error) {
      const reason = failureText(error, '')
      setBookingError(reason)
      if (!navigation.isFocused()) return
      const back = [{ text: 'OK', onPress: navigation.goBack }]
      showAlert('Booking Error', startFailureText(error, reason), back, { onlyButtonCloses: true })
    }
  }

  /** Ignored while a booking is being made. */
  const intiateBooking = async (envelope: BookingEnvelope, nextRoute: PaymentRoute, extraParams: object = {}) => {
    if (isRunning.current) return
    isRunning.current = true
    setBooking(true)
    await begin(envelope, nextRoute, extraParams)
    isRunning.current = false
    setBooking(false)
  }

  return { intiateBooking, isBooking, bookingError }
}
