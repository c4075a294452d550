import { amount, type Reader, reader, required, type Shape, text } from './reader'

export const FlightType = { RoundTrip: 'RoundTrip', OneWay: 'OneWay', MultiCity: 'MultiCity' } as const

export type TripType = keyof typeof FlightType

export type CabinType = 'Economy' | 'PremiumEconomy' | 'First' | 'Business'

/** An airport, or a city with all its airports. */
export interface AirportOption {
  id: string
  /** Sent with the search. */
  code: string
  /** The city's code, even for an airport. */
  city_code: string
  name: string
  /** The city first: "Paris, France", "Nashville, Tennessee". */
  location: string
  /** "C" for a city. */
  location_type: 'C' | 'A'
}

interface FlightPassengers {
  adults: number
  /** Includes infants (under 2), which come first. */
  children: { age: number }[]
  infantSeatsRequired: boolean
}

/** One flight of the option chosen for an earlier leg. */
export interface SelectedFlight {
  classOfService: string
  flightNumber: string
  departureDate: string
  departureTime: string
  arrivalDate: string
  arrivalTime: string
  locationTypeCode: 'A'
  originLocationCode: string
  destinationLocationCode: string
  operatingAirlines: string
  marketingAirlines: string
}

export interface FlightLegRequest {
  departureLocation: string
  departureLocationType?: AirportOption['location_type']
  arrivalLocation: string
  arrivalLocationType?: AirportOption['location_type']
  /** "yyyy-MM-ddTHH:mm:ss" at midnight. */
  departureDatetime: string
  selectedFlights?: SelectedFlight[]
}

export interface FlightSearchRequest {
  tripType: TripType
  preferLevel: string
  onlyDirectFlight: boolean
  cabinType?: CabinType
  passengersInfo: FlightPassengers
  legs: FlightLegRequest[]
  /** Option of the previous leg when a later leg is searched. */
  itineraryId?: string
}

export interface FlightRevalidateRequest extends FlightSearchRequest {
  itineraryId: string
  /** Opaque: sent back to the service as received. */
  allSegments: unknown
  /** Of the chosen fare, or null. */
  selectedBrandCode: string | null
  selectedBrandSegment: string | null
}

interface FlightEnd {
  /** "yyyy-MM-dd" */
  date: string
  /** "HH:mm:ss" in local time. */
  time: string
  airportCode: string
  airportName: string
  /** The city first: "Paris, France". */
  cityName: string
  flightNumber: string
  flightCarrierCode: string
  flightCarrierName: string
}

export interface FlightSegment {
  originDetails: FlightEnd & {
    marketingFlightCarrierCode: string
    /** Layover before this flight, as text; absent for the first one. */
    layoverDescription?: string
  }
  destinationDetails: FlightEnd & { operatingFlightCarrierCode: string }
  /** As text: "5 hours 35 minutes". */
  durationDetails: { formattedDuration: string }
  classOfService: string
  segmentBookingCode: string
  baggageInfo: number
  seatsAvailable: number
}

/** Summary of a leg. */
export interface FlightSummary {
  numberofStops: number
  /** As text: "1 day 2 hours 5 minutes". */
  elapsedTime: string
  elapsedTimeInMinutes: number
  firstFlight: {
    flightCarrierCode: string
    flightCarrierName: string
    /** "HH:mm:ss" */
    departureTime: string
    /** The code. */
    airport: string
    airportName: string
    originCityName: string
  }
  lastFlight: {
    departureTime: string
    arrivalTime: string
    airport: string
    airportName: string
    destinationCityName: string
    /** Days between departure and arrival; the service misspells it. */
    dateAdujstment: number
  }
}

interface Baggages {
  carryOnInBaggages: number
  checkedInBaggages: number
}

export interface FlightOption {
  itineraryId: string
  legs: FlightSegment[]
  summary: FlightSummary & {
    pricingInfo: {
      /** For the whole trip, in US dollars; 0 when the service names none. */
      farePerPerson: number
      segment: { bookingCode: string; seatsAvailable: number }
      /** Opaque: sent back to the service as received. */
      allSegments: unknown
    }
  }
  baggages: Baggages
}

interface AirlinePrices {
  /** The first entry maps airline codes. */
  airlinesWithLowestPrice: Record<string, { airlineName: string; price: number }>[]
}

export interface FlightSearchResult {
  flightOptions: FlightOption[]
  legDetails: Pick<FlightLegRequest, 'departureLocation' | 'arrivalLocation' | 'departureDatetime'>[]
  filters: AirlinePrices & {
    pricesRange: { lowest: number; highest: number }
    /** In minutes. */
    flightDurations: { lowest: number; highest: number }
    /** The first entry maps numbers of stops ("0", "1" …) to the lowest price. */
    lowestPriceByStops: Record<string, number>[]
  }
}

