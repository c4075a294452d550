import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import type * as Identity from '@/platform/identity'
import type * as Bookings from '@/services/api/bookingApi'
import type * as Hotels from '@/services/api/ExploreService'
import type * as Deals from '@/services/api/hotelsApi'
import type * as Places from '@/services/api/PlaceService'
import type * as Explore from '@/services/contexts/exploreStore'
import type { BookingEnvelope, HotelBookingRequest } from '@/services/records/bookings'
import type { HotelSearchRequest, MapHotelsRequest } from '@/services/records/hotels'
import type * as Store from '@/services/store/store'

import { startServer } from './server'
import { priceOf } from './services/bookings/price'

jest.mock('@/platform/hostedSignIn', () => ({}))

const folder = mkdtempSync(join(tmpdir(), 'wenlow-'))
let server: Awaited<ReturnType<typeof startServer>>
let ExploreService: typeof Hotels.ExploreService
let PlaceService: typeof Places.PlaceService
let store: ReturnType<typeof Explore.createExploreStore>

beforeAll(async () => {
  server = await startServer({ port: 0, dataFile: join(folder, 'data.json') })
  process.env.EXPO_PUBLIC_ORIGIN = server.url
  // The app's modules read their URLs when they are loaded.
  const { signIn } = jest.requireActual<typeof Identity>('@/platform/identity')
  await signIn({ username: 'planner@example.com', password: 'Wenlow-2027!' })
  ExploreService = jest.requireActual<typeof Hotels>('@/services/api/ExploreService').ExploreService
  PlaceService = jest.requireActual<typeof Places>('@/services/api/PlaceService').PlaceService
  store = jest.requireActual<typeof Explore>('@/services/contexts/exploreStore').createExploreStore()
})

afterAll(async () => {
  await server.close()
  rmSync(folder, { recursive: true })
})

const refuseOnce = (path: string, response: object = { status: 500, body: { message: 'Not now.' } }) =>
  fetch(`${server.url}/dev/refuse`, {
    method: 'POST',
    body: JSON.stringify({ method: 'POST', path: `/api/hotels${path}`, ...response }),
  })

const rome = { locationPoint: { Lat: 41.9028, Lng: 12.4964 } }

const nashville: HotelSearchRequest = {
  locationPoint: { Lat: 36.1627, Lng: -86.7816 },
  CountryCode: 'US',
  CheckInDate: '2027-05-07 00:00:00',
  CheckOutDate: '2027-05-10',
  Rooms: [{ AdultsCount: 2 }, { AdultsCount: 1, KidsAges: [0, 7] }],
}

const area: MapHotelsRequest = {
  CountryCode: 'US',
  CheckInDate: '2027-05-07',
  CheckOutDate: '2027-05-10',
  Rooms: [],
  Region: 'POLYGON ((-86.8 36.2, -86.75 36.2, -86.75 36.1, -86.8 36.1, -86.8 36.2))',
  GeoLocation: { Radius: 5000 },
  themeId: null,
}

const session = async () => (await ExploreService.getCityHotelsV2(nashville)).searchSessionId ?? ''

const someHotel = expect.objectContaining({
  HotelId: 700201,
  CityName: 'Nashville',
  DefaultImage: { FullSize: expect.stringMatching(/^http.*\.webp$/) },
  isAddedToWishlist: true,
  isAddedToGroupPlan: expect.any(Boolean),
})

const calls: [name: string, call: () => Promise<unknown>, response: unknown][] = [
  [
    'a search',
    () => ExploreService.getCityHotelsV2({ ...nashville, filter: { hotelName: 'honky house' } }),
    { Hotels: [someHotel], records: 1, recordsPerPage: 20, searchSessionId: expect.any(String) },
  ],
  [
    'a search by city',
    () => ExploreService.getCityHotels({ ...nashville, cityId: 1003 }),
    { filteredRecords: expect.any(Number) },
  ],
  [
    'a place without hotels',
    () => ExploreService.getCityHotelsV2({ ...nashville, locationPoint: { Lat: 0, Lng: -30 } }),
    { Hotels: [] },
  ],
  [
    'the map of a search',
    async () => ExploreService.postHotelMapV2(await session(), nashville),
    {
      boundingPolygon: { type: 'Polygon' },
      radiusInMeters: expect.any(Number),
      geoLocationInfo: { Name: 'Nashville' },
    },
  ],
  [
    'an area of the map',
    async () => ExploreService.postHotelsOnMapV2(await session(), area),
    { Hotels: expect.arrayContaining([expect.objectContaining({ CityName: 'Nashville' })]) },
  ],
  [
    'an area that makes no sense',
    () => ExploreService.postHotelsOnMapV2('', { ...area, Region: '' }),
    { Hotels: [], error: {} },
  ],
  [
    'cities by name',
    () => ExploreService.getCities('sao paulo, br'),
    expect.arrayContaining([expect.objectContaining({ text: 'São Paulo', text2: 'São Paulo, Brazil' })]),
  ],
]

