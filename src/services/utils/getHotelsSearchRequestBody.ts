import type { HotelSearchRequest, SearchRoom } from '@/services/records/hotels'

import { dayText } from './dates'

/** Date objects are sent as their UTC date, texts as the date that they contain. */
type SearchDate = Date | number | string | null | undefined

const searchDay = (date: SearchDate) => {
  if (!date) return ''
  return typeof date === 'string' ? dayText(date) : new Date(date).toISOString().slice(0, 10)
}

export const getHotelsSearchRequestBody = (
  cityId?: number,
  hotelId?: number,
  checkIn?: SearchDate,
  checkOut?: SearchDate,
  rooms?: SearchRoom[],
): HotelSearchRequest => ({
  CheckInDate: searchDay(checkIn),
  CheckOutDate: searchDay(checkOut),
  hotelId,
  Destination: { cityId },
  CountryCode: 'US',
  Currency: 'USD',
  Rooms: rooms ?? [{ AdultsCount: 1 }],
  page: 0,
})
