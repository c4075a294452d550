import { navigationRef } from '@/platform/navigation'
import { openWhenIdle } from '@/platform/openWhenIdle'
import { captureSession, onSignOut } from '@/platform/session'
import { forgetPayment, type UnsettledPayment, unsettledPayments } from '@/services/storage/unsettledPayments'

import { fetchBooking, isOver, showInTrips } from './fetchBooking'
import { showBookingOutcome } from './showBookingOutcome'

/** Bookings whose end is being told. */
const beingTold = new Set<string>()
onSignOut(() => beingTold.clear())

/** Its checkout follows a payment by itself. */
const isAtCheckout = (bookingId: string) =>
  (navigationRef.getCurrentRoute()?.params as { BookingId?: string } | undefined)?.BookingId === bookingId

/**
 * Asks what became of the payments of which people only know that nobody knew, and tells it: once each, wherever they
 * are by then.
 */
export const reportSettledPayments = async (userId: string) => {
  const isSameSession = captureSession()
  const payments = await unsettledPayments(userId)
  const ask = async (payment: UnsettledPayment) => {
    const { bookingId } = payment
    if (!payment.isTold || beingTold.has(bookingId) || isAtCheckout(bookingId)) return
    const reply = await fetchBooking(bookingId)
    if (!isSameSession() || beingTold.has(bookingId) || isAtCheckout(bookingId)) return
    // Nobody can have paid for what the service doesn't have.
    if (!reply) return forgetPayment(userId, bookingId)
    if (!isOver(reply)) return
    beingTold.add(bookingId)
    showInTrips()
    openWhenIdle(
      () => isSameSession() && showBookingOutcome(payment, reply, () => void forgetPayment(userId, bookingId)),
    )
  }
  await Promise.all(payments.map(payment => ask(payment).catch(error => console.warn('Nobody knows yet:', error))))
}
