/*
 * Searches flights one leg at a time and prices the final choice. Chosen flights are not stored:
 * each request carries them, and they are looked up again among the journeys of their day. A
 * search fixes the legs already chosen, keeps only journeys that leave time for the legs before
 * and after, and prices each as part of the whole trip. Revalidation looks up all legs in the same
 * way, then applies the fare and the passengers.
 */
import type { FlightOption, FlightRevalidateResult, FlightSearchResult } from '@/services/records/flights'
import { HOUR } from '@/services/utils/durations'

import { airportByCode } from '../../airports'
import { refuse, refusePast } from '../../frame'
import { toCents } from '../../toCents'
import { brandsOf, cabins, checkedBagsOf, priceFor } from './fares'
import { byValue, type Journey, journeysOf } from './journeys'
import { airportsAt } from './places'
import type { Leg, RevalidateRequest, SearchRequest } from './requests'
import { segmentsOf, selectionOf, stretchesOf, summaryOf } from './views'

const MOST_OPTIONS = 300
const SHORTEST_STAY = HOUR

const NO_FLIGHTS = 'No flights found for this day. Please try another one.'

const dayOf = ({ departureDatetime }: Leg) => departureDatetime.slice(0, 10)

/**
 * Each departure airport is paired with each arrival airport, so two cities with 3 and 5 airports
 * give 15 routes. Sorting comes before the cut, so that the limit drops the journeys ranked last
 * by byValue.
 */
const journeysOn = (leg: Leg, onlyDirect: boolean) =>
  airportsAt(leg.departureLocation, leg.departureLocationType)
    .flatMap(from =>
      airportsAt(leg.arrivalLocation, leg.arrivalLocationType).flatMap(to => journeysOf(from, to, dayOf(leg))),
    )
    .filter(({ flights }) => !onlyDirect || flights.length === 1)
    .sort(byValue)
    .slice(0, MOST_OPTIONS)

/** The top result of a leg. */
export const bestFlights = (leg: Leg) => {
  const [best] = journeysOn(leg, false)
  return best ? selectionOf(best, 'Economy') : []
}

/** The chosen connection of a leg; undefined if it no longer exists. */
const chosenOn = (leg: Leg): Journey | undefined => {
  const { selectedFlights } = leg
  const [first] = selectedFlights ?? []
  // The airports come from the chosen flights, because the leg itself may name a whole city.
  const from = airportByCode(first?.originLocationCode ?? '')
  const to = airportByCode(selectedFlights?.at(-1)?.destinationLocationCode ?? '')
  if (!first || !from || !to) return undefined
  const names = selectedFlights?.map(({ marketingAirlines, flightNumber }) => marketingAirlines + flightNumber)
  // The whole sequence of airline codes and flight numbers must agree, so a connection that shares
  // only its first flight does not match.
  return journeysOf(from, to, dayOf(leg)).find(
    ({ flights }) => flights.map(({ airline, number }) => airline.code + number).join() === names?.join(),
  )
}

/** Option ids begin with the index of the leg, so that going back a step selects the right one. */
const nextLegOf = ({ itineraryId, legs }: SearchRequest) => {
  // An id that begins with "0-" was chosen on the first leg, so leg 1 is next, even if later legs
  // still carry flights from an earlier choice. One digit is enough, as a request has at most four
  // legs. Without such an id, the first leg with no chosen flights is next.
  const last = /^(\d)-/.exec(itineraryId ?? '')?.[1]
  const next = last ? Number(last) + 1 : legs.findIndex(({ selectedFlights }) => !selectedFlights?.length)
  // This covers both an index past the last leg and the -1 of findIndex when every leg has
  // flights.
  return legs[next] ? next : refuse(400, 'All flights of this trip are chosen.')
}

const checkDays = (legs: Leg[], now: Date) => {
  for (const leg of legs) refusePast(dayOf(leg), now)
}

/**
 * A missing key starts at Infinity, so its first price always replaces it. No entries give an
 * empty record.
 */
