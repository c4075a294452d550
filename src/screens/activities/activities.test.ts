import type {
  ActivityBookableItem,
  ActivityDestination,
  ActivityLogistics,
  ActivityProduct,
  ActivityProductDetail,
  ActivityQuestionAnswer,
} from '@/services/records/activities'
import type { ActivityEntity } from '@/services/records/trips'
import { activitiesSlice } from '@/services/store/activitiesSlice'
import { daysAfter, today } from '@/ui/calendar/dayRange'

import { activityEnvelope } from './booking/activityEnvelope'
import { answersToSend, formOf, modeChange, openQuestionOf, questionsOf } from './booking/askedQuestions'
import { dayAndTimeOf, meetingPlaceOf, readAnswer } from './booking/bookedActivity'
import { bandPricesOf, countersOf, isFull, leastPartyOf, totalPrice } from './booking/party'
import { MEET, pickupChoicesOf } from './booking/pickup'
import { earliestStart, isFreeCancellation, optionGroupsOf, startTimesOf } from './booking/tickets'
import { savedActivity } from './details/savedActivity'
import { durationText } from './durationText'
import { chooseDestination, isFilterApplied, narrowed, searchBody } from './search/activitySearch'

const minutes = (fixedDurationInMinutes: number) => ({ fixedDurationInMinutes })
const range = (variableDurationFromMinutes: number, variableDurationToMinutes: number) => ({
  variableDurationFromMinutes,
  variableDurationToMinutes,
})

test.each([
  [minutes(60), '1 hour', '1 hour'],
  [minutes(90), '1.5 hours', '1.5 hours'],
  [minutes(100), '1.6 hours', '1.6 hours'],
  [minutes(61), '1.0 hours', '1.0 hour'],
  [minutes(6), '0.1 hour', '0.1 hour'],
  [minutes(5), '0.08 hours', '0.08 hours'],
  [range(60, 120), '1 - 2 hours', '1 - 2 hours'],
  [range(30, 60), '0.5 - 1 hour', '0.5 - 1 hour'],
  [range(120, 120), '2 hours', '2 hours'],
  [range(90, 95), '1.5 - 1.5 hours', '1.5 hours'],
  [{ ...minutes(0), variableDurationFromMinutes: 30, unstructuredDuration: 'Flexible' }, 'Flexible', 'Flexible'],
  [undefined, '', ''],
])('formats the duration %j for the card and the details screen', (duration, onCard, onPage) => {
  expect(durationText(duration)).toBe(onCard)
  expect(durationText(duration, true)).toBe(onPage)
})

const place = (DestinationType: string, DistanceInMeters: number, DestinationId = DistanceInMeters) =>
  ({ DestinationType, DistanceInMeters, DestinationId }) as ActivityDestination

test.each([
  [[], undefined],
  [[place('TOWN', 5), place('TOWN', 1)], 5],
  [[place('CITY', 9), place('REGION', 4), place('TOWN', 1)], 4],
  [[place('CITY', 3, 1), place('CITY', 3, 2)], 1],
  [[place('REGION', 9), { ...place('CITY', 0, 1), DistanceInMeters: undefined }, place('CITY', 4)], 1],
])('prefers the nearest city, country or region', (found, id) => {
  expect(chooseDestination(found)?.DestinationId).toBe(id)
})

const noFilters = { pricing: [] as number[], interests: [], duration: [] as number[], freeCancellation: null }
const search = (filters: Partial<typeof noFilters>, sortId = 0, facet = { minPrice: 12.5, maxPrice: 523.45 }) =>
  searchBody({ destination: { DestinationId: 7 }, date: {}, filters: { ...noFilters, ...filters }, sortId, facet })

test('sends only chosen filters, and no upper limit at the highest price', () => {
  expect(search({}, 1)).toEqual({ destinationId: 7, startDate: '', endDate: '', currency: 'USD' })
  expect(search({ duration: [2, 4] }, 3)).toMatchObject({
    duration: [4, 'moreThan24'],
    sort: 'PRICE',
    order: 'DESCENDING',
  })
  expect(search({ pricing: [40, 300] }).priceRange).toEqual({ min: 40, max: 300 })
  expect(search({ pricing: [40, 523] }).priceRange).toEqual({ min: 40, max: 50_000 })
})

const product = (price: number, length = {}) =>
  ({
    productCode: String(price),
    pricing: { summary: { fromPrice: price } },
    duration: length,
  }) as ActivityProduct
const facet = { minPrice: 12.5, maxPrice: 523.45 }
const prices = (products: ActivityProduct[]) => products.map(({ pricing }) => pricing.summary.fromPrice)

