import { readActivitySearch } from './activities'
import { readFullBooking } from './bookings'
import { readAirport, readCheckedFlight } from './flights'
import { readThemeDestination } from './places'
import { readChangedCircle } from './social'

test.each<[string, read: (sent: unknown) => unknown, sent: object, known: object]>([
  ['a checked flight has no name of its own', readCheckedFlight, { pricingInfo: { totalFare: 812.4 } }, {}],
  ['a city has no other code than its own', readAirport, { id: 3, city_code: 'NYC' }, { code: 'NYC' }],
  ['a changed circle tells its name alone', readChangedCircle, { Name: 'Crew', ImageUrl: null }, { Name: 'Crew' }],
  ['a city of a theme is told apart by its "id"', readThemeDestination, { id: 7, Destination: 'Rome, Italy' }, {}],
  [
    'an activity names its code in its itinerary',
    readActivitySearch,
    { products: [{ itinerary: { productCode: '5010SYD' } }, { title: 'No code' }] },
    { products: [{ productCode: '5010SYD' }] },
  ],
])('%s', (_, read, sent, known) => expect(read(sent)).toMatchObject(known))

test('what companions of a trip are not told of its flights stays unknown, and is no empty list', () => {
  const booking = { BookingType: 'FLIGHT', BookingId: 'b1', BookingRequest: { legs: [{}] } }
  const request = readFullBooking({ booking })?.booking.BookingRequest
  expect(request).toHaveProperty('allSegments', [])
  expect(request).not.toHaveProperty('passengers')
  expect(request).not.toHaveProperty('contactDetails')
})
