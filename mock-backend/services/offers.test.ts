/** @jest-environment node */
import { activitiesApi } from '@/services/api/activitiesApi'
import { carsApi } from '@/services/api/carsApi'
import { tripsApi } from '@/services/api/tripsApi'
import { wenlowApi } from '@/services/api/wenlowApi'
import type { ActivityAgeBand } from '@/services/records/activities'
import type { CarQuoteSearch } from '@/services/records/cars'
import type { FlightOption, FlightSearchRequest } from '@/services/records/flights'
import { store } from '@/services/store/store'
import { getFlightPassengerPricingSummary, roundToCents } from '@/services/utils/prices'
import { selectedFlightsOf } from '@/services/utils/selectedFlightsOf'

import { testBackend } from '../../test-utils/testBackend'
import { samplePeople } from '../samplePeople'
import activities from './activities'
import cars from './cars'
import flights from './flights'
import trips, { seed as seedTrips } from './trips'
import { sampleTrips } from './trips/seed'

let mockToken = ''
jest.mock('@/platform/identity', () => ({ idToken: async () => mockToken, renewSession: async () => false }))

const server = testBackend(
  { '/api/flights/v1': flights, '/api/cars/v1': cars, '/api/activities': activities, '/api/trips/v1': trips },
  [seedTrips],
)
global.fetch = server.fetch as typeof fetch
mockToken = server.tokenOf(samplePeople.planner)

const { getAirports, searchFlights, revalidateFlights } = wenlowApi.endpoints
const { getCarsLocations, searchCars, refreshCars, getCarDetails, getCarDetailsAndTerms } = carsApi.endpoints
const { getDestinationsV2, getProducts, getProduct, getAvailabilitySchedules, getProductAvailability } =
  activitiesApi.endpoints

const year = new Date().getUTCFullYear() + 1
const on = (day: string) => `${year}-${day}T00:00:00`

/** The chosen flights in the form of a search request. */
const chosen = ({ legs, summary }: FlightOption) =>
  selectedFlightsOf(legs, () => summary.pricingInfo.segment.bookingCode)

const leg = (departureLocation: string, arrivalLocation: string, day: string) => ({
  departureLocation,
  arrivalLocation,
  departureDatetime: on(day),
})

const oneAdult = { adults: 1, children: [], infantSeatsRequired: false }
const family = { adults: 2, children: [{ age: 0 }, { age: 7 }, { age: 14 }], infantSeatsRequired: true }

