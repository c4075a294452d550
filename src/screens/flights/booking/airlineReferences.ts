import type { BookingDocument } from '@/services/records/bookings'
import type { FlightRevalidateResult } from '@/services/records/flights'

type Legs = FlightRevalidateResult['flightsOptions']['legs']
type Details = Extract<BookingDocument, { BookingDocumenType: 'FlightBookingDetails' }>['BookingDocumentData']

/** `flights` has one entry per segment, so a leg's reference is that of its first segment. */
export const airlineReferences = (legs: Legs, details: Partial<Details> | undefined) => {
  let flight = 0
  return legs.map(({ selectedFlights }) => {
    const reference = details?.flights?.[flight]?.confirmationId || 'N/A'
    flight += 1 + (selectedFlights[0]?.summary.numberofStops ?? 0)
    return reference
  })
}
