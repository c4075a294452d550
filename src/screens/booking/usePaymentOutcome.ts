import { usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { pushInStack, pushScreen } from '@/platform/navigation'
import { useGetFullBookingQuery } from '@/services/api/bookingApi'
import { forgetPayment, type PaymentRoute, paymentUnderWay, rememberPayment } from '@/services/storage/paymentUnderWay'
import { useAppDispatch } from '@/services/store/hooks'
import { setTripExploreId } from '@/services/store/tripsSlice'

import { isBookingOverWithin, isOver } from './askBooking'
import { usePaymentStage } from './paymentStage'
import type { ScreenNavigation } from './useBooking'

export type ConfirmationRoute =
  'BookingDetails' | 'FlightBookingConfirmed' | 'ConfirmedCarBookingDetails' | 'ActivitiesBookingConfirmed'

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
  screen: PaymentRoute
  nextRoute: ConfirmationRoute
  extraParams: object
  /** Closes the sheet in which people pay, if one is open. */
  closeSheet: () => void
}

/**
 * Tells people what became of their payment. When its answer is lost, or the app was closed before it came, only the
 * booking knows. The payment is kept in mind until then: whoever takes it for failed books and pays once more.
 */
export const usePaymentOutcome = (checkout: Checkout) => {
  const { navigation, userId, bookingId, screen, nextRoute, extraParams, closeSheet } = checkout
  const dispatch = useAppDispatch()
  const [isUnsettled, setUnsettled] = useState(false)
  const booking = useGetFullBookingQuery(bookingId, { pollingInterval: isUnsettled ? POLL_MS : 0 })
  const { stage, stageNow, moveTo } = usePaymentStage(bookingId)
  const [isModalVisible, setModalVisible] = useState(false)
  const [isErrorModalVisible, setErrorModalVisible] = useState(false)

  const openConfirmation = () => {
    // Not before: a reload while the panel shows would leave people without a word.
    void forgetPayment(userId)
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

  const fail = (title: string, message?: string) => {
    moveTo(undefined)
    setModalVisible(false)
    showAlert(title, message)
  }

  const refuse = () => {
    moveTo(undefined)
    void forgetPayment(userId)
    setModalVisible(false)
    setErrorModalVisible(true)
    setTimeout(() => setErrorModalVisible(false), MODAL_MS)
  }

  const askBooking = async (otherwise = UNKNOWN) => {
    moveTo('sending')
    setModalVisible(true)
    if (await isBookingOverWithin(ASK_SECONDS, bookingId)) return succeed()
    setUnsettled(true)
    void rememberPayment({ bookingId, screen, isTold: true }, userId)
    fail('Payment Error', otherwise)
  }

  // A payment that nobody knew of any more has come through after all.
  const isFoundPaid = booking.data !== undefined && isOver(booking.data) && stage === undefined
  const goOn = useEffectEvent(() => {
    closeSheet()
    succeed()
  })
  useEffect(() => {
    if (isFoundPaid) goOn()
  }, [isFoundPaid])

  // The app was closed or reloaded before the answer came.
  const settle = useEffectEvent(async () => {
    const payment = await paymentUnderWay(userId)
    if (payment?.bookingId === bookingId && !payment.isTold && !stageNow()) await askBooking()
  })
  useEffect(() => void settle(), [bookingId])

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
    succeed,
    refuse,
    fail,
    askBooking,
  }
}
