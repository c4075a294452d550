import { useIsFocused, usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { pushInStack, pushScreen } from '@/platform/navigation'
import { captureSession } from '@/platform/session'
import { useBackInstead } from '@/platform/useBackInstead'
import { leaveForTrip } from '@/screens/trip-plan'
import { useGetFullBookingQuery } from '@/services/api/bookingApi'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setTripExploreId } from '@/services/store/tripsSlice'

import type { ScreenNavigation } from '../useBooking'
import { fetchBooking, isOver, pollUntilFinal } from './fetchBooking'
import { blocksPayments, usePaymentStage } from './paymentStage'
import { isCurrentPlanItem, isExploring, isOpen } from './reportSettledPayments'
import {
  type ConfirmationRoute,
  endPayment,
  type OpenStatus,
  setPaymentStatus,
  unsettledPayments,
} from './unsettledPayments'

const MODAL_MS = 3000
const POLL_MS = 3000
/** The supplier confirms a paid booking some seconds after the payment. */
const LOST_RESPONSE_SECONDS = 20

const UNKNOWN = "We don't know yet whether your payment went through. If you pay again now, you may be charged twice."

type Checkout = {
  navigation: ScreenNavigation
  userId: string
  bookingId: string
  /** Id of the group plan's item that it pays for. */
  planItemId?: string
  nextRoute: ConfirmationRoute
  extraParams: object
  /** Closes an open payment sheet. */
  closeSheet: () => void
}

/**
 * Reports the outcome of a payment. When its response is lost, or the app was closed before it arrived, only a final
 * status of the booking tells the outcome; until then the payment stays in the list of unsettled ones.
 */
export const usePaymentOutcome = (checkout: Checkout) => {
  const { navigation, userId, bookingId, planItemId, nextRoute, extraParams, closeSheet } = checkout
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  // A response that arrives after signing out stays in the list for the user's next session.
  const [isSameSession] = useState(captureSession)
  // An earlier payment with an unknown outcome may still take effect, whatever the later ones return.
  const [isUnsettled, setUnsettled] = useState(false)
  const { stage, stageNow, moveTo } = usePaymentStage(bookingId)
  const isPolling = isFocused && (isUnsettled || stage === 'with the bank')
  const booking = useGetFullBookingQuery(bookingId, { pollingInterval: isPolling ? POLL_MS : 0 })
  const [isModalVisible, setModalVisible] = useState(false)
  const [isErrorModalVisible, setErrorModalVisible] = useState(false)

  const isUnmounted = useRef(false)
  /** A bank's check can end after the user has gone on to another search or booking. */
  const isDetour = () => isUnmounted.current && isExploring() && !isOpen(bookingId) && !isCurrentPlanItem(planItemId)

  const openConfirmation = () => {
    if (!isSameSession()) return
    setModalVisible(false)
    const params = { BookingId: bookingId, ...extraParams }
    if (navigation.isFocused()) pushInStack('ExploreStack', nextRoute, params)
    else pushScreen('ExploreStack', { screen: nextRoute, params: { ...params, isDetour: isDetour() } })
  }

  /** Later bookings don't belong to this one's trip. */
  const leaveTrip = () => {
    if (!isDetour()) dispatch(setTripExploreId(''))
  }

  /** From now on a restart opens the booking's page. */
  const settle = () => {
    moveTo('done')
    setUnsettled(false)
    void setPaymentStatus(userId, bookingId, 'paid')
  }

  const succeed = () => {
    settle()
    leaveTrip()
    setModalVisible(true)
    // Without the panel the user could book the same offer again meanwhile.
    setTimeout(openConfirmation, isUnmounted.current ? 0 : MODAL_MS)
  }

  /** The booking is final: its page shows the outcome at once. */
  const showFinal = ({ booking }: FullBookingReply) => {
    settle()
    if (booking.BookingStatus === FinalBookingStatus.CONFIRMED) leaveTrip()
    openConfirmation()
  }

  /** The user can pay again. Without a status this payment was refused. */
  const end = (status?: OpenStatus) => {
    // The sheet was closed before a payment was sent.
    if (!stageNow()) return
    moveTo(undefined)
    setModalVisible(false)
    if (status) setUnsettled(true)
    void endPayment(userId, bookingId, status)
  }

  const fail = (title: string, message?: string, status?: OpenStatus) => {
    end(status ?? (stageNow() === 'with the bank' ? 'released' : undefined))
    showAlert(title, message)
  }

  const refuse = (status?: OpenStatus) => {
    end(status)
    if (navigation.isFocused()) setErrorModalVisible(true)
    else showAlert('Your Payment Failed', 'Please try again')
  }

  /** For a payment whose response was lost. */
  const findOutcome = async () => {
    moveTo('sending')
    setModalVisible(true)
    const reply = await pollUntilFinal(LOST_RESPONSE_SECONDS, bookingId)
    if (!isSameSession()) return
    if (reply) showFinal(reply)
    else fail('Payment Error', UNKNOWN, 'unknown')
  }

  /** A paid booking refuses further payments, and becomes final some seconds later. */
  const checkConflict = async (message: string) => {
    moveTo('sending')
    setModalVisible(true)
    const reply = await fetchBooking(bookingId).catch(() => undefined)
    if (!isSameSession()) return
    if (reply && isOver(reply)) return showFinal(reply)
    fail('Payment Error', message, 'unknown')
  }

  // An earlier payment took effect after all, or the unpaid booking has failed or was cancelled.
  const final = isFocused && !blocksPayments(stage) && booking.data && isOver(booking.data) ? booking.data : undefined
  const isFinal = final !== undefined
  const leaveCheckout = useEffectEvent(() => {
    closeSheet()
    if (final) showFinal(final)
  })
  useEffect(() => {
    if (isFinal) leaveCheckout()
  }, [isFinal])

  // The app was closed before the response arrived, or the user is back to pay for the same offer.
  const resume = useEffectEvent(async () => {
    const payment = (await unsettledPayments(userId)).find(one => one.bookingId === bookingId)
    if (!payment || !isSameSession() || blocksPayments(stageNow())) return
    setUnsettled(true)
    // An open bank check still reports its result.
    if (payment.status === 'sent' && stageNow() !== 'with the bank') await findOutcome()
  })
  useEffect(() => void resume(), [bookingId])

  // The bank may still take the payment, and no screen waits for it any longer.
  const leave = useEffectEvent(() => {
    if (stageNow() === 'with the bank') void setPaymentStatus(userId, bookingId, 'unknown')
  })
  useEffect(() => {
    isUnmounted.current = false
    return () => {
      isUnmounted.current = true
      leave()
    }
  }, [])

  // A user who left now would assume that the booking is unpaid, and book again.
  usePreventRemove(stage === 'sending' || isModalVisible, () => undefined)

  // Back leads here from a booking's page only within a plan, and the steps below would book the paid item again.
  const isInPlan = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const status = booking.data?.booking.BookingStatus
  const isPaid = stage === 'done' && status !== FinalBookingStatus.FAILED && status !== FinalBookingStatus.CANCELLED
  useBackInstead(isInPlan && isPaid && !isModalVisible, leaveForTrip)

  return {
    booking,
    stage,
    stageNow,
    moveTo,
    isModalVisible,
    isErrorModalVisible,
    setModalVisible,
    setErrorModalVisible,
    /** The panel opens late when the provider's sheet takes long to close. */
    didShowError: () => void setTimeout(() => setErrorModalVisible(false), MODAL_MS),
    isSameSession,
    end,
    succeed,
    refuse,
    fail,
    findOutcome,
    checkConflict,
  }
}
