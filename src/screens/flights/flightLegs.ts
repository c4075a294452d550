import type { FlightLegRequest, FlightSegment, SelectedFlight } from '@/services/records/flights'

/** The flights of an option as the service wants them back. */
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

/**
 * The searched legs with the flights chosen on leg `number`, from 1. What was chosen before stays; what people chose on
 * later legs, before they stepped back, doesn't.
 */
export const generateLegs = (legs: FlightLegRequest[], number: number, chosen: SelectedFlight[]): FlightLegRequest[] =>
  legs.map(({ selectedFlights, ...leg }, index) => {
    const flights = index === number - 1 ? chosen : index < number - 1 ? selectedFlights : undefined
    return flights ? { ...leg, selectedFlights: flights } : leg
  })