const lowestBy = <Entry>(entries: Entry[], keyOf: (entry: Entry) => string, priceOf: (entry: Entry) => number) => {
  const lowest: Record<string, number> = {}
  for (const entry of entries) {
    const key = keyOf(entry)
    lowest[key] = Math.min(lowest[key] ?? Infinity, priceOf(entry))
  }
  return lowest
}

const priceOf = ({ summary }: FlightOption) => summary.pricingInfo.farePerPerson

/**
 * Prices are matched to journeys by index, so both arrays must have the same order. A journey
 * counts for the airline of its first flight: two journeys of one airline at 300 and 250 give it
 * 250.
 */
const airlinePrices = (journeys: Journey[], prices: number[]) => {
  const airlines = new Map(journeys.map(({ flights }) => [flights[0]!.airline.code, flights[0]!.airline.name]))
  const priced = journeys.map(({ flights }, index) => ({
    code: flights[0]!.airline.code,
    price: prices[index] ?? 0,
  }))
  const lowest = lowestBy(
    priced,
    ({ code }) => code,
    ({ price }) => price,
  )
  return [
    Object.fromEntries(
      Object.entries(lowest).map(([code, price]) => [code, { airlineName: airlines.get(code) ?? code, price }]),
    ),
  ]
}

const departsAt = ({ flights }: Journey) => flights[0]!.departs

/**
 * The gap must be longer than the shortest stay; exactly one hour is not enough. An infinite
 * departure accepts every journey.
 */
const isInTime = ({ flights }: Journey, departure: number) => flights.at(-1)!.lands + SHORTEST_STAY < departure

/** Latest departure that still reaches all following legs. */
const lastWayOn = (legs: Journey[][]) =>
  legs.reduceRight(
    (last, journeys) => Math.max(...journeys.filter(journey => isInTime(journey, last)).map(departsAt)),
    Infinity,
  )

/** Flights of the next leg. Prices are for the whole trip: the chosen legs plus the cheapest remaining ones. */
export const searchFlights = (request: SearchRequest, now: Date): FlightSearchResult => {
  const { legs, cabinType, onlyDirectFlight } = request
  checkDays(legs, now)
  const next = nextLegOf(request)
  // Only legs before the next one are held to their chosen flights.
  const before = legs
    .slice(0, next)
    .flatMap(leg => chosenOn(leg) ?? refuse(404, 'A chosen flight is no longer available.'))
  // A leg departs after the arrival of the one before.
  const arrival = before.at(-1)?.flights.at(-1)?.lands ?? 0
  // Following legs are considered with all their journeys, even if the request still holds a
  // choice for them.
  const after = legs.slice(next + 1).map(leg => journeysOn(leg, onlyDirectFlight))
  // Worked out from the last leg backwards. If the only following leg departs at 10:00 or 18:00,
  // the result is 18:00, and this leg must land before 17:00. With no following leg it is
  // Infinity. If a following leg has no usable journey it is -Infinity, which rules out every
  // journey below.
  const last = lastWayOn(after)
  const found = journeysOn(legs[next]!, onlyDirectFlight).filter(
    journey => departsAt(journey) > arrival + SHORTEST_STAY && isInTime(journey, last),
  )
  // Has to come before the prices and ranges: the minimum of an empty list would be Infinity.
  if (!found.length) refuse(404, NO_FLIGHTS)

  const cheapest = after.map(journeys => Math.min(...journeys.map(({ fare }) => fare)))
  // Fares are summed before the cabin factor applies. With 200 for chosen legs, 150 for the
  // cheapest rest, 250 for this journey and a factor of 2, the price is 1200 per person.
  const otherFares = [...before.map(({ fare }) => fare), ...cheapest].reduce((sum, fare) => sum + fare, 0)
  const { bookingCode, factor } = cabins[cabinType]
  const flightOptions = found.map(
    (journey): FlightOption => ({
      itineraryId: `${next}-${journey.id}`,
      legs: segmentsOf(journey, cabinType),
      summary: {
        ...summaryOf(journey),
        pricingInfo: {
          farePerPerson: toCents((otherFares + journey.fare) * factor),
          segment: { bookingCode, seatsAvailable: journey.seats },
          allSegments: stretchesOf([...before, journey]),
        },
      },
      baggages: { carryOnInBaggages: 1, checkedInBaggages: checkedBagsOf(journey, cabinType) },
    }),
  )

  // Keeps the order of the found journeys, which airlinePrices relies on.
  const prices = flightOptions.map(priceOf)
  const durations = flightOptions.map(({ summary }) => summary.elapsedTimeInMinutes)
  return {
    flightOptions,
    legDetails: legs.map(({ departureLocation, arrivalLocation, departureDatetime }) => ({
      departureLocation,
      arrivalLocation,
      departureDatetime,
    })),
    filters: {
      pricesRange: { lowest: Math.min(...prices), highest: Math.max(...prices) },
      flightDurations: { lowest: Math.min(...durations), highest: Math.max(...durations) },
      airlinesWithLowestPrice: airlinePrices(found, prices),
      lowestPriceByStops: [lowestBy(flightOptions, ({ summary }) => String(summary.numberofStops), priceOf)],
    },
  }
}