test('keeps the highest price when the range ends at its whole dollars', () => {
  const found = [product(12.5), product(300), product(523.45)]
  const all = { ...noFilters, pricing: [12, 523] }
  expect(prices(narrowed(found, all, facet))).toEqual([12.5, 300, 523.45])
  expect(isFilterApplied(all, facet)).toBe(false)
  const below = { ...noFilters, pricing: [12, 521] }
  for (const known of [facet, { minPrice: 0, maxPrice: 0 }, undefined])
    expect(prices(narrowed(found, below, known))).toEqual([12.5, 300])
})

test.each([
  [60, [1, 2]],
  [1440, [3, 4]],
  [2000, [4]],
])('an activity of %i minutes passes the duration filters %j', (length, ids) => {
  const fits = [1, 2, 3, 4].filter(
    id => narrowed([product(1, minutes(length))], { ...noFilters, duration: [id] }).length,
  )
  expect(fits).toEqual(ids)
})

const detail = (ageBand: string, recommendedRetailPrice: number) => ({
  ageBand,
  price: { original: { recommendedRetailPrice } },
})
type Schedule = Parameters<typeof bandPricesOf>[0]
const schedule = (fromPrice: number, records: object[][], rate?: number) =>
  ({
    summary: { fromPrice },
    exchangeRates: rate && { rates: [{ rate }] },
    bookableItems: [{ seasons: [{ pricingRecords: records.map(pricingDetails => ({ pricingDetails })) }] }],
  }) as Schedule

test.each<[string, Schedule, object]>([
  [
    'the last record at the from price',
    schedule(9, [[detail('ADULT', 9), detail('CHILD', 1)], [detail('ADULT', 9)]]),
    { ADULT: 9 },
  ],
  [
    'else the first of the cheapest',
    schedule(1, [[detail('ADULT', 8), detail('CHILD', 2)], [detail('ADULT', 8)]]),
    { ADULT: 8, CHILD: 2 },
  ],
  ['in dollars', schedule(19.99, [[detail('TRAVELER', 19.99)]], 0.75), { TRAVELER: 14.99 }],
  ['nothing without an adult price', schedule(1, [[detail('CHILD', 1)]]), {}],
])('takes band prices from %s', (_, given, expected) => {
  expect(bandPricesOf(given)).toEqual(expected)
})

test('limits the number of travellers and totals their prices', () => {
  expect(totalPrice({ adults: 2, children: 1 }, { ADULT: 45.5, CHILD: 30 })).toBe(121)
  expect(totalPrice({ children: 1 }, { TRAVELER: 20, CHILD: 0 })).toBe(20)
  expect(isFull({ adults: 3, children: 1 }, { maxTravelersPerBooking: 4 })).toBe(true)
  expect(isFull({ adults: 30 }, { maxTravelersPerBooking: 0 })).toBe(false)
  expect(countersOf({ TRAVELER: 20 }).map(({ title }) => title)).toEqual(['Travelers'])
  expect(countersOf({ TRAVELER: 20, CHILD: 9 }).map(({ title, price }) => `${title} ${price}`)).toEqual([
    'Adults From $20',
    'Children From $9',
    'Youths From $20',
    'Infants From $20',
    'Seniors From $20',
  ])
  const bands = [{ ageBand: 'ADULT', minTravelersPerBooking: 2 } as const, { ageBand: 'CHILD' } as const]
  expect(leastPartyOf({ ADULT: 20, CHILD: 9 }, bands)).toEqual({ adults: 2 })
  const [ageless] = countersOf({ CHILD: 9 }, [{ ageBand: 'CHILD' }])
  expect(ageless?.ages).toBe('6 - 18 years old')
})

const ticket = (productOptionCode: string, startTime?: string, available = true) =>
  ({
    productOptionCode,
    startTime,
    available,
    totalPrice: { price: { recommendedRetailPrice: 1 } },
  }) as ActivityBookableItem

test('groups available tickets by option', () => {
  const items = [ticket('A', '14:00'), ticket('B'), ticket('A', '09:30'), ticket('C', '08:00', false)]
  const groups = optionGroupsOf(items, { productOptions: [] })
  expect(groups.map(({ bookableItems }) => bookableItems.length)).toEqual([2, 1])
  expect(earliestStart(groups)).toBe('09:30')
  expect(startTimesOf(groups[0]!).map(({ name }) => name)).toEqual(['9:30 AM', '2:00 PM'])
  const single = optionGroupsOf(items, { supplier: { name: 'Us' } })
  expect(single.map(({ title }) => title)).toEqual(['Us', 'Us', 'Us'])
})

