import { useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'

import {
  CANCELLED_BY_SHOPPER,
  INTERRUPTED,
  PAID_RESULTS,
  type PaymentAction,
  type PaymentComponent,
  type PaymentFailure,
} from '@/platform/paymentTypes'
import { wait } from '@/platform/wait'
import { usePostPaymentMutation } from '@/services/api/bookingApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { PaymentDetails, PaymentRequest } from '@/services/records/bookings'
import type { PlanStep } from '@/services/records/routes'
import { useAppStore } from '@/services/store/hooks'
import { failureText, isOutcomeUnknown, statusOf } from '@/services/utils/failure'
import { useAction } from '@/ui/forms/useAction'
import { MODAL_GONE_MS } from '@/ui/popups/useModalOpening'

import type { ScreenNavigation } from '../useBooking'
import { isOver } from './fetchBooking'
import { offerKey } from './offerKey'
import { payableAmount } from './payableAmount'
import { type BookingData, type PaymentData, paymentRequestOf } from './paymentRequest'
import { blocksPayments } from './paymentStage'
import { addPayment, type ConfirmationRoute, type PaymentRoute, setPaymentStatus } from './unsettledPayments'
import { usePaymentOutcome } from './usePaymentOutcome'

const COMPONENT_MS = 2000
/** Apple's sheet gives up after 20 seconds, and leaves the provider's one open if it is hidden later. */
const APPLE_PAY_MS = 15_000

const INTERRUPTED_CHECK = "The bank's check was interrupted. Next time, return by your recent apps."

const isPaid = (resultCode = '') => PAID_RESULTS.includes(resultCode)

/** Takes the payment of a booking: one at a time, and none after a successful one. */
export const usePayment = (
  navigation: ScreenNavigation,
  bookingId: string,
  nextRoute: ConfirmationRoute,
  extraParams: PlanStep & { selectedFare?: object } = {},
) => {
  const userId = useAuthContext().auth.user?.userId ?? ''
  const screen = useRoute().name as PaymentRoute
  const store = useAppStore()
  // Read only once, since another plan can begin before the payment ends.
  const [planItemId] = useState(() => {
    const { isBulkBookingActive, bookingData } = store.getState().bulkBooking
    const { currentActiveBookingItem = 1 } = extraParams
    return isBulkBookingActive ? bookingData[currentActiveBookingItem - 1]?.Id : undefined
  })
  const preparation = useAction()
  const [postPayment] = usePostPaymentMutation()
  const openComponent = useRef<PaymentComponent>(undefined)
  const closeSheet = () => openComponent.current?.hide(true)
  const {
    booking,
    stage,
    stageNow,
    moveTo,
    end,
    succeed,
    refuse,
    fail,
    findOutcome,
    checkConflict,
    isSameSession,
    setModalVisible,
    setErrorModalVisible,
    ...panels
  } = usePaymentOutcome({ navigation, userId, bookingId, planItemId, nextRoute, extraParams, closeSheet })
  const { data, isLoading, isFetching, error, refetch } = booking

  // A payment may have taken effect although the response has no result code.
  const processResult = (resultCode = '') =>
    isPaid(resultCode) ? succeed() : refuse(resultCode ? undefined : 'unknown')

  const addToUnsettled = async () => {
    if (!data) return
    const screens = { checkout: screen, confirmation: nextRoute }
    await addPayment(userId, { bookingId, status: 'sent', offer: offerKey(data.booking), planItemId, ...screens })
  }

  const processError = (failure: object) => {
    const isCancelled = 'errorCode' in failure && failure.errorCode === CANCELLED_BY_SHOPPER
    if (isCancelled) fail('Payment cancelled by you')
    else if (statusOf(failure) === 409) void checkConflict(failureText(failure))
    else fail('Payment Error', failureText(failure))
  }

  /** `isListed` resolves once the payment is in the list as `sent`. */
  const send = async (
    body: () => PaymentRequest | PaymentDetails,
    component: PaymentComponent,
    isListed: Promise<unknown>,
  ) => {
    moveTo('sending')
    openComponent.current = component
    let isHidden = false
    const showProgress = () => {
      if (component.staysOpen) return
      isHidden = true
      component.hide(false)
      setModalVisible(true)
    }
    const timer = setTimeout(showProgress, component.showsOutcome ? APPLE_PAY_MS : COMPONENT_MS)
    await isListed
    const { data: result, error: failure } = await postPayment({ bookingId, body })
    clearTimeout(timer)
    if (!isSameSession()) return

    if (result?.action) {
      moveTo('with the bank')
      setModalVisible(false)
      // A modal that opens over a closing one closes with it.
      if (isHidden) await wait(MODAL_GONE_MS)
      return component.handle(result.action as PaymentAction)
    }
    component.hide(isPaid(result?.resultCode))
    if (!failure) return processResult(result.resultCode)
    if (isOutcomeUnknown(failure)) return findOutcome()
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

  /** The sheet closes if the booking turns out to be final meanwhile. */
  const didOpen = (component: PaymentComponent) => {
    openComponent.current = component
    // After a bank's page that closed without a report, iOS opens no sheet until it is hidden.
    if (stageNow() === 'with the bank') component.hide(false)
    // On iOS the panel may still be waiting for the earlier sheet to close.
    setErrorModalVisible(false)
  }

  const didSubmit = (payment: PaymentData, component: PaymentComponent) => {
    if (blocksPayments(stageNow())) return
    // Ends the check of an earlier payment if its page was left without a report.
    end('released')
    const request = paymentRequestOf(payment, bookingData, userId)
    void send(() => request, component, addToUnsettled())
  }

  const didProvide = (details: PaymentDetails, component: PaymentComponent) => {
    // The result of an earlier payment's check would charge the user twice.
    if (stageNow() !== 'with the bank') return
    void send(() => details, component, setPaymentStatus(userId, bookingId, 'sent'))
  }

  const didComplete = (_result: unknown, component: PaymentComponent) => {
    component.hide(true)
    // The provider's step ended without a result.
    if (stageNow() === 'with the bank') void findOutcome()
  }

  /** Also called without a component, when a request before the payment fails. */
  const didFail = (failure: PaymentFailure | object, component?: PaymentComponent) => {
    component?.hide(false)
    const now = stageNow()
    if ('errorCode' in failure && failure.errorCode === INTERRUPTED) {
      // The sheet showed the progress.
      if (now === 'sending') setModalVisible(true)
      if (now === 'with the bank') fail('Payment Error', INTERRUPTED_CHECK, 'unknown')
      return
    }
    // Closing the provider's sheet doesn't cancel a payment that was sent: its response decides.
    if (!blocksPayments(now)) processError(failure)
  }

  return {
    bookingData,
    paymentMethods: data?.paymentMethods ? { paymentMethods: data.paymentMethods } : {},
    isLoading,
    /** Nothing can be paid: there are no payment methods, a payment is in progress, or the booking is final. */
    isLoadingPaymentMethods: !data?.paymentMethods || blocksPayments(stage) || isOver(data),
    ...panels,
    /** Runs the requests that have to succeed before a payment sheet opens. */
    prepare: preparation.run,
    /** Locks the form, which belongs in a `FormArea`. */
    isPreparing: preparation.isRunning,
    didOpen,
    didSubmit,
    didProvide,
    didComplete,
    didFail,
    /** State of the booking's own request. */
    loading: { isFetching, error: data ? undefined : error, refetch },
  }
}
