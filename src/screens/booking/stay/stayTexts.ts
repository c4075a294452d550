import type { BookingDocument, HotelBookingEntity, HotelCancelPolicy } from '@/services/records/bookings'
import { plainText } from '@/services/utils/markup'
import { formatToArrayOfString } from '@/services/utils/texts'

import { documentOf } from '../payableAmount'

export const NON_REFUNDABLE =
  'This reservation is non-refundable and cannot be changed or modified. If you fail to arrive, you will not receive a refund.'

/** Whether the booked room can be given back at all. */
export const isRefundable = (hotel: Partial<HotelBookingEntity> | undefined) =>
  hotel?.roomPackage?.RoomPackages[0]?.Refundability === 1

export const cancelPolicyOf = (documents: BookingDocument[] | undefined) => documentOf(documents, 'HotelCancelPolicy')

/** How much comes back of a stay that is given back in time. */
export const refundWordOf = (policy: HotelCancelPolicy | undefined) => {
  const period = policy?.CancelPolicy[0]?.CancellationPolicy.CancellationPolicies[0]
  if (!period) return ''
  return period.FinalPrice === period.OriginalPrice ? 'full' : 'partially'
}

/** What the hotel wants its guests to know, sentence by sentence. */
export const remarksOf = (policy: HotelCancelPolicy | undefined) =>
  plainText(policy?.CancelPolicy[0]?.CancellationPolicy.BookingRemarks ?? '')
    .split('\n')
    .flatMap(line => formatToArrayOfString(line.replace(/^• /, '')))

/** A hotel's own picture, or else the first of its others. */
export const pictureOf = ({ DefaultImage, Images }: Partial<HotelBookingEntity> = {}) =>
  DefaultImage?.FullSize || (Images?.find(({ Priority }) => Priority === 1) ?? Images?.[0])?.ImageUrl