/** "F" free, "C" at a charge, "N" not available. */
type FareFeature = 'F' | 'C' | 'N'

/** A fare (brand) of an itinerary. */
export interface FareOption {
  /** For all travellers, in US dollars. */
  pricingInfo: { totalFare: number }
  brand: { name: string; code: string }
  classType: { name: string; segment: string }
  Features: {
    isRefundable: boolean
    isSeatChoiceAvailable: { seatChoiceType: FareFeature }
    isChangeAllowed: { changeAllowedType: FareFeature }
    numFreeCarryOn: number
    numFreeCheckedBags: number
  }
}

export interface PassengerPricingSegment {
  /** Adult, child, infant on a lap, infant in a seat. */
  passegnerType: 'ADT' | 'CNN' | 'INF' | 'INS'
  /** Including taxes. */
  perPassengerCost: number
  perPassengerTax: number
}

export interface RevalidatedFlight {
  /** The ids of all legs, joined by "_", identify the itinerary. */
  flightId: string
  summary: FlightSummary
  legs: FlightSegment[]
  baggages?: Baggages
}

export interface FlightRevalidateResult {
  pricingInfo: { totalFare: number; farePerPerson: number }
  flightsOptions: {
    tripType: TripType
    cabinType: CabinType
    passengersInfo: FlightPassengers
    /** Each leg has one selected flight. */
    legs: { departureDatetime: string; selectedFlights: RevalidatedFlight[] }[]
    /** `flightRoute` reads their airports. */
    allSegments: unknown
  }
  passengerPricingSegments: PassengerPricingSegment[]
  /** Empty if there is no choice or the fare was chosen. */
  additionalFares: FareOption[]
  filters: AirlinePrices
}

/** A passenger. The last three fields are absent until they are filled in. */
export interface FlightTraveler {
  GivenName: string
  Surname: string
  Phone: string
  /** "yyyy-MM-dd", or "". */
  BirthDate: string
  /** One of `TravelerTypes`. */
  Type: number
  IsPrimary: boolean
  Gender?: string
  flight_traveller_number?: string
  flight_redress_number?: string
}

const readListedAirport = reader<AirportOption>({ id: required, code: text, name: text, location: text })

/** Searches need a code, so airports without one get their city's. */
export const readAirport: Reader<AirportOption> = received => {
  const airport = readListedAirport(received)
  const code = airport?.code || airport?.city_code
  return airport && code ? { ...airport, code } : undefined
}

const segments = [{ originDetails: {}, destinationDetails: {}, durationDetails: {} }] satisfies Shape<FlightSegment[]>

const summary = { numberofStops: amount, firstFlight: {}, lastFlight: {} } satisfies Shape<FlightSummary>

const airlinePrices = { airlinesWithLowestPrice: [{}] } satisfies Shape<AirlinePrices>

export const readFlightSearch = reader<FlightSearchResult>({
  flightOptions: [
    {
      itineraryId: required,
      legs: segments,
      summary: { ...summary, pricingInfo: { farePerPerson: amount, segment: {} } },
      baggages: {},
    },
  ],
  legDetails: [{}],
  filters: {
    ...airlinePrices,
    pricesRange: { lowest: amount, highest: amount },
    flightDurations: { lowest: amount, highest: amount },
    lowestPriceByStops: [{}],
  },
})

export const flightRequestParts = {
  passengersInfo: { adults: amount, children: [{}] },
  legs: [{}],
} satisfies Shape<FlightRevalidateRequest>

export const fareParts = {
  pricingInfo: { totalFare: amount },
  brand: { name: text },
  classType: { name: text },
  Features: { isSeatChoiceAvailable: {}, isChangeAllowed: {} },
} satisfies Shape<FareOption>

/** Checked flights as they were saved or booked. */
export const flightParts = {
  pricingInfo: { totalFare: amount, farePerPerson: amount },
  flightsOptions: {
    ...flightRequestParts,
    legs: [{ selectedFlights: [{ summary, legs: segments, 'baggages?': {} }] }],
  },
  passengerPricingSegments: [{ passegnerType: required }],
  additionalFares: [fareParts],
  filters: airlinePrices,
} satisfies Shape<FlightRevalidateResult>

const readPricedFlight = reader<FlightRevalidateResult>({
  ...flightParts,
  pricingInfo: { totalFare: required, farePerPerson: amount },
})
const readFlightWithoutPrice = reader<FlightRevalidateResult>(flightParts)

/** A flight without a price can't be booked. A response without any flight means that it is no longer available. */
export const readCheckedFlight: Reader<FlightRevalidateResult> = received => {
  const priced = readPricedFlight(received)
  if (priced) return priced
  const unpriced = readFlightWithoutPrice(received)
  return unpriced?.flightsOptions.legs.length ? undefined : unpriced
}
