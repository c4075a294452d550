import { addDays, isAfter, isBefore, isValid, startOfToday } from 'date-fns'

import type { HotelSearchRequest } from '@/services/records/hotels'
import { dayText, readDay } from '@/services/utils/dates'

/** The search of a saved stay with past dates moved ahead, at least one night long. */
export const stayAhead = (request: HotelSearchRequest = {}): HotelSearchRequest => {
  const today = startOfToday()
  const saved = readDay(request.CheckInDate ?? '')
  const savedEnd = readDay(request.CheckOutDate ?? '')
  const isKnown = isValid(saved) && isValid(savedEnd)
  const checkIn = !isKnown ? addDays(today, 2) : isBefore(saved, today) ? addDays(today, 1) : saved
  const checkOut = isKnown && isAfter(savedEnd, checkIn) ? savedEnd : addDays(checkIn, 1)
  return { ...request, CheckInDate: dayText(checkIn), CheckOutDate: dayText(checkOut) }
}
