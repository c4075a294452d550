/*
 * Validates the bodies of new bookings and of payments. The kind of booking selects one of four
 * schemas, each put together from the common fields, the request of that kind and its offer. Loose
 * objects let unlisted fields through, which keeps the offer whole, while the plain outer object
 * drops them, so a sender can't slip in a status or an owner.
 */
import { z } from 'zod'

import type { BookingType } from '@/services/records/bookings'

import { kinds } from '../trips/bookings'
import { isDrawable } from '../trips/drawable'
import { withOwnPictures } from '../trips/withPictures'

const record = z.record(z.string(), z.unknown())
const text = z.string().min(1)

/**
 * A booking may belong to no trip, so null and a missing id both pass.
 */
const TripExploreId = z.string().nullish()

const words = z.string().nullish()

/**
 * Names and email may be missing, but each entry must be an object.
 */
export const travelers = z.array(z.looseObject({ GivenName: words, Surname: words, Email: words })).max(99)

// The booked offer is stored as sent. Only fields that this service reads later are checked.

export const productRequests = {
  HOTEL: z.looseObject({ TripExploreId }),
  FLIGHT: z.looseObject({ TripExploreId, legs: z.array(record).min(1) }),
  CAR_RENTAL: z.looseObject({
    TripExploreId,
    carBookingRequest: z.looseObject({ PickupLocationId: text }),
    carSearchRequest: z.looseObject({ searchCar: record }),
  }),
  ACTIVITY: z.looseObject({
    TripExploreId,
    productCode: text,
    selectedActivityDate: text,
    paxMix: z.array(z.object({ ageBand: text, numberOfTravelers: z.number() })).min(1),
    selectedProductOption: record,
  }),
}

/**
 * The airline code of every segment is required because the flight documents derive confirmation
 * codes from it.
 */
const flown = z.looseObject({
  summary: z.looseObject({ firstFlight: z.looseObject({ flightCarrierCode: text }) }),
  legs: z.array(z.looseObject({ originDetails: z.looseObject({ flightCarrierCode: text }) })),
})

/**
 * A hotel offer needs at least one room package, since the cancellation policy reads the first.
 */
const products = {
  HOTEL: z.looseObject({ roomPackage: z.looseObject({ RoomPackages: z.array(record).min(1) }) }),
  FLIGHT: z.looseObject({
    flightsOptions: z.looseObject({ legs: z.array(z.looseObject({ selectedFlights: z.array(flown) })) }),
  }),
  CAR_RENTAL: z.looseObject({ Name: text }),
  ACTIVITY: z.looseObject({ title: text, images: z.array(z.looseObject({ variants: z.array(record) })) }),
}

/**
 * Builds the schema for one kind. Numeric ids become text, so 1008 is stored as "1008". The
 * pictures are replaced before the last check, which therefore judges the offer as it will be
 * stored.
 */
const bookingOf = <Type extends BookingType>(type: Type) =>
  z.object({
    Amount: z.number().positive(),
    Currency: z.string().length(3),
    CountryCode: z.string(),
    BookingType: z.literal(type),
    BookingReferenceId: z.coerce.string().min(1),
    BookingRequest: productRequests[type],
    BookingTravelers: travelers.default([]),
    BookingEntityId: z.coerce.string().min(1),
    BookingEntityInfo: products[type]
      .transform(info => withOwnPictures(info))
      .refine(info => isDrawable(kinds[type], info), 'Please choose an offer.'),
  })

/**
 * The literal in BookingType picks the schema, so errors concern that kind alone and not all four.
 */
export const newBooking = z.discriminatedUnion('BookingType', [
  bookingOf('HOTEL'),
  bookingOf('FLIGHT'),
  bookingOf('CAR_RENTAL'),
  bookingOf('ACTIVITY'),
])

/** Drops card number and security code, so that they are never stored. */
export const payment = z.object({
  amount: z.object({ value: z.number(), currency: z.string() }).optional(),
  paymentMethod: z.object({ holderName: z.string().optional() }).optional(),
  details: record.optional(),
})
