import { showAlert } from '@/platform/alert'
import { navigationRef, pushScreen } from '@/platform/navigation'
import { openWhenIdle } from '@/platform/openWhenIdle'
import { captureSession, onSignOut } from '@/platform/session'
import { FinalBookingStatus, type FullBookingReply } from '@/services/records/bookings'
import { setHasBooked } from '@/services/store/bulkBookingSlice'
import { store } from '@/services/store/store'
import { bookedOffer } from '@/services/utils/bookedOffer'

import { fetchBooking, isOver, pollUntilFinal, showInTrips } from './fetchBooking'
import { forgetPayment, isPaid, type UnsettledPayment, unsettledPayments } from './unsettledPayments'

/** Bookings that are being followed or reported, so that each final status is reported once. */
const handled = new Set<string>()
/** Bookings whose page said that a notice will follow. */
const promised = new Set<string>()
onSignOut(() => {
  handled.clear()
  promised.clear()
})

/** The page can be open again while its booking is still followed. */
export const promiseReport = (bookingId: string) => void promised.add(bookingId)

/** The booking's checkout or page is open. */
export const isOpen = (bookingId: string) =>
  (navigationRef.getCurrentRoute()?.params as { BookingId?: string } | undefined)?.BookingId === bookingId

/** The open screen reports the outcome itself. A paid checkout, to which Back leads within a plan, doesn't. */
const isShown = (payment: UnsettledPayment) =>
  isOpen(payment.bookingId) && (!isPaid(payment) || navigationRef.getCurrentRoute()?.name === payment.confirmation)

/** A search or booking is open, whose data a new search would replace. */
export const isExploring = () => !!navigationRef.getRootState()?.routes.some(({ name }) => name === 'ExploreStack')

/** The plan's checkout is at this item, so the page of its booking leads on to the next one. */
export const isCurrentPlanItem = (planItemId: string | undefined) => {
  const { bookingData, currentActiveItem, isBulkBookingActive } = store.getState().bulkBooking
  return isBulkBookingActive && planItemId !== undefined && bookingData[currentActiveItem - 1]?.Id === planItemId
}

const isConfirmed = ({ booking }: FullBookingReply) => booking.BookingStatus === FinalBookingStatus.CONFIRMED

const showOutcome = (userId: string, { bookingId, planItemId }: UnsettledPayment, reply: FullBookingReply) => {
  const { booking } = reply
  const { screen, name } = bookedOffer(booking)
  const { bookingData, currentActiveItem } = store.getState().bulkBooking
  if (isConfirmed(reply) && bookingData.some(({ Id }) => Id === planItemId)) store.dispatch(setHasBooked())
  const place = isCurrentPlanItem(planItemId)
    ? { currentActiveBookingItem: currentActiveItem }
    : { fromTrip: true, isDetour: isExploring() }

  // The payment stays in the list until the user has closed the alert.
  const close = () => void forgetPayment(userId, bookingId)
  const view = () => {
    close()
    pushScreen('ExploreStack', { screen, params: { BookingId: bookingId, ...place } })
  }
  const outcome = isConfirmed(reply) ? 'is booked' : 'is not booked'
  showAlert(
    isConfirmed(reply) ? 'Your earlier payment went through' : 'Your earlier booking cannot be completed',
    // The name of a flight lists all of its legs.
    booking.BookingType === 'FLIGHT' ? `Your flight ${outcome}: ${name}` : `${name} ${outcome}.`,
    [
      { text: 'OK', style: 'cancel', onPress: close },
      { text: 'View Booking', onPress: view },
    ],
    { onlyButtonCloses: true },
  )
}

const report = (userId: string, payment: UnsettledPayment, reply: FullBookingReply) => {
  const isSameSession = captureSession()
  openWhenIdle(() => {
    if (!isSameSession()) return
    // A screen opened meanwhile reports the outcome. If it is left before it has loaded, an alert still follows.
    if (isShown(payment)) handled.delete(payment.bookingId)
    else showOutcome(userId, payment, reply)
  })
}

/**
 * Follows a paid booking whose page was left before its status was final, and resolves with whether it was confirmed.
 * The user assumes that it is booked, so only a failure is reported, unless a notice was promised.
 */
export const followBooking = async (userId: string, bookingId: string) => {
  if (handled.has(bookingId)) return false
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
  if (isConfirmed(reply) && !promised.has(bookingId)) void forgetPayment(userId, bookingId)
  else if (payment) report(userId, payment, reply)
  return isConfirmed(reply)
}

/** Reports the final status of payments whose outcome the user doesn't know yet, once each. */
export const reportSettledPayments = async (userId: string) => {
  const isSameSession = captureSession()
  const payments = await unsettledPayments(userId)
  const settle = async (payment: UnsettledPayment) => {
    const { bookingId, status } = payment
    const isSkipped = () => handled.has(bookingId) || isShown(payment)
    if (status === 'sent' || status === 'paid' || isSkipped()) return
    const reply = await fetchBooking(bookingId)
    if (!isSameSession() || isSkipped()) return
    // A gateway can answer 404, too, so an absent booking proves nothing.
    if (!reply || !isOver(reply)) return
    if (status === 'released' && !isConfirmed(reply)) return forgetPayment(userId, bookingId)
    handled.add(bookingId)
    showInTrips()
    report(userId, payment, reply)
  }
  await Promise.all(
    payments.map(payment => settle(payment).catch(error => console.warn('Payment status request failed:', error))),
  )
}
