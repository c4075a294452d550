import { runQueued } from '@/services/utils/changes'

import { AsyncStorageUtils } from './AsyncStorageUtils'

const KEY = 'PAYMENT_BOOK'

/** The checkouts that take payments. */
export type PaymentRoute = 'CheckoutStack' | 'FlightCheckout' | 'CarMainDriverDetails' | 'ActivitiesPayment'

/** The pages that follow a paid booking until the travel company has decided. */
export type ConfirmationRoute =
  'BookingDetails' | 'FlightBookingConfirmed' | 'ConfirmedCarBookingDetails' | 'ActivitiesBookingConfirmed'

/** A payment that was sent, and of whose end nobody has told its person yet. */
export type UnsettledPayment = {
  bookingId: string
  /** Tells what is paid for. Whoever chose the same once more would pay twice. */
  offer: string
  /** The checkout that waits for its answer, or the page that waits for the travel company's. */
  screen: PaymentRoute | ConfirmationRoute
  /** Of the group plan's item that it pays for, if it is one. */
  planItemId?: string
  /** People know that nobody knows what became of it. */
  isTold?: boolean
}

const untroubled = <Result>(work: Promise<Result>) =>
  work.catch(error => console.warn('The book of payments could not be used.', error))

/** What somebody has sent from this device and hasn't heard of since, the newest payment last. */
export const unsettledPayments = async (userId: string) =>
  (await untroubled(AsyncStorageUtils.getObjectValue<UnsettledPayment[]>(KEY, userId))) || []

const change = (userId: string, edit: (payments: UnsettledPayment[]) => UnsettledPayment[]) =>
  untroubled(
    runQueued(KEY, async () => AsyncStorageUtils.setObjectValue(KEY, edit(await unsettledPayments(userId)), userId)),
  )

const without = (payments: UnsettledPayment[], bookingId: string) =>
  payments.filter(payment => payment.bookingId !== bookingId)

export const notePayment = (userId: string, payment: UnsettledPayment) =>
  change(userId, payments => [...without(payments, payment.bookingId), payment])

/** People have been told that nobody knows what became of it. */
export const noteTold = (userId: string, bookingId: string) =>
  change(userId, payments => payments.map(one => (one.bookingId === bookingId ? { ...one, isTold: true } : one)))

/** It went through: what becomes of the booking stands on its page. */
export const notePaid = (userId: string, bookingId: string, screen: ConfirmationRoute) =>
  change(userId, payments =>
    payments.map(one => (one.bookingId === bookingId ? { ...one, screen, isTold: false } : one)),
  )

/** Only once its end is known, and its person has been told. */
export const forgetPayment = (userId: string, bookingId: string) =>
  change(userId, payments => without(payments, bookingId))