/** Revalidates the chosen flights and prices them for these travellers and this fare. */
export const revalidateFlights = (request: RevalidateRequest, now: Date): FlightRevalidateResult => {
  const { legs, cabinType, passengersInfo, tripType, selectedBrandCode } = request
  checkDays(legs, now)
  // Here every leg needs chosen flights; a leg without them is refused like one whose flights are
  // gone.
  const journeys = legs.map(leg => chosenOn(leg) ?? refuse(404, 'This flight is no longer available.'))
  const brands = brandsOf(journeys, cabinType)
  const brand = brands.find(({ code }) => code === selectedBrandCode)
  // No fare code means the plain fare, but an unknown code is refused rather than priced as if
  // none were given.
  if (selectedBrandCode && !brand) refuse(404, 'This fare is no longer available.')

  // This sum has not passed through toCents, so that each brand factor below applies to the same
  // base.
  const fare = journeys.reduce((sum, journey) => sum + journey.fare, 0) * cabins[cabinType].factor
  const farePerPerson = toCents(fare * (brand?.factor ?? 1))
  const { segments, total } = priceFor(passengersInfo, farePerPerson)
  // A brand can add bags but never take away those the cabin already includes.
  const bagsOf = (journey: Journey) =>
    Math.max(brand?.features.numFreeCheckedBags ?? 0, checkedBagsOf(journey, cabinType))
  // A fare covers the whole trip, so only bags included on every leg count: legs with 2 and 1 bags
  // give 1.
  const bagsOfAll = Math.min(...journeys.map(journey => checkedBagsOf(journey, cabinType)))
  return {
    pricingInfo: { totalFare: total, farePerPerson },
    flightsOptions: {
      tripType,
      cabinType,
      passengersInfo,
      legs: journeys.map((journey, index) => ({
        departureDatetime: legs[index]!.departureDatetime,
        selectedFlights: [
          {
            flightId: journey.id,
            summary: summaryOf(journey),
            legs: segmentsOf(journey, cabinType, bagsOf(journey)),
            baggages: { carryOnInBaggages: 1, checkedInBaggages: bagsOf(journey) },
          },
        ],
      })),
      allSegments: stretchesOf(journeys),
    },
    passengerPricingSegments: segments,
    // The choice of a fare is offered once.
    additionalFares: brand
      ? []
      : brands.map(({ code, name, factor, features }) => ({
          pricingInfo: { totalFare: priceFor(passengersInfo, toCents(fare * factor)).total },
          brand: { name, code },
          classType: { name: cabins[cabinType].name, segment: cabins[cabinType].bookingCode },
          // The bags included in the flights are part of every fare.
          Features: { ...features, numFreeCheckedBags: Math.max(features.numFreeCheckedBags, bagsOfAll) },
        })),
    filters: {
      airlinesWithLowestPrice: airlinePrices(
        journeys,
        journeys.map(() => farePerPerson),
      ),
    },
  }
}
