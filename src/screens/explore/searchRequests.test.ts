import { execFileSync } from 'node:child_process'
import { join } from 'node:path'

import type { CarLocationOption, CarSearchForm, CarSearchRequest } from '@/services/records/cars'
import type { AirportOption } from '@/services/records/flights'
import type { HotelSearchRequest } from '@/services/records/hotels'
import type { PickedPlace } from '@/services/records/places'
import type { RootState } from '@/services/store/store'

import { carQuoteSearch, filledCarForm, isCarFormComplete, readAge } from './carForm'
import { flightSearchRequest, isFlightFormComplete } from './flightRequest'
import { openedStayRequest, type SearchParams } from './stayRequest'

// The time zone is fixed at the start of a process.
test.each([
  ['Pacific/Auckland', '2027-01-06', '2027-01-07'],
  ['America/Los_Angeles', '2027-01-07', '2027-01-08'],
  ['Europe/London', '2027-01-07', '2027-01-07'],
])('the day on the screen is the day that is sent in %s', (TZ, morning, evening) => {
  const options = { env: { ...process.env, TZ }, encoding: 'utf8' } as const
  const output = execFileSync(process.execPath, ['--import', 'tsx', join(__dirname, 'searchDays.table.ts')], options)
  type Table = { rows: { shown: string; sent: string[] }[]; morning: string; evening: string; eve: string }
  const table = JSON.parse(output) as Table
  expect(table.rows.map(({ sent }) => sent)).toEqual(table.rows.map(({ shown }) => [shown, shown, shown]))
  // Proposed dates are UTC dates.
  expect([table.morning, table.evening]).toEqual([morning, evening])
  expect(table.eve).toBe('2027-01-06')
})

const now = new Date('2027-01-05T12:00:00Z')
const rome: PickedPlace = {
  formatted_address: 'Rome, Italy',
  geometry: { location: { lat: 41.9, lng: 12.5 } },
  address_components: [{ long_name: 'Italy', short_name: 'IT', types: ['country'] }],
  types: ['locality'],
}
const hotel: PickedPlace = { ...rome, name: 'Hotel Roma', types: ['lodging'] }
const inRome = { CountryCode: 'IT', locationPoint: { Lat: 41.9, Lng: 12.5 } }
const dates = { CheckInDate: '2027-02-01', CheckOutDate: '2027-02-03' }
const usual = { CheckInDate: '2027-01-07', CheckOutDate: '2027-01-08' }
const family = [{ AdultsCount: 2, KidsAges: [4] }]
const trip = { startDate: '2027-03-01', endDate: '2027-03-04' }
const tripDates = { CheckInDate: '2027-03-01', CheckOutDate: '2027-03-04' }
const car = { pickUp: 'LAX' } as CarSearchForm

test.each<[what: string, params: SearchParams, origin: object, expected: HotelSearchRequest]>([
  ['without anything', {}, {}, { ...usual, Rooms: [{ AdultsCount: 1 }], page: 0 }],
  [
    'with a search',
    { searchRequest: { ...dates, ...inRome, Rooms: family, page: 3 } },
    {},
    { ...dates, ...inRome, Rooms: family, page: 0 },
  ],
  ['with a hotel', { location: hotel }, {}, { ...usual, ...inRome, Name: 'Hotel Roma' }],
  ['with today', { searchRequest: { ...dates, CheckInDate: '2027-01-05' } }, {}, usual],
  [
    'from a trip',
    { searchRequest: { Rooms: family }, themeId: 4 },
    { trip },
    { ...tripDates, Rooms: family, themeId: 4 },
  ],
  ['from a trip that has begun', {}, { trip: { ...trip, startDate: '2027-01-01' } }, usual],
  ['with the search of a trip', { searchRequest: dates }, { trip }, dates],
  [
    'from filtered results',
    { searchRequest: { ...dates, filter: {}, Budget: 'LUXURY' } },
    { place: rome },
    { ...usual, ...inRome, Budget: 'LUXURY' },
  ],
  [
    'again from filtered results',
    { searchRequest: { ...usual, filter: {}, Rooms: family } },
    { current: dates },
    { ...dates, Rooms: family },
  ],
  ['from the cars', { searchRequest: car }, {}, usual],
])('a search for stays opened %s starts well', (_what, params, origin, expected) => {
  const { request } = openedStayRequest(params, { now, ...origin })
  expect(request).toMatchObject(expected)
  expect(Object.keys(request)).not.toContain('pickUp')
})

