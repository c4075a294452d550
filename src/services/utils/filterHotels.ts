import type { HotelResult, HotelSearchFilter, ReviewClass } from '@/services/records/hotels'

type Score = HotelResult['Reviews'][number]['ScoreDescription']

const scoresOf: Record<ReviewClass, Score[]> = {
  EXCELLENT: ['Excellent'],
  GOOD: ['Good', 'Very Good'],
  FAIR: ['Fair'],
  POOR: ['Poor'],
}

/**
 * Filters the hotels of a map area, except by amenities and landmarks, which only the service knows. Price bounds equal
 * to `offered` were not moved: hotels outside the search's price range pass.
 */
export const filterHotels = (
  hotels: HotelResult[],
  filter: HotelSearchFilter,
  offered?: HotelSearchFilter['priceRangeFilter'],
) => {
  const { hotelName = '', priceRangeFilter, propertyCategoryFilters, ratingFilter, trustYouFilter } = filter
  const words = hotelName.toLowerCase().split(' ')
  const bound = (side: 'minPrice' | 'maxPrice') =>
    priceRangeFilter?.[side] === offered?.[side] ? 0 : priceRangeFilter?.[side]
  const minPrice = bound('minPrice') || 0
  const maxPrice = bound('maxPrice') || Infinity
  const stars = ratingFilter?.length ? ratingFilter : undefined
  const categories = propertyCategoryFilters?.length ? propertyCategoryFilters : undefined
  const scores = trustYouFilter?.length ? trustYouFilter.flatMap(name => scoresOf[name]) : undefined

  return hotels.filter(hotel => {
    const [review] = hotel.Reviews
    const name = hotelName && hotel.DisplayName.toLowerCase()
    return (
      hotel.LowestPackagePrice >= minPrice &&
      // Hotels without a highest price pass.
      !(hotel.HighestPackagePrice > maxPrice) &&
      (!stars || stars.includes(Math.trunc(hotel.StarRating))) &&
      (!categories || categories.includes(hotel.PropertyCategory)) &&
      (!scores || (review !== undefined && scores.includes(review.ScoreDescription))) &&
      (!name || words.every(word => name.includes(word)))
    )
  })
}