test.each([
  ['STANDARD', 0, 2, true],
  ['STANDARD', 0, 1, false],
  ['CUSTOM', 1, 2, true],
  ['CUSTOM', 0, 2, false],
  ['CUSTOM', 4, 5, true],
  ['CUSTOM', 4, 4, false],
  ['ALL_SALES_FINAL', 1, 2, false],
] as const)('a %s policy of %i days, %i days before the activity', (type, dayRangeMin, left, isFree) => {
  const policy = { type, refundEligibility: [{ percentageRefundable: 100, dayRangeMin }] }
  expect(isFreeCancellation(policy, daysAfter(today(), left))).toBe(isFree)
})

const point = (pickupType: string, reference: string, name = reference) => ({
  pickupType,
  location: {
    reference,
    name,
    provider: 'TRIPADVISOR',
    address: { street: 'Main St', state: 'Lazio' },
    center: { latitude: 1, longitude: 2 },
  },
})
const logistics = {
  start: [{ description: 'At the fountain', location: point('', 'START').location }, point('', 'SQUARE', '')],
  end: [],
  travelerPickup: {
    allowCustomTravelerPickup: true,
    locations: [
      point('AIRPORT', 'FCO'),
      point('HOTEL', 'H1'),
      point('OTHER', MEET),
      point('OTHER', 'CONTACT_SUPPLIER_LATER'),
    ],
  },
} as unknown as ActivityLogistics

const transferIds = [
  'TRANSFER_ARRIVAL_MODE',
  'TRANSFER_AIR_ARRIVAL_AIRLINE',
  'TRANSFER_PORT_CRUISE_SHIP',
  'TRANSFER_DEPARTURE_MODE',
  'TRANSFER_PORT_DEPARTURE_TIME',
]
const answers = (given: Record<string, string>): ActivityQuestionAnswer[] =>
  Object.entries(given).map(([question, answer]) => ({ question, answer }))
const ask = (ids: string[], given: Record<string, string> = {}, pickupIncluded = true) => ({
  questions: questionsOf(ids).perBooking,
  answers: answers(given),
  logistics,
  pickupIncluded,
})
const air = { TRANSFER_ARRIVAL_MODE: 'AIR', TRANSFER_AIR_ARRIVAL_AIRLINE: 'AZ' }
const shipName = 'TRANSFER_PORT_CRUISE_SHIP'
const ship = { TRANSFER_DEPARTURE_MODE: 'SEA', TRANSFER_PORT_DEPARTURE_TIME: '10:00' }

test.each([
  ['nothing is asked', ask([]), undefined],
  ['no mode is chosen', ask(transferIds), 'TRANSFER_ARRIVAL_MODE'],
  ['the ticket has no pick-up', ask(transferIds, {}, false), undefined],
  ['arrival by air and departure by ship lack the ship', ask(transferIds, { ...air, ...ship }), shipName],
  ['the ship is named', ask(transferIds, { ...air, ...ship, [shipName]: 'Aurora' }), undefined],
  ['another question is unanswered', ask(['DISEMBARKATION_TIME']), 'DISEMBARKATION_TIME'],
  ['no place can be chosen', { ...ask(['PICKUP_POINT']), logistics: undefined }, undefined],
])('finds the unanswered question when %s', (_, asked, open) => {
  expect(openQuestionOf(asked)?.id).toBe(open)
})

test('asks transfer questions first, and for the ship once', () => {
  const ids = ['DISEMBARKATION_TIME', 'AGEBAND', 'NEW_QUESTION', ...transferIds]
  expect(
    questionsOf(ids)
      .perBooking.map(({ id }) => id)
      .at(-1),
  ).toBe('DISEMBARKATION_TIME')
  const both = { TRANSFER_ARRIVAL_MODE: 'SEA', TRANSFER_DEPARTURE_MODE: 'SEA' }
  const shown = formOf(ask(transferIds, both)).transfers.map(transfer => transfer.shown.map(({ id }) => id))
  expect(shown).toEqual([['TRANSFER_PORT_CRUISE_SHIP'], ['TRANSFER_PORT_DEPARTURE_TIME']])
})

test('clears the answers of the previous mode, except those that the other direction needs', () => {
  const given = { TRANSFER_ARRIVAL_MODE: 'SEA', ...ship, TRANSFER_PORT_CRUISE_SHIP: 'Aurora' }
  const [arrival] = formOf(ask([...transferIds, 'PICKUP_POINT'], given)).transfers
  const change = modeChange(arrival!, 'OTHER', answers(given))
  expect(change.map(({ question }) => question)).not.toContain('TRANSFER_PORT_CRUISE_SHIP')
  expect(change.at(-1)).toMatchObject({ question: 'PICKUP_POINT', answer: 'CONTACT_SUPPLIER_LATER' })
})

