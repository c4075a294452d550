// biome-ignore-all format: tables read best in rows
/** @jest-environment node */
import type { Hono } from 'hono'

import type { BookingType } from '@/services/records/bookings'

import { testBackend } from '../../test-utils/testBackend'
import { samplePeople } from '../samplePeople'
import activities from './activities'
import bookings, { seed as seedBookings } from './bookings'
import { priceOf } from './bookings/price'
import { bookingsOf } from './bookings/store'
import cars from './cars'
import flights from './flights'
import hotels from './hotels'
import places from './places'
import social, { seed as seedSocial } from './social'
import { sampleCircles } from './social/seed'
import trips, { seed as seedTrips } from './trips'
import { activityOffer, carOffer, flightOffer, stayOffer } from './trips/sampleOffers'
import { sampleTrips } from './trips/seed'
import { planOf, wishlistOf } from './trips/store'

// Hundreds of requests per route can take long on a busy machine.
jest.setTimeout(120_000)

const services = { trips, social, hotels, flights, cars, activities, bookings, places }
const server = testBackend(
  Object.fromEntries(Object.entries(services).map(([name, service]) => [`/${name}`, service])),
  [seedSocial, seedTrips, seedBookings],
)
const { planner, traveller, omar } = samplePeople
const token = server.tokenOf(planner)

const year = new Date().getUTCFullYear() + 1
const days = { from: `${year}-04-02`, to: `${year}-04-05` }
const stay = { CheckInDate: days.from, CheckOutDate: days.to, Rooms: [{ AdultsCount: 2, KidsAges: [4] }] }
const tripId = sampleTrips.tulum
const CircleId = sampleCircles.wanderers
const wishId = Object.values(wishlistOf(server.backend.db)).find(one => one.tripId === tripId)!.id
const planId = Object.values(planOf(server.backend.db)).find(one => one.tripId === tripId)!.id
const flight = flightOffer('SFO', 'CUN', days)
const car = carOffer('IFAR', 'CUN', days)
const activity = activityOffer('Sunset Cruise', 'Tulum', days)
const { productCode } = activity
const paxMix = [{ ageBand: 'ADULT', numberOfTravelers: 2 }]
const quote = `QuoteId=${car.QuoteId}&PickupLocationId=${car.PickupLocationId}&DropoffLocationId=${car.DropoffLocationId}&SIPP=IFAR`
const hotelSearch = {
  ...stay,
  page: 0,
  locationPoint: { Lat: 25.76, Lng: -80.19 },
  Name: 'Harbor',
  themeId: 3,
  Budget: 'COMFORT',
  filter: { hotelName: 'a', priceRangeFilter: { minPrice: 1, maxPrice: 9000 }, ratingFilter: [4], facilitisFilter: ['1'] },
  sortBy: 'price',
}
const area = 'POLYGON ((-80.3 25.7, -80.1 25.7, -80.1 25.9, -80.3 25.9, -80.3 25.7))'
const person = { Name: 'Jo', Email: 'jo@example.com', Phone: '+14155550123' }

const travelers = [{ GivenName: 'Jo', Surname: 'Lee', IsPrimary: true, Type: 0 }]
const booking = (BookingType: BookingType, BookingRequest: object, BookingEntityInfo: object) => ({
  Amount: priceOf(BookingType, BookingRequest as never, new Date()),
  Currency: 'USD',
  CountryCode: 'US',
  BookingType,
  BookingReferenceId: '1',
  BookingEntityId: '1',
  BookingRequest: { ...BookingRequest, TripExploreId: tripId },
  BookingEntityInfo,
  BookingTravelers: travelers,
})
const { stay: stayBooking, flight: flightBooking, car: carBooking, ticket: ticketBooking } = {
  stay: booking(
    'HOTEL',
    { ...stay, HotelId: 700101, PackageId: '700101-1-1' },
    { DisplayName: 'Casa', DefaultImage: { FullSize: 'x' }, roomPackage: { RoomPackages: [{ RefundableUntil: '1' }] } },
  ),
  flight: booking('FLIGHT', flight.searchRequest, { flightsOptions: flight.flightsOptions }),
  car: booking(
    'CAR_RENTAL',
    {
      carBookingRequest: {
        QuoteId: car.QuoteId,
        SIPP: car.SIPP,
        PickupLocationId: car.PickupLocationId,
        DropoffLocationId: car.DropoffLocationId,
      },
      carSearchRequest: car.searchRequest,
      selectedRateType: 'B',
    },
    { Name: car.Name, Logo: car.Logo },
  ),
  ticket: booking(
    'ACTIVITY',
    { productCode, selectedActivityDate: days.from, paxMix, selectedProductOption: { productOptionCode: 'TG1', startTime: '09:30' } },
    { title: activity.title, images: activity.images },
  ),
}

