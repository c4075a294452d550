import { dayText } from './dates'

type Room = { AdultsCount: number; KidsAges?: (number | string | null)[] | null }

/** Dates are moments, of which the search takes the day in UTC, or texts, of which it takes the day that they name. */
type SearchDate = Date | number | string | null | undefined

const searchDay = (date: SearchDate) => {
  if (!date) return ''
  return typeof date === 'string' ? dayText(date) : new Date(date).toISOString().slice(0, 10)
}

/** The stay search for one city or hotel. */
export const getHotelsSearchRequestBody = <SearchRoom extends Room>(
  cityId?: string | number,
  hotelId?: string | number,
  checkIn?: SearchDate,
  checkOut?: SearchDate,
  rooms?: SearchRoom[],
) => ({
  CheckInDate: searchDay(checkIn),
  CheckOutDate: searchDay(checkOut),
  hotelId,
  Destination: { cityId },
  CountryCode: 'US',
  Currency: 'USD',
  Rooms: rooms ?? [{ AdultsCount: 1 }],
  page: 0,
})

export const getTotalTravellersForStays = (rooms: Room[] | null | undefined) =>
  (rooms ?? []).reduce((total, { AdultsCount, KidsAges }) => total + AdultsCount + (KidsAges?.length ?? 0), 0)

type FlightRequest = { passengersInfo?: { adults?: number; children?: unknown[] } }

export const getTotalTravellersForFlights = (request: FlightRequest | null | undefined) => {
  // Infants stand among the children.
  const { adults = 0, children = [] } = request?.passengersInfo ?? {}
  return adults > 0 ? adults + children.length : 0
}

type FlightFormTravellers = { adults: number; children?: unknown[]; infants?: unknown[] }

/** "1 Traveler", "3 Travelers" */
export const getTotalTravelersInfo = ({ adults, children = [], infants = [] }: FlightFormTravellers) => {
  const total = adults + children.length + infants.length
  return total === 1 ? '1 Traveler' : `${total} Travelers`
}

const activityTravellers = [
  ['traveler', 'Traveler', 'Travelers'],
  ['adults', 'Adult', 'Adults'],
  ['children', 'Child', 'Children'],
  ['infants', 'Infant', 'Infants'],
  ['youths', 'Youth', 'Youths'],
  ['seniors', 'Senior', 'Seniors'],
] as const

type ActivityTravellers = Partial<Record<(typeof activityTravellers)[number][0], number>>

/** "2 x Adults, 1 x Child" */
export const formatActivityTravelers = (counts: ActivityTravellers) =>
  activityTravellers
    .map(([field, one, more]) => ({ count: counts[field] ?? 0, one, more }))
    .filter(({ count }) => count > 0)
    .map(({ count, one, more }) => `${count} x ${count > 1 ? more : one}`)
    .join(', ')

type Voter = { votes?: { votedType?: { voteType?: string } | null; reactions?: unknown[] | null }[] | null }

/** Counts what people said about a wishlist item: 0 all reactions, 1 the votes for it, 2 the votes against it. */
export const getReactionsStats = (voters: Voter[] | null | undefined, mode = 0) => {
  const votes = (voters ?? []).flatMap(voter => voter.votes ?? [])
  const likes = votes.filter(({ votedType }) => votedType?.voteType === 'LIKE')
  const dislikes = votes.filter(({ votedType }) => votedType?.voteType === 'DISLIKE')
  if (mode === 1) return likes.length
  if (mode === 2) return dislikes.length
  return mode === 0 ? [...likes, ...dislikes].reduce((sum, { reactions }) => sum + (reactions?.length ?? 0), 0) : 0
}
