import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { runQueued } from '@/services/utils/changes'

const KEY = 'PAYMENT_BOOK'

export type PaymentRoute = 'CheckoutStack' | 'FlightCheckout' | 'CarMainDriverDetails' | 'ActivitiesPayment'

/** The pages that follow a paid booking. */
export type ConfirmationRoute =
  'BookingDetails' | 'FlightBookingConfirmed' | 'ConfirmedCarBookingDetails' | 'ActivitiesBookingConfirmed'

/** `README.md` in this folder explains them. */
export type PaymentStatus = 'sent' | 'unknown' | 'released' | 'paid' | 'left'

/** A payment that was sent, until the user knows the final status of its booking. */
export type UnsettledPayment = {
  bookingId: string
  status: PaymentStatus
  /** Identifies what is paid for. */
  offer: string
  /** Id of the group plan's item that it pays for. */
  planItemId?: string
  checkout: PaymentRoute
  confirmation: ConfirmationRoute
}

const logFailure = <Result>(work: Promise<Result>) =>
  work.catch(error => console.warn('The list of unsettled payments could not be used.', error))

/** The user's unsettled payments of this device, newest last. Those of another format are left out. */
export const unsettledPayments = async (userId: string) => {
  const stored = await logFailure(AsyncStorageUtils.getObjectValue<UnsettledPayment[]>(KEY, userId))
  return Array.isArray(stored) ? stored.filter(payment => payment?.status) : []
}

const change = (userId: string, edit: (payments: UnsettledPayment[]) => UnsettledPayment[]) =>
  logFailure(
    runQueued(KEY, async () => AsyncStorageUtils.setObjectValue(KEY, edit(await unsettledPayments(userId)), userId)),
  )

const without = (payments: UnsettledPayment[], bookingId: string) =>
  payments.filter(payment => payment.bookingId !== bookingId)

export const addPayment = (userId: string, payment: UnsettledPayment) =>
  change(userId, payments => [...without(payments, payment.bookingId), payment])

export const setPaymentStatus = (userId: string, bookingId: string, status: PaymentStatus) =>
  change(userId, payments => payments.map(one => (one.bookingId === bookingId ? { ...one, status } : one)))

/** For a payment that was refused, or whose booking's final status was reported. */
export const forgetPayment = (userId: string, bookingId: string) =>
  change(userId, payments => without(payments, bookingId))
