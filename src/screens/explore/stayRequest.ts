import { addDays } from 'date-fns'

import type { CarSearchForm } from '@/services/records/cars'
import type { HotelSearchRequest } from '@/services/records/hotels'
import type { PickedPlace } from '@/services/records/places'
import type { ProductTab } from '@/services/records/routes'
import { dayText } from '@/services/utils/dates'

export type SearchParams = {
  /** The tab to open with, which counts when the screen is made. */
  tab?: ProductTab
  /** A search for stays to start from. The cars' results bring their own form back, which still stands here. */
  searchRequest?: HotelSearchRequest | CarSearchForm
  location?: PickedPlace | null
  themeId?: number | null
}

const staySearchOf = ({ searchRequest }: SearchParams) =>
  searchRequest && 'pickUp' in searchRequest ? undefined : searchRequest

/** Whether a screen that stands already is opened with something that its forms don't hold. */
export const bringsNews = (params: SearchParams = {}) =>
  Boolean(staySearchOf(params) ?? params.location ?? params.themeId)

type TripDates = { startDate?: string | null; endDate?: string | null }

const isLodging = ({ types }: PickedPlace) => types?.includes('lodging') ?? false

/** What a search for stays says of its destination. */
export const placeFields = (place: PickedPlace) => {
  const point = place.geometry?.location
  const country = place.address_components?.find(({ types }) => types.includes('country'))
  return {
    CountryCode: country?.short_name ?? '',
    locationPoint: point && { Lat: point.lat, Lng: point.lng },
    // A city that is picked after a hotel must not keep the hotel's name.
    Name: isLodging(place) ? (place.structured_formatting?.main_text ?? place.name) : undefined,
  } satisfies HotelSearchRequest
}

/** The nights from now on that a form proposes, by the calendar of UTC. */
export const proposedDates = (now: Date) => {
  const day = (after: number) => addDays(now, after).toISOString().slice(0, 10)
  return { CheckInDate: day(2), CheckOutDate: day(3) }
}

const datesOf = ({ startDate, endDate }: TripDates, now: Date) => {
  const dates = { CheckInDate: dayText(startDate), CheckOutDate: dayText(endDate) }
  return dates.CheckInDate && dates.CheckOutDate >= dayText(now) ? dates : undefined
}

type Origin = {
  /** What the form holds already. */
  current?: HotelSearchRequest
  /** The destination that was picked here before. */
  place?: PickedPlace
  /** The trip that the search was opened from. */
  trip?: TripDates
  now?: Date
}

/** The search for stays that the form shows when the screen opens, or is opened again with something new. */
export const openedStayRequest = (params: SearchParams, { current, place, trip, now = new Date() }: Origin = {}) => {
  const given = staySearchOf(params) ?? {}
  const isPlain = !given.filter && !given.destinationId
  const destination = params.location ?? place
  // Filtered results bring a request that belongs to them; whoever comes back from them finds the form's own.
  const known = isPlain ? given : (current ?? {})
  const { CountryCode, locationPoint, Name } = destination ? placeFields(destination) : known

  const request: HotelSearchRequest = {
    ...known,
    page: 0,
    CountryCode: given.CountryCode || CountryCode,
    locationPoint: params.location ? (locationPoint ?? known.locationPoint) : (known.locationPoint ?? locationPoint),
    Name: params.location ? Name : (known.Name ?? Name),
    Budget: given.Budget || known.Budget,
    themeId: Number(given.themeId ?? params.themeId) || undefined,
    Rooms: given.Rooms?.length ? given.Rooms : [{ AdultsCount: 1 }],
  }

  const { CheckInDate = '', CheckOutDate = '' } = request
  if (CheckOutDate && dayText(CheckInDate) > dayText(now)) return { request, destination }
  const tripDates = trip && datesOf(trip, now)
  // A stay can't begin on a past day, while activities are also searched for during a trip.
  const stayDates = tripDates && tripDates.CheckInDate >= dayText(now) ? tripDates : proposedDates(now)
  return { request: { ...request, ...stayDates }, destination, tripDates }
}
