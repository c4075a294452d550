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

/** Whether a filter is set. An unchanged price range equals the offered one and doesn't count. */
export const isFilterApplied = (filter: HotelSearchFilter, offered?: { minPrice: number; maxPrice: number }) => {
  const { hotelName, priceRangeFilter, locationIdFilter, ...lists } = filter
  const isPriced =
    priceRangeFilter &&
    (priceRangeFilter.minPrice !== offered?.minPrice || priceRangeFilter.maxPrice !== offered.maxPrice)
  return Boolean(
    hotelName || isPriced || locationIdFilter?.length || Object.values(lists).some(choices => choices?.length),
  )
}

/** Index of the next page, from 0; undefined when all pages are loaded. A page may have fewer hotels than its size. */
export const nextPageOf = ({ page = 0, records = 0, recordsPerPage = 0 }: Partial<HotelSearchResult>) => {
  if (!records || !recordsPerPage) return undefined
  return page + 1 < Math.ceil(records / recordsPerPage) ? page + 1 : undefined
}

/** The search without the fields of a single request: page, order and request type. */
export const searchOf = ({ page: _, RequestType: __, sortBy: ___, sortOrder: ____, ...search }: HotelSearchRequest) =>
  search
