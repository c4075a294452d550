/*
 * Validates the bodies of flight searches and revalidations, and derives the types for the rest of
 * the flight code from the same schemas. A revalidation is a search request with an optional fare,
 * so the limits on legs and passengers hold for both.
 */
import { z } from 'zod'

import { isDay } from '../../frame'

const date = z.string().refine(isDay, 'Please choose your dates again.')

const flight = z.object({
  flightNumber: z.string(),
  marketingAirlines: z.string(),
  departureDate: date,
  originLocationCode: z.string(),
  destinationLocationCode: z.string(),
})

/** A city, or an airport. */
const locationType = z.enum(['C', 'A']).nullish()

/**
 * A loose object lets unknown keys of a leg through instead of stripping them.
 */
const leg = z.looseObject({
  departureLocation: z.string().min(1, 'Please choose where you want to fly from.'),
  departureLocationType: locationType,
  arrivalLocation: z.string().min(1, 'Please choose where you want to fly to.'),
  arrivalLocationType: locationType,
  departureDatetime: date,
  selectedFlights: z.array(flight).nullish(),
})

/**
 * Ages are coerced, so "7" counts as 7. The limit covers adults and children together: 2 adults
 * with 17 children make 19 and are refused.
 */
const passengers = z
  .object({
    adults: z.number().int().min(1, 'At least one adult must fly.'),
    children: z.array(z.object({ age: z.coerce.number().int().min(0).max(17) })).default([]),
    infantSeatsRequired: z.boolean().default(false),
  })
  .refine(({ adults, children }) => adults + children.length <= 18, 'Up to 18 people can fly together.')

export const searchRequest = z.object({
  tripType: z.enum(['RoundTrip', 'OneWay', 'MultiCity']),
  onlyDirectFlight: z.boolean().default(false),
  cabinType: z.enum(['Economy', 'PremiumEconomy', 'First', 'Business']).default('Economy'),
  passengersInfo: passengers,
  legs: z.array(leg).min(1).max(4),
  itineraryId: z.string().nullish(),
})

export const revalidateRequest = searchRequest.extend({ selectedBrandCode: z.string().nullish() })

/**
 * The output type describes the request after parsing, where fields with a default are no longer
 * optional.
 */
export type SearchRequest = z.output<typeof searchRequest>

export type RevalidateRequest = z.output<typeof revalidateRequest>

export type Leg = SearchRequest['legs'][number]