test.each(calls)('the hotel service responds to %s', async (_, call, response) => {
  expect([await call()]).toMatchObject([response])
})

test.each([
  ['New York City', 'New York', 'US'],
  ['london heathrow', 'London Heathrow Airport (LHR)', 'GB'],
  ['eiffel', 'Eiffel Tower', 'FR'],
  ['paris, texas', 'Paris', 'US'],
  ['12 Main Street', '12 Main Street', 'US'],
  ['5 Rue du Port-Vieux, paris', '5 Rue du Port-Vieux', 'FR'],
])('"%s" finds %s', async (text, name, country) => {
  const [first] = (await PlaceService.search(text)) ?? []
  const place = await PlaceService.details(first?.place_id ?? '')
  expect(first?.structured_formatting?.main_text).toBe(name)
  expect(place).toMatchObject({ place_id: first?.place_id, geometry: { location: { lat: expect.any(Number) } } })
  expect(place?.address_components?.find(({ types }) => types.includes('country'))?.short_name).toBe(country)
})

test('places nearby have an address, and an unknown place has no details', async () => {
  const places = await PlaceService.nearby({ latitude: rome.locationPoint.Lat, longitude: rome.locationPoint.Lng })
  expect(places?.[0]).toEqual({ place_id: expect.any(String), name: 'Rome', vicinity: 'Rome' })
  expect(await PlaceService.details('city-0')).toBeUndefined()
})

const listed = () => store.read().hotelsResult.Hotels ?? []

test('a search is paged, sorted and filtered, and survives a failure', async () => {
  const { getCityHotelsV2, getHotelsMapV2 } = store.operations
  const searchSessionId = (await getCityHotelsV2(nashville)) ?? ''
  const { records = 0, Filters } = store.read().hotelsResult
  expect(records).toBeGreaterThan(40)
  expect(Filters?.priceRangeFilter.values).toHaveLength(records)

  await getCityHotelsV2({ ...nashville, RequestType: 'PAGE', page: 1 }, searchSessionId)
  expect(new Set(listed().map(({ ID }) => ID)).size).toBe(40)

  const before = new Map(listed().map(hotel => [hotel.ID, hotel]))
  await getCityHotelsV2({ ...nashville, RequestType: 'SORT', sortBy: 'price', sortOrder: 'asc' }, searchSessionId)
  const prices = listed().map(({ LowestPackagePrice }) => LowestPackagePrice)
  expect(prices).toEqual(prices.toSorted((a, b) => a - b))
  const known = listed().filter(({ ID }) => before.has(ID))
  expect(known.length).toBeGreaterThan(0)
  for (const hotel of known) expect(hotel).toBe(before.get(hotel.ID))

  const filter = { ratingFilter: [5], facilitisFilter: ['1'] }
  await getCityHotelsV2({ ...nashville, RequestType: 'FILTER', filter, sortBy: 'name' }, searchSessionId)
  expect(store.read()).toMatchObject({ selectedFilters: filter, hotelsResult: { searchSessionId, Filters } })
  expect(listed().every(({ StarRating }) => StarRating === 5)).toBe(true)
  await getHotelsMapV2(searchSessionId, { ...nashville, filter })
  expect(store.read().hotelsOnMap).toHaveLength(store.read().hotelsResult.records ?? 0)

  const saved = listed()
  await refuseOnce('/v2/city/hotels')
  await expect(getCityHotelsV2({ ...nashville, RequestType: 'SORT' }, searchSessionId)).rejects.toThrow()
  expect(listed()).toBe(saved)
  expect(store.read()).toMatchObject({ isLoading: false, order: { sortBy: 'name' } })
})

test('a new search replaces a page that is still loading', async () => {
  const { getCityHotelsV2 } = store.operations
  const searchSessionId = await getCityHotelsV2(nashville)
  const page = getCityHotelsV2({ ...nashville, RequestType: 'PAGE', page: 1 }, searchSessionId)
  const search = getCityHotelsV2({ ...nashville, ...rome })
  expect(store.read().isLoading).toBe(true)
  await Promise.all([page, search])
  expect(new Set(listed().map(({ CityName }) => CityName))).toEqual(new Set(['Rome']))
})

