import { DurationValues } from '@/services/api/activitiesApi'
import type {
  ActivityDestination,
  ActivityDestinationRequest,
  ActivityProduct,
  ActivityProductSearch,
  ActivitySearchResult,
} from '@/services/records/activities'
import type { PickedPlace } from '@/services/records/places'
import type { RootState } from '@/services/store/store'
import { dayText, formatCalendarDate } from '@/services/utils/dates'
import { activitySortByList, duration as durations } from '@/services/utils/options'

type ActivityFilters = Pick<
  RootState['activities']['filters'],
  'pricing' | 'interests' | 'duration' | 'freeCancellation'
>

type PriceFacet = Partial<ActivitySearchResult['filters']['pricing']>

export const PAGE = 50

const NO_LIMIT = 50_000
const LONGEST = 4

/** The slider stops at whole dollars, so the truncated maximum means no upper limit. A `maxPrice` of 0 is unknown. */
const isUnlimited = (high: number, { maxPrice = 0 }: PriceFacet) => maxPrice > 0 && high >= Math.trunc(maxPrice)

const rangeOf = ({ pricing }: ActivityFilters) => {
  const [low, high] = pricing
  return low === undefined || high === undefined ? undefined : { low, high }
}

const isPriceNarrowed = (filters: ActivityFilters, facet: PriceFacet | undefined) => {
  const range = rangeOf(filters)
  if (!range || facet?.maxPrice === undefined) return false
  return range.low > (facet.minPrice ?? 0) || !isUnlimited(range.high, facet)
}

export const isFilterApplied = (filters: ActivityFilters, facet: PriceFacet | undefined) =>
  isPriceNarrowed(filters, facet) ||
  filters.interests.length > 0 ||
  filters.duration.length > 0 ||
  Boolean(filters.freeCancellation)

export const destinationRequestOf = (place: PickedPlace): ActivityDestinationRequest | undefined => {
  const { lat, lng } = place.geometry?.location ?? {}
  if (lat === undefined || lng === undefined) return undefined
  const country = place.address_components?.find(({ types }) => types.includes('country'))
  return { Latitude: lat, Longitude: lng, CountryCode: country?.short_name ?? '' }
}

const PREFERRED = ['CITY', 'COUNTRY', 'REGION']

/** The nearest city, country or region, else the first entry. */
export const chooseDestination = (found: ActivityDestination[] = []): ActivityDestination | undefined => {
  const preferred = found.filter(({ DestinationType }) => PREFERRED.includes(DestinationType))
  const distanceOf = ({ DistanceInMeters }: ActivityDestination) => DistanceInMeters ?? 0
  return [...preferred].sort((one, other) => distanceOf(one) - distanceOf(other))[0] ?? found[0]
}

type Search = {
  destination: Partial<ActivityDestination>
  date: { from?: string; to?: string }
  filters: ActivityFilters
  sortId: number
  facet?: PriceFacet
}

export const searchBody = ({ destination, date, filters, sortId, facet = {} }: Search) => {
  const { sortBy, order } = activitySortByList.find(({ id }) => id === sortId) ?? {}
  const range = rangeOf(filters)
  const classes = filters.duration.flatMap(id => DurationValues[id - 1] ?? [])
  return {
    destinationId: destination.DestinationId,
    startDate: dayText(date.from),
    endDate: dayText(date.to),
    currency: 'USD',
    ...(sortBy && order && { sort: sortBy, order }),
    ...(range && { priceRange: { min: range.low, max: isUnlimited(range.high, facet) ? NO_LIMIT : range.high } }),
    ...(filters.freeCancellation && { freeCancellation: true }),
    ...(classes.length && { duration: classes }),
    ...(filters.interests.length && { interestsTags: filters.interests }),
  } as ActivityProductSearch
}

/** Applies the filters to the loaded products. */
export const narrowed = (products: ActivityProduct[], filters: ActivityFilters, facet: PriceFacet = {}) => {
  const range = rangeOf(filters)
  const { interests, freeCancellation, duration } = filters
  const classes = durations.filter(({ id }) => duration.includes(id))

  const filterByPrice = ({ pricing }: ActivityProduct) => {
    const { fromPrice: price } = pricing.summary
    return !range || (price >= range.low && (price <= range.high || isUnlimited(range.high, facet)))
  }
  const filterByInterest = ({ tags }: ActivityProduct) =>
    !interests.length || Boolean(tags.some(({ topParentTags }) => topParentTags.some(id => interests.includes(id))))
  const filterByFreeCancellation = ({ flags }: ActivityProduct) =>
    !freeCancellation || Boolean(flags.includes('FREE_CANCELLATION'))
  const filterByDuration = ({ duration: length }: ActivityProduct) => {
    if (!classes.length) return true
    const minutes = length.fixedDurationInMinutes
    if (minutes === undefined) return false
    return classes.some(({ id, start, end }) => minutes >= start && (minutes <= end || id === LONGEST))
  }
  return products.filter(
    product =>
      filterByPrice(product) &&
      filterByInterest(product) &&
      filterByFreeCancellation(product) &&
      filterByDuration(product),
  )
}

/** "Jan 5-9" or "Jan 30-Feb 2" */
export const searchDates = ({ from, to }: Search['date']) => {
  const [first, last] = [from, to].map(day => formatCalendarDate(day, 'MMM d'))
  if (!first || !last) return 'Any week'
  return `${first}-${first.slice(0, 3) === last.slice(0, 3) ? formatCalendarDate(to, 'd') : last}`
}
