import type { FlightLegRequest, SelectedFlight } from '@/services/records/flights'

/**
 * The searched legs with the flights chosen on leg `number`, from 1. What was chosen before stays; what people chose on
 * later legs, before they stepped back, doesn't.
 */
export const generateLegs = (legs: FlightLegRequest[], number: number, chosen: SelectedFlight[]): FlightLegRequest[] =>
  legs.map(({ selectedFlights, ...leg }, index) => {
    const flights = index === number - 1 ? chosen : index < number - 1 ? selectedFlights : undefined
    return flights ? { ...leg, selectedFlights: flights } : leg
  })
