import type { HotelResult, HotelSearchFilter } from '@/services/records/hotels'

import { filterHotels } from './filterHotels'

const hotel = {
  DisplayName: 'Blue Heron Park Hotel',
  LowestPackagePrice: 250,
  HighestPackagePrice: 700,
  StarRating: 3.5,
  PropertyCategory: 'Hotel',
  Reviews: [{ ScoreDescription: 'Very Good' }],
} as HotelResult

test.each<[HotelSearchFilter, boolean]>([
  [{}, true],
  [{ priceRangeFilter: { minPrice: 200, maxPrice: 600 } }, false],
  [{ priceRangeFilter: { minPrice: 200, maxPrice: 0 } }, true],
  [{ hotelName: 'hotel HERON' }, true],
  [{ hotelName: 'heron inn' }, false],
  [{ ratingFilter: [3] }, true],
  [{ ratingFilter: [4], propertyCategoryFilters: ['Hotel'] }, false],
  [{ trustYouFilter: ['GOOD', 'POOR'] }, true],
  [{ trustYouFilter: ['EXCELLENT'] }, false],
  [{ ratingFilter: [], propertyCategoryFilters: [], trustYouFilter: [], facilitisFilter: ['3'] }, true],
])('%j lets a hotel through: %s', (filter, passes) => {
  expect(filterHotels([hotel], filter)).toHaveLength(passes ? 1 : 0)
})

test('an unchanged price range filters nothing', () => {
  const whole = { minPrice: 300, maxPrice: 600 }
  const priceRangeFilter = { ...whole, minPrice: 260 }
  expect(filterHotels([hotel], { priceRangeFilter: whole }, whole)).toHaveLength(1)
  expect(filterHotels([hotel], { priceRangeFilter }, whole)).toEqual([])
})

test('a hotel without a highest price passes', () => {
  expect(filterHotels([{ ...hotel, HighestPackagePrice: undefined as never }], {})).toHaveLength(1)
})

test('a hotel without reviews passes no review filter', () => {
  expect(filterHotels([{ ...hotel, Reviews: [] }], { trustYouFilter: ['GOOD'] })).toEqual([])
})
