import type { HotelFacets, HotelSearchFilter, HotelSearchResult, ReviewClass } from '@/services/records/hotels'
import { formatNumber, roundToCents } from '@/services/utils/prices'

/** Prices per night; 0 means no bound. */
export type PriceChoice = { minPrice: number; maxPrice: number }

export type StayFilterChoices = {
  hotelName: string
  price: PriceChoice
  categories: string[]
  /** Ids as text, as the trips slice stores them. */
  amenities: string[]
  landmarks: number[]
  ratings: number[]
  reviews: ReviewClass[]
}

/** Upper end of the slider, which means no limit. */
export const TOP_PRICE = 1000

export type PriceScale = {
  /** Lowest and highest price per night, and both rounded outwards to whole dollars. */
  lowest: number
  highest: number
  floor: number
  ceiling: number
  values: number[]
  /** The slider's stops; the last one includes all higher prices. */
  snapPoints: number[]
  /** Height in percent for the number of hotels between two stops. */
  bars: number[]
}

const STEPS = 19

/** Prices per night: the service's facet has totals for the whole stay. */
export const priceScaleOf = (facet: HotelFacets['priceRangeFilter'] | undefined, nights: number): PriceScale => {
  const lowest = (facet?.minPrice ?? 0) / nights
  const highest = (facet?.maxPrice ?? 0) / nights
  const floor = Math.floor(lowest)
  const ceiling = Math.ceil(highest)
  const values = (facet?.values ?? []).map(value => value / nights)
  // Without a histogram, the slider stops at every dollar.
  const steps = values.length ? STEPS : Math.max(1, TOP_PRICE - floor)
  const step = values.length ? (Math.min(ceiling, TOP_PRICE) - floor) / STEPS : 1
  const points = Array.from({ length: steps }, (_, index) => Math.round(floor + step * index))
  const snapPoints = [...points, TOP_PRICE]
  const counts = snapPoints.map((from, index) => {
    const to = snapPoints[index + 1] ?? Infinity
    return values.filter(value => value >= from && value < to).length
  })
  const most = Math.max(...counts)
  // The logarithmic scale keeps small counts visible beside a large one.
  const bars = most ? counts.map(count => Math.round((Math.log(count + 1) / Math.log(most + 1)) * 100)) : []
  return { lowest, highest, floor, ceiling, values, snapPoints, bars }
}

/** The initial choices. Amenities come from the trips slice, which exploring by theme also writes. */
export const choicesOf = (
  filter: HotelSearchFilter,
  amenities: (string | number)[],
  nights: number,
): StayFilterChoices => {
  const { minPrice = 0, maxPrice = 0 } = filter.priceRangeFilter ?? {}
  return {
    hotelName: filter.hotelName ?? '',
    price:
      minPrice > 0 && maxPrice > 0
        ? { minPrice: minPrice / nights, maxPrice: maxPrice / nights }
        : { minPrice: 0, maxPrice: 0 },
    categories: filter.propertyCategoryFilters ?? [],
    amenities: amenities.map(String),
    landmarks: filter.locationIdFilter ?? [],
    ratings: filter.ratingFilter ?? [],
    reviews: filter.trustYouFilter ?? [],
  }
}

/** No choices, and the full price range. */
export const clearedChoices = ({ lowest, highest }: PriceScale): StayFilterChoices => ({
  ...choicesOf({}, [], 1),
  price: { minPrice: lowest, maxPrice: highest },
})

const isMoved = (bound: number, own: number) => bound > 0 && bound !== own

const countListed = ({ categories, amenities, landmarks, ratings, reviews }: StayFilterChoices) =>
  categories.length + amenities.length + landmarks.length + ratings.length + reviews.length

const isPriced = ({ price }: StayFilterChoices, { lowest, highest }: PriceScale) =>
  isMoved(price.minPrice, lowest) || isMoved(price.maxPrice, highest)

export const countChoices = (choices: StayFilterChoices, scale: PriceScale) =>
  Number(Boolean(choices.hotelName)) + Number(isPriced(choices, scale)) + countListed(choices)

