import { pushScreen } from '@/platform/navigation'
import { paymentUnderWay } from '@/services/storage/paymentUnderWay'

/** Opens the checkout again whose payment this device has seen no answer to; it asks what became of it. */
export const resumePayment = async (userId: string) => {
  const payment = await paymentUnderWay(userId)
  if (!payment || payment.isTold) return
  pushScreen('ExploreStack', { screen: payment.screen, params: { BookingId: payment.bookingId } })
}
