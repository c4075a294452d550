import type { BookingDocument, HotelCancelPolicy } from '@/services/records/bookings'

import { productByCode } from '../activities/products'
import { ticketsOn } from '../activities/tickets'
import { readBranchId } from '../cars/branches'
import { termsOf } from '../cars/details'
import { houseRules } from '../hotels/details'
import { referenceFor, type StoredBooking } from './store'

type Booking<Type> = StoredBooking & { BookingType: Type }

const longDate = new Intl.DateTimeFormat('en-US', { dateStyle: 'long', timeZone: 'UTC' })

const cancelPolicyOf = ({ Amount, BookingEntityInfo, CreatedAt }: Booking<'HOTEL'>): HotelCancelPolicy => {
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
          `Free cancellation up until ${longDate.format(freeUntil)}`,
          'After that day, and if nobody arrives, the whole stay is charged',
        ]
      : [],
    CancelPolicy: [
      {
        CancellationPolicy: {
          BookingRemarks: `<p>${Object.values(houseRules).join(' ')}</p>`,
          CancellationPolicies: freeUntil ? [from(booked, Amount), from(freeUntil, 0)] : [from(booked, 0)],
        },
      },
    ],
  }
}

const ticketOf = ({ BookingRequest }: Booking<'ACTIVITY'>) => {
  const { productCode, selectedActivityDate: travelDate, paxMix, selectedProductOption: chosen } = BookingRequest
  const product = productByCode(productCode)
  const tickets = product ? ticketsOn(product, { productCode, travelDate, currency: 'USD', paxMix }) : []
  return tickets.find(
    ({ productOptionCode, startTime }) =>
      productOptionCode === chosen.productOptionCode && startTime === chosen.startTime,
  )
}

/** What the travel company says about a booking: its conditions, its own codes, or the price that it holds. */
export const documentsOf = (booking: StoredBooking): BookingDocument[] => {
  switch (booking.BookingType) {
    case 'HOTEL':
      return [{ BookingDocumenType: 'HotelCancelPolicy', BookingDocumentData: cancelPolicyOf(booking) }]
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
      const branch = readBranchId(booking.BookingRequest.carBookingRequest.PickupLocationId)
      if (!branch) return []
      return [{ BookingDocumenType: 'CarTermsAndConditions', BookingDocumentData: { termsAndConditions: termsOf(branch) } }]
    }
    case 'ACTIVITY': {
      const ticket = ticketOf(booking)
      if (!ticket) return []
      return [{ BookingDocumenType: 'ActivityHoldResponse', BookingDocumentData: { totalPrice: ticket.totalPrice } }]
    }
  }
}

/** What is to be paid: for an activity the price at which its ticket is held. */
export const payableAmount = (booking: StoredBooking) =>
  (booking.BookingType === 'ACTIVITY' && ticketOf(booking)?.totalPrice.price.recommendedRetailPrice) || booking.Amount
