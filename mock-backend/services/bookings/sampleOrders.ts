/*
 * Turns an offer saved in a trip, together with a person, into the body of a booking. Both
 * functions take the search out of the offer and put it into the request; the remaining fields
 * become the booked offer. Id, status, travellers and creation date are left for the caller to
 * add.
 */
import type { CarEntity, FlightEntity } from '@/services/records/trips'

import type { Person } from '../../frame'
import { detailsOf } from '../cars/details'
import { offerOf } from '../cars/offerOf'

/**
 * Spread into each request; as const keeps the literal types.
 */
export const origin = { channel: 'iOS', shopperLocale: 'en-US' } as const

/** Booking request of a saved flight. */
export const flightOrder = ({ searchRequest, ...flight }: FlightEntity, { email, phone, ...person }: Person) => {
  const { firstName: GivenName, lastName: Surname, birthdate: BirthDate } = person
  // Joins the ids of the first selected flight of each leg, so "a1" out and "b2" back give
  // "a1_b2". It serves as both reference and entity id.
  const reference = flight.flightsOptions.legs.map(leg => leg.selectedFlights[0]?.flightId).join('_')
  return {
    BookingType: 'FLIGHT',
    Amount: flight.pricingInfo.totalFare,
    CountryCode: 'US',
    BookingReferenceId: reference,
    BookingEntityId: reference,
    BookingEntityInfo: flight,
    BookingRequest: {
      ...searchRequest,
      ...origin,
      pricingInfo: flight.pricingInfo,
      contactDetails: { Email: email, Phone: phone },
      passengers: [{ GivenName, Surname, Phone: '', BirthDate, Type: 0, IsPrimary: true }],
    },
  }
}

/** Booking request of a saved car at the basic rate. */
export const carOrder = ({ searchRequest, ...car }: CarEntity, { email, phone, ...person }: Person) => {
  const { QuoteId, SIPP, PickupLocationId, DropoffLocationId, Currency } = car
  // These four fields are enough to rebuild the offer, whose details are then laid over the saved
  // car and win where names coincide.
  const quote = { QuoteId, SIPP, PickupLocationId, DropoffLocationId }
  // The total of rate type B, matching the selectedRateType below. Without such a rate the amount
  // is 0.
  const Amount = car.Rates.find(({ Type }) => Type === 'B')?.Total ?? 0
  const place = car.Locations?.find(({ Id }) => Id === PickupLocationId)
  return {
    BookingType: 'CAR_RENTAL',
    Amount,
    CountryCode: 'US',
    BookingReferenceId: String(car.Id),
    BookingEntityId: String(car.Id),
    BookingEntityInfo: {
      ...car,
      ...detailsOf(offerOf(quote)),
      pickupLocation: place,
      dropoffLocation: place,
      selectedEquipments: [],
    },
    BookingRequest: {
      ...origin,
      carBookingRequest: {
        ...quote,
        Payment: { Amount, Currency },
        EstimatedDropFee: 0,
        SpecialRequestFee: 0,
        SpecialRequests: null,
        Driver: { FirstName: person.firstName, LastName: person.lastName, Email: email, Phone: phone },
      },
      carSearchRequest: searchRequest,
      selectedRateType: 'B',
      duration: car.Duration,
    },
  }
}
