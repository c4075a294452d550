import type { BookingRecord, FullBookingReply, PaymentRequest } from '@/services/records/bookings'
import { defaultPaymentConfiguration } from '@/services/utils/payments'

import { AdyenLineItemUtil } from './AdyenLineItemUtil'
import { amountInCents } from './payableAmount'

type Loading<Booking> = Booking extends unknown ? Partial<Booking> : never

/** The booking with `Amount` as it will be charged; empty until it has loaded. */
export type BookingData = Loading<
  BookingRecord & { bookingDocuments: FullBookingReply['documents']; travelers: FullBookingReply['travelers'] }
>

/** A payment as the provider's sheet or the app's card sheet submits it. */
export type PaymentData = Pick<
  PaymentRequest,
  'paymentMethod' | 'billingAddress' | 'storePaymentMethod' | 'returnUrl' | 'browserInfo'
>

/** The merchant's own settings override those of the sheet. */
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
