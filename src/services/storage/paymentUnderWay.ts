import { AsyncStorageUtils } from './AsyncStorageUtils'

const KEY = 'PAYMENT_UNDER_WAY'

/** The checkouts that take payments. */
export type PaymentRoute = 'CheckoutStack' | 'FlightCheckout' | 'CarMainDriverDetails' | 'ActivitiesPayment'

/** A payment that was sent, and the checkout that waits for its answer. */
type PaymentUnderWay = {
  bookingId: string
  screen: PaymentRoute
  /** People know that nobody knows what became of it. */
  isTold?: boolean
}

const untroubled = <Result>(work: Promise<Result>) =>
  work.catch(error => console.warn('The payment under way could not be kept in mind.', error))

/** Keeps a payment in mind for the case that the app is closed or reloaded before its answer comes. */
export const rememberPayment = (payment: PaymentUnderWay, userId: string) =>
  untroubled(AsyncStorageUtils.setObjectValue(KEY, payment, userId))

export const forgetPayment = (userId: string) => untroubled(AsyncStorageUtils.removeValue(KEY, userId))

export const paymentUnderWay = (userId: string) =>
  untroubled(AsyncStorageUtils.getObjectValue<PaymentUnderWay>(KEY, userId))