/** Valid requests, whose fields the test then corrupts one by one. Other routes need only their path. */
const good: Record<string, [path: string, ...bodies: object[]]> = {
  'PUT /trips/trips': [
    '/trips/trips',
    {
      id: tripId,
      name: 'Tulum',
      coverImage: 'public/samples/place-01.webp',
      circleId: CircleId,
      location: { name: 'Tulum', formatted_address: 'Tulum', geometry: { location: { lat: 20, lng: -87 } } },
      startDate: days.from,
      endDate: days.to,
      themeId: 2,
      setting: { AdultsCount: 3, TravelOptions: [1] },
    },
  ],
  'POST /trips/trips': ['/trips/trips', { name: 'Lisbon' }],
  'PUT /trips/trips/:tripId/setting': [`/trips/trips/${tripId}/setting`, { GroupType: 1, IsOwnerGoing: true }],
  'POST /trips/trips/:tripId/invites': [
    `/trips/trips/${tripId}/invites`,
    { Invitees: [{ ...person, UserId: omar.userId }], Message: 'Come!' },
  ],
  'PUT /trips/trips/:tripId/traveller': [
    `/trips/trips/${sampleTrips.rome}/traveller`,
    { isGoing: true, TravelOptions: [1], AdultsCount: 1, ChildrenCount: null },
  ],
  'POST /trips/trips/tripList': [
    '/trips/trips/tripList',
    { tripId, entityId: '700201', entityJson: stayOffer(700201, days), entityType: 'stays' },
  ],
  'PUT /trips/trips/tripList/:id': [`/trips/trips/tripList/${wishId}`, { entityJson: stayOffer(700201, days) }],
  'POST /trips/trips/:tripId/planner': [
    `/trips/trips/${tripId}/planner`,
    { entityId: '1', entityInfo: car, entityType: 'car' },
  ],
  'POST /trips/trips/:tripId/vote': [
    `/trips/trips/${tripId}/vote`,
    { tripListId: wishId, voteType: { voteType: 'LIKE', reactions: [{ name: 'FIRE', value: 3 }] } },
  ],
  'POST /trips/trips/:tripId/nudge': [`/trips/trips/${tripId}/nudge`, { nudgeType: 'vote' }],
  'GET /trips/trips/shared-trips': [`/trips/trips/shared-trips?userId=${traveller.userId}`],
  'GET /trips/trips/invites/': ['/trips/trips/invites/?timeStamp=2020-01-01T00:00:00Z'],
  'GET /trips/trips/user/:entityType/:entityId': ['/trips/trips/user/stays/700101'],
  'POST /social/profile': ['/social/profile', { firstName: 'Paula', birthdate: '1990-02-03', avatarUrl: '' }],
  'PUT /social/profile': [
    '/social/profile',
    { firstName: 'Paula', birthdate: '1990-02-03', address: { city: 'Rome' }, email: planner.email },
  ],
  'POST /social/profile/user-profile-relationship': [
    '/social/profile/user-profile-relationship',
    { ProfileId: omar.userId, RelationshipType: 'low' },
  ],
  'POST /social/circles': ['/social/circles', { Name: 'New', ImageUrl: '' }],
  'PUT /social/circles/:id': [`/social/circles/${CircleId}`, { Name: 'New', ImageUrl: 'public/samples/circle-01.webp' }],
  'DELETE /social/circles-members': [`/social/circles-members?circleId=${CircleId}&ids=x,y`],
  'POST /social/circles-invitations': [
    '/social/circles-invitations',
    { CircleId, Message: '', Invitations: [{ ...person, InvitedUserId: omar.userId }] },
  ],
  'POST /social/contacts': ['/social/contacts', person],
  'GET /social/notification': ['/social/notification?PageNumber=1&PageSize=100'],
  'PUT /social/profile/user-settings': [
    '/social/profile/user-settings',
    { AlertsSeenAt: '2026-01-01T00:00:00Z', IsAllPushEnabled: true },
  ],
  'GET /social/circles/invites': ['/social/circles/invites?date=2020-01-01T00:00:00Z'],
  'POST /hotels/v2/city/hotels': ['/hotels/v2/city/hotels', hotelSearch],
  'POST /hotels/v2/city/hotelmap': ['/hotels/v2/city/hotelmap', { ...stay, Destination: { text: 'Miami' } }],
  'POST /hotels/v2/map/hotels': ['/hotels/v2/map/hotels', { ...stay, Region: area, themeId: null }],
  'POST /hotels/v2/city/hotel-details': ['/hotels/v2/city/hotel-details', { ...stay, HotelId: 700101 }],
  'POST /hotels/v2/hotels': ['/hotels/v2/hotels', { ...stay, hotelId: 700101 }],
  'GET /hotels/v1/city': ['/hotels/v1/city?searchCity=Rome'],
  'GET /flights/airport/search': ['/flights/airport/search?searchTerm=Rome'],
  'POST /flights/flight/search': [
    '/flights/flight/search',
    { ...flight.searchRequest, itineraryId: null, legs: flight.searchRequest.legs.map(leg => ({ ...leg, selectedFlights: [] })) },
  ],
  'POST /flights/flight/revalidate': ['/flights/flight/revalidate', flight.searchRequest],
  'GET /cars/locations': ['/cars/locations?q=Cancun'],
  'POST /cars/search-quotes': ['/cars/search-quotes', { ...car.searchRequest.searchCar, Age: 30 }],
  'POST /cars/refresh-quotes': [
    '/cars/refresh-quotes',
    {
      PickupLocation: { Id: car.PickupLocationId },
      DropoffLocation: { Id: car.DropoffLocationId },
      PickupDateTime: `${days.from} 10:00`,
      DropoffDateTime: `${days.to} 10:00`,
    },
  ],
  'GET /cars/quote-details': [`/cars/quote-details?${quote}`],
  'GET /cars/pre-reservation': [`/cars/pre-reservation?${quote}`],
  'POST /activities/v2/destination': ['/activities/v2/destination', { Latitude: 20.2, Longitude: -87.4 }],
  'POST /activities/v1/destination': ['/activities/v1/destination', { destinationName: 'Rome' }],
  'POST /activities/v1/product/search': [
    '/activities/v1/product/search?start=1&count=50',
    { destinationId: activity.searchRequest.DestinationId, priceRange: { min: 0, max: 100 }, duration: [4], sort: 'PRICE' },
  ],
  'GET /activities/v1/product/details': [`/activities/v1/product/details?productCode=${productCode}`],
  'POST /activities/v1/product/availabilitySchedules': ['/activities/v1/product/availabilitySchedules', { productCode }],
  'POST /activities/v1/product/availabilityCheck': [
    '/activities/v1/product/availabilityCheck',
    { productCode, travelDate: days.from, paxMix },
  ],
  'POST /bookings/booking': ['/bookings/booking', stayBooking, flightBooking, carBooking, ticketBooking],
  'POST /places/places:autocomplete': ['/places/places:autocomplete', { input: 'Rome' }],
  'POST /places/places:searchNearby': [
    '/places/places:searchNearby',
    { locationRestriction: { circle: { center: { latitude: 20.2, longitude: -87.4 } } } },
  ],
  'GET /places/places/:id': ['/places/places/hotel-700101'],
}