const airport = (code: string) => ({ code, location_type: 'A' }) as AirportOption
const leg = (from: string, to: string, day?: string) => ({ from: airport(from), to: airport(to), date: { from: day } })
const flights = (changes: object) =>
  ({
    tripType: 'MultiCity',
    multiCity: [leg('LAX', 'JFK', '2027-02-01'), leg('JFK', 'MIA', '2027-02-03')],
    passengerInfo: { adults: 2, children: [], infants: [], isInSeat: false, cabinClass: 2 },
    ...changes,
  }) as unknown as RootState['flights']
const travelers = (ages: object) => ({ passengerInfo: { adults: 1, children: [], infants: [], ...ages } })

test.each<[what: string, changes: object, isComplete: boolean]>([
  ['every flight dated', {}, true],
  ['one flight without a date', { multiCity: [leg('LAX', 'JFK', '2027-02-01'), leg('JFK', 'MIA')] }, false],
  ['no way back', { tripType: 'RoundTrip', roundTrip: leg('LAX', 'JFK', '2027-02-01') }, false],
  ['one way', { tripType: 'OneWay', oneWay: leg('LAX', 'JFK', '2027-02-01') }, true],
  ['no destination', { tripType: 'OneWay', oneWay: { ...leg('LAX', 'JFK', '2027-02-01'), to: undefined } }, false],
  ['a child without an age', travelers({ children: [{ age: null }] }), false],
  ['no class, as from a group plan', travelers({ cabinClass: undefined }), true],
  ['more infants than laps', travelers({ infants: [{ age: 0 }, { age: 1 }] }), true],
])('flights with %s: complete %s', (_what, changes, isComplete) => {
  expect(isFlightFormComplete(flights(changes))).toBe(isComplete)
})

test('a flight request lists infants before children, and sends the value of the cabin class', () => {
  const passengerInfo = {
    adults: 2,
    children: [{ age: 7 }],
    infants: [{ age: 0 }, { age: 1 }],
    isInSeat: true,
    cabinClass: 2,
  }
  expect(flightSearchRequest(flights({ passengerInfo }))).toMatchObject({
    cabinType: 'PremiumEconomy',
    passengersInfo: { adults: 2, children: [{ age: 0 }, { age: 1 }, { age: 7 }], infantSeatsRequired: true },
  })
})

const branch = { Value: 'Downtown', Ids: ['7'], Type: null } as CarLocationOption
const lax = { Value: 'LAX', Ids: ['1'], Type: 'A' } as CarLocationOption
const stored: CarSearchRequest = {
  searchCar: {},
  location1: lax,
  date: { from: '2027-02-01 00:00:00', to: '2027-02-03 00:00:00' },
  time: { startTime: '10:00 AM', endTime: '02:30 PM' },
}
const form = (changes: Partial<CarSearchForm> = {}) => ({
  ...filledCarForm('DifferentDropOff', { searchCar: {} }),
  ...changes,
})

test.each<
  [
    what: string,
    form: CarSearchForm,
    type: 'SameDropOff' | 'DifferentDropOff',
    isAgeInRange: boolean,
    isComplete: boolean,
  ]
>([
  ['what was searched before', form(), 'SameDropOff', true, true],
  ['no place to give it back', form(), 'DifferentDropOff', true, false],
  ['a driver of 18', form({ age: 18 }), 'SameDropOff', false, false],
  ['a driver of 19', form({ age: 19 }), 'SameDropOff', false, true],
])('cars with %s: %#', (_what, given, type, isAgeInRange, isComplete) => {
  expect(isCarFormComplete(given, type, stored, isAgeInRange)).toBe(isComplete)
})

test('a car comes back to where it is picked up, whose type no earlier search decides', () => {
  const picked = form({ pickUp: branch.Value, PickupLocationIds: branch.Ids, PickupLocationType: branch.Type })
  expect(carQuoteSearch(picked, 'SameDropOff', stored, true)).toEqual({
    PickupDateTime: '2027-02-01 10:00 AM',
    PickupLocationIds: ['7'],
    PickupLocationType: '',
    DropoffDateTime: '2027-02-03 02:30 PM',
    DropoffLocationIds: ['7'],
    DropoffLocationType: '',
  })
  expect(carQuoteSearch(form({ age: 22 }), 'SameDropOff', stored, false)).toMatchObject({
    Age: 22,
    PickupLocationType: 'A',
  })
})

test.each([
  ['15', 15],
  ['150', undefined],
  ['100', 100],
  ['0', ''],
  ['old', ''],
])('the driver’s age %s is read as %s', (text, age) => {
  expect(readAge(text)).toBe(age)
})
