import type { BookingEnvelope } from '@/services/records/bookings'

const namesOf = (travelers: { GivenName: string; Surname: string }[] = []) =>
  travelers.map(({ GivenName, Surname }) => [GivenName, Surname])

/**
 * The values that stay the same when the same offer is found by another search. Values only: the service may reorder the
 * fields of a stored request, and leave out empty ones.
 */
const traitsOf = ({ BookingType, BookingRequest: request }: BookingEnvelope) => {
  switch (BookingType) {
    case 'HOTEL': {
      const { CheckInDate, CheckOutDate, Rooms, RoomName, Price } = request
      const guests = Rooms?.map(({ AdultsCount, KidsAges }) => [AdultsCount, ...(KidsAges ?? [])])
      return [CheckInDate, CheckOutDate, guests, RoomName, Price?.FinalPriceWithTax]
    }
    case 'FLIGHT':
      return [
        request.legs.map(({ departureDatetime }) => departureDatetime),
        namesOf(request.passengers),
        request.pricingInfo.totalFare,
      ]
    case 'CAR_RENTAL': {
      const { PickupDateTime, DropoffDateTime } = request.carSearchRequest.searchCar
      return [PickupDateTime, DropoffDateTime, request.selectedRateType, request.carBookingRequest.Payment.Amount]
    }
    case 'ACTIVITY': {
      const { productOptionCode, startTime, totalPrice } = request.selectedProductOption
      const day = request.selectedActivityDate
      return [day, productOptionCode, startTime, namesOf(request.bookerInfo), totalPrice.price.recommendedRetailPrice]
    }
  }
}

/** Identifies an offer on this device. It is hashed, so that no names are stored. */
export const offerKey = (booking: BookingEnvelope) => {
  const values = [booking.BookingType, booking.BookingEntityId, ...traitsOf(booking)]
  const text = JSON.stringify(values, (_, value: unknown) => value || null)
  const sum = [...text].reduce((before, letter) => (Math.imul(before, 31) + letter.charCodeAt(0)) | 0, 0)
  return sum.toString(36)
}
