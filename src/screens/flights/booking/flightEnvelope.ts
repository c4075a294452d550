import { getEntityId } from '@/screens/trip-plan'
import {
  type BookingEnvelope,
  type BookingTraveler,
  BookingType,
  type FlightBookingRequest,
} from '@/services/records/bookings'
import type {
  FareOption,
  FlightRevalidateRequest,
  FlightRevalidateResult,
  FlightTraveler,
} from '@/services/records/flights'
import { CHANNEL, defaultPaymentConfiguration } from '@/services/utils/payments'

type Contact = { Email: string; Phone: string }

type Order = {
  flightData: FlightRevalidateResult
  request: FlightRevalidateRequest
  travelers: FlightTraveler[]
  contactDetails: Contact
  selectedFare?: FareOption
}

const travelerOf = (traveler: FlightTraveler, index: number, contact: Contact): BookingTraveler => {
  const { flight_traveller_number = '', flight_redress_number = '', ...fields } = traveler
  return {
    ...fields,
    ...contact,
    IsPrimary: index === 0,
    AdditionalInfo: JSON.stringify({ flight_traveller_number, flight_redress_number }),
  }
}

export const flightEnvelope = ({
  flightData,
  request,
  travelers,
  contactDetails,
  selectedFare,
}: Order): BookingEnvelope => {
  const { pricingInfo } = flightData
  const reference = getEntityId(flightData, 'flight')?.toString() ?? ''
  const BookingRequest: FlightBookingRequest = {
    pricingInfo,
    ...request,
    contactDetails,
    passengers: travelers,
    channel: CHANNEL,
    shopperLocale: defaultPaymentConfiguration.shopperLocale,
    ...(selectedFare && { selectedFare }),
  }
  return {
    Amount: pricingInfo.totalFare,
    Currency: 'USD',
    CountryCode: 'US',
    BookingType: BookingType.FLIGHT,
    BookingReferenceId: reference,
    BookingRequest,
    BookingTravelers: travelers.map((traveler, index) => travelerOf(traveler, index, contactDetails)),
    BookingEntityId: reference,
    BookingEntityInfo: flightData,
  }
}