const usual: Record<string, string> = { tripId, circleId: CircleId, hotelId: '700101', userId: traveller.userId, themeId: '3' }
const idFor: Record<string, string> = { '/social/circles': CircleId, '/trips/trips': planId }

const brokenValues = [null, true, -1, 1e21, '', '2027-99-99', '9999-12-31', '__proto__', {}, [null]]
const brokenTexts = ['', 'x', '-1', '1e21', 'NaN', '2027-99-99', '__proto__', 'constructor', '%00', 'A-CUN-9', 'Q1-zzzzzzzzz-1']
const brokenSessions = ['x', '__proto__', '0001-01-01_8000-01-01_2', '2027-99-99_2027-99-99_2']

const spoiled = (value: unknown, depth = 4): unknown[] => {
  if (depth === 0 || typeof value !== 'object' || value === null) return brokenValues
  const parts = Array.isArray(value)
    ? value.slice(0, 1).flatMap(first => spoiled(first, depth - 1).map(part => [part]))
    : Object.entries(value).flatMap(([field, part]) => spoiled(part, depth - 1).map(other => ({ ...value, [field]: other })))
  return [...brokenValues, ...parts]
}

const spoiledPaths = (pattern: string, path: string) => {
  const [plain = '', search = ''] = path.split('?')
  const segments = plain.split('/')
  const byPlace = pattern
    .split('/')
    .flatMap((name, index) =>
      name.startsWith(':') ? brokenTexts.map(text => [...segments.slice(0, index), text, ...segments.slice(index + 1)].join('/')) : [],
    )
  const fields = [...new URLSearchParams(search)]
  const bySearch = fields.flatMap(([name], index) =>
    brokenTexts.map(text => `${plain}?${fields.map(([key, value], at) => `${key}=${at === index ? text : value}`).join('&')}&${name}`),
  )
  return [...byPlace, ...bySearch, plain]
}

