import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { runQueued } from '@/services/utils/changes'

const KEY = 'PAYMENT_BOOK'

export type PaymentRoute = 'CheckoutStack' | 'FlightCheckout' | 'CarMainDriverDetails' | 'ActivitiesPayment'

/** The pages that follow a paid booking. */
export type ConfirmationRoute =
  'BookingDetails' | 'FlightBookingConfirmed' | 'ConfirmedCarBookingDetails' | 'ActivitiesBookingConfirmed'

/** A payment that was sent, until the user knows the final status of its booking. */
export type UnsettledPayment = {
  bookingId: string
  /**
   * Identifies what is paid for: choosing the same offer again leads back to this booking. Absent once the user has closed
   * the bank's page: the offer can be booked again, and only a confirmation is reported.
   */
  offer?: string
  /** The checkout while the payment's outcome is unknown, then the page that follows the paid booking. */
  screen: PaymentRoute | ConfirmationRoute
  /** Id of the group plan's item that it pays for. */
  planItemId?: string
  /** No screen waits for the outcome any longer, so an alert reports it. Otherwise `screen` opens again after a restart. */
  isTold?: boolean
}

const logFailure = <Result>(work: Promise<Result>) =>
  work.catch(error => console.warn('The list of unsettled payments could not be used.', error))

/** The user's unsettled payments of this device, newest last. */
export const unsettledPayments = async (userId: string) =>
  (await logFailure(AsyncStorageUtils.getObjectValue<UnsettledPayment[]>(KEY, userId))) || []

const change = (userId: string, edit: (payments: UnsettledPayment[]) => UnsettledPayment[]) =>
  logFailure(
    runQueued(KEY, async () => AsyncStorageUtils.setObjectValue(KEY, edit(await unsettledPayments(userId)), userId)),
  )

const without = (payments: UnsettledPayment[], bookingId: string) =>
  payments.filter(payment => payment.bookingId !== bookingId)

export const addPayment = (userId: string, payment: UnsettledPayment) =>
  change(userId, payments => [...without(payments, payment.bookingId), payment])

/** The user has read that the outcome is unknown, or has left the booking's page before it was final. */
export const markForAlert = (userId: string, bookingId: string) =>
  change(userId, payments => payments.map(one => (one.bookingId === bookingId ? { ...one, isTold: true } : one)))

/** The user has closed the bank's page, but the bank may have taken the payment. */
export const markLeftAtBank = (userId: string, bookingId: string) =>
  change(userId, payments =>
    payments.map(one => (one.bookingId === bookingId ? { ...one, offer: undefined, isTold: true } : one)),
  )

/** From now on the booking's page follows it. */
export const markPaid = (userId: string, bookingId: string, screen: ConfirmationRoute) =>
  change(userId, payments =>
    payments.map(one => (one.bookingId === bookingId ? { ...one, screen, isTold: false } : one)),
  )

/** For a payment that was refused, or whose booking's final status was reported. */
export const forgetPayment = (userId: string, bookingId: string) =>
  change(userId, payments => without(payments, bookingId))
