/*
 * Works out what a booking request costs now, from the data of the services instead of the amount
 * sent along. Each kind of booking has an entry that validates the request with its own schema,
 * finds the offer again and returns its price. An offer that can't be found again is refused, so a
 * caller gets either a number or an error. The ticket lookup is exported because held activity
 * prices need it after booking too.
 */
import { z } from 'zod'

import type { BookingRecord, BookingType } from '@/services/records/bookings'
import { ActivityAgeBandMapping } from '@/services/utils/constants'
import { packageAmount } from '@/services/utils/stayPrices'

import { calendarDay, checked, refuse, refusePast } from '../../frame'
import { productByCode } from '../activities/products'
import { ticketsOn } from '../activities/tickets'
import { detailsOf } from '../cars/details'
import { offerOf } from '../cars/offerOf'
import { readRental, refusePastRental } from '../cars/rental'
import { revalidateRequest } from '../flights/requests'
import { revalidateFlights } from '../flights/search'
import { hotelById } from '../hotels/hotels'
import { stay } from '../hotels/requests'
import { roomsOf } from '../hotels/rooms'
import { readStay } from '../hotels/stay'

const text = z.string().min(1)

/**
 * The hotel id may arrive as text or number and is converted; the stay fields are the same as in
 * the hotel search.
 */
const stayOrder = z.object({ ...stay, HotelId: z.coerce.number(), PackageId: text })

const flightOrder = revalidateRequest.extend({
  selectedFare: z.object({ brand: z.object({ code: text.nullish() }).nullish() }).nullish(),
})

const carOrder = z.object({
  carBookingRequest: z.object({ QuoteId: text, PickupLocationId: text, DropoffLocationId: text, SIPP: text }),
  carSearchRequest: z.object({ searchCar: z.object({ PickupDateTime: text, DropoffDateTime: text }) }),
  selectedRateType: z.enum(['B', 'I']),
})

const ticketOrder = z.object({
  productCode: text,
  selectedActivityDate: calendarDay,
  paxMix: z.array(
    z.object({
      ageBand: z.enum(ActivityAgeBandMapping),
      numberOfTravelers: z.int().min(0).max(99),
    }),
  ),
  selectedProductOption: z.object({ productOptionCode: z.string().nullish(), startTime: z.string().nullish() }),
})

/** The ticket of a booking request at its current price; undefined if there is none. */
export const ticketOf = (request: unknown) => {
  // Validates the request itself, so callers can pass it on unchecked.
  const { productCode, selectedActivityDate: travelDate, paxMix, selectedProductOption } = checked(request, ticketOrder)
  const product = productByCode(productCode)
  // Age bands without travellers are dropped before the search: two adults and zero children are
  // priced as two adults.
  const party = paxMix.filter(({ numberOfTravelers }) => numberOfTravelers > 0)
  const tickets = product ? ticketsOn(product, { productCode, travelDate, currency: 'USD', paxMix: party }) : []
  // Option code and start time must both match. A null in the request becomes undefined first,
  // because a ticket lacking the field has undefined and strict comparison would tell the two
  // apart.
  return tickets.find(
    ({ productOptionCode, startTime }) =>
      productOptionCode === (selectedProductOption.productOptionCode ?? undefined) &&
      startTime === (selectedProductOption.startTime ?? undefined),
  )
}

/**
 * Can stand after ?? because refuse never returns a value, which leaves the found offer as the
 * only result.
 */
const gone = (what: string) => refuse(410, `${what} is no longer available.`)

/**
 * The Record type makes the compiler demand an entry for every kind of booking.
 */
const prices: Record<BookingType, (request: unknown, now: Date) => number> = {
  HOTEL: (request, now) => {
    // The two ids are split off, so that the rest holds just the fields of the stay.
    const { HotelId, PackageId, ...wanted } = checked(request, stayOrder)
    const nights = readStay(wanted, now)
    refusePast(nights.from, now)
    const hotel = hotelById(HotelId) ?? gone('This hotel')
    const rooms = roomsOf(hotel, nights, name => name, now)
    // The package must turn up among the rooms generated for this very stay, so changed dates or
    // guests are priced anew or refused.
    const offer = rooms.flatMap(({ RoomPackages }) => RoomPackages).find(one => one.PackageId === PackageId)
    // The app recognises a fully booked hotel by the word "packages".
    if (!offer) return refuse(410, 'There are no packages left for these dates.')
    return packageAmount(offer)
  },
  FLIGHT: (request, now) => {
    const { selectedFare, ...order } = checked(request, flightOrder)
    // The brand of the selected fare wins over the one in the search; without either, the flights
    // are priced with no brand.
    const selectedBrandCode = selectedFare?.brand?.code ?? order.selectedBrandCode
    return revalidateFlights({ ...order, selectedBrandCode }, now).pricingInfo.totalFare
  },
  CAR_RENTAL: (request, now) => {
    const { carBookingRequest, carSearchRequest, selectedRateType } = checked(request, carOrder)
    // The quote is turned back into an offer that carries its own rental dates, which are checked
    // against now and then against the search.
    const offer = offerOf(carBookingRequest)
    refusePastRental(offer.rental, now)
    const { PickupDateTime, DropoffDateTime } = carSearchRequest.searchCar
    const { from, to } = readRental(PickupDateTime, DropoffDateTime)
    // The quote determines the price and the search the dates, so both must agree.
    if (offer.rental.from !== from || offer.rental.to !== to) {
      refuse(409, 'This price is for other days. Please search again.')
    }
    const { Basic, Inclusive } = detailsOf(offer).Rate
    // Uses ?? and not ||, so only a missing rate is refused.
    return (selectedRateType === 'B' ? Basic : Inclusive) ?? gone('This rate')
  },
  ACTIVITY: (request, now) => {
    // The date is checked before the ticket is looked up, so a past day gets its own refusal
    // instead of "no longer available".
    refusePast(checked(request, ticketOrder).selectedActivityDate, now)
    const ticket = ticketOf(request)
    // A ticket that exists but is sold out is refused just like a missing one. The held price of
    // an existing booking doesn't look at availability.
    return ticket?.available ? ticket.totalPrice.price.recommendedRetailPrice : gone('This ticket')
  },
}

/** Prices by the services, whatever price the request has. */
export const priceOf = (type: BookingType, request: BookingRecord['BookingRequest'], now: Date) =>
  prices[type](request, now)
