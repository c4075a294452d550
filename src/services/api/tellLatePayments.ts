import { showAlert } from '@/platform/alert'
import { navigationRef, pushScreen } from '@/platform/navigation'
import { takeTurn } from '@/platform/ownTurn'
import { watchPerson, whenPersonLeaves } from '@/platform/personLeft'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'
import { strikeOut, type UnsettledPayment, unsettledPayments } from '@/services/storage/paymentBook'
import { setHasBooked } from '@/services/store/bulkBookingSlice'
import { store } from '@/services/store/store'
import { bookedOffer } from '@/services/utils/bookedOffer'

import { askBooking, isOver, showInTrips } from './askBooking'

/** Bookings whose end is being told. */
const beingTold = new Set<string>()
whenPersonLeaves(() => beingTold.clear())

/** Its checkout follows a payment by itself. */
const isAtCheckout = (bookingId: string) =>
  (navigationRef.getCurrentRoute()?.params as { BookingId?: string } | undefined)?.BookingId === bookingId

const tell = ({ bookingId, planItemId }: UnsettledPayment, { booking }: FullBookingReply, settle: () => void) => {
  const { screen, name } = bookedOffer(booking)
  const isConfirmed = booking.BookingStatus === FinalBookingStatus.CONFIRMED
  const { bookingData, currentActiveItem, isBulkBookingActive } = store.getState().bulkBooking
  const position = bookingData.findIndex(({ Id }) => Id === planItemId) + 1
  if (position && isConfirmed) store.dispatch(setHasBooked())
  // Its page leads on to the next item only while the plan's checkout still stands at this one.
  const place =
    isBulkBookingActive && position === currentActiveItem ? { currentActiveBookingItem: position } : { fromTrip: true }

  const view = () => {
    settle()
    pushScreen('ExploreStack', { screen, params: { BookingId: bookingId, ...place } })
  }
  showAlert(
    isConfirmed ? 'Your payment went through' : 'Your booking cannot be completed',
    isConfirmed ? `${name} is booked.` : `${name} is not booked.`,
    [
      { text: 'OK', style: 'cancel', onPress: settle },
      { text: 'View Booking', onPress: view },
    ],
    { onlyButtonCloses: true },
  )
}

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
    takeTurn(() => isPersonHere() && tell(payment, reply, () => void strikeOut(userId, bookingId)))
  }
  await Promise.all(payments.map(payment => ask(payment).catch(error => console.warn('Nobody knows yet:', error))))
}
