import { useIsFocused, usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { pushInStack, pushScreen } from '@/platform/navigation'
import { captureSession } from '@/platform/session'
import { useGetFullBookingQuery } from '@/services/api/bookingApi'
import { isOver, pollUntilFinal } from '@/services/api/fetchBooking'
import {
  type ConfirmationRoute,
  forgetPayment,
  notePaid,
  noteTold,
  unsettledPayments,
} from '@/services/storage/unsettledPayments'
import { useAppDispatch } from '@/services/store/hooks'
import { setTripExploreId } from '@/services/store/tripsSlice'

import { usePaymentStage } from './paymentStage'
import type { ScreenNavigation } from './useBooking'

const MODAL_MS = 3000
const POLL_MS = 3000
// A payment that arrived late still has to reach the booking, which takes the travel company some seconds.
const ASK_SECONDS = 20

const UNKNOWN =
  "We don't know yet whether your payment went through. You can try again: nobody is charged twice for a booking."

type Checkout = {
  navigation: ScreenNavigation
  userId: string
  bookingId: string
  nextRoute: ConfirmationRoute
  extraParams: object
  /** Closes the sheet in which people pay, if one is open. */
  closeSheet: () => void
}

/**
 * Tells people what became of their payment. When its answer is lost, or the app was closed before it came, only the
 * booking knows. Until they have been told, the payment stands in their book of unsettled ones.
 */
export const usePaymentOutcome = (checkout: Checkout) => {
  const { navigation, userId, bookingId, nextRoute, extraParams, closeSheet } = checkout
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  // What comes once somebody has signed out waits in their book for the next visit: nobody else hears of it.
  const [isSameSession] = useState(captureSession)
  // An earlier payment may still come through, whatever becomes of later ones.
  const [isUnsettled, setUnsettled] = useState(false)
  const booking = useGetFullBookingQuery(bookingId, { pollingInterval: isUnsettled && isFocused ? POLL_MS : 0 })
  const { stage, stageNow, moveTo } = usePaymentStage(bookingId)
  const [isModalVisible, setModalVisible] = useState(false)
  const [isErrorModalVisible, setErrorModalVisible] = useState(false)

  const openConfirmation = () => {
    if (!isSameSession()) return
    // Not before: a reload while the panel shows would leave people without a word.
    void notePaid(userId, bookingId, nextRoute)
    setModalVisible(false)
    const params = { BookingId: bookingId, ...extraParams }
    if (navigation.isFocused()) pushInStack('ExploreStack', nextRoute, params)
    else pushScreen('ExploreStack', { screen: nextRoute, params })
  }

  const succeed = () => {
    moveTo('paid')
    setUnsettled(false)
    dispatch(setTripExploreId(''))
    setModalVisible(true)
    setTimeout(openConfirmation, MODAL_MS)
  }

  /** People are told that they can pay again. */
  const end = (isKnown: boolean) => {
    moveTo(undefined)
    setModalVisible(false)
    if (isKnown && !isUnsettled) return void forgetPayment(userId, bookingId)
    setUnsettled(true)
    void noteTold(userId, bookingId)
  }

  const fail = (title: string, message?: string, isKnown = true) => {
    end(isKnown)
    showAlert(title, message)
  }

  const refuse = (isKnown: boolean) => {
    end(isKnown)
    setErrorModalVisible(true)
    setTimeout(() => setErrorModalVisible(false), MODAL_MS)
  }

  const fetchBooking = async (otherwise = UNKNOWN) => {
    moveTo('sending')
    setModalVisible(true)
    const isPaid = await pollUntilFinal(ASK_SECONDS, bookingId)
    if (!isSameSession()) return
    if (isPaid) succeed()
    else fail('Payment Error', otherwise, false)
  }

  // A payment that nobody knew of any more has come through after all.
  const isFoundPaid = isFocused && booking.data !== undefined && isOver(booking.data) && stage === undefined
  const goOn = useEffectEvent(() => {
    closeSheet()
    succeed()
  })
  useEffect(() => {
    if (isFoundPaid) goOn()
  }, [isFoundPaid])

  // The app was closed before the answer came, or people are back to pay for the same.
  const resume = useEffectEvent(async () => {
    const payment = (await unsettledPayments(userId)).find(one => one.bookingId === bookingId)
    if (!payment || !isSameSession() || stageNow()) return
    setUnsettled(true)
    if (!payment.isTold) await fetchBooking()
  })
  useEffect(() => void resume(), [bookingId])

  // Whoever left now would take the booking for unpaid, and make another one.
  usePreventRemove(stage === 'sending' || isModalVisible, () => undefined)

  return {
    booking,
    stage,
    stageNow,
    moveTo,
    isModalVisible,
    isErrorModalVisible,
    setModalVisible,
    isSameSession,
    succeed,
    refuse,
    fail,
    fetchBooking,
  }
}
