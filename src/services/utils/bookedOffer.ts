import type { BookingRecord } from '@/services/records/bookings'

import { flightRoute } from './flightRoute'

/** Name, dates and page of a booking. */
export const bookedOffer = ({ BookingType, BookingRequest, BookingEntityInfo }: BookingRecord) => {
  switch (BookingType) {
    case 'HOTEL':
      return {
        screen: 'BookingDetails',
        name: BookingEntityInfo.DisplayName ?? '',
        days: [BookingRequest.CheckInDate, BookingRequest.CheckOutDate],
      } as const
    case 'FLIGHT':
      return {
        screen: 'FlightBookingConfirmed',
        name: flightRoute(BookingEntityInfo.flightsOptions.allSegments),
        days: BookingRequest.legs.map(({ departureDatetime }) => departureDatetime),
      } as const
    case 'CAR_RENTAL': {
      const { PickupDateTime, DropoffDateTime } = BookingRequest.carSearchRequest.searchCar
      return {
        screen: 'ConfirmedCarBookingDetails',
        name: BookingEntityInfo.Name,
        days: [PickupDateTime, DropoffDateTime],
      } as const
    }
    case 'ACTIVITY':
      return {
        screen: 'ActivitiesBookingConfirmed',
        name: BookingEntityInfo.title,
        days: [BookingRequest.selectedActivityDate],
      } as const
  }
}
