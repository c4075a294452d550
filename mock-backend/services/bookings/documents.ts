/*
 * Derives what a stored booking says about itself: its cancellation terms, its documents and the
 * amount still to be charged. Nothing is kept here; each result is worked out again from the
 * request and offer saved with the booking. The exported functions branch on the booking's kind.
 * Hotels use one policy builder for both the terms and the document, and activities use one held
 * price for both the document and the amount due, so the two answers can't drift apart.
 */
import type { BookingDocument, HotelCancelPolicy } from '@/services/records/bookings'

import { toCents } from '../../toCents'
import { productByCode } from '../activities/products'
import { readBranchId } from '../cars/branches'
import { termsOf } from '../cars/details'
import { models } from '../cars/fleet'
import { houseRules } from '../hotels/details'
import { ticketOf } from './price'
import { referenceFor, type StoredBooking } from './store'

/**
 * Narrows a stored booking to one kind, so that a helper can read the fields of that kind without
 * further checks.
 */
type Booking<Type> = StoredBooking & { BookingType: Type }

/**
 * Formats in UTC, so the printed day doesn't depend on the time zone of the machine.
 */
const longDate = new Intl.DateTimeFormat('en-US', { dateStyle: 'long', timeZone: 'UTC' })

/**
 * Only the first room package counts, as the booked one. Without a package, or with one that isn't
 * refundable, the policy has no messages and a single step without refund.
 */
const stayPolicyOf = ({ Amount, BookingEntityInfo, CreatedAt }: Booking<'HOTEL'>): HotelCancelPolicy => {
  const [offer] = BookingEntityInfo.roomPackage.RoomPackages
  // The first run of digits in the text is taken as milliseconds. An ISO date would therefore
  // yield just its year. 0 stands for "no free cancellation" and steers both the messages and the
  // steps below.
  const freeUntil = offer?.Refundability === 1 ? Number(/\d+/.exec(offer.RefundableUntil ?? '')?.[0] ?? 0) : 0
  // One step of the policy, valid from the given moment in milliseconds, which is turned into
  // seconds. Refund and fee add up to the amount: for 300, a refund of 300 gives a fee of 0, and a
  // refund of 0 gives a fee of 300.
  const from = (moment: number, refund: number) => ({
    DateFrom: Math.round(moment / 1000),
    FinalPrice: refund,
    OriginalPrice: Amount,
    CancellationFee: { FinalPriceWithTax: Amount - refund },
  })
  // The first step starts when the booking was made. With a free period it refunds everything
  // until the second step takes over at its end.
  const booked = Date.parse(CreatedAt)
  return {
    Messages: freeUntil
      ? [
          // The app replaces "until" by "before", which would be wrong for a whole day.
          `Free cancellation up until ${longDate.format(freeUntil)} at noon`,
          'After that, and if nobody arrives, the whole stay is charged',
        ]
      : [],
    CancelPolicy: [
      {
        CancellationPolicy: {
          // The app splits the text into sentences, and only the last one would keep its full stop.
          BookingRemarks: `<p>${Object.values(houseRules).join(' ').slice(0, -1)}</p>`,
          CancellationPolicies: freeUntil ? [from(booked, Amount), from(freeUntil, 0)] : [from(booked, 0)],
        },
      },
    ],
  }
}

const HOLD_FACTOR = 1.02

/** Price of a held ticket. Concerts get more expensive between search and booking. */
const heldPriceOf = ({ BookingRequest }: Booking<'ACTIVITY'>) => {
  // Looks the ticket up again instead of using the stored amount. If it can't be found, the price
  // is 0.
  const ticket = ticketOf(BookingRequest)
  const price = ticket?.totalPrice.price.recommendedRetailPrice ?? 0
  // The rise depends on this exact title, so renaming the idea would switch it off. A concert at
  // 50 is held at 51.
  const isConcert = productByCode(BookingRequest.productCode)?.idea.title === 'Evening Concert'
  return isConcert ? toCents(price * HOLD_FACTOR) : price
}

/** End of free cancellation. */
export const cancelPolicyOf = (booking: StoredBooking): HotelCancelPolicy => {
  // Terms in words alone, for the kinds that have no dated steps.
  const says = (...Messages: string[]) => ({ Messages, CancelPolicy: [] })
  switch (booking.BookingType) {
    case 'HOTEL':
      return stayPolicyOf(booking)
    case 'FLIGHT':
      // A booking without a selected fare counts as not refundable.
      return booking.BookingRequest.selectedFare?.Features.isRefundable
        ? says('This fare can be refunded until the first flight leaves.')
        : says('This fare can’t be refunded.')
    case 'CAR_RENTAL':
      return says('Free cancellation up until 48 hours before pick-up')
    case 'ACTIVITY':
      // An unknown product gives one empty message, not an empty list.
      return says(productByCode(booking.BookingRequest.productCode)?.cancellation.description ?? '')
  }
}

/** Documents of a booking: its conditions, confirmation codes or held price. */
export const documentsOf = (booking: StoredBooking): BookingDocument[] => {
  switch (booking.BookingType) {
    case 'HOTEL':
      return [{ BookingDocumenType: 'HotelCancelPolicy', BookingDocumentData: stayPolicyOf(booking) }]
    case 'FLIGHT': {
      // Takes the first selected flight of each leg and lists its segments in order. A leg without
      // a selection adds nothing.
      const segments = booking.BookingEntityInfo.flightsOptions.legs.flatMap(
        ({ selectedFlights }) => selectedFlights[0]?.legs ?? [],
      )
      const allowance = {
        cabinBaggageAllowance: { baggagePieces: [{ maximumSizeInInches: 45 }] },
        checkedBaggageAllowance: { baggagePieces: [{ maximumWeightInPounds: 50 }] },
      }
      // The code comes from booking id and airline, so segments of the same airline share one
      // code, and it stays the same on every call.
      const flights = segments.map(({ originDetails }) => ({
        confirmationId: referenceFor(booking.BookingId + originDetails.flightCarrierCode),
      }))
      return [{ BookingDocumenType: 'FlightBookingDetails', BookingDocumentData: { fareOffers: [allowance], flights } }]
    }
    case 'CAR_RENTAL': {
      const { PickupLocationId, SIPP } = booking.BookingRequest.carBookingRequest
      const branch = readBranchId(PickupLocationId)
      // A counter id that can't be read gives no documents instead of an error.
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

/** Amount due: for an activity the price of the held ticket. */
export const payableAmount = (booking: StoredBooking) =>
  booking.BookingType === 'ACTIVITY' ? heldPriceOf(booking) : booking.Amount
