import type { SearchRoom } from '@/services/records/hotels'
import { formatCalendarDate } from '@/services/utils/dates'
import { getHotelsGuestsInfo, getTravellersForStaysForAllRooms } from '@/services/utils/travellers'

type OptionalText = string | null | undefined

/** The fields of a stay or car search that the header shows. */
export type HeaderSearch = {
  /** A city, or a theme's popular destination, which has a `Destination`. */
  Destination?: { Destination?: string; text?: string } | null
  CheckInDate?: OptionalText
  CheckOutDate?: OptionalText
  Rooms?: SearchRoom[]
  pickUp?: OptionalText
  date?: { from?: OptionalText; to?: OptionalText } | ''
  time?: { startTime?: OptionalText; endTime?: OptionalText }
}

const day = (date: OptionalText) => formatCalendarDate(date, 'MMM dd')

const stayDates = ({ CheckInDate, CheckOutDate }: HeaderSearch) => {
  const [from, to] = [day(CheckInDate), day(CheckOutDate)]
  if (!from || !to) return 'Any week'
  return `${from} - ${from.slice(0, 3) === to.slice(0, 3) ? to.slice(4) : to}`
}

const getTotalGuests = (rooms?: SearchRoom[]) => {
  const { totalAdults, totalKids = 0 } = getTravellersForStaysForAllRooms(rooms)
  return totalAdults || totalKids ? getHotelsGuestsInfo(totalAdults, totalKids, ' • ') : 'Add Traveler(s)'
}

/** "Jan 05 - 09 • 2 Adults", or a car's dates with their times. */
export const searchSummary = (search: HeaderSearch = {}) => {
  const { date, time } = search
  if (!time?.startTime) return `${stayDates(search)} • ${getTotalGuests(search.Rooms)}`
  const { from, to } = date || {}
  return `${day(from)}, ${time.startTime} - ${day(to)}, ${time.endTime ?? ''} `
}

export const renderDestinationText = (search: HeaderSearch = {}, destination?: OptionalText) =>
  destination || search.pickUp || search.Destination?.Destination || 'Stays, flights and more'