test('the map never shows hotels of an earlier search, even if the request is slow or fails', async () => {
  const { getHotelsMapV2, loadMapAgain } = store.operations
  const towns = () => [...new Set(store.read().hotelsOnMap.map(({ CityName }) => CityName))]
  await getHotelsMapV2('', nashville)
  expect(towns()).toEqual(['Nashville'])

  await refuseOnce('/v2/city/hotelmap', { delayMs: 300 })
  await refuseOnce('/v2/city/hotelmap')
  const late = getHotelsMapV2('', nashville)
  const map = getHotelsMapV2('', { ...nashville, ...rome })
  expect(towns()).toEqual([])
  await expect(map).rejects.toThrow()
  await late
  expect(store.read()).toMatchObject({ hotelsOnMap: [], boundingPolygon: {}, mapFailure: expect.anything() })
  await loadMapAgain()
  expect(towns()).toEqual(['Rome'])
  await getHotelsMapV2('', { ...nashville, locationPoint: { Lat: 0, Lng: -30 } })
  expect(store.read()).toMatchObject({ hotelsOnMap: [], mapFailure: undefined })
})

test('the rooms of a hotel cost what its search result says', async () => {
  const { getCityHotelsV2, getHotelDetailsV2, getHotelPackages } = store.operations
  await getCityHotelsV2(nashville)
  for (const { HotelId, LowestPackagePrice, HighestPackagePrice, DisplayName } of listed().slice(0, 5)) {
    await getHotelDetailsV2(String(HotelId), nashville)
    const detail = store.read().hotelDetails[HotelId]
    expect(detail).toMatchObject({ HotelId, DisplayName, CountryCode: 'US' })
    expect(detail?.Facilities.some(({ name }) => name?.startsWith('Check in'))).toBe(true)

    await getHotelPackages(HotelId, detail?.TrSessionId)
    const packages = store.read().hotelsPackages[HotelId]?.flatMap(({ RoomPackages }) => RoomPackages) ?? []
    const prices = packages.flatMap(({ Price }) => Price?.FinalPrice || [])
    expect([Math.min(...prices), Math.max(...prices)]).toEqual([LowestPackagePrice, HighestPackagePrice])
    expect(packages[0]?.Rooms).toHaveLength(2)
  }
})

test('deals, theme destinations and bookings come through the cached services', async () => {
  const { store: appStore } = jest.requireActual<typeof Store>('@/services/store/store')
  const { getHotelDeals, getThemeDestinations } =
    jest.requireActual<typeof Deals>('@/services/api/hotelsApi').hotelsApi.endpoints
  const { postBooking, getFullBooking } =
    jest.requireActual<typeof Bookings>('@/services/api/bookingApi').bookingApi.endpoints

  const { data: deals = [] } = await appStore.dispatch(getHotelDeals.initiate(''))
  expect(deals.length).toBeGreaterThan(5)
  expect(deals.every(({ LowestPackagePrice, DefaultImage }) => LowestPackagePrice > 0 && DefaultImage)).toBe(true)

  const { data: cities } = await appStore.dispatch(getThemeDestinations.initiate('13'))
  expect(cities?.[0]).toMatchObject({ CityName: 'New York', Place: { geometry: { location: {} } } })

  const nextYear = new Date().getUTCFullYear() + 1
  const BookingRequest = {
    HotelId: 700201,
    PackageId: '700201-1-1',
    RoomName: 'Twin Room',
    CheckInDate: `${nextYear}-05-13 00:00:00`,
    CheckOutDate: `${nextYear}-05-15`,
  } as unknown as HotelBookingRequest
  const booking = {
    Amount: priceOf('HOTEL', BookingRequest, new Date()),
    Currency: 'USD',
    CountryCode: 'US',
    BookingType: 'HOTEL',
    BookingReferenceId: 'p1',
    BookingEntityId: '700201',
    BookingRequest,
    BookingEntityInfo: {
      DisplayName: 'The Honky Tonk House',
      roomPackage: { RoomPackages: [{ Refundability: 1, RefundableUntil: '/Date(1809993600000)/' }] },
    },
  }
  const { data } = await appStore.dispatch(postBooking.initiate(booking as unknown as BookingEnvelope))
  const saved = await appStore.dispatch(getFullBooking.initiate(data?.BookingId ?? ''))
  expect(saved.data?.booking).toMatchObject({ ...booking, BookingStatus: 'PENDING' })
  expect(JSON.stringify(saved.data?.documents)).toContain('Free cancellation up until May 11, 2027')
  const unknown = await appStore.dispatch(getFullBooking.initiate('../../trips/v1/trips'))
  expect(unknown.error).toMatchObject({ status: 404 })
})

test('signing out also drops responses that arrive later', async () => {
  const search = store.operations.getCityHotelsV2(nashville)
  store.clear()
  await search
  expect(store.read()).toMatchObject({ hotelsResult: {}, hotelDetails: {}, isLoading: false })
  expect(listed()).toEqual([])
})
