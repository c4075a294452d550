import type { FlightType } from '@/services/utils/options'

export type TripType = keyof typeof FlightType

export type CabinType = 'Economy' | 'PremiumEconomy' | 'First' | 'Business'

/** An airport, or a city with all its airports. */
export interface AirportOption {
  id: string
  /** Goes into the search. */
  code: string
  /** The city's code, also for an airport. */
  city_code: string
  name: string
  /** "City, State, Country" */
  location: string
  /** "C" for a city. */
  location_type: 'C' | 'A'
}

export interface FlightPassengers {
  adults: number
  /** Infants under 2 stand first. */
  children: { age: number | null }[]
  infantSeatsRequired: boolean
}

export interface FlightSearchRequest {
  tripType: TripType
  preferLevel: string
  onlyDirectFlight: boolean
  cabinType: CabinType
  passengersInfo: FlightPassengers
  legs: { departureLocation: string; arrivalLocation: string; departureDatetime: string }[]
}

export type FlightRevalidateRequest = FlightSearchRequest
export type FlightSearchResult = object
export type FlightRevalidateResult = object
