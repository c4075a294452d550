/*
 * Turns hotels into search results. Hotels are first priced for a stay, then filtered, sorted,
 * counted for the facets and finally converted to the format of the app. Filters and facets share
 * the same review classes and lowest prices, so a facet's values can be sent back as a filter. The
 * functions return new lists and leave the cached hotels unchanged.
 */
import type {
  HotelFacets,
  HotelResult,
  HotelSearchFilter,
  HotelSearchRequest,
  ReviewClass,
} from '@/services/records/hotels'
import { getReviewTextforhotels } from '@/services/utils/hotelTexts'

import { plain } from '../../cities'
import { facilities } from '../../facilities'
import { type Hotel, hotelsOf, likingOf, sightsOf } from './hotels'
import { priceRangeOf } from './rooms'
import { type Stay, weightOf } from './stay'

/**
 * A hotel with its prices for one particular stay. Both are for the whole stay and before taxes.
 */
export interface PricedHotel {
  hotel: Hotel
  lowest: number
  highest: number
}

export const priced = (hotels: Hotel[], stay: Stay): PricedHotel[] => {
  // Calculated once with the latitude of the first hotel, so all hotels of a call should be from
  // one city. An empty list uses 0 and gives an empty result.
  const weight = weightOf(stay, hotels[0]?.city.lat ?? 0)
  return hotels.map(hotel => ({ hotel, ...priceRangeOf(hotel, stay, weight) }))
}

/**
 * "Very Good" and "Good" fall into one class, since the filter knows four classes and the texts
 * have five.
 */
const reviewClasses: Record<HotelResult['Reviews'][number]['ScoreDescription'], ReviewClass> = {
  Excellent: 'EXCELLENT',
  'Very Good': 'GOOD',
  Good: 'GOOD',
  Fair: 'FAIR',
  Poor: 'POOR',
}

/**
 * Hotels without a rating have no class and match no choice of the review filter.
 */
const reviewClassOf = ({ rating }: Hotel) => rating && reviewClasses[getReviewTextforhotels(rating)]

/** Hotels that match all words of the name and at least one choice of every list with choices. */
export const filterHotels = (hotels: PricedHotel[], filter: HotelSearchFilter) => {
  // An empty name splits into one empty word, which every name contains, so it filters nothing.
  const words = plain(filter.hotelName ?? '').split(/\s+/)
  // A highest price of 0 means no limit.
  const { minPrice = 0, maxPrice = 0 } = filter.priceRangeFilter ?? {}
  // A missing or empty list allows everything.
  const allows = <Choice>(choices: Choice[] | undefined, mine: Choice[]) =>
    !choices?.length || choices.some(choice => mine.includes(choice))
  return hotels.filter(({ hotel, lowest }) => {
    const name = plain(hotel.name)
    // Facilities differ from the other lists: a hotel needs all the chosen ones, while one match
    // is enough for category, place, stars and reviews.
    return (
      words.every(word => name.includes(word)) &&
      lowest >= minPrice &&
      (!maxPrice || lowest <= maxPrice) &&
      allows<string>(filter.propertyCategoryFilters, [hotel.category]) &&
      (filter.facilitisFilter ?? []).every(id => (hotel.facilities as string[]).includes(String(id))) &&
      allows(filter.locationIdFilter, hotel.near) &&
      allows(filter.ratingFilter, [hotel.stars]) &&
      allows<ReviewClass | undefined | 0>(filter.trustYouFilter, [reviewClassOf(hotel)])
    )
  })
}

/**
 * Hotels without photos lose 15 points, as much as 1.5 points of rating, and so move down in the
 * default order.
 */
const liking = ({ hotel }: PricedHotel) => likingOf(hotel) - (hotel.pictures.length ? 0 : 15)

const byName = new Intl.Collator('en')

/** Without a field, the best rated hotels come first. */
export const sortHotels = (
  hotels: PricedHotel[],
  { sortBy, sortOrder = 'asc' }: Pick<HotelSearchRequest, 'sortBy' | 'sortOrder'>,
) => {
  const direction = sortOrder === 'desc' ? -1 : 1
  if (sortBy === 'name') {
    return hotels.toSorted((a, b) => byName.compare(a.hotel.name, b.hotel.name) * direction)
  }
  if (sortBy === 'price') return hotels.toSorted((a, b) => (a.lowest - b.lowest) * direction)
  if (sortBy === 'rating') {
    // Hotels without a rating count as 0: first in ascending order and last in descending order.
    return hotels.toSorted((a, b) => ((a.hotel.rating ?? 0) - (b.hotel.rating ?? 0)) * direction)
  }
  // The default order ignores `sortOrder`.
  return hotels.toSorted((a, b) => liking(b) - liking(a))
}

