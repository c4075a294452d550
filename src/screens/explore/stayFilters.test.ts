import type { HotelFacets } from '@/services/records/hotels'

import {
  choicesOf,
  clearedChoices,
  countChoices,
  filterOf,
  priceScaleOf,
  replaceTimeFormats,
  resultsLabel,
  type StayFilterChoices,
  typedUpperPrice,
  validatePriceInput,
} from './stayFilters'

const nights = 3
const facets = {
  priceRangeFilter: { minPrice: 100.01, maxPrice: 4384.04, values: [100.01, 300, 900, 2700, 4384.04] },
  propertyCategoryFilters: [{ category: 'Hotel', count: 1200 }],
  facilitiesFilter: [
    { facilityId: 7, facility: 'Pool', count: 3 },
    { facilityId: 'spa', facility: 'Spa', count: 1 },
  ],
} as Partial<HotelFacets>
const scale = priceScaleOf(facets.priceRangeFilter, nights)
const none = choicesOf({}, [], nights)
const context = { facets, nights, hadAmenities: false }
const priced = (minPrice: number, maxPrice: number): StayFilterChoices => ({ ...none, price: { minPrice, maxPrice } })

test.each<[what: string, choices: StayFilterChoices, filter: object, count: number]>([
  ['nothing', none, {}, 0],
  ['all cleared', clearedChoices(scale), { priceRangeFilter: { minPrice: 100.01, maxPrice: 4384.04 } }, 0],
  ['an upper price', priced(0, 200), { priceRangeFilter: { minPrice: 100.01, maxPrice: 600 } }, 1],
  ['a name and a class', { ...none, hotelName: 'Roma', ratings: [0] }, { hotelName: 'Roma', ratingFilter: [0] }, 2],
])('%s: the filter has stay totals and restores the same choices', (_what, choices, filter, count) => {
  expect(filterOf(choices, context)).toEqual(filter)
  expect(countChoices(choices, scale)).toBe(count)
  expect(filterOf(choicesOf(filter, [], nights), context)).toEqual(filter)
})

test.each([
  [[], []],
  [
    ['7', 'spa', '9'],
    [7, 'spa', '9'],
  ],
])('the amenities %j are sent as the ids of the facet', (amenities, facilitisFilter) => {
  expect(filterOf({ ...none, amenities }, { ...context, hadAmenities: true })).toEqual({ facilitisFilter })
})

test.each<[what: string, label: string, choices: StayFilterChoices, found: Parameters<typeof resultsLabel>[2]]>([
  ['kinds of hotels', 'Show 1,200 Results', { ...none, categories: ['Hotel'] }, { Filters: facets as HotelFacets }],
  ['prices for one night', 'Show 2 Results', priced(0, 100), {}],
  ['nothing that a name leaves', 'Show filtered results', { ...none, hotelName: 'Roma' }, { records: 156 }],
  ['no prices', 'Show 156 Results', none, { records: 156 }],
])('the button counts by %s', (what, label, choices, found) => {
  expect(resultsLabel(choices, what === 'no prices' ? priceScaleOf(undefined, 1) : scale, found)).toBe(label)
})

test('the histogram counts every hotel once', () => {
  const { snapPoints, bars } = scale
  expect([snapPoints.length, snapPoints[0], snapPoints.at(-1)]).toEqual([20, 33, 1000])
  expect(bars.filter(height => height > 0)).toHaveLength(5)
})

test.each([
  ['33', true, true],
  ['32', true, false],
  ['500', true, false],
  ['1000', false, true],
  ['200', false, false],
  ['', false, false],
])('the typed price %s as the lower one (%s) counts: %s', (text, isLower, isValid) => {
  expect(validatePriceInput(text, isLower, scale, [200, 500])).toBe(isValid)
})

test.each([
  ['150', '1500', '1000'],
  ['1000', '$1000', ''],
  ['20', '20a', '20'],
])('%s changed to %s is %s', (before, next, text) => {
  expect(typedUpperPrice(before, next)).toBe(text)
})

test.each([
  ['24 Hour Front Desk', '24-hour Front Desk'],
  ['Reception 24h.', 'Reception 24-hour'],
  ["CafEn' bar", 'Cafe bar'],
  ['124 hours of music', '124 hours of music'],
])('%s is written %s', (name, clean) => {
  expect(replaceTimeFormats(name)).toBe(clean)
})