test.each<[string, Partial<FlightSearchRequest>]>([
  ['a round trip', { tripType: 'RoundTrip', legs: [leg('SFO', 'CUN', '03-05'), leg('CUN', 'SFO', '03-12')] }],
  [
    'one way from any airport of a city',
    { tripType: 'OneWay', legs: [leg('NYC', 'LON', '06-01')], passengersInfo: family },
  ],
  [
    'non-stop flights in Business',
    { legs: [leg('LAX', 'NRT', '09-09')], cabinType: 'Business', onlyDirectFlight: true },
  ],
  [
    'several cities, small ones among them',
    {
      tripType: 'MultiCity',
      legs: [leg('FLG', 'KEF', '05-01'), leg('KEF', 'FLR', '05-04'), leg('FCO', 'ZQN', '05-09')],
    },
  ],
])('%s can be chosen leg by leg and costs what the results say', async (_, wanted) => {
  const request: FlightSearchRequest = {
    tripType: 'OneWay',
    preferLevel: 'Preferred',
    onlyDirectFlight: false,
    cabinType: 'Economy',
    passengersInfo: oneAdult,
    legs: [],
    ...wanted,
  }
  let option: FlightOption | undefined
  for (const [index, { departureLocation }] of request.legs.entries()) {
    const { flightOptions, filters } = await store.dispatch(searchFlights.initiate(request)).unwrap()
    const fares = flightOptions.map(({ summary }) => summary.pricingInfo.farePerPerson)
    expect(filters.pricesRange.lowest).toBe(Math.min(...fares))
    expect(new Set(Object.keys(filters.airlinesWithLowestPrice[0] ?? {}))).toEqual(
      new Set(flightOptions.map(({ summary }) => summary.firstFlight.flightCarrierCode)),
    )
    for (const { legs, summary } of flightOptions) {
      expect(legs).toHaveLength(summary.numberofStops + 1)
      expect(summary.elapsedTimeInMinutes).toBeGreaterThan(0)
      if (departureLocation.length === 3 && departureLocation !== 'NYC') {
        expect(legs[0]?.originDetails).toMatchObject({
          airportCode: departureLocation,
          date: request.legs[index]?.departureDatetime.slice(0, 10),
        })
      }
    }
    option = flightOptions[Math.min(3, flightOptions.length - 1)]!
    request.legs = request.legs.map((one, at) => (at === index ? { ...one, selectedFlights: chosen(option!) } : one))
    request.itineraryId = option.itineraryId
  }

  const { farePerPerson, allSegments } = option!.summary.pricingInfo
  const itinerary = { ...request, itineraryId: option!.itineraryId, allSegments, selectedBrandSegment: null }
  const checked = await store.dispatch(revalidateFlights.initiate({ ...itinerary, selectedBrandCode: null })).unwrap()
  expect(checked.pricingInfo.farePerPerson).toBe(farePerPerson)
  expect(checked.flightsOptions.allSegments).toEqual(allSegments)
  expect(checked.passengerPricingSegments[0]).toMatchObject({
    passegnerType: 'ADT',
    perPassengerCost: farePerPerson,
  })

  // The prices per traveller add up to the total, to the cent.
  const sumOf = ({ passengerPricingSegments }: typeof checked) =>
    roundToCents(
      getFlightPassengerPricingSummary(request, passengerPricingSegments).reduce((sum, { price }) => sum + price, 0),
    )
  expect(sumOf(checked)).toBe(checked.pricingInfo.totalFare)

  for (const { brand, pricingInfo } of checked.additionalFares) {
    const inBrand = await store
      .dispatch(revalidateFlights.initiate({ ...itinerary, selectedBrandCode: brand.code }))
      .unwrap()
    expect(inBrand).toMatchObject({ pricingInfo, additionalFares: [] })
    expect(sumOf(inBrand)).toBe(pricingInfo.totalFare)
  }
})

test.each([
  ['nyc', 'NYC', 'C'],
  ['heathrow', 'LHR', 'A'],
  ['cancun', 'CUN', 'A'],
])('"%s" finds the airport or city %s', async (text, code, location_type) => {
  const [first] = await store.dispatch(getAirports.initiate(text)).unwrap()
  expect(first).toMatchObject({ code, location_type })
})

const placeOf = async (text: string) => {
  const { Locations } = await store.dispatch(getCarsLocations.initiate(text)).unwrap()
  return Locations[0]?.Ids ?? []
}

