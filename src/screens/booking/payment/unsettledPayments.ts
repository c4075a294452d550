import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { runQueued } from '@/services/utils/changes'

const KEY = 'PAYMENT_BOOK'

export type PaymentRoute = 'CheckoutStack' | 'FlightCheckout' | 'CarMainDriverDetails' | 'ActivitiesPayment'

/** The pages that follow a paid booking. */
export type ConfirmationRoute =
  'BookingDetails' | 'FlightBookingConfirmed' | 'ConfirmedCarBookingDetails' | 'ActivitiesBookingConfirmed'

/** `README.md` in this folder explains them. */
export type PaymentStatus = 'sent' | 'unknown' | 'released' | 'paid' | 'left'

/** Of a payment that may still take effect, although the user can pay again. */
export type OpenStatus = Extract<PaymentStatus, 'unknown' | 'released'>

/** A payment that was sent, until the user knows the final status of its booking. */
export type UnsettledPayment = {
  bookingId: string
  status: PaymentStatus
  /** Of an earlier payment for the same booking, to which a refusal of this one leads back. */
  earlier?: OpenStatus
  /** Identifies what is paid for. */
  offer: string
  /** Id of the group plan's item that it pays for. */
  planItemId?: string
  checkout: PaymentRoute
  confirmation: ConfirmationRoute
}

/** Only the final status of its booking is open. */
export const isPaid = ({ status }: UnsettledPayment) => status === 'paid' || status === 'left'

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

const openStatusOf = ({ status, earlier }: UnsettledPayment) =>
  status === 'unknown' || status === 'released' ? status : earlier

export const addPayment = (userId: string, payment: UnsettledPayment) =>
  change(userId, payments => {
    const before = payments.find(({ bookingId }) => bookingId === payment.bookingId)
    return [...without(payments, payment.bookingId), { ...payment, earlier: before && openStatusOf(before) }]
  })

export const setPaymentStatus = (userId: string, bookingId: string, status: PaymentStatus) =>
  change(userId, payments => payments.map(one => (one.bookingId === bookingId ? { ...one, status } : one)))

/** The user can pay again. Without a status the payment was refused. */
export const endPayment = (userId: string, bookingId: string, status?: OpenStatus) =>
  change(userId, payments =>
    payments.flatMap(({ earlier, ...payment }) => {
      if (payment.bookingId !== bookingId) return { ...payment, earlier }
      const next = earlier === 'unknown' ? earlier : (status ?? earlier)
      return next ? { ...payment, status: next } : []
    }),
  )

/** For a payment whose booking's final status was reported. */
export const forgetPayment = (userId: string, bookingId: string) =>
  change(userId, payments => without(payments, bookingId))
