import type { BookingDocument, HotelBookingEntity, HotelCancelPolicy } from '@/services/records/bookings'
import { plainText } from '@/services/utils/markup'
import { formatToArrayOfString } from '@/services/utils/texts'

import { documentOf } from '../payment/payableAmount'

export const NON_REFUNDABLE =
  'This reservation is non-refundable and cannot be changed or modified. If you fail to arrive, you will not receive a refund.'

export const isRefundable = (hotel: Partial<HotelBookingEntity> | undefined) =>
  hotel?.roomPackage?.RoomPackages[0]?.Refundability === 1

export const cancelPolicyOf = (documents: BookingDocument[] | undefined) => documentOf(documents, 'HotelCancelPolicy')

/** The word before "refund" for a cancellation in time. */
export const refundWordOf = (policy: HotelCancelPolicy | undefined) => {
  const period = policy?.CancelPolicy[0]?.CancellationPolicy.CancellationPolicies[0]
  if (!period) return ''
  return period.FinalPrice === period.OriginalPrice ? 'full' : 'partially'
}

/** The hotel's remarks, one entry per sentence. */
export const remarksOf = (policy: HotelCancelPolicy | undefined) =>
  plainText(policy?.CancelPolicy[0]?.CancellationPolicy.BookingRemarks ?? '')
    .split('\n')
    .flatMap(line => formatToArrayOfString(line.replace(/^(•|\d+\.) /, '')))

export const pictureOf = ({ DefaultImage, Images }: Partial<HotelBookingEntity> = {}) =>
  DefaultImage?.FullSize || (Images?.find(({ Priority }) => Priority === 1) ?? Images?.[0])?.ImageUrl
