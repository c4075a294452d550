import { randomUUID } from 'node:crypto'

import type { HotelSearchFilter, HotelSearchRequest } from '@/services/records/hotels'

import { type City, cityAt, cityById, distanceBetween, findCities, plain } from '../../cities'
import { refuse } from '../../frame'
import { themes } from '../trips/themeRoutes'
import type { Hotel } from './hotels'
import { keepLatest } from './keepLatest'
import { filterHotels, offersIn, type PricedHotel, sortHotels } from './results'
import { readStay, type Stay } from './stay'

/** Base of a search session. Filters, order and pages change within it. */
interface Search {
  city: City
  stay: Stay
  /** The picked position, if it isn't the city centre. */
  point?: { lat: number; lng: number }
  name?: string
  themeId?: number | null
  budget?: HotelSearchRequest['Budget']
}

const cityOf = ({ Destination, cityId, destinationId, locationPoint }: HotelSearchRequest) => {
  const id = Destination?.cityId ?? cityId ?? destinationId
  if (id !== undefined) return cityById(id)
  if (locationPoint) return cityAt({ lat: locationPoint.Lat, lng: locationPoint.Lng })
  return findCities(Destination?.text ?? '', 1)[0] ?? refuse(400, 'Please choose a destination.')
}

const readSearch = (request: HotelSearchRequest, now: Date): Search => {
  const city = cityOf(request) ?? refuse(404, 'There are no hotels here.')
  const { locationPoint, Name, themeId, Budget } = request
  const point = locationPoint && { lat: locationPoint.Lat, lng: locationPoint.Lng }
  return {
    city,
    stay: readStay(request, now),
    point: point && distanceBetween(city, point) > 1.5 ? point : undefined,
    name: Name,
    themeId,
    budget: Budget,
  }
}

const starsOfBudget = { BUDGET: [0, 3], COMFORT: [3, 4], LUXURY: [4, 5] } as const

/** A hotel matches a theme if it has at least two of its amenities. */
export const suitsTheme = (hotel: Hotel, themeId: number | null | undefined) => {
  const theme = themeId && themes[themeId - 1]
  return !theme || theme.facilities.filter(id => hotel.facilities.includes(id)).length >= 2
}

const suitsBudget = ({ stars }: Hotel, budget: Search['budget']) => {
  const [least, most] = budget ? starsOfBudget[budget] : [0, 5]
  return stars >= least && stars <= most
}

const offersOf = ({ city, stay, themeId, budget }: Search) =>
  offersIn(city, stay).filter(({ hotel }) => suitsTheme(hotel, themeId) && suitsBudget(hotel, budget))

const inOrder = (offers: PricedHotel[], { point, name }: Search, request: HotelSearchRequest) => {
  const sorted = sortHotels(offers, request)
  if (request.sortBy) return sorted
  const near = point
    ? sorted.toSorted((a, b) => distanceBetween(a.hotel, point) - distanceBetween(b.hotel, point))
    : sorted
  const isNamed = ({ hotel }: PricedHotel) => name !== undefined && plain(hotel.name) === plain(name)
  return name ? near.toSorted((a, b) => Number(isNamed(b)) - Number(isNamed(a))) : near
}

interface Session {
  search: Search
  filter: HotelSearchFilter
}

const MOST_SESSIONS = 1000

export interface Found {
  search: Search
  sessionId: string
  /** All results, unfiltered. */
  all: PricedHotel[]
  /** Filtered and sorted results. */
  matches: PricedHotel[]
}

/**
 * Keeps search sessions for pages, filters and orders. A lost session is rebuilt from the request, which is complete.
 */
export const createSearches = (now: () => Date) => {
  const sessions = new Map<string, Session>()

  return (request: HotelSearchRequest, sessionId: string | undefined): Found => {
    const search = readSearch(request, now())
    const known = sessionId ? sessions.get(sessionId) : undefined
    const filter = request.filter ?? known?.filter ?? {}
    const id = known && sessionId ? sessionId : randomUUID()
    keepLatest(sessions, id, { search, filter }, MOST_SESSIONS)

    const all = offersOf(search)
    if (!all.length) refuse(404, 'There are no hotels here.')
    return { search, sessionId: id, all, matches: inOrder(filterHotels(all, filter), search, request) }
  }
}