test('sends no answers left over from another ticket', () => {
  const given = { ...air, DISEMBARKATION_TIME: '09:00', TRANSFER_AIR_ARRIVAL_FLIGHT_NO: '' }
  const ids = [...transferIds, 'DISEMBARKATION_TIME']
  expect(answersToSend(ask(ids, given)).length).toBe(3)
  expect(answersToSend(ask(ids, given, false))).toEqual(answers({ DISEMBARKATION_TIME: '09:00' }))
})

test.each([
  [[], 'At the fountain'],
  [[{ question: 'TRANSFER_ARRIVAL_MODE', answer: 'RAIL' }], undefined],
  [[{ question: 'TRANSFER_DEPARTURE_MODE', answer: 'AIR' }], undefined],
  [[{ question: 'PICKUP_POINT', answer: 'CONTACT_SUPPLIER_LATER' }], undefined],
  [[{ question: 'PICKUP_POINT', answer: 'Via Appia 3', unit: 'FREETEXT' }], 'Via Appia 3'],
  [[{ question: 'PICKUP_POINT', answer: 'H1', unit: 'LOCATION_REFERENCE' }], 'Main St, , Lazio, , '],
  [[{ question: 'PICKUP_POINT', answer: 'GONE', unit: 'LOCATION_REFERENCE' }], undefined],
])('resolves the meeting place of %j', (given, address) => {
  expect(meetingPlaceOf(given, logistics)?.fullAddress).toBe(address)
})

test('offers meeting points without a name by their address', () => {
  const [question] = questionsOf(['PICKUP_POINT']).perBooking
  const meeting = pickupChoicesOf(question!, logistics, undefined).find(({ value }) => value === MEET)
  expect(meeting?.points).toEqual([
    { label: 'START, Main St', value: 'START' },
    { label: 'Main St', value: 'SQUARE' },
  ])
})

const atSquare = { answer: MEET, unit: 'LOCATION_REFERENCE', additionalInfo: { reference: 'SQUARE' } }

test.each([
  [{ question: 'TRANSFER_ARRIVAL_TIME', answer: '00:30' }, 'Arrival time', '12:30 AM'],
  [{ question: 'TRANSFER_ARRIVAL_TIME', answer: '09:05:00' }, 'Arrival time', '09:05:00'],
  [{ question: 'TRANSFER_ARRIVAL_MODE', answer: 'OTHER' }, 'Arrival mode', 'I will decide later'],
  [{ question: 'PICKUP_POINT', answer: 'H1', unit: 'LOCATION_REFERENCE' }, 'Pickup address', 'H1, Main St'],
  [{ question: 'PICKUP_POINT', ...atSquare }, 'Pickup address', 'Main St'],
  [{ question: 'SHOE_SIZE', answer: '42' }, 'Unknown Question', '42'],
])('shows the answer %j', (given, label, text) => {
  expect(readAnswer(given, logistics)).toMatchObject({ label, text })
})

test('formats the date and start time of a ticket', () => {
  const selectedProductOption = ticket('A', '09:30')
  expect(dayAndTimeOf({ selectedActivityDate: '2024-06-01', selectedProductOption })).toBe('Sat, Jun 1 2024 at 9:30 AM')
  expect(dayAndTimeOf({ selectedProductOption })).toBe('')
})

test('books a saved activity without the destination of another search', () => {
  const { BookingRequest } = activityEnvelope({
    activity: { productCode: 'A' } as ActivityProductDetail,
    ticket: ticket('A'),
    guides: [],
    LanguageCode: '',
    asked: ask([]),
    state: { ...activitiesSlice.getInitialState(), selectedDestination: place('CITY', 0, 7) },
    planned: product(1) as ActivityEntity,
  })
  expect(BookingRequest).toHaveProperty('destination', undefined)
})

test('saves a found activity with its search, and keeps the search of a saved one', () => {
  const own = { DestinationId: 3, startDate: '2027-01-01', endDate: '2027-01-02', currency: 'USD' as const }
  const last = { from: '2027-05-05', to: '2027-05-06' }
  const saved = { ...product(1), searchRequest: own }
  expect(savedActivity(saved, undefined, last).searchRequest).toEqual(own)
  expect(savedActivity(product(1), place('CITY', 0, 7), last).searchRequest).toEqual({
    DestinationId: 7,
    startDate: last.from,
    endDate: last.to,
    currency: 'USD',
  })
})
