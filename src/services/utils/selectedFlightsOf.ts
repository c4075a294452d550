import type { FlightSegment, SelectedFlight } from '@/services/records/flights'

/** An option's flights in the form of a search request. */
export const selectedFlightsOf = (
  segments: FlightSegment[],
  classOf: (segment: FlightSegment) => string,
): SelectedFlight[] =>
  segments.map(segment => {
    const { originDetails: from, destinationDetails: to } = segment
    return {
      classOfService: classOf(segment),
      flightNumber: from.flightNumber,
      departureDate: from.date,
      departureTime: from.time,
      arrivalDate: to.date,
      arrivalTime: to.time,
      locationTypeCode: 'A',
      originLocationCode: from.airportCode,
      destinationLocationCode: to.airportCode,
      operatingAirlines: to.operatingFlightCarrierCode,
      marketingAirlines: from.marketingFlightCarrierCode,
    }
  })
