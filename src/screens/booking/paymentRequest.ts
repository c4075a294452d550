import type { BookingRecord, FullBookingReply, PaymentRequest } from '@/services/records/bookings'
import { defaultPaymentConfiguration } from '@/services/utils/payments'

import { AdyenLineItemUtil } from './AdyenLineItemUtil'
import { amountInCents } from './payableAmount'

type Loading<Booking> = Booking extends unknown ? Partial<Booking> : never

/** The booking that is being paid, with `Amount` as it is to be paid; empty until it has loaded. */
export type BookingData = Loading<
  BookingRecord & { bookingDocuments: FullBookingReply['documents']; travelers: FullBookingReply['travelers'] }
>

/** A payment as the provider's sheet or the app's card sheet hands it over. */
export type PaymentData = Pick<
  PaymentRequest,
  'paymentMethod' | 'billingAddress' | 'storePaymentMethod' | 'returnUrl' | 'browserInfo'
>

/** The same as the payment service takes it. What the shop says of itself goes over what the sheet says. */
export const paymentRequestOf = (payment: PaymentData, booking: BookingData, userId: string): PaymentRequest => {
  const amount = amountInCents(booking)
  return {
    bookingId: booking.BookingId ?? '',
    ...payment,
    ...defaultPaymentConfiguration,
    shopperReference: userId,
    currency: amount.currency,
    shopperInteraction: 'ContAuth',
    recurringProcessingModel: 'CardOnFile',
    lineItems: [AdyenLineItemUtil.getLineItemFromBooking(booking)],
    amount,
  }
}
