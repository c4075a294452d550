import { exploreReducer, initialExploreState } from '@/services/contexts/exploreReducer'
import type {
  HotelDetail,
  HotelResult,
  HotelRoomOffer,
  HotelRoomPackage,
  PointOfInterest,
} from '@/services/records/hotels'
import { stayPriceTexts } from '@/services/utils/stayPrices'

import { byDistance, calculateDistance } from './distances'
import { hotelSections } from './hotelSections'
import { hotelTimes } from './hotelTimes'
import { convertGeoJSONToRegion, getBoundingPolygonWKT, hasMovedOn } from './mapAreas'
import { readableDescriptions } from './readableDescriptions'
import { sortOffers, stayEnvelope } from './stayBooking'
import { generateDescription, isFilterApplied, nextPageOf } from './stayResults'

const room = (PackageId: string, FinalPrice: number, SimplePrice: number, adults = [1]) =>
  ({
    Id: `${PackageId}-room`,
    PackageId,
    SupplierId: 3,
    AdultsCount: 9,
    ChildrenCount: 1,
    SimplePrice,
    Price: { FinalPrice, FinalPriceWithTax: FinalPrice * 1.1 },
    Rooms: adults.map(AdultsCount => ({ AdultsCount })),
  }) as HotelRoomPackage

const offer = (RoomName: string, ...RoomPackages: HotelRoomPackage[]) =>
  ({ RoomName, RoomPackages, originalResult: 'raw' }) as unknown as HotelRoomOffer

test.each([
  ['a tail of cents', 1000.01, 3, '$1,001', '$334'],
  ['whole dollars', 600, 3, '$600', '$200'],
  ['a share with a tail that is none', 0.3 * 1000, 3, '$300', '$100'],
  ['no nights', 120, 0, '$120', '$120'],
])('prices round up: %s', (_, total, nights, shown, perNight) => {
  expect(stayPriceTexts(total, nights)).toEqual({ total: shown, perNight })
})

test('rooms are sorted by their cheapest package, whose price may be its SimplePrice', () => {
  const offers = [
    offer('dear', room('a', 300, 0)),
    offer('none'),
    offer('fair', room('b', 500, 0), room('c', 200, 0)),
    offer('simple', room('d', 0, 150)),
    offer('also fair', room('e', 200, 0)),
  ]
  expect(sortOffers(offers).map(({ RoomName }) => RoomName)).toEqual(['simple', 'fair', 'also fair', 'dear', 'none'])
})

test('a booking contains the chosen package, without raw records', () => {
  const chosen = room('p1', 0, 150, [2, 1])
  const result = { HotelId: 7, DisplayName: 'Found', TripAdvisor: { Rating: 4 }, Reviews: [], hotelImages: ['x'] }
  const hotel = { HotelId: 7, DisplayName: 'Seen', CountryCode: 'US', TrSessionId: 's', Facilities: [], Lat: 1 }
  const envelope = stayEnvelope({
    request: { CheckInDate: '2027-03-01', CheckOutDate: '2027-03-04', Rooms: [{ AdultsCount: 2 }] },
    hotel: hotel as unknown as HotelDetail,
    result: result as unknown as HotelResult,
    offer: offer('Suite', room('p0', 90, 0), chosen),
    chosen,
  })
  expect(envelope).toMatchObject({
    Amount: 150,
    BookingEntityId: '7',
    BookingReferenceId: 'p1',
    BookingRequest: {
      CheckInDate: '2027-03-01',
      HotelId: 7,
      Adults: 3,
      Children: 1,
      RoomName: 'Suite',
      TRSessionId: 's',
      PackageRooms: chosen.Rooms,
      Price: chosen.Price,
    },
  })
  expect(envelope.BookingEntityInfo).toEqual({
    HotelId: 7,
    DisplayName: 'Seen',
    TripAdvisor: { Rating: 4 },
    CountryCode: 'US',
    Lat: 1,
    roomPackage: { RoomName: 'Suite', RoomPackages: [chosen] },
  })
})

test.each([
  ['the first page', [20], 45, 20, 1],
  ['the last page', [20, 20, 5], 45, 20, undefined],
  ['pages with fewer hotels than their size', [15, 3], 75, 20, 2],
  ['an empty page', [20, 0], 75, 20, undefined],
  ['a full page that is all', [20], 20, 20, undefined],
  ['no page size', [20], 45, 0, undefined],
])('the page after %s', (_, [first = 0, ...more], records, recordsPerPage, next) => {
  let ID = 0
  const hotels = (length: number) => Array.from({ length }, () => ({ ID: ++ID }) as HotelResult)
  const payload = { Hotels: hotels(first), records, recordsPerPage }
  const searched = exploreReducer(initialExploreState, { type: 'GET_CITY_HOTELS_SUCCESS', payload, order: {} })
  const { hotelsResult } = more.reduce(
    (state, length, index) =>
      exploreReducer(state, {
        type: 'GET_MORE_CITY_HOTELS_SUCCESS',
        payload: { Hotels: hotels(length), page: index + 1 },
      }),
    searched,
  )
  expect(nextPageOf(hotelsResult)).toBe(next)
})