const problems: string[] = []

const send = async (method: string, path: string, body?: string, session = '') => {
  const headers = { authorization: `Bearer ${token}`, ...(session && { 'search-session-id': session }) }
  const started = process.cpuUsage()
  const description = `${method} ${path} ${session} ${body?.slice(0, 300) ?? ''}`
  try {
    const response = await server.fetch(new Request(`http://localhost${path}`, { method, headers, body }))
    if (response.status >= 500) problems.push(`${response.status}: ${description}`)
    // Compares the work instead of the time, which depends on the load of the machine.
    if (process.cpuUsage(started).user > 1_000_000) problems.push(`slow: ${description}`)
    return response
  } catch (error) {
    problems.push(`${description}\n  ${error instanceof Error ? error.stack?.split('\n').slice(0, 3).join('\n  ') : String(error)}`)
    return undefined
  }
}

const routes = Object.entries(services).flatMap(([name, service]) =>
  (service(server.backend) as Hono).routes
    .filter(({ method }) => method !== 'ALL')
    .map(({ method, path }): [string, string] => [method, `/${name}${path}`]),
)

/** Lists of stored records, which accepted values must not break. */
const lists = [
  '/trips/trips',
  `/trips/trips/tripList/${tripId}`,
  `/trips/trips/${tripId}/planner`,
  `/trips/trips/${tripId}/travellers`,
  `/trips/trips/${tripId}/summary`,
  `/trips/trips/${tripId}/bookings`,
  '/social/circles',
  '/social/contacts',
  '/social/notification',
  '/social/profile/my',
  '/bookings/booking',
]

const start = server.snapshot()

// Loads the lazy lists of cities and airports before the measurement.
beforeAll(() => Promise.all(['/hotels/v1/city?searchCity=Rome', '/flights/airport/default'].map(path => send('GET', path))))

test.each([...new Set(routes.map(route => route.join(' ')))])('%s handles invalid input', async route => {
  server.restore(start)
  problems.length = 0
  const [method = '', pattern = ''] = route.split(' ')
  const known = good[route]
  const anyId = Object.entries(idFor).find(([prefix]) => pattern.startsWith(prefix))?.[1] ?? 'x'
  const [path, ...bodies] = known ?? [pattern.replaceAll(/:(\w+)/g, (_, name: string) => usual[name] ?? anyId)]
  const [body] = bodies

  for (const spoiledPath of spoiledPaths(pattern, path)) {
    await send(method, spoiledPath, method === 'GET' ? undefined : JSON.stringify(body ?? {}))
  }
  for (const session of brokenSessions) await send(method, path, method === 'GET' ? undefined : JSON.stringify(body ?? {}), session)
  if (method !== 'GET') {
    for (const other of (bodies.length ? bodies : [{}]).flatMap(one => spoiled(one))) await send(method, path, JSON.stringify(other))
    await send(method, path, '{')
    const stored = Object.values(bookingsOf(server.backend.db))
    for (const booked of stored) booked.Payment ??= { paidAt: '2020-01-01T00:00:00Z', outcome: 'CONFIRMED' }
    for (const { BookingId } of stored) await send('GET', `/bookings/booking/${BookingId}`)
    for (const list of lists) await send('GET', list)
  }
  expect(problems).toEqual([])

  server.restore(start)
  for (const one of known ? [body, ...bodies.slice(1)] : []) {
    expect((await send(method, path, one && JSON.stringify(one)))?.status).toBe(200)
  }
})

test('a polygon with too many corners is rejected', async () => {
  const Region = `POLYGON ((${'0 0, '.repeat(125_000)}0 0))`
  const mapResponse = await send('POST', '/hotels/v2/map/hotels', JSON.stringify({ ...stay, Region, themeId: null }))
  expect(mapResponse?.status).toBe(400)
})
