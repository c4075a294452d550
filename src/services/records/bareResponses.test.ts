import { readActivity, readActivitySearch, readSchedule, readTickets } from './activities'
import { readBookings, readFullBooking } from './bookings'
import { readCarPlaces, readCarQuote, readCarSearch, readCarTerms } from './cars'
import { readAirport, readCheckedFlight, readFlightSearch } from './flights'
import { readHotelDetail, readHotelMap, readHotelSearch, readRoomOffer } from './hotels'
import { readPlace, readThemeDestination } from './places'
import { listOf, readResponse } from './reader'
import {
  pageOf,
  readAlert,
  readChangedCircle,
  readCircle,
  readCircleInvite,
  readContact,
  readMyProfile,
  readPublicProfile,
  readRelationship,
} from './social'
import {
  readOwnVote,
  readPlanItem,
  readPlannedTrip,
  readSharedTrip,
  readTraveller,
  readTrip,
  readTripBooking,
  readTripInvite,
  readTripLinks,
  readVotes,
  readWish,
} from './trips'

type Read = (sent: unknown) => unknown

const noHotel = { DisplayName: '', hotelImages: [], GeoLocation: {} }
const noCar = { Name: '', Operator: { Name: '', Logo: '' }, SippOptions: [], Rates: [], BasicList: [] }