test.each<[string, string, string, Partial<CarQuoteSearch>, object]>([
  ['comes back', 'lax', 'lax', {}, { Rate: { Fees: [] } }],
  ['is left in another city', 'lax', 'sfo', {}, { DropFee: { EstimatedInQCurrency: expect.any(Number) } }],
  ['has a young driver', 'ubud', 'ubud', { Age: 23 }, { Rate: { Fees: [{ Purpose: '13', IncludedInRate: false }] } }],
])(
  'a car that %s costs the same in the list, in its details and when it is asked for again',
  async (_, from, to, more, details) => {
    const times = { PickupDateTime: `${year}-04-02 10:00 AM`, DropoffDateTime: `${year}-04-05 12:00 PM` }
    const search = {
      ...times,
      PickupLocationIds: await placeOf(from),
      PickupLocationType: 'A',
      DropoffLocationIds: await placeOf(to),
      DropoffLocationType: 'A',
      ...more,
    }
    const found = await store.dispatch(searchCars.initiate(search)).unwrap()
    expect(found.Duration).toBe(4)
    expect(found.Vehicles.length).toBeGreaterThan(20)
    expect(found.Filter.Operators.length).toBeGreaterThan(7)

    const car = found.Vehicles[5]!
    const { QuoteId } = found
    const { PickupLocationId, DropoffLocationId, SIPP, Rates } = car
    for (const id of [PickupLocationId, DropoffLocationId]) {
      expect(found.Locations).toContainEqual(
        expect.objectContaining({ Id: id, CountryCode: expect.stringMatching(/^[A-Z]{2}$/) }),
      )
    }
    const quote = { QuoteId, PickupLocationId, DropoffLocationId, SIPP }
    const opened = await store.dispatch(getCarDetails.initiate(quote)).unwrap()
    expect(opened).toMatchObject(details)
    expect(opened.Rate).toMatchObject(
      Object.fromEntries(Rates.map(({ Type, Total }) => [Type === 'B' ? 'Basic' : 'Inclusive', Total])),
    )
    const terms = await store.dispatch(getCarDetailsAndTerms.initiate(quote)).unwrap()
    expect(terms).toMatchObject({
      quoteDetails: { Fees: opened.Fees },
      termsAndConditions: expect.stringContaining(car.Operator.Name),
    })

    const branch = (Id: string) => ({ Id, Type: 'A', DateTime: times.PickupDateTime })
    const again = await store
      .dispatch(
        refreshCars.initiate({
          ...times,
          ...more,
          SIPP,
          PickupLocation: branch(PickupLocationId),
          DropoffLocation: branch(DropoffLocationId),
        }),
      )
      .unwrap()
    expect(again.Vehicles).toContainEqual(car)
  },
)

const nashville = { Latitude: 36.1627, Longitude: -86.7816, CountryCode: 'US' }
const days = { startDate: `${year}-12-05`, endDate: `${year}-12-09`, currency: 'USD' } as const

test('activities are paged, filtered and sorted', async () => {
  const [destination] = await store.dispatch(getDestinationsV2.initiate(nashville)).unwrap()
  expect(destination).toMatchObject({ DestinationType: 'CITY', CountryName: 'United States' })
  const search = { destinationId: destination!.DestinationId, ...days }
  const find = (more = {}) => store.dispatch(getProducts.initiate({ ...search, ...more })).unwrap()

  const pages = await Promise.all([find(), find({ start: 51 }), find({ start: 101 })])
  const products = pages.flatMap(page => page.products)
  expect(new Set(products.map(({ productCode }) => productCode)).size).toBe(pages[0].totalCount)

  const { minPrice, maxPrice } = pages[0].filters.pricing
  const cheap = await find({
    sort: 'PRICE',
    order: 'DESCENDING',
    priceRange: { min: minPrice, max: 60 },
    interestsTags: [21911],
  })
  const prices = cheap.products.map(({ pricing }) => pricing.summary.fromPrice)
  expect(prices).toEqual(prices.toSorted((a, b) => b - a))
  expect(prices[0]).toBeLessThanOrEqual(60)
  expect(cheap.filters.pricing.maxPrice).toBeGreaterThan(60)
  expect((await find({ priceRange: { min: maxPrice, max: 50_000 } })).totalCount).toBeGreaterThan(0)
})

