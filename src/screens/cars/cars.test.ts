import type { CarBookingRequest } from '@/services/records/bookings'
import type { CarEquipment, CarFeeRule, CarVehicle } from '@/services/records/cars'

import { toSavedCar, withQuote } from './carOffers'
import { billingOf, bookingUpdateOf, changeBilling, driverOf, isValidDriver, readCount } from './checkout/driver'
import {
  chosenEquipment,
  countsOf,
  descriptionOf,
  frequencyOf,
  isSameChoice,
  offeredEquipment,
} from './details/equipment'
import { getYoungDriverSurcharge, ruleSections } from './details/rentalRules'
import { rentalCosts } from './rentalCosts'
import { rentalTime } from './rentalTimes'
import { visibleCars } from './results/carResults'

const car = (fields: object) => ({ Rates: [], ...fields }) as unknown as CarVehicle
const noTags = { carClassTags: [], carOperatorTags: [], transmissionTags: [], electricCarsTags: [] }

test('filters combine, and cars of equal price keep the order of the service', () => {
  const cars = [
    car({ Id: 'a', Class: 'SUV', Operator: { Name: 'Rivo' }, Rates: [{ Type: 'B', Total: 200 }] }),
    car({
      Id: 'b',
      Class: 'Economy',
      Operator: { Name: 'Rivo' },
      Rates: [
        { Type: 'B', Total: 0 },
        { Type: 'I', Total: 120 },
      ],
    }),
    car({ Id: 'c', Class: 'Economy', Rates: [{ Type: 'I', Total: 120 }] }),
    car({ Id: 'd', Class: 'Van', Rates: undefined }),
  ]
  const shown = (filter: object, by = '') =>
    visibleCars(cars, { filter: { ...noTags, ...filter }, sort: { by, dir: by && 'ASC' } })
      .map(({ Id }) => Id)
      .join('')
  expect([
    shown({}),
    shown({}, 'PRICE'),
    shown({ carClassTags: ['SUV', 'Economy'] }),
    shown({ carClassTags: ['Economy'], carOperatorTags: ['Rivo'] }),
    shown({ electricCarsTags: ['Electric'] }),
  ]).toEqual(['abcd', 'dbca', 'abc', 'b', ''])
})

test('a saved car keeps the quote that it was saved with', () => {
  const other = { QuoteId: 'new', Duration: 9, Currency: 'EUR', Locations: [] }
  const saved = toSavedCar(withQuote(car({ Id: 'a' }), { QuoteId: 'old', Duration: 3, Currency: 'USD' }), {
    searchCar: {},
  })
  expect(saved.searchRequest.QuoteId).toBe('old')
  expect(withQuote(saved, other)).toMatchObject({ QuoteId: 'old', Duration: 3, Currency: 'USD' })
})

test('counter fees are not part of the charged total', () => {
  const fee = { Purpose: '13', Amount: 20, Currency: 'USD', RequiredInd: true, IncludedInRate: false, Description: '' }
  const rental = {
    Duration: 3,
    TaxPercent: 10,
    Rate: { Basic: 300, Fees: [fee, { ...fee, IncludedInRate: true }, { ...fee, Purpose: '7' }] },
    DropFee: { IncludedInRate: false, EstimatedInQCurrency: 150 },
  }
  expect(rentalCosts(rental, 'B')).toMatchObject({
    Total: 300,
    Tax: 30,
    TotalWithoutTax: 270,
    perDay: 90,
    oneWayFee: 150,
    youngDriverFees: [fee],
    hasLocalFees: true,
  })
  expect(rentalCosts({ ...rental, DropFee: { IncludedInRate: true, EstimatedInQCurrency: 150 } }, 'I')).toMatchObject({
    Total: 0,
    oneWayFee: 0,
  })
  expect(rentalCosts({}, '')).toMatchObject({ Total: 0, days: 1, hasLocalFees: false })
})

test('rental times keep the local time of the branch', () => {
  const read = (text?: string) => rentalTime(text, 'MMM do yyyy', ', ')
  // The second one falls into the daylight-saving gap of the United States.
  expect(
    ['2024-06-19 10:00 AM', '2027-03-14 02:30 AM', '2024-06-19', '19.6.2024 10:00 AM', undefined].map(read),
  ).toEqual(['Jun 19th 2024, 10:00 AM', 'Mar 14th 2027, 02:30 AM', '', '', ''])
})

test('an extra takes its price from its first fee when it has none of its own', () => {
  const equipments = [
    {
      Code: '9',
      Descr: 'SEAT',
      Amount: '12.50',
      Currency: 'USD',
      Frequency: 'PERDAY',
      TaxInclusive: 'Y',
      PaidLocally: 'Y',
      Restrictions: [{ Text: 'On request' }],
      AdditionalFees: [],
    },
    {
      Code: '7',
      Descr: 'PASS',
      AdditionalFees: [{ Amount: 10, Currency: 'EUR', Frequency: 'PERRENTAL' }],
      Restrictions: [],
    },
    { Code: '5', Descr: 'CHAINS', Amount: 'On request', AdditionalFees: [{ Amount: 3 }], Restrictions: [] },
    { Code: '', Descr: 'NOTHING', AdditionalFees: [], Restrictions: [] },
  ] as CarEquipment[]
  const offered = offeredEquipment(equipments)
  expect(offered.map(descriptionOf)).toEqual([
    'USD 12.50, Per day, VAT included, paid locally. On request.',
    'EUR 10, Per rental.',
    'On request.',
  ])
  const chosen = chosenEquipment({ 5: 1, 7: 2, 9: 0 }, offered)
  expect(chosen).toEqual([
    { Name: 'CHAINS', Qty: 1, Amount: 0, Total: 0, Currency: '' },
    { Name: 'PASS', Qty: 2, Amount: 10, Total: 20, Currency: 'EUR' },
  ])
  expect(countsOf(chosen, offered)).toEqual({ 5: 1, 7: 2 })
  expect(frequencyOf(chosen[1]!, equipments)).toBe('Per rental')
  expect([isSameChoice({ 7: 2 }, { 7: 2, 9: 0 }), isSameChoice({ 7: 1, 9: 1 }, { 7: 2 })]).toEqual([true, false])
})

