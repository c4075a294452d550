import { navigationRef } from '@/platform/navigation'
import { takeTurn } from '@/platform/ownTurn'
import { watchPerson, whenPersonLeaves } from '@/platform/personLeft'
import { strikeOut, type UnsettledPayment, unsettledPayments } from '@/services/storage/paymentBook'

import { askBooking, isOver, showInTrips } from './askBooking'
import { tellBookingEnd } from './tellBookingEnd'

/** Bookings whose end is being told. */
const beingTold = new Set<string>()
whenPersonLeaves(() => beingTold.clear())

/** Its checkout follows a payment by itself. */
const isAtCheckout = (bookingId: string) =>
  (navigationRef.getCurrentRoute()?.params as { BookingId?: string } | undefined)?.BookingId === bookingId

/**
 * Asks what became of the payments of which people only know that nobody knew, and tells it: once each, wherever they
 * are by then.
 */
export const tellLatePayments = async (userId: string) => {
  const isPersonHere = watchPerson()
  const payments = await unsettledPayments(userId)
  const ask = async (payment: UnsettledPayment) => {
    const { bookingId } = payment
    if (!payment.isTold || beingTold.has(bookingId) || isAtCheckout(bookingId)) return
    const reply = await askBooking(bookingId)
    if (!isPersonHere() || beingTold.has(bookingId) || isAtCheckout(bookingId)) return
    // Nobody can have paid for what the service doesn't have.
    if (!reply) return strikeOut(userId, bookingId)
    if (!isOver(reply)) return
    beingTold.add(bookingId)
    showInTrips()
    takeTurn(() => isPersonHere() && tellBookingEnd(payment, reply, () => void strikeOut(userId, bookingId)))
  }
  await Promise.all(payments.map(payment => ask(payment).catch(error => console.warn('Nobody knows yet:', error))))
}
