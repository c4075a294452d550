import { useRoute } from '@react-navigation/native'
import { useRef } from 'react'

import {
  CANCELLED_BY_SHOPPER,
  PAID_RESULTS,
  type PaymentAction,
  type PaymentComponent,
  type PaymentFailure,
} from '@/platform/paymentTypes'
import { wait } from '@/platform/wait'
import { usePostPaymentMutation } from '@/services/api/bookingApi'
import { isOver } from '@/services/api/fetchBooking'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { PaymentDetails, PaymentRequest } from '@/services/records/bookings'
import type { PlanStep } from '@/services/records/routes'
import { type ConfirmationRoute, notePayment, type PaymentRoute } from '@/services/storage/unsettledPayments'
import { useAppStore } from '@/services/store/hooks'
import { failureText, isOutcomeUnknown } from '@/services/utils/failure'
import { useAction } from '@/ui/forms/useAction'

import { MODAL_GONE_MS } from './BookingModal'
import { offerKey } from './offerKey'
import { payableAmount } from './payableAmount'
import { type BookingData, type PaymentData, paymentRequestOf } from './paymentRequest'
import type { ScreenNavigation } from './useBooking'
import { usePaymentOutcome } from './usePaymentOutcome'

const COMPONENT_MS = 2000

/** The service refuses so whatever would change or charge a booking that is paid. */
const isPaidAlready = (failure: object) => 'status' in failure && failure.status === 409

/** Takes the payment of a booking: one at a time, and none after one that succeeded. */
export const usePayment = (
  navigation: ScreenNavigation,
  bookingId: string,
  nextRoute: ConfirmationRoute,
  extraParams: PlanStep & { selectedFare?: object } = {},
) => {
  const userId = useAuthContext().auth.user?.userId ?? ''
  const screen = useRoute().name as PaymentRoute
  const store = useAppStore()
  const preparation = useAction()
  const [postPayment] = usePostPaymentMutation()
  const lastComponent = useRef<PaymentComponent>(undefined)
  const closeSheet = () => lastComponent.current?.hide(true)
  const checkout = { navigation, userId, bookingId, nextRoute, extraParams, closeSheet }
  const { booking, stage, stageNow, moveTo, ...outcome } = usePaymentOutcome(checkout)
  const { succeed, refuse, fail, fetchBooking, isSameSession, setModalVisible, ...panels } = outcome
  const { data, isLoading, isFetching, error, refetch } = booking

  // An answer without a result may come from a payment that took effect.
  const processResult = (resultCode = '') => (PAID_RESULTS.includes(resultCode) ? succeed() : refuse(resultCode !== ''))

  const note = () => {
    const { isBulkBookingActive, bookingData } = store.getState().bulkBooking
    const { currentActiveBookingItem = 1 } = extraParams
    const planItemId = isBulkBookingActive ? bookingData[currentActiveBookingItem - 1]?.Id : undefined
    return data && notePayment(userId, { bookingId, offer: offerKey(data.booking), screen, planItemId })
  }

  const processError = (failure: object) => {
    const isCancelled = 'errorCode' in failure && failure.errorCode === CANCELLED_BY_SHOPPER
    if (isCancelled) fail('Payment cancelled by you')
    else fail('Payment Error', failureText(failure))
  }

  const send = async (body: () => PaymentRequest | PaymentDetails, component: PaymentComponent) => {
    moveTo('sending')
    lastComponent.current = component
    let isHidden = false
    const stepAside = () => {
      if (component.staysOpen) return
      isHidden = true
      component.hide(true)
      setModalVisible(true)
    }
    const timer = setTimeout(stepAside, COMPONENT_MS)
    await note()
    const { data: result, error: failure } = await postPayment({ bookingId, body })
    clearTimeout(timer)
    if (!isSameSession()) return

    if (result?.action) {
      moveTo('with the bank')
      setModalVisible(false)
      // What opens over a panel that is still closing goes with it.
      if (isHidden) await wait(MODAL_GONE_MS)
      return component.handle(result.action as PaymentAction)
    }
    component.hide(true)
    if (!failure) return processResult(result.resultCode)
    if (isOutcomeUnknown(failure)) return fetchBooking()
    if (isPaidAlready(failure)) return succeed()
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
    if (stageNow() === 'with the bank') void fetchBooking()
  }

  /** Also for what fails before anything is paid; then there is no component. */
  const didFail = (failure: PaymentFailure | object, component?: PaymentComponent) => {
    component?.hide(true)
    const now = stageNow()
    // Closing the provider's sheet calls nothing back that was sent: its answer decides.
    if (now === 'sending' || now === 'paid') return
    if (isPaidAlready(failure)) void fetchBooking(failureText(failure))
    else processError(failure)
  }

  return {
    bookingData,
    paymentMethods: data?.paymentMethods ? { paymentMethods: data.paymentMethods } : {},
    isLoading,
    /** Nothing can be paid: the booking hasn't loaded, a payment is under way, or one has succeeded. */
    isLoadingPaymentMethods: !data?.paymentMethods || stage !== undefined || isOver(data),
    ...panels,
    /** Sends what the booking still needs, before any payment sheet opens. */
    prepare: preparation.run,
    /** What is being sent can't be changed: the form belongs in a `FormArea`. */
    isPreparing: preparation.isRunning,
    didSubmit,
    didProvide,
    didComplete,
    didFail,
    /** Why the booking couldn't be loaded, and how to try again. */
    loading: { isFetching, error: data ? undefined : error, refetch },
  }
}