/**
 * Pairs of value and count in the order of first appearance. Later sorts are stable, so equal
 * counts keep this order.
 */
const countsOf = <Value>(values: Value[]) => {
  const counts = new Map<Value, number>()
  for (const value of values) counts.set(value, (counts.get(value) ?? 0) + 1)
  return [...counts]
}

const byCount = (a: { count: number }, b: { count: number }) => b.count - a.count

/** Facets of a search. */
export const facetsOf = (hotels: PricedHotel[]): HotelFacets => {
  const prices = hotels.map(({ lowest }) => lowest)
  const cities = [...new Set(hotels.map(({ hotel }) => hotel.city))]
  // Hotels store only the ids of near sights, so the names are collected from the sights of their
  // cities.
  const sights = new Map(cities.flatMap(sightsOf).map(sight => [sight.id, sight.name]))
  return {
    priceRangeFilter: { minPrice: Math.min(...prices), maxPrice: Math.max(...prices), values: prices },
    propertyCategoryFilters: countsOf<string>(hotels.map(({ hotel }) => hotel.category))
      .map(([category, count]) => ({ category, count }))
      .sort(byCount),
    facilitiesFilter: countsOf(hotels.flatMap(({ hotel }) => hotel.facilities))
      .map(([id, count]) => ({ facilityId: id, facility: facilities[id], count }))
      .sort(byCount),
    locationIdFilter: countsOf(hotels.flatMap(({ hotel }) => hotel.near))
      .map(([id, count]) => ({ locationId: id, locationName: sights.get(id) ?? '', count }))
      .sort(byCount),
    ratingFilter: countsOf(hotels.map(({ hotel }) => hotel.stars))
      .map(([rating, count]) => ({ rating, count }))
      .sort((a, b) => b.rating - a.rating),
    trustYouFilter: (['EXCELLENT', 'GOOD', 'FAIR', 'POOR'] as const)
      .map(trustYou => ({
        trustYou,
        count: hotels.filter(({ hotel }) => reviewClassOf(hotel) === trustYou).length,
      }))
      .filter(({ count }) => count > 0),
  }
}

/**
 * What depends on the user and not on the hotel.
 */
export interface Viewer {
  picture: (name: string) => string
  /** Ids of the hotels that the user has saved to trips. */
  wished: Set<string>
  /**
   * Ids are strings here too, so the numerical hotel id is converted before the lookup.
   */
  planned: Set<string>
}

/**
 * Takes the viewer first, so that the returned function can be passed to `map`. Without a rating,
 * `TripAdvisor` is left out and `Reviews` is empty; without pictures, `DefaultImage` is left out.
 */
export const resultOf =
  (viewer: Viewer) =>
  (found: PricedHotel): HotelResult => {
    const { hotel, lowest, highest } = found
    const { id, city, rating } = hotel
    const images = hotel.pictures.map(viewer.picture)
    return {
      ID: id,
      HotelId: id,
      CityId: city.cityId,
      DisplayName: hotel.name,
      Address: hotel.address,
      CityName: city.city,
      CountryName: city.country,
      CountryCode: city.countryCode,
      StarRating: hotel.stars,
      PropertyCategory: hotel.category,
      ...(rating && { TripAdvisor: { Rating: rating, ReviewsCount: hotel.reviews } }),
      LowestPackagePrice: lowest,
      HighestPackagePrice: highest,
      ...(images[0] && { DefaultImage: { FullSize: images[0] } }),
      hotelImages: images,
      GeoLocation: { Latitude: hotel.lat, Longitude: hotel.lng },
      Reviews: rating ? [{ ScoreDescription: getReviewTextforhotels(rating) }] : [],
      isAddedToWishlist: viewer.wished.has(String(id)),
      isAddedToGroupPlan: viewer.planned.has(String(id)),
    }
  }

/**
 * Covers the whole city, unfiltered and in the order of the generated list.
 */
export const offersIn = (city: Hotel['city'], stay: Stay) => priced(hotelsOf(city), stay)
