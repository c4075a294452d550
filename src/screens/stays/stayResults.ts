import type { HotelSearchFilter, HotelSearchRequest, HotelSearchResult } from '@/services/records/hotels'
import { formatFromAndToDateInShort } from '@/services/utils/dates'
import { counted } from '@/services/utils/texts'
import { getTotalTravellersForStays } from '@/services/utils/travellers'

/** "Mar 5 - 9 • 3 travelers" */
export const generateDescription = ({ CheckInDate, CheckOutDate, Rooms }: HotelSearchRequest) => {
  const travelers = getTotalTravellersForStays(Rooms)
  const guests = travelers ? counted(travelers, 'traveler') : 'Add Traveler(s)'
  return `${formatFromAndToDateInShort(CheckInDate, CheckOutDate) || 'Any week'} • ${guests}`
}

/** Whether a filter keeps anything away. The price range always stands in it, even when nobody has moved it. */
export const isFilterApplied = (filter: HotelSearchFilter, offered?: { minPrice: number; maxPrice: number }) => {
  const { hotelName, priceRangeFilter, locationIdFilter, ...lists } = filter
  const isPriced =
    priceRangeFilter &&
    (priceRangeFilter.minPrice !== offered?.minPrice || priceRangeFilter.maxPrice !== offered.maxPrice)
  return Boolean(
    hotelName || isPriced || locationIdFilter?.length || Object.values(lists).some(choices => choices?.length),
  )
}

/** The number of the page that comes after the listed hotels, from 0; undefined when all are there. */
export const nextPageOf = ({ Hotels = [], records = 0, recordsPerPage = 0 }: Partial<HotelSearchResult>) => {
  if (!records || !recordsPerPage) return undefined
  // Counted from the list itself, so that it is right after a filter, an order or a page that failed.
  const page = Math.ceil(Hotels.length / recordsPerPage)
  return page < Math.ceil(records / recordsPerPage) ? page : undefined
}

/** What the search itself asks for, without page, order and kind of the request that brought its results. */
export const searchOf = ({ page: _, RequestType: __, sortBy: ___, sortOrder: ____, ...search }: HotelSearchRequest) =>
  search
