import { listOf, reader } from '@/services/records/reader'

const readSegments = listOf(reader<{ beginAirport?: string; endAirport?: string }>({}))

/** "BOS > FCO. FCO > BOS" from an itinerary's segments, which the app otherwise treats as opaque. */
export const flightRoute = (allSegments: unknown) =>
  (readSegments(allSegments) ?? [])
    .map(({ beginAirport = '', endAirport = '' }) => `${beginAirport} > ${endAirport}`)
    .join('. ')
