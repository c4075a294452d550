import { pushScreen } from '@/platform/navigation'
import { paymentUnderWay } from '@/services/storage/paymentUnderWay'

const openCheckout = pushScreen as (route: 'ExploreStack', params: { screen: string; params: object }) => void

/** Opens the checkout again whose payment this device has seen no answer to; it asks what became of it. */
export const resumePayment = async (userId: string) => {
  const payment = await paymentUnderWay(userId)
  if (payment) openCheckout('ExploreStack', { screen: payment.screen, params: { BookingId: payment.bookingId } })
}
