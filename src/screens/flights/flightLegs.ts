import type { FlightLegRequest, SelectedFlight } from '@/services/records/flights'
import type { RootState } from '@/services/store/store'

/** Adds the flights chosen on leg `number` (from 1). Choices of earlier legs are kept, those of later legs dropped. */
export const generateLegs = (legs: FlightLegRequest[], number: number, chosen: SelectedFlight[]): FlightLegRequest[] =>
  legs.map(({ selectedFlights, ...leg }, index) => {
    const flights = index === number - 1 ? chosen : index < number - 1 ? selectedFlights : undefined
    return flights ? { ...leg, selectedFlights: flights } : leg
  })

/**
 * The request that found the flights of leg `number`, while the store has it. With a flight chosen on that leg, `payload`
 * is already the request of a later step, which Back leaves there.
 */
export const requestOfLeg = (
  { nextFlight, payload }: Pick<RootState['flights'], 'nextFlight' | 'payload'>,
  number: number,
) => (nextFlight === number && !payload.legs?.[number - 1]?.selectedFlights ? payload : undefined)