test('every kind of activity has details, prices and tickets that agree', async () => {
  const { products } = await store.dispatch(getProducts.initiate({ destinationId: 1003, ...days, count: 100 })).unwrap()
  const kinds = new Set<string>()
  let available = 0
  const some = products.filter((_, index) => index % 4 === 0)
  for (const { productCode, pricing } of some) {
    const detail = await store.dispatch(getProduct.initiate(productCode)).unwrap()
    const schedule = await store.dispatch(getAvailabilitySchedules.initiate(productCode)).unwrap()
    expect(schedule.summary.fromPrice).toBe(pricing.summary.fromPrice)
    const bands = detail.pricingInfo!.ageBands.map(({ ageBand }) => ageBand)
    kinds.add(bands.join())

    const paxMix = bands.map((ageBand: ActivityAgeBand) => ({ ageBand, numberOfTravelers: 1 }))
    const ticketsOn = (travelDate: string) =>
      store.dispatch(getProductAvailability.initiate({ productCode, travelDate, currency: 'USD', paxMix })).unwrap()
    const { bookableItems } = await ticketsOn(days.startDate)
    expect((await ticketsOn('2020-01-06')).bookableItems).toEqual([])
    available += Number(bookableItems.some(item => item.available))
    const prices = schedule.bookableItems[0]!.seasons[0]!.pricingRecords[0]!.pricingDetails
    const sum = prices.reduce((total, { price }) => total + price.original.recommendedRetailPrice, 0)
    expect(bookableItems[0]!.totalPrice.price.recommendedRetailPrice).toBeCloseTo(sum, 2)
    const codes = detail.productOptions?.map(({ productOptionCode }) => productOptionCode)
    expect([...new Set(bookableItems.map(item => item.productOptionCode))]).toEqual(codes ?? [undefined])
  }
  expect(kinds.size).toBe(4)
  expect(available).toBeGreaterThan(some.length / 2)
})

test('every planned offer of a sample trip can be booked', async () => {
  const plan = await store.dispatch(tripsApi.endpoints.getTripPlanner.initiate(sampleTrips.tulum)).unwrap()
  const checks = plan.map(async ({ EntityType, EntityInfo }) => {
    if (EntityType === 'flight') {
      const { searchRequest, pricingInfo } = EntityInfo
      expect(await store.dispatch(revalidateFlights.initiate(searchRequest)).unwrap()).toMatchObject({
        pricingInfo,
      })
    }
    if (EntityType === 'activity') {
      const { productCode, title } = EntityInfo
      expect(await store.dispatch(getProduct.initiate(productCode)).unwrap()).toMatchObject({
        productCode,
        title,
      })
    }
    if (EntityType === 'car') {
      const { QuoteId, PickupLocationId, DropoffLocationId, SIPP, Rates } = EntityInfo
      const quote = { QuoteId, PickupLocationId, DropoffLocationId, SIPP }
      expect(await store.dispatch(getCarDetails.initiate(quote)).unwrap()).toMatchObject({
        Rate: { Basic: Rates[0]?.Total },
      })
    }
    return EntityType
  })
  expect(new Set(await Promise.all(checks))).toEqual(new Set(['flight', 'stays', 'activity', 'car']))
})

const passed = {
  tripType: 'OneWay',
  preferLevel: '',
  onlyDirectFlight: false,
  passengersInfo: oneAdult,
} as const
const noCar = { QuoteId: 'Q1', PickupLocationId: 'A-LAX-1', DropoffLocationId: 'A-LAX-1', SIPP: 'ECAR' }

test.each([
  [
    'a day that has passed',
    () =>
      store.dispatch(
        searchFlights.initiate({
          ...passed,
          legs: [{ ...leg('LAX', 'JFK', '01-01'), departureDatetime: '2020-01-01T00:00:00' }],
        }),
      ),
    400,
  ],
  [
    'a flight to the same airport',
    () => store.dispatch(searchFlights.initiate({ ...passed, legs: [leg('LAX', 'LAX', '01-01')] })),
    404,
  ],
  [
    'a flight from a place that nobody knows',
    () => store.dispatch(searchFlights.initiate({ ...passed, legs: [leg('constructor', 'LAX', '01-01')] })),
    404,
  ],
  ['a quote that nobody made', () => store.dispatch(getCarDetails.initiate(noCar)), 404],
  ['an activity that is gone', () => store.dispatch(getProduct.initiate('1003P999')), 404],
])('%s is refused with a message', async (_, ask, status) => {
  expect(await ask()).toMatchObject({
    error: { status, data: { message: expect.stringMatching(/\w+ \w+/) } },
  })
})

test('the open sea has no activities', async () => {
  expect(
    await store.dispatch(getDestinationsV2.initiate({ Latitude: 0, Longitude: -30, CountryCode: '' })).unwrap(),
  ).toEqual([])
})
