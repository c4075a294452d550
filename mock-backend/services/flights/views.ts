/*
 * Converts journeys into the records that clients receive: segments, a summary and a list of
 * stretches. Moments stay absolute in a journey and become local only here, each in the zone of
 * its own airport, while durations are taken from the absolute moments. Search and revalidation
 * both build their replies from these views, and a selection is made from the same segments, so it
 * can be sent back in a later request.
 */
import type { FlightSegment, FlightSummary } from '@/services/records/flights'
import { DAY, MINUTE } from '@/services/utils/durations'
import { selectedFlightsOf } from '@/services/utils/selectedFlightsOf'

import { inWords, localTime } from './clock'
import { cabins, checkedBagsOf } from './fares'
import { type Flight, type Journey, minutesOf } from './journeys'
import { locationOf } from './places'
import type { SearchRequest } from './requests'

const endOf = ({ airline, number }: Flight, airport: Flight['from'], moment: number) => ({
  ...localTime(moment, airport.zone),
  airportCode: airport.code,
  airportName: airport.name,
  cityName: locationOf(airport),
  flightNumber: number,
  flightCarrierCode: airline.code,
  flightCarrierName: airline.name,
})

/**
 * The default is the allowance of the cabin. Revalidation passes its own number when a fare may
 * include more bags.
 */
export const segmentsOf = (
  journey: Journey,
  cabinType: SearchRequest['cabinType'],
  checkedBags = checkedBagsOf(journey, cabinType),
): FlightSegment[] =>
  journey.flights.map((flight, index, flights) => {
    // Undefined for the first flight, which therefore gets no layover. Landing at 10:00 and
    // departing at 11:30 gives 90 minutes for the second.
    const before = flights[index - 1]
    const { name, bookingCode } = cabins[cabinType]
    return {
      originDetails: {
        ...endOf(flight, flight.from, flight.departs),
        marketingFlightCarrierCode: flight.airline.code,
        ...(before && { layoverDescription: inWords((flight.departs - before.lands) / MINUTE) }),
      },
      destinationDetails: {
        ...endOf(flight, flight.to, flight.lands),
        operatingFlightCarrierCode: flight.airline.code,
      },
      durationDetails: { formattedDuration: inWords((flight.lands - flight.departs) / MINUTE) },
      classOfService: name,
      segmentBookingCode: bookingCode,
      baggageInfo: checkedBags,
      seatsAvailable: journey.seats,
    }
  })

/**
 * Expects at least one flight; with a single one, first and last are the same flight.
 */
export const summaryOf = (journey: Journey): FlightSummary => {
  const first = journey.flights[0]!
  const last = journey.flights.at(-1)!
  // The day shift below compares local dates, not elapsed time. Leaving on June 10 and landing on
  // June 12 gives 2, and an eastward flight over the date line can give -1.
  const leaves = localTime(first.departs, first.from.zone)
  const lands = localTime(last.lands, last.to.zone)
  const minutes = minutesOf(journey)
  return {
    numberofStops: journey.flights.length - 1,
    elapsedTime: inWords(minutes),
    elapsedTimeInMinutes: minutes,
    firstFlight: {
      flightCarrierCode: first.airline.code,
      flightCarrierName: first.airline.name,
      departureTime: leaves.time,
      airport: first.from.code,
      airportName: first.from.name,
      originCityName: first.from.city,
    },
    lastFlight: {
      departureTime: localTime(last.departs, last.from.zone).time,
      arrivalTime: lands.time,
      airport: last.to.code,
      airportName: last.to.name,
      destinationCityName: last.to.city,
      dateAdujstment: (Date.parse(lands.date) - Date.parse(leaves.date)) / DAY,
    },
  }
}

/**
 * One entry per flight, in travel order across all journeys: a trip from JFK to LAX with a stop at
 * ORD gives JFK to ORD, then ORD to LAX.
 */
export const stretchesOf = (journeys: Journey[]) =>
  journeys.flatMap(({ flights }) => flights.map(({ from, to }) => ({ beginAirport: from.code, endAirport: to.code })))

/** The chosen flights in the form of a search request. */
export const selectionOf = (journey: Journey, cabinType: SearchRequest['cabinType']) =>
  selectedFlightsOf(segmentsOf(journey, cabinType), ({ segmentBookingCode }) => segmentBookingCode)
