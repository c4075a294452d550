import type { FlightLegRequest, SelectedFlight } from '@/services/records/flights'

/** Adds the flights chosen on leg `number` (from 1). Choices of earlier legs are kept, those of later legs dropped. */
export const generateLegs = (legs: FlightLegRequest[], number: number, chosen: SelectedFlight[]): FlightLegRequest[] =>
  legs.map(({ selectedFlights, ...leg }, index) => {
    const flights = index === number - 1 ? chosen : index < number - 1 ? selectedFlights : undefined
    return flights ? { ...leg, selectedFlights: flights } : leg
  })
