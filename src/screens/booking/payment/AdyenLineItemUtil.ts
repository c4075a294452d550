import { Platform } from 'react-native'

import type { BookingRecord, BookingType, PaymentLineItem } from '@/services/records/bookings'
import { paymentConfiguration } from '@/services/utils/payments'

type BookingOf<Type extends BookingType> = Extract<BookingRecord, { BookingType: Type }>

const { select: _select, __constants, ...deviceInfo } = Platform as typeof Platform & { __constants?: object }

const sampleItem = paymentConfiguration.lineItems[0]!

const itemOf = (
  { BookingId, BookingUserId, BookingEntityId, Amount }: BookingRecord,
  item: Pick<PaymentLineItem, 'bookingType' | 'description' | 'imageUrl'>,
): PaymentLineItem => ({
  ...item,
  bookingId: BookingId,
  userId: BookingUserId,
  entityId: BookingEntityId,
  totalAmount: Amount,
  deviceInfo,
})

/** Builds the line item that the payment provider shows for a booking. */
export class AdyenLineItemUtil {
  static getLineItemFromBooking(booking: Partial<BookingRecord>): PaymentLineItem {
    const loaded = booking as BookingRecord
    if (loaded.hasUnknownType) return sampleItem
    switch (loaded.BookingType) {
      case 'HOTEL':
        return AdyenLineItemUtil.getHotelLineItem(loaded)
      case 'FLIGHT':
        return AdyenLineItemUtil.getFlightLineItem(loaded)
      case 'CAR_RENTAL':
        return AdyenLineItemUtil.getCarLineItem(loaded)
      case 'ACTIVITY':
        return AdyenLineItemUtil.getActivityLineItem(loaded)
      default:
        return sampleItem
    }
  }

  static getHotelLineItem(booking: BookingOf<'HOTEL'>) {
    const { DisplayName, DefaultImage } = booking.BookingEntityInfo
    return itemOf(booking, { bookingType: 'hotel', description: DisplayName, imageUrl: DefaultImage?.FullSize })
  }

  static getFlightLineItem(booking: BookingOf<'FLIGHT'>) {
    return itemOf(booking, { bookingType: 'flight', description: booking.BookingEntityId })
  }

  static getCarLineItem(booking: BookingOf<'CAR_RENTAL'>) {
    const { Name, Logo } = booking.BookingEntityInfo
    return itemOf(booking, { bookingType: 'car', description: Name, imageUrl: Logo })
  }

  static getActivityLineItem(booking: BookingOf<'ACTIVITY'>) {
    const { title, images } = booking.BookingEntityInfo
    return itemOf(booking, { bookingType: 'activity', description: title, imageUrl: images[0]?.variants[0]?.url })
  }
}
