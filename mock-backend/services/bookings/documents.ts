import type { BookingDocument, HotelCancelPolicy } from '@/services/records/bookings'

import { toCents } from '../../toCents'
import { productByCode } from '../activities/products'
import { readBranchId } from '../cars/branches'
import { termsOf } from '../cars/details'
import { models } from '../cars/fleet'
import { houseRules } from '../hotels/details'
import { ticketOf } from './price'
import { referenceFor, type StoredBooking } from './store'

type Booking<Type> = StoredBooking & { BookingType: Type }

const longDate = new Intl.DateTimeFormat('en-US', { dateStyle: 'long', timeZone: 'UTC' })

const stayPolicyOf = ({ Amount, BookingEntityInfo, CreatedAt }: Booking<'HOTEL'>): HotelCancelPolicy => {
  const [offer] = BookingEntityInfo.roomPackage.RoomPackages
  const freeUntil = offer?.Refundability === 1 ? Number(/\d+/.exec(offer.RefundableUntil ?? '')?.[0] ?? 0) : 0
  const from = (moment: number, refund: number) => ({
    DateFrom: Math.round(moment / 1000),
    FinalPrice: refund,
    OriginalPrice: Amount,
    CancellationFee: { FinalPriceWithTax: Amount - refund },
  })
  const booked = Date.parse(CreatedAt)
  return {
    Messages: freeUntil
      ? [
          // The app also says "before" in the place of "until", which for a whole day would be something else.
          `Free cancellation up until ${longDate.format(freeUntil)} at noon`,
          'After that, and if nobody arrives, the whole stay is charged',
        ]
      : [],
    CancelPolicy: [
      {
        CancellationPolicy: {
          // The app lists the sentences, and only the last one would keep its full stop.
          BookingRemarks: `<p>${Object.values(houseRules).join(' ').slice(0, -1)}</p>`,
          CancellationPolicies: freeUntil ? [from(booked, Amount), from(freeUntil, 0)] : [from(booked, 0)],
        },
      },
    ],
  }
}

const HOLD_FACTOR = 1.02

/** What a ticket costs while it is held for a booking. Concerts get dearer between the look and the booking. */
const heldPriceOf = ({ BookingRequest }: Booking<'ACTIVITY'>) => {
  const ticket = ticketOf(BookingRequest)
  const price = ticket?.totalPrice.price.recommendedRetailPrice ?? 0
  const isConcert = productByCode(BookingRequest.productCode)?.idea.title === 'Evening Concert'
  return isConcert ? toCents(price * HOLD_FACTOR) : price
}

/** Until when a booking can be given back, whatever was booked. */
export const cancelPolicyOf = (booking: StoredBooking): HotelCancelPolicy => {
  const says = (...Messages: string[]) => ({ Messages, CancelPolicy: [] })
  switch (booking.BookingType) {
    case 'HOTEL':
      return stayPolicyOf(booking)
    case 'FLIGHT':
      return booking.BookingRequest.selectedFare?.Features.isRefundable
        ? says('This fare can be refunded until the first flight leaves.')
        : says('This fare can’t be refunded.')
    case 'CAR_RENTAL':
      return says('Free cancellation up until 48 hours before pick-up')
    case 'ACTIVITY':
      return says(productByCode(booking.BookingRequest.productCode)?.cancellation.description ?? '')
  }
}

/** What the travel company says about a booking: its conditions, its own codes, or the price that it holds. */
export const documentsOf = (booking: StoredBooking): BookingDocument[] => {
  switch (booking.BookingType) {
    case 'HOTEL':
      return [{ BookingDocumenType: 'HotelCancelPolicy', BookingDocumentData: stayPolicyOf(booking) }]
    case 'FLIGHT': {
      const segments = booking.BookingEntityInfo.flightsOptions.legs.flatMap(
        ({ selectedFlights }) => selectedFlights[0]?.legs ?? [],
      )
      const allowance = {
        cabinBaggageAllowance: { baggagePieces: [{ maximumSizeInInches: 45 }] },
        checkedBaggageAllowance: { baggagePieces: [{ maximumWeightInPounds: 50 }] },
      }
      const flights = segments.map(({ originDetails }) => ({
        confirmationId: referenceFor(booking.BookingId + originDetails.flightCarrierCode),
      }))
      return [{ BookingDocumenType: 'FlightBookingDetails', BookingDocumentData: { fareOffers: [allowance], flights } }]
    }
    case 'CAR_RENTAL': {
      const { PickupLocationId, SIPP } = booking.BookingRequest.carBookingRequest
      const branch = readBranchId(PickupLocationId)
      if (!branch) return []
      const termsAndConditions = termsOf({ ...branch, model: models.find(model => model.SIPP === SIPP) })
      return [{ BookingDocumenType: 'CarTermsAndConditions', BookingDocumentData: { termsAndConditions } }]
    }
    case 'ACTIVITY': {
      const totalPrice = { price: { recommendedRetailPrice: heldPriceOf(booking) } }
      return [{ BookingDocumenType: 'ActivityHoldResponse', BookingDocumentData: { totalPrice } }]
    }
  }
}

/** What is to be paid: for an activity the price at which its ticket is held. */
export const payableAmount = (booking: StoredBooking) =>
  booking.BookingType === 'ACTIVITY' ? heldPriceOf(booking) : booking.Amount
