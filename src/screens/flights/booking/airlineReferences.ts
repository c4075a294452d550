import type { BookingDocument } from '@/services/records/bookings'
import type { FlightRevalidateResult } from '@/services/records/flights'

type Legs = FlightRevalidateResult['flightsOptions']['legs']
type Details = Extract<BookingDocument, { BookingDocumenType: 'FlightBookingDetails' }>['BookingDocumentData']

/** The airline's code for each leg. The travel company lists one for each flight, so a leg's is that of its first one. */
export const airlineReferences = (legs: Legs, details: Partial<Details> | undefined) => {
  let flight = 0
  return legs.map(({ selectedFlights }) => {
    const reference = details?.flights?.[flight]?.confirmationId || 'N/A'
    flight += 1 + (selectedFlights[0]?.summary.numberofStops ?? 0)
    return reference
  })
}
