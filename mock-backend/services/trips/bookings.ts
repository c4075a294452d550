/*
 * Turns stored bookings into the shape that a trip shows. bookedFor passes each booking of the
 * trip through upToDate and then filters on the status that comes back, so the order of these two
 * steps matters. bookingView takes one such booking, copies the permitted fields and adds a
 * summary whose times all go through clockTime.
 */
import type { EntityType, TripBooking } from '@/services/records/trips'

import type { Backend } from '../../frame'
import { bookingsForTrip, type StoredBooking, upToDate } from '../bookings/store'

/** Confirmed and cancelled bookings of a trip. */
export const bookedFor = (backend: Backend, tripId: string) =>
  bookingsForTrip(backend.db, tripId)
    .map(booking => upToDate(backend, booking))
    .filter(({ BookingStatus }) => BookingStatus === 'CONFIRMED' || BookingStatus === 'CANCELLED')

/**
 * The entity type found here also selects the list in shownFields. A new booking type needs an
 * entry here and a case in summaryOf.
 */
export const kinds: Record<StoredBooking['BookingType'], EntityType> = {
  HOTEL: 'stays',
  FLIGHT: 'flight',
  CAR_RENTAL: 'car',
  ACTIVITY: 'activity',
}

/** Fields that the trip's cards show; the other data stays private. */
const shownFields: Record<EntityType, string[]> = {
  stays: ['DefaultImage', 'CityName', 'CountryName'],
  flight: ['flightsOptions'],
  activity: ['images', 'destinations', 'itinerary', 'logistics'],
  car: ['Operator', 'pickupLocation'],
}

/** Local time of the place, from "2027-03-01", "2027-03-01 10:30 AM" or "2027-03-01T10:30:00". */
const clockTime = (text = '') => {
  // A date alone leaves the time groups undefined, so the defaults make it midnight. Text that
  // does not match, or is missing, gives an empty day.
  const [, day = '', hour = '0', minute = '00', half = ''] =
    /^(\d{4}-\d{2}-\d{2})(?:[ T](\d{1,2}):(\d{2})(?::\d{2})?\s*([AP]M)?)?/i.exec(text) ?? []
  // On a 12-hour clock 12 counts as 0 before the half is added: "12:15 AM" gives 0 and "12:15 PM"
  // gives 12, while "10:30 PM" gives 10 + 12 = 22. Without a half the hour is taken as it stands.
  const hours = half ? (Number(hour) % 12) + (half.toUpperCase() === 'PM' ? 12 : 0) : Number(hour)
  // The Z is only appended; no time zone is converted, so "2027-03-01 10:30 AM" becomes
  // "2027-03-01T10:30:00Z". An empty day returns an empty string instead of a broken date.
  return day && `${day}T${String(hours).padStart(2, '0')}:${minute}:00Z`
}

const summaryOf = (booking: StoredBooking, address: string): TripBooking['BookingInfo'] => {
  switch (booking.BookingType) {
    case 'HOTEL': {
      const { BookingEntityInfo: hotel, BookingRequest: request } = booking
      return {
        Name: hotel.DisplayName ?? '',
        Start: clockTime(request.CheckInDate),
        End: clockTime(request.CheckOutDate),
        Image: hotel.DefaultImage?.FullSize,
      }
    }
    case 'FLIGHT': {
      // Start is the departure of the first leg and End the departure of the last one, not an
      // arrival. With a single leg, later is empty and End is left out.
      const [first, ...later] = booking.BookingRequest.legs
      const [flight] = booking.BookingEntityInfo.flightsOptions.legs[0]?.selectedFlights ?? []
      // Undefined when the first leg has no selected flight, in which case the summary gets no
      // Image. Otherwise the logo path is resolved against the origin of the address.
      const carrier = flight?.summary.firstFlight.flightCarrierCode.toLowerCase()
      return {
        Name: 'Flight',
        Start: clockTime(first?.departureDatetime),
        ...(later.length > 0 && { End: clockTime(later.at(-1)?.departureDatetime) }),
        ...(carrier && { Image: new URL(`/airline-logos/flights/carrier-48x48/${carrier}.png`, address).href }),
      }
    }
    case 'CAR_RENTAL': {
      const { searchCar } = booking.BookingRequest.carSearchRequest
      return {
        Name: booking.BookingEntityInfo.Name,
        Start: clockTime(searchCar.PickupDateTime),
        End: clockTime(searchCar.DropoffDateTime),
        Image: booking.BookingEntityInfo.Logo,
      }
    }
    case 'ACTIVITY': {
      // The start time may be missing. Filtering before the join then leaves the bare date, which
      // clockTime reads as midnight.
      const { selectedActivityDate, selectedProductOption } = booking.BookingRequest
      return {
        Name: booking.BookingEntityInfo.title,
        Start: clockTime([selectedActivityDate, selectedProductOption.startTime].filter(Boolean).join(' ')),
        Image: booking.BookingEntityInfo.images[0]?.variants[0]?.url,
      }
    }
  }
}

/**
 * Expects bookings that went through bookedFor, because every status other than CANCELLED is
 * reported as confirmed.
 */
export const bookingView = (booking: StoredBooking, address: string) => {
  const EntityType = kinds[booking.BookingType]
  const shown = Object.entries(booking.BookingEntityInfo).filter(([field]) => shownFields[EntityType].includes(field))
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