/** Each response with nothing but its required fields, the fields that may be absent or null, and what is read. */
test.each<[string, Read, sent: object, optional: string[], read: object]>([
  [
    'a trip',
    readTrip,
    { id: 't1' },
    ['name', 'planner', 'location', 'setting', 'startDate', 'image', 'circleId', 'numberOfTravellersGoing'],
    { name: '', location: null, startDate: null, planner: { plannerId: null }, numberOfTravellersGoing: 0 },
  ],
  ['a trip without a status', readTrip, { id: 't1', status: null }, [], { status: undefined }],
  ['a planned trip', readPlannedTrip, { tripId: 't1' }, ['tripName', 'tripPhoto', 'circleName'], { tripName: '' }],
  ['a shared trip', readSharedTrip, { Id: 't1' }, ['Name', 'CoverImage'], { Name: '' }],
  [
    'a trip invitation',
    readTripInvite,
    { TripId: 't1' },
    ['trip', 'invitedBy', 'circle'],
    { trip: { name: '' }, invitedBy: { name: '', lastName: '' } },
  ],
  [
    'a traveller without an entry id',
    readTraveller,
    { travellerInfo: { TripInviteId: 'i1' } },
    ['profile', 'isFromCircle'],
    { profile: { name: '', email: '' }, travellerInfo: { TravelOptions: [], Email: '', Phone: '' } },
  ],
  [
    'a saved stay',
    readWish,
    { TripListId: 'w1' },
    ['EntityType', 'EntityInfo', 'VoteCounts', 'AddedToPlanner'],
    { EntityType: 'stays', EntityInfo: noHotel, VoteCounts: {} },
  ],
  [
    'a stay without dislikes',
    readWish,
    { TripListId: 'w1', VoteCounts: { totalLikes: 3, totalDislikes: null } },
    [],
    { VoteCounts: { totalLikes: 3, totalDislikes: undefined } },
  ],
  [
    'a planned flight',
    readPlanItem,
    { Id: 'p1', EntityType: 'flight' },
    ['EntityInfo', 'CreatedAt'],
    { EntityInfo: { flightsOptions: { legs: [] }, searchRequest: { legs: [] } } },
  ],
  ['a planned car', readPlanItem, { Id: 'p1', EntityType: 'car' }, ['EntityInfo'], { EntityInfo: noCar }],
  ['a planned activity', readPlanItem, { Id: 'p1', EntityType: 'activity' }, ['EntityInfo'], { EntityInfo: {} }],
  [
    'a booking of an unknown kind',
    readTripBooking,
    { BookingId: 'b1', EntityType: 'cruise' },
    ['EntityInfo', 'BookingInfo', 'Status', 'CreatedAt'],
    { EntityType: 'other', BookingInfo: { Name: '', Start: '' } },
  ],
  ['links', readTripLinks, {}, ['tripList', 'tripPlanner'], { tripList: [], tripPlanner: [] }],
  [
    'an own vote',
    readOwnVote,
    { tripListId: 'w1', voteType: { voteType: 'SHRUG' } },
    ['userId', 'UserId'],
    { voteType: { reactions: [] } },
  ],
  ['voters', readVotes, {}, ['votes'], { votes: [] }],

  ['a circle', readCircle, { Id: 'c1' }, ['Name', 'Members', 'Invitations', 'ActiveTrips', 'Deal'], { Name: '' }],
  [
    'a circle with an invitation without an e-mail address',
    readCircle,
    { Id: 'c1', Invitations: [{ Id: 'i1' }] },
    ['ImageUrl'],
    { Invitations: [{ Name: '', Email: '' }] },
  ],
  ['a changed circle', readChangedCircle, { Name: 'Crew' }, ['ImageUrl'], { Name: 'Crew' }],
  ['a circle invitation', readCircleInvite, { InvitationCode: 'x' }, ['Members', 'InvitedByName'], { Members: [] }],
  ['a contact', readContact, { Id: 'k1' }, ['Name', 'Email', 'Phone', 'Avatar'], { Name: '', Email: '', Phone: '' }],
  ['an alert', readAlert, { Id: 'a1', Type: 99 }, ['Data', 'Title', 'Body', 'CreatedByName'], { Data: {}, Title: '' }],
  ['contacts', pageOf(readContact), {}, ['Records', 'TotalRecords'], { Records: [] }],
  ['the own profile', readMyProfile, { userId: 'u1' }, ['firstName', 'lastName', 'address'], { firstName: '' }],
  ['a profile without a birthday', readMyProfile, { birthdate: null }, [], { birthdate: undefined }],
  ['a public profile', readPublicProfile, {}, ['firstName', 'lastName', 'address', 'email'], { lastName: '' }],
  ['a missing privacy level', readRelationship, {}, ['RelationshipType'], { RelationshipType: 'high' }],
  ['an unknown privacy level', readRelationship, { RelationshipType: 'vip' }, [], { RelationshipType: 'high' }],

  ['a hotel search', readHotelSearch, { Hotels: [{ ID: 7 }] }, ['Filters', 'records'], { Hotels: [noHotel] }],
  ['a hotel map', readHotelMap, { Hotels: [] }, ['boundingPolygon', 'geoLocationInfo', 'radiusInMeters'], {}],
  [
    'a hotel',
    readHotelDetail,
    { HotelId: 7 },
    ['Images', 'Descriptions', 'Facilities', 'PointOfInterests', 'Reviews', 'TrSessionId'],
    { Images: [], Descriptions: [], Facilities: [], PointOfInterests: [], Reviews: [], TrSessionId: '' },
  ],
  [
    'a room without a supplier name',
    readRoomOffer,
    { RoomPackages: [{ PackageId: 'p1', SimplePrice: 90 }] },
    ['RoomName', 'Images', 'Amenities', 'Descriptions'],
    { Images: [], Amenities: [], RoomPackages: [{ PackageId: 'p1', SimplePrice: 90 }] },
  ],
  ['a city of a theme', readThemeDestination, { id: 7, Destination: 'Rome, Italy' }, ['CityName', 'Place'], {}],
  ['a place', readPlace, {}, ['name', 'geometry', 'address_components', 'types'], {}],

  ['a city as an airport', readAirport, { id: 3, city_code: 'NYC' }, ['code', 'name', 'location'], { code: 'NYC' }],
  ['a flight search', readFlightSearch, {}, ['flightOptions', 'legDetails', 'filters'], { flightOptions: [] }],
  [
    'a checked flight',
    readCheckedFlight,
    { pricingInfo: { totalFare: 812.4 } },
    ['flightsOptions', 'passengerPricingSegments', 'additionalFares', 'filters'],
    { flightsOptions: { legs: [] }, additionalFares: [] },
  ],
  [
    'a fare without a price',
    readCheckedFlight,
    { pricingInfo: { totalFare: 812.4 }, additionalFares: [{ brand: { name: 'Basic' } }] },
    ['filters'],
    { additionalFares: [{ brand: { name: 'Basic' }, pricingInfo: { totalFare: 0 } }] },
  ],
  [
    'a check that finds no flight',
    readCheckedFlight,
    {},
    ['flightsOptions', 'pricingInfo', 'additionalFares'],
    { flightsOptions: { legs: [] } },
  ],

  ['car branches', readCarPlaces, {}, ['Locations'], { Locations: [] }],
  [
    'a car search without a quote',
    readCarSearch,
    {},
    ['QuoteId', 'Duration', 'Currency', 'Locations', 'Vehicles', 'Filter'],
    { Locations: [], Vehicles: [], Filter: { Classes: [], Operators: [] } },
  ],
  ['a car quote', readCarQuote, {}, ['Rate', 'DropFee', 'Fees', 'Policies', 'Equipments'], { Fees: [], Policies: [] }],
  [
    'car equipment without a price',
    readCarQuote,
    { Equipments: [{ Code: '7', Amount: null, Currency: null, Frequency: null }] },
    [],
    { Equipments: [{ Amount: undefined, Currency: undefined, Frequency: undefined }] },
  ],
  ['car terms', readCarTerms, {}, ['quoteDetails', 'termsAndConditions'], { termsAndConditions: '' }],

  [
    'an activity search',
    readActivitySearch,
    { products: [{ itinerary: { productCode: '5010SYD' } }, { title: 'No code' }] },
    ['totalCount', 'filters'],
    { products: [{ productCode: '5010SYD', title: '', images: [], tags: [], flags: [] }] },
  ],
  [
    'an activity without a code',
    readActivity,
    {},
    ['productCode', 'images', 'itinerary', 'logistics', 'pricingInfo', 'bookingQuestions', 'productOptions'],
    { images: [], logistics: { start: [], end: [] }, bookingQuestions: [] },
  ],
  ['an availability schedule', readSchedule, {}, ['summary', 'exchangeRates', 'bookableItems'], { bookableItems: [] }],
  ['activity tickets', readTickets, {}, ['bookableItems'], { bookableItems: [] }],

  [
    'a stay booking with an unknown status',
    readFullBooking,
    { booking: { BookingType: 'HOTEL', BookingId: 'b1', BookingStatus: 'PROCESSING' } },
    ['documents', 'travelers', 'paymentMethods', 'cancelDetails'],
    { booking: { BookingStatus: 'PROCESSING' }, documents: [] },
  ],
  [
    'a booked stay without a number of reviews',
    readFullBooking,
    { booking: { BookingType: 'HOTEL', BookingId: 'b1', BookingEntityInfo: { TripAdvisor: { ReviewsCount: null } } } },
    [],
    { booking: { BookingEntityInfo: { TripAdvisor: { ReviewsCount: 0 } } } },
  ],
])('%s is usable when it has no optional field', (_, read, sent, optional, known) => {
  expect(read(structuredClone(sent))).toMatchObject(known)
  const nulls = Object.fromEntries(optional.map(name => [name, null]))
  expect(read({ ...structuredClone(sent), ...nulls })).toMatchObject(known)
})

test.each<[string, Read]>([
  ['trips', listOf(readTrip)],
  ['votes', readVotes],
  ['a hotel map', readHotelMap],
  ['activities', readActivitySearch],
  ['bookings', readBookings],
])('an absent response means no %s', (_, read) => {
  for (const sent of [undefined, null, ''])
    expect(readResponse(read, sent)).toEqual(read(Array.isArray(read([])) ? [] : {}))
  expect(readResponse(read, 'Not now.')).toBeUndefined()
})

test('passengers hidden from other travellers stay unknown instead of becoming an empty list', () => {
  const booking = { BookingType: 'FLIGHT', BookingId: 'b1', BookingRequest: { legs: [{}] } }
  const request = readFullBooking({ booking })?.booking.BookingRequest
  expect(request).toHaveProperty('legs', [{}])
  expect(request).not.toHaveProperty('passengers')
  expect(request).not.toHaveProperty('contactDetails')
})
