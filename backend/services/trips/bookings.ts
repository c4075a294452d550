import type { BookingRecord } from '@/services/records/bookings'
import type { EntityType, TripBooking } from '@/services/records/trips'

import type { Backend, Database } from '../../frame'

interface BookedOffer {
  DisplayName?: string
  Name?: string
  title?: string
  Logo?: string
  DefaultImage?: { FullSize: string }
  images?: { variants: { url: string }[] }[]
  flightsOptions?: { legs: { selectedFlights: { summary: { firstFlight: { flightCarrierCode: string } } }[] }[] }
  [field: string]: unknown
}

type Identified = Pick<
  BookingRecord,
  'BookingId' | 'BookingType' | 'BookingStatus' | 'BookingUserId' | 'BookingEntityId'
>

/** What trips read of the bookings service's records. */
export interface TripPurchase extends Identified {
  BookingEntityInfo: BookedOffer
  BookingRequest: {
    TripExploreId?: string
    CheckInDate?: string
    CheckOutDate?: string
    legs?: { departureDatetime: string }[]
    carSearchRequest?: { PickupDateTime: string; DropoffDateTime: string }
    selectedActivityDate?: string
    selectedProductOption?: { startTime?: string }
    [field: string]: unknown
  }
  CreatedAt: string
}

export const bookingsOf = (db: Database) => db.collection<TripPurchase>('bookings')

/** The bookings made for a trip that went through, cancelled ones included. */
export const bookedFor = (backend: Backend, tripId: string) =>
  Object.values(bookingsOf(backend.db)).filter(
    ({ BookingRequest, BookingStatus }) =>
      BookingRequest.TripExploreId === tripId && (BookingStatus === 'CONFIRMED' || BookingStatus === 'CANCELLED'),
  )

const kinds: Record<TripPurchase['BookingType'], EntityType> = {
  HOTEL: 'stays',
  FLIGHT: 'flight',
  CAR_RENTAL: 'car',
  ACTIVITY: 'activity',
}

/** What the trip's cards draw; the rest of a booked offer is its owner's business. */
const shownFields: Record<EntityType, string[]> = {
  stays: ['DefaultImage', 'CityName', 'CountryName'],
  flight: ['flightsOptions'],
  activity: ['images', 'destinations', 'itinerary', 'logistics'],
  car: ['Operator', 'pickupLocation'],
}

/** The clock's time at the place, from "2027-03-01", "2027-03-01 10:30 AM" or "2027-03-01T10:30:00". */
const clockTime = (text = '') => {
  const [, day = '', hour = '0', minute = '00', half = ''] =
    /^(\d{4}-\d{2}-\d{2})(?:[ T](\d{1,2}):(\d{2})(?::\d{2})?\s*([AP]M)?)?/i.exec(text) ?? []
  const hours = half ? (Number(hour) % 12) + (half.toUpperCase() === 'PM' ? 12 : 0) : Number(hour)
  return day && `${day}T${String(hours).padStart(2, '0')}:${minute}:00Z`
}

const summaryOf = (booking: TripPurchase, address: string): TripBooking['BookingInfo'] => {
  const { BookingEntityInfo: offer, BookingRequest: request } = booking
  if (booking.BookingType === 'HOTEL') {
    return {
      Name: offer.DisplayName ?? '',
      Start: clockTime(request.CheckInDate),
      End: clockTime(request.CheckOutDate),
      Image: offer.DefaultImage?.FullSize,
    }
  }
  if (booking.BookingType === 'FLIGHT') {
    const carrier = offer.flightsOptions?.legs[0]?.selectedFlights[0]?.summary.firstFlight.flightCarrierCode
    const [first, ...later] = request.legs ?? []
    return {
      Name: 'Flight',
      Start: clockTime(first?.departureDatetime),
      ...(later.length > 0 && { End: clockTime(later.at(-1)?.departureDatetime) }),
      ...(carrier && {
        Image: new URL(`/airline-logos/flights/carrier-48x48/${carrier.toLowerCase()}.png`, address).href,
      }),
    }
  }
  if (booking.BookingType === 'CAR_RENTAL') {
    return {
      Name: offer.Name ?? '',
      Start: clockTime(request.carSearchRequest?.PickupDateTime),
      End: clockTime(request.carSearchRequest?.DropoffDateTime),
      Image: offer.Logo,
    }
  }
  const time = request.selectedProductOption?.startTime
  return {
    Name: offer.title ?? '',
    Start: clockTime(`${request.selectedActivityDate?.slice(0, 10)}${time ? ` ${time}` : ''}`),
    Image: offer.images?.[0]?.variants[0]?.url,
  }
}

export const bookingView = (booking: TripPurchase, address: string) => {
  const EntityType = kinds[booking.BookingType]
  const shown = Object.entries(booking.BookingEntityInfo).filter(([field]) =>
    shownFields[EntityType].includes(field),
  )
  return {
    BookingId: booking.BookingId,
    EntityType,
    EntityId: booking.BookingEntityId,
    EntityInfo: Object.fromEntries(shown),
    BookingInfo: summaryOf(booking, address),
    Status: booking.BookingStatus === 'CANCELLED' ? 'canceled' : 'confirmed',
    CreatedAt: booking.CreatedAt,
  } as TripBooking
}