/** The facets count hotels by category and by price separately, so other choices and combinations have no known count. */
export const resultsLabel = (
  choices: StayFilterChoices,
  scale: PriceScale,
  { Filters, records }: Partial<HotelSearchResult>,
) => {
  const { floor, ceiling, values } = scale
  const categoryCount = choices.categories.length
  const isCounted =
    !choices.hotelName && countListed(choices) === categoryCount && !(categoryCount && isPriced(choices, scale))
  if (!isCounted) return 'Show filtered results'

  const show = (count: number) => `Show ${formatNumber(count)} Results`
  const inCategories = (Filters?.propertyCategoryFilters ?? [])
    .filter(({ category }) => choices.categories.includes(category))
    .reduce((sum, { count }) => sum + count, 0)
  if (inCategories) return show(inCategories)
  if (values.length) {
    const from = choices.price.minPrice || floor
    const to = choices.price.maxPrice || ceiling
    return show(values.filter(value => value >= from && (to === TOP_PRICE || value <= to)).length)
  }
  return records === undefined ? 'Show results' : show(records)
}

/** Converts a bound to a stay total. An unchanged bound keeps the service's value: rounding would exclude its hotel. */
const stayTotal = (bound: number, total: number, nights: number) =>
  isMoved(bound, total / nights) ? roundToCents(bound * nights) : total

type Context = {
  facets: Partial<HotelFacets> | undefined
  nights: number
  /** Amenities were applied before, so an empty list has to be sent to clear them. */
  hadAmenities: boolean
}

export const filterOf = (choices: StayFilterChoices, { facets, nights, hadAmenities }: Context): HotelSearchFilter => {
  const { hotelName, price, categories, amenities, landmarks, ratings, reviews } = choices
  const { minPrice = 0, maxPrice = 0 } = facets?.priceRangeFilter ?? {}
  const facilityIds = facets?.facilitiesFilter?.map(({ facilityId }) => facilityId) ?? []
  return {
    ...(hotelName && { hotelName }),
    ...((price.minPrice > 0 || price.maxPrice > 0) && {
      priceRangeFilter: {
        minPrice: stayTotal(price.minPrice, minPrice, nights),
        maxPrice: stayTotal(price.maxPrice, maxPrice, nights),
      },
    }),
    ...(categories.length && { propertyCategoryFilters: categories }),
    ...((amenities.length || hadAmenities) && {
      facilitisFilter: amenities.map(id => facilityIds.find(facilityId => String(facilityId) === id) ?? id),
    }),
    ...(landmarks.length && { locationIdFilter: landmarks }),
    ...(ratings.length && { ratingFilter: ratings }),
    ...(reviews.length && { trustYouFilter: reviews }),
  }
}

export const validatePriceInput = (
  text: string,
  isLower: boolean,
  { floor, ceiling }: PriceScale,
  [lower, upper]: [lower: number, upper: number],
) => {
  const price = Number.parseInt(text, 10)
  if (Number.isNaN(price)) return false
  if (isLower) return price >= floor && price < upper
  if (price === TOP_PRICE && ceiling > TOP_PRICE) return true
  return price <= ceiling && price > lower
}

/** Normalises the typed upper price; "1000" and more is the top, shown as "$1000+". */
export const typedUpperPrice = (before: string, next: string) => {
  // A deletion from the shown "$1000+" empties the field.
  if (before === String(TOP_PRICE) && `$${TOP_PRICE}+`.startsWith(next)) return ''
  const digits = next.replace(/\D/g, '')
  return Number(digits) >= TOP_PRICE ? String(TOP_PRICE) : digits
}

/** Amenities as suppliers write them: "24 Hour Front Desk" → "24-hour Front Desk". */
export const replaceTimeFormats = (name: string) =>
  name.replace(/\b24 *(?:hour\b|h\b\.?)/gi, '24-hour').replace(/cafen'(?=\s|$)/gi, 'Cafe')