test('a hotel that a further page repeats is listed once', () => {
  const page = (...ids: number[]) => ids.map(ID => ({ ID }) as HotelResult)
  const payload = { Hotels: page(1, 2, 3), records: 9, recordsPerPage: 3 }
  const first = exploreReducer(initialExploreState, { type: 'GET_CITY_HOTELS_SUCCESS', payload, order: {} })
  const more = { Hotels: page(3, 4, 5), page: 1 }
  const { hotelsResult } = exploreReducer(first, { type: 'GET_MORE_CITY_HOTELS_SUCCESS', payload: more })
  expect(hotelsResult.Hotels?.map(({ ID }) => ID)).toEqual([1, 2, 3, 4, 5])
  expect(nextPageOf(hotelsResult)).toBe(2)
})

const offered = { minPrice: 100, maxPrice: 900 }

test.each([
  [{}, false],
  [{ priceRangeFilter: offered, facilitisFilter: [] }, false],
  [{ priceRangeFilter: { ...offered, maxPrice: 500 } }, true],
  [{ hotelName: 'inn' }, true],
  [{ ratingFilter: [0] }, true],
])('%j restricts the results: %s', (filter, isApplied) => {
  expect(isFilterApplied(filter, offered)).toBe(isApplied)
})

test.each([
  [
    { CheckInDate: '2027-03-30', CheckOutDate: '2027-04-02', Rooms: [{ AdultsCount: 2, KidsAges: [5] }] },
    'Mar 30 - Apr 2 • 3 travelers',
  ],
  [
    { CheckInDate: '2027-03-05 00:00:00', CheckOutDate: '2027-03-09', Rooms: [{ AdultsCount: 1 }] },
    'Mar 5 - 9 • 1 traveler',
  ],
  [{}, 'Any week • Add Traveler(s)'],
])('%j is described', (request, text) => {
  expect(generateDescription(request)).toBe(text)
})

test('distances are shown in miles, and equal ones keep their order', () => {
  expect(calculateDistance(40.758, -73.9855, 40.7484, -73.9857)).toBe('0.66')
  expect(calculateDistance(0, 0, 0, 1)).toBe('69.09')
  const at = (id: number, centerLongitude: number) =>
    ({ id, coordinates: { centerLatitude: 0, centerLongitude } }) as PointOfInterest
  const points = [at(1, 0.5), at(2, 0.01784), at(3, 0.01783), at(4, 0)]
  expect(byDistance(points, { lat: 0, lng: 0 }).map(({ point }) => point.id)).toEqual([4, 2, 3, 1])
})

test('descriptions are grouped by section, and times are found among the facilities', () => {
  const sections = hotelSections([
    { Title: 'location', Paragraph: 'By the river.' },
    { Title: 'Location', Paragraph: 'Unknown.' },
    { Title: 'LocationDescription', Paragraph: 'In town.' },
    { Title: 'checkin instructions', Paragraph: '• Pay a deposit\n• Show your ID' },
    { Title: 'checkin instructions', Paragraph: 'Ring the bell.' },
  ])
  expect(sections).toEqual([
    { header: 'Hotel Location', text: 'By the river. In town.' },
    { header: 'CheckIn Information', text: '• Pay a deposit\n• Show your ID\nRing the bell.' },
  ])
  expect(hotelTimes([{ name: 'CHECK IN from 4 PM' }, { name: 'Check-out 10 AM' }])).toEqual({
    checkIn: 'CHECK IN from 4 PM',
    checkOut: 'Check-out: 12:00 PM',
  })
})

test('descriptions in HTML become plain text, and others stay as they are', () => {
  const paragraphs = ['<ul><li>Pay &amp; go</li><li>ID</li></ul>', 'Bed &amp; breakfast', 'Pets < 5 kg\nNo  smoking']
  const texts = readableDescriptions(paragraphs.map(Paragraph => ({ Title: '', Paragraph })))
  expect(texts.map(({ Paragraph }) => Paragraph)).toEqual(['• Pay & go\n• ID', 'Bed & breakfast', paragraphs[2]])
})

test('an area search is limited to the maximum radius', () => {
  const region = { latitude: 40, longitude: -74, latitudeDelta: 0.1, longitudeDelta: 0.2 }
  expect(getBoundingPolygonWKT(region)).toMatchObject({
    wktPolygon: 'POLYGON ((-74.1 40.05, -73.9 40.05, -73.9 39.95, -74.1 39.95, -74.1 40.05))',
    radiusKm: expect.closeTo(5.566),
  })
  const large = getBoundingPolygonWKT({ latitude: 0, longitude: 0, latitudeDelta: 0.5, longitudeDelta: 0.6 })
  expect(large.radiusKm).toBe(20)
  const [, west = '', north = ''] = /\(\((\S+) (\S+),/.exec(large.wktPolygon) ?? []
  expect([-2 * Number(west), 2 * Number(north)]).toEqual([0.43118936399568814, 0.35932446999640677])
  expect(hasMovedOn(region, { ...region, latitude: 40.005 })).toBe(false)
  expect(hasMovedOn(region, { ...region, longitude: -73.98 })).toBe(true)
})

test('the region of a MultiPolygon spans all its parts', () => {
  const island = (west: number): [number, number][][] => [
    [
      [west, 1],
      [west + 1, 3],
    ],
  ]
  expect(convertGeoJSONToRegion({ type: 'MultiPolygon', coordinates: [island(10), island(20)] })).toEqual({
    latitude: 2,
    longitude: 15.5,
    latitudeDelta: 2,
    longitudeDelta: 11,
  })
})
