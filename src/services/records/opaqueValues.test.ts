import { readFullBooking } from './bookings'
import { readCheckedFlight, readFlightSearch } from './flights'
import { readRoomOffer } from './hotels'

const opaque = [
  'c2VnbWVudHM=',
  [['BOS', 'FCO'], null, 7],
  { first: { KidsAges: ['4'], Price: null } },
  [{ AdultsCount: 2, KidsAges: [{ age: 4 }, null], Price: {} }],
]

test.each(opaque)('the readers leave %j as received, since it goes back to the service', value => {
  const found = readFlightSearch({
    flightOptions: [{ itineraryId: 'i1', summary: { pricingInfo: { farePerPerson: 90, allSegments: value } } }],
  })
  expect(found?.flightOptions[0]?.summary.pricingInfo.allSegments).toEqual(value)

  const checked = readCheckedFlight({ pricingInfo: { totalFare: 180 }, flightsOptions: { allSegments: value } })
  expect(checked?.flightsOptions.allSegments).toEqual(value)

  const offer = { PackageId: 'p1', SimplePrice: 90, Rooms: value, Price: value }
  expect(readRoomOffer({ RoomPackages: [structuredClone(offer)] })?.RoomPackages).toEqual([offer])

  const BookingRequest = { PackageRooms: value, Price: value }
  const booking = { BookingType: 'HOTEL', BookingId: 'b1', BookingRequest: structuredClone(BookingRequest) }
  expect(readFullBooking({ booking })?.booking.BookingRequest).toEqual(BookingRequest)
})
