import type { BookingTraveler } from '@/services/records/bookings'
import type { FlightSearchRequest, FlightTraveler } from '@/services/records/flights'

type Room = { AdultsCount: number; KidsAges?: (number | string | null)[] | null }

type Rooms = Room[] | null | undefined

/** `totalKids` is undefined without children. */
export const getTravellersForStaysForAllRooms = (rooms: Rooms) => ({
  totalAdults: (rooms ?? []).reduce((total, { AdultsCount }) => total + AdultsCount, 0),
  totalKids: (rooms ?? []).reduce((total, { KidsAges }) => total + (KidsAges?.length ?? 0), 0) || undefined,
})

export const getTotalTravellersForStays = (rooms: Rooms) => {
  const { totalAdults, totalKids = 0 } = getTravellersForStaysForAllRooms(rooms)
  return totalAdults + totalKids
}

const numbered = (count: number, one: string, more = `${one}s`) => `${count} ${count > 1 ? more : one}`

/** "2 rooms • 3 adults • 1 child"; "" without rooms. */
export const getDisplayRoomText = (rooms: Rooms) => {
  if (!rooms?.length) return ''
  const { totalAdults, totalKids } = getTravellersForStaysForAllRooms(rooms)
  const parts = [numbered(rooms.length, 'room'), numbered(totalAdults, 'adult')]
  return [...parts, ...(totalKids ? [numbered(totalKids, 'child', 'children')] : [])].join(' • ')
}

/** "2 Adults, 1 Child" */
export const getHotelsGuestsInfo = (adults: number, children: number, between = ', ') =>
  numbered(adults, 'Adult') + (children ? between + numbered(children, 'Child', 'Children') : '')

type RoomGuest = Pick<BookingTraveler, 'AdditionalInfo'>

const roomIndexOf = ({ AdditionalInfo = {} }: RoomGuest) =>
  ((typeof AdditionalInfo === 'string' ? JSON.parse(AdditionalInfo || '{}') : AdditionalInfo) as { roomIndex?: number })
    .roomIndex

/** The lead guest of a room, or the first one. */
export const getRoomGuest = <Guest extends RoomGuest>(guests: Guest[], index: number) =>
  guests.find(guest => roomIndexOf(guest) === index) ?? guests[0]

type FlightRequest = { passengersInfo?: { adults?: number; children?: unknown[] } }

export const getTotalTravellersForFlights = (request: FlightRequest | null | undefined) => {
  // Infants are part of `children`.
  const { adults = 0, children = [] } = request?.passengersInfo ?? {}
  return adults > 0 ? adults + children.length : 0
}

type FlightFormTravellers = { adults: number; children?: unknown[]; infants?: unknown[] }

/** "1 Traveler", "3 Travelers" */
export const getTotalTravelersInfo = ({ adults, children = [], infants = [] }: FlightFormTravellers) => {
  const total = adults + children.length + infants.length
  return total === 1 ? '1 Traveler' : `${total} Travelers`
}

/** "2 Adults - 1 Child - 1 Infant" */
export const getTravelersInfo = ({ adults, children = [], infants = [] }: FlightFormTravellers) =>
  [
    numbered(adults, 'Adult'),
    ...(children.length ? [numbered(children.length, 'Child', 'Children')] : []),
    ...(infants.length ? [numbered(infants.length, 'Infant')] : []),
  ].join(' - ')

const genderLetters: Partial<Record<string, string>> = { male: 'M', female: 'F' }

/** Rows of flight travellers; the first one is the contact. */
export const generateFlightsTravellersInfo = (
  travelers: Record<string, FlightTraveler>,
  contact: { Email: string; Phone: string },
) =>
  Object.values(travelers).map(({ GivenName, Surname, BirthDate, Gender = '', Type }, index) => ({
    firstName: GivenName,
    lastName: Surname,
    age: BirthDate,
    gender: genderLetters[Gender.toLowerCase()] ?? 'O',
    type: Type,
    ...(index === 0 && { email: contact.Email, phone: contact.Phone }),
  }))

const tripTypeTexts = { RoundTrip: 'Round trip', MultiCity: 'Multi Stop', OneWay: 'One way' }

/** Two lines: route, then trip type and cabin. */
export const formatFlightAddToTripPlanDesc = (
  flight: { searchRequest?: Pick<FlightSearchRequest, 'legs' | 'tripType' | 'cabinType'> } | null | undefined,
) => {
  const { legs = [], tripType = 'OneWay', cabinType = '' } = flight?.searchRequest ?? {}
  if (!legs.length) return ''
  const shown = tripType === 'OneWay' ? legs.slice(0, 1) : tripType === 'RoundTrip' ? legs.slice(0, 2) : legs
  const route = shown.map(({ departureLocation, arrivalLocation }) => `${departureLocation} to ${arrivalLocation}`)
  return `${route.join(', ')}\n${tripTypeTexts[tripType]} • ${cabinType}`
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