test('rental rules without a text fall back to the default', () => {
  const fee = { Amount: 25, Currency: 'USD', Frequency: 'PERDAY', TaxInclusive: 'Y', PaidLocally: 'Y' }
  const young = (Restrictions: object[], AdditionalFees: object[] = [fee]) =>
    ({ Code: '199', Restrictions, AdditionalFees }) as CarFeeRule
  expect(
    getYoungDriverSurcharge([young([{ Type: 'Age', Min: 21, Max: 24 }]), young([], [{ ...fee, Amount: 0 }])]),
  ).toBe('Drivers age 21 - 24 are required to pay USD 25, per day, VAT included, paid locally')
  expect(getYoungDriverSurcharge([young([])])).toMatch(/^Drivers are required to pay/)

  const textOf = (Fees: CarFeeRule[], heading: string) =>
    ruleSections(undefined, { Fees }).find(section => section.heading === heading)?.text
  const driver: CarFeeRule = {
    ...young([], []),
    Code: '247',
    Amount: 10,
    Currency: 'USD',
    Frequency: 'PERDAY',
    PaidLocally: 'Y',
  }
  expect([
    textOf([], 'Minimum age'),
    textOf([], 'Additional Driver Fee'),
    textOf([driver], 'Additional Driver Fee'),
    textOf([{ ...driver, Restrictions: [{ Text: 'On request' }] }], 'Additional Driver Fee'),
  ]).toEqual(['0', 'Included in rates', 'USD 10, Per day, paid locally', 'On request'])
})

const profile = { firstName: 'Mary Ann', lastName: 'Miller', email: 'mary@example.com', phoneNumber: '+14155550101' }
const request = {
  carBookingRequest: { QuoteId: 'q' },
  carSearchRequest: { searchCar: {} },
  TripExploreId: 't',
} as CarBookingRequest
const userDetails = driverOf(request, profile)
const billingDetails = {
  ...billingOf(request),
  Country: 'US',
  Province: 'CA',
  Address1: '1 Main St',
  City: 'Reno',
  ZipCode: '89501',
}

test('a driver is 25 to 69 years old and has an address that suits its country', () => {
  const isValid = (user: object, billing = billingDetails) =>
    isValidDriver({ userDetails: { ...userDetails, ...user }, billingDetails: billing, Passengers: 5 })
  expect([24, 25, 69, 70, undefined].map(Age => isValid({ Age }))).toEqual([false, true, true, false, false])
  expect([1, 5, 6, undefined].map(Passengers => isValid({ Passengers }))).toEqual([true, true, false, false])
  expect([isValid({ GivenName: ' ' }), isValid({ Phone: '' })]).toEqual([false, false])
  const moves = ['CA', 'DE'].map(Country => changeBilling(billingDetails, { Country }))
  expect(moves.map(({ Province }) => Province)).toEqual(['', ''])
  expect(moves.map(billing => isValid({}, billing))).toEqual([false, true])
  expect(['30.9', ' 7 ', '0', '-2', 'x', ''].map(readCount)).toEqual([
    30,
    7,
    undefined,
    undefined,
    undefined,
    undefined,
  ])
})

test('the update adds the driver and leaves the rest of the booking unchanged', () => {
  const { BookingRequest, BookingTravelers } = bookingUpdateOf(request, { userDetails, billingDetails })
  expect(BookingRequest).toMatchObject({
    TripExploreId: 't',
    carBookingRequest: { QuoteId: 'q', Driver: { FirstName: 'Mary', State: 'CA', OriginCountry: 'US' } },
  })
  expect(BookingRequest).not.toHaveProperty('carBookingRequest.Flight')
  expect(BookingTravelers).toMatchObject([
    { GivenName: 'Mary', IsPrimary: true, AdditionalInfo: { Age: 30, Passengers: 1 } },
  ])
})

test('a reopened booking keeps its driver, address and flight', () => {
  const forms = { userDetails: { ...userDetails, GivenName: 'Ben', FlightNumber: 'UA 864' }, billingDetails }
  const booked = bookingUpdateOf(request, forms).BookingRequest as CarBookingRequest
  expect({ userDetails: driverOf(booked, profile), billingDetails: billingOf(booked) }).toEqual(forms)
})

test('a later update removes a cleared flight number', () => {
  const flightAfter = (FlightNumber: string, before: CarBookingRequest) =>
    bookingUpdateOf(before, { userDetails: { ...userDetails, FlightNumber }, billingDetails })
      .BookingRequest as CarBookingRequest
  const booked = flightAfter('UA 864', request)
  expect(booked.carBookingRequest.Flight).toEqual({ Airline: 'st', Flightnum: 'UA 864' })
  expect(flightAfter('', booked).carBookingRequest.Flight).toBeUndefined()
})
