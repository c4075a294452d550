import { pushScreen } from '@/platform/navigation'
import { tellLatePayments } from '@/services/api/tellLatePayments'
import { unsettledPayments } from '@/services/storage/paymentBook'

/** Opens the checkout again that was closed before its payment's answer came, and asks about all earlier payments. */
export const resumePayment = async (userId: string) => {
  const awaited = (await unsettledPayments(userId)).findLast(({ isTold }) => !isTold)
  if (awaited) pushScreen('ExploreStack', { screen: awaited.screen, params: { BookingId: awaited.bookingId } })
  await tellLatePayments(userId)
}
