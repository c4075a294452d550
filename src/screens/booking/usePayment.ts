import { usePreventRemove, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { pushInStack, pushScreen } from '@/platform/navigation'
import {
  CANCELLED_BY_SHOPPER,
  PAID_RESULTS,
  type PaymentAction,
  type PaymentComponent,
  type PaymentFailure,
} from '@/platform/paymentTypes'
import { wait } from '@/platform/wait'
import { useGetFullBookingQuery, usePostPaymentMutation } from '@/services/api/bookingApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { PaymentDetails, PaymentRequest } from '@/services/records/bookings'
import { forgetPayment, type PaymentRoute, paymentUnderWay, rememberPayment } from '@/services/storage/paymentUnderWay'
import { useAppDispatch } from '@/services/store/hooks'
import { setTripExploreId } from '@/services/store/tripsSlice'
import { failureText, isUnanswered } from '@/services/utils/failure'

import { payableAmount } from './payableAmount'
import { type BookingData, type PaymentData, paymentRequestOf } from './paymentRequest'
import { usePaymentStage } from './paymentStage'
import { isOver, useAskBooking } from './useAskBooking'
import type { ScreenNavigation } from './useBooking'

type ConfirmationRoute =
  'BookingDetails' | 'FlightBookingConfirmed' | 'ConfirmedCarBookingDetails' | 'ActivitiesBookingConfirmed'

const COMPONENT_MS = 2000
const MODAL_MS = 3000
const MODAL_GONE_MS = 400
// A payment that arrived late still has to reach the booking, which takes the travel company some seconds.
const ASK_EVERY_MS = 2000
const ASK_TIMES = 10

const UNKNOWN =
  "We don't know yet whether your payment went through. You can try again: nobody is charged twice for a booking."

/** The service refuses so whatever would change or charge a booking that is paid. */
const isPaidAlready = (failure: object) => 'status' in failure && failure.status === 409

/** Takes the payment of a booking: one at a time, and none after one that succeeded. */
export const usePayment = (
  navigation: ScreenNavigation,
  bookingId: string,
  nextRoute: ConfirmationRoute,
  extraParams: object = {},
) => {
  const userId = useAuthContext().auth.user?.userId ?? ''
  const screen = useRoute().name as PaymentRoute
  const dispatch = useAppDispatch()
  const isBookingOver = useAskBooking()
  const [postPayment] = usePostPaymentMutation()
  const [isUnsettled, setUnsettled] = useState(false)
  const { data, isLoading, isFetching, error, refetch } = useGetFullBookingQuery(bookingId, {
    pollingInterval: isUnsettled ? MODAL_MS : 0,
  })
  const { stage, stageNow, moveTo } = usePaymentStage(bookingId)
  const [isModalVisible, setModalVisible] = useState(false)
  const [isErrorModalVisible, setErrorModalVisible] = useState(false)
  const lastComponent = useRef<PaymentComponent>(undefined)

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

  /** What became of a payment whose answer was lost, only the booking knows. */
  const askBooking = async (otherwise = UNKNOWN) => {
    setModalVisible(true)
    for (let times = 0; times < ASK_TIMES; times++) {
      await wait(ASK_EVERY_MS)
      if (await isBookingOver(bookingId)) return succeed()
    }
    setUnsettled(true)
    fail('Payment Error', otherwise)
  }

  const processResult = (resultCode = '') => (PAID_RESULTS.includes(resultCode) ? succeed() : refuse())

  const processError = (failure: object) => {
    const isCancelled = 'errorCode' in failure && failure.errorCode === CANCELLED_BY_SHOPPER
    if (isCancelled) fail('Payment cancelled by you')
    else fail('Payment Error', failureText(failure))
  }

  const send = async (body: () => PaymentRequest | PaymentDetails, component: PaymentComponent) => {
    moveTo('sending')
    lastComponent.current = component
    let isHidden = false
    const timer = setTimeout(() => {
      isHidden = true
      component.hide(true)
      setModalVisible(true)
    }, COMPONENT_MS)
    await rememberPayment({ bookingId, screen }, userId)
    const { data: result, error: failure } = await postPayment({ bookingId, body })
    clearTimeout(timer)

    if (result?.action) {
      moveTo('with the bank')
      setModalVisible(false)
      // What opens over a panel that is still closing goes with it.
      if (isHidden) await wait(MODAL_GONE_MS)
      return component.handle(result.action as PaymentAction)
    }
    component.hide(true)
    if (!failure) return processResult(result?.resultCode)
    if (isUnanswered(failure)) return askBooking()
    if (isPaidAlready(failure)) return succeed()
    void forgetPayment(userId)
    processError(failure)
  }

  const bookingData: BookingData = data?.booking
    ? {
        ...data.booking,
        Amount: payableAmount(data),
        bookingDocuments: data.documents,
        travelers: data.travelers,
      }
    : {}

  const didSubmit = (payment: PaymentData, component: PaymentComponent) => {
    if (stageNow()) return
    const request = paymentRequestOf(payment, bookingData, userId)
    void send(() => request, component)
  }

  const didProvide = (details: PaymentDetails, component: PaymentComponent) => void send(() => details, component)

  const didComplete = (_result: unknown, component: PaymentComponent) => {
    component.hide(true)
    // The provider has ended without saying how.
    if (stageNow() === 'with the bank') void askBooking()
  }

  /** Also for what fails before anything is paid; then there is no component. */
  const didFail = (failure: PaymentFailure | object, component?: PaymentComponent) => {
    component?.hide(true)
    const now = stageNow()
    // Closing the provider's sheet calls nothing back that was sent: its answer decides.
    if (now === 'sending' || now === 'paid') return
    if (now === 'with the bank') void forgetPayment(userId)
    if (!isPaidAlready(failure)) return processError(failure)
    moveTo('sending')
    void askBooking(failureText(failure))
  }

  // A payment that nobody knew of any more has come through after all.
  const isFoundPaid = data !== undefined && isOver(data) && stage === undefined
  const goOn = useEffectEvent(() => {
    lastComponent.current?.hide(true)
    succeed()
  })
  useEffect(() => {
    if (isFoundPaid) goOn()
  }, [isFoundPaid])

  // The app was closed or reloaded before the answer came.
  const settle = useEffectEvent(async () => {
    const payment = await paymentUnderWay(userId)
    if (payment?.bookingId !== bookingId || stageNow()) return
    moveTo('sending')
    await forgetPayment(userId)
    await askBooking()
  })
  useEffect(() => void settle(), [bookingId])

  // Who left now would take the booking for unpaid, and make another one.
  usePreventRemove(stage === 'sending' || isModalVisible, () => undefined)

  return {
    bookingData,
    paymentMethods: data?.paymentMethods ? { paymentMethods: data.paymentMethods } : {},
    isLoading,
    /** Nothing can be paid: the booking hasn't loaded, a payment is under way, or one has succeeded. */
    isLoadingPaymentMethods: !data?.paymentMethods || stage !== undefined || isOver(data),
    isModalVisible,
    isErrorModalVisible,
    didSubmit,
    didProvide,
    didComplete,
    didFail,
    /** Why the booking couldn't be loaded, and how to try again. */
    loading: { isFetching, error: data ? undefined : error, refetch },
  }
}
