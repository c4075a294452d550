import { navigationRef } from '@/platform/navigation'
import { openWhenIdle } from '@/platform/openWhenIdle'
import { captureSession, onSignOut } from '@/platform/session'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'

import { fetchBooking, isOver, pollUntilFinal, showInTrips } from './fetchBooking'
import { showBookingOutcome } from './showBookingOutcome'
import { forgetPayment, type UnsettledPayment, unsettledPayments } from './unsettledPayments'

/** Bookings that are being followed or reported, so that each final status is reported once. */
const handled = new Set<string>()
onSignOut(() => handled.clear())

/** Its checkout or booking page shows what becomes of a payment by itself. */
const isOpen = (bookingId: string) =>
  (navigationRef.getCurrentRoute()?.params as { BookingId?: string } | undefined)?.BookingId === bookingId

/** The payment stays in the list until the user has closed the alert. */
const report = (userId: string, payment: UnsettledPayment, reply: FullBookingReply) => {
  const isSameSession = captureSession()
  openWhenIdle(
    () => isSameSession() && showBookingOutcome(payment, reply, () => void forgetPayment(userId, payment.bookingId)),
  )
}

/**
 * Follows a paid booking whose page was left before its status was final, and resolves with whether it was confirmed.
 * The user assumes that it is booked, so only a failure is reported.
 */
export const followBooking = async (userId: string, bookingId: string) => {
  handled.add(bookingId)
  const isSameSession = captureSession()
  const reply = await pollUntilFinal(60, bookingId)
  const payment = (await unsettledPayments(userId)).find(one => one.bookingId === bookingId)
  if (!isSameSession()) return false
  if (!reply) {
    handled.delete(bookingId)
    return false
  }
  showInTrips()
  const isConfirmed = reply.booking.BookingStatus === FinalBookingStatus.CONFIRMED
  if (isConfirmed) void forgetPayment(userId, bookingId)
  else if (payment) report(userId, payment, reply)
  return isConfirmed
}

/** Reports the final status of payments whose outcome the user doesn't know yet, once each. */
export const reportSettledPayments = async (userId: string) => {
  const isSameSession = captureSession()
  const payments = await unsettledPayments(userId)
  const settle = async (payment: UnsettledPayment) => {
    const { bookingId, status } = payment
    const isSkipped = () => handled.has(bookingId) || isOpen(bookingId)
    if (status === 'sent' || status === 'paid' || isSkipped()) return
    const reply = await fetchBooking(bookingId)
    if (!isSameSession() || isSkipped()) return
    // A booking that the service doesn't have can't have been paid.
    if (!reply) return forgetPayment(userId, bookingId)
    if (!isOver(reply)) return
    const isConfirmed = reply.booking.BookingStatus === FinalBookingStatus.CONFIRMED
    if (status === 'released' && !isConfirmed) return forgetPayment(userId, bookingId)
    handled.add(bookingId)
    showInTrips()
    report(userId, payment, reply)
  }
  await Promise.all(
    payments.map(payment => settle(payment).catch(error => console.warn('Payment status request failed:', error))),
  )
}
