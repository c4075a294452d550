import type { BookingUpdateRequest, CarBookingRequest } from '@/services/records/bookings'
import type { Profile } from '@/services/records/social'
import { canadaProvincesAndTerritories, usaStates } from '@/services/utils/places'
import { getOnlyFirstName, hasText, toLatinDigits } from '@/services/utils/texts'

export type CarDriverDetails = {
  GivenName: string
  Surname: string
  Email: string
  Phone: string
  CountryRegion: string
  NamePrefix: string
  Age?: number
  Passengers?: number
  FlightNumber: string
}

export type CarBillingDetails = {
  /** ISO 3166-1 alpha-2. */
  Country: string
  Province: string
  Address1: string
  Address2: string
  City: string
  ZipCode: string
}

const DEFAULT_AGE = 30
const DEFAULT_SEATS = 7

/** The profile is the default until a driver was saved with the booking. */
export const driverOf = (
  { carSearchRequest, carBookingRequest: { Driver, Flight } }: CarBookingRequest,
  { firstName, lastName, email, phoneNumber }: Partial<Profile>,
): CarDriverDetails => ({
  GivenName: Driver?.FirstName ?? getOnlyFirstName(firstName),
  Surname: Driver?.LastName ?? lastName ?? '',
  Email: Driver?.Email ?? email ?? '',
  Phone: Driver?.Phone ?? phoneNumber ?? '',
  CountryRegion: '',
  NamePrefix: 'Mr.',
  Age: Number(carSearchRequest.searchCar.Age) || DEFAULT_AGE,
  Passengers: 1,
  FlightNumber: Flight?.Flightnum ?? '',
})

export const billingOf = ({ carBookingRequest: { Driver } }: CarBookingRequest): CarBillingDetails => ({
  Country: Driver?.Country ?? '',
  Province: Driver?.State ?? '',
  Address1: Driver?.Address1 ?? '',
  Address2: Driver?.Address2 ?? '',
  City: Driver?.City ?? '',
  ZipCode: Driver?.Zip ?? '',
})

/** Whole number above 0, or undefined. */
export const readCount = (text: string) => {
  const count = Math.trunc(Number(toLatinDigits(text)))
  return count > 0 && Number.isFinite(count) ? count : undefined
}

const isWithin = (count: number | undefined, from: number, to: number) =>
  count !== undefined && count >= from && count <= to

export const isDriverAge = (age: number | undefined) => isWithin(age, 25, 69)
export const isSeatCount = (passengers: number | undefined, seats: number | undefined) =>
  isWithin(passengers, 1, seats || DEFAULT_SEATS)

/** Undefined for countries without a province field. */
export const provincesOf = (country: string) => {
  const code = country.trim().toUpperCase()
  if (code === 'US') return usaStates
  return code === 'CA' ? canadaProvincesAndTerritories : undefined
}

/** A change of country clears the province. */
export const changeBilling = (billing: CarBillingDetails, change: Partial<CarBillingDetails>): CarBillingDetails => {
  const isNewCountry = change.Country !== undefined && change.Country !== billing.Country
  return { ...billing, ...(isNewCountry && { Province: '' }), ...change }
}

type Forms = { userDetails: CarDriverDetails; billingDetails: CarBillingDetails }
type Rental = { Passengers?: number }

export const isValidDriver = ({ userDetails, billingDetails, Passengers }: Forms & Rental) => {
  const { GivenName, Surname, Age, Email, Phone } = userDetails
  const { Country, City, Address1, ZipCode, Province } = billingDetails
  return (
    [GivenName, Surname, Country, City, Address1, ZipCode].every(hasText) &&
    isDriverAge(Age) &&
    Email !== '' &&
    Phone !== '' &&
    isSeatCount(userDetails.Passengers, Passengers) &&
    (!provincesOf(Country) || hasText(Province))
  )
}

export const bookingUpdateOf = (
  request: CarBookingRequest,
  { userDetails, billingDetails }: Forms,
): BookingUpdateRequest => {
  const { GivenName, Surname, Email, Phone, CountryRegion, NamePrefix, Age, Passengers, FlightNumber } = userDetails
  const { Country, Province, Address1, Address2, City, ZipCode } = billingDetails
  // Removes the flight of an earlier update if its number was cleared.
  const { Flight: _, ...rental } = request.carBookingRequest
  const address = { Address1, Address2, City, State: Province, Zip: ZipCode, Country, OriginCountry: Country }
  return {
    BookingRequest: {
      ...request,
      carBookingRequest: {
        ...rental,
        Driver: { FirstName: GivenName, LastName: Surname, Email, Phone, ...address },
        ...(FlightNumber && { Flight: { Airline: 'st', Flightnum: FlightNumber } }),
      },
    },
    BookingTravelers: [
      {
        GivenName,
        Surname,
        Email,
        Phone,
        CountryRegion,
        IsPrimary: true,
        NamePrefix,
        Type: 0,
        AdditionalInfo: { ...address, Age, Passengers, FlightNumber },
      },
    ],
  }
}
