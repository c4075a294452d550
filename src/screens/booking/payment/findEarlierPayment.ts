import { showAlert } from '@/platform/alert'
import type { BookingEnvelope } from '@/services/records/bookings'

import type { ScreenNavigation } from '../useBooking'
import { offerKey } from './offerKey'
import { isPaid, setPaymentStatus, unsettledPayments } from './unsettledPayments'

const wantsNewBooking = () =>
  new Promise<boolean>(resolve =>
    showAlert(
      'You may already have booked this',
      'If you book again, you may be charged twice.',
      [
        { text: 'Earlier Booking', style: 'cancel', onPress: () => resolve(false) },
        { text: 'New Booking', style: 'destructive', onPress: () => resolve(true) },
      ],
      { onlyButtonCloses: true },
    ),
  )

/** The newest payment for the same offer that wasn't released, unless the user prefers to book again. */
export const findEarlierPayment = async (userId: string, envelope: BookingEnvelope, navigation: ScreenNavigation) => {
  const offer = offerKey(envelope)
  const payments = await unsettledPayments(userId)
  const earlier = payments.findLast(one => one.offer === offer && one.status !== 'released')
  if (!earlier || !navigation.isFocused() || !(await wantsNewBooking())) return earlier
  // The user expects two bookings, and has to learn of a refusal.
  if (!isPaid(earlier)) await setPaymentStatus(userId, earlier.bookingId, 'released')
  return undefined
}
