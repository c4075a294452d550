import { addDays } from 'date-fns'

import type { CarSearchForm } from '@/services/records/cars'
import type { HotelSearchRequest } from '@/services/records/hotels'
import type { PickedPlace } from '@/services/records/places'
import type { ProductTab } from '@/services/records/routes'
import { dayText } from '@/services/utils/dates'

export type SearchParams = {
  /** The initial tab; ignored when the screen is already mounted. */
  tab?: ProductTab
  /** The stay search to start from. The car results pass their own form, which is ignored. */
  searchRequest?: HotelSearchRequest | CarSearchForm
  location?: PickedPlace | null
  themeId?: number | null
}

const staySearchOf = ({ searchRequest }: SearchParams) =>
  searchRequest && 'pickUp' in searchRequest ? undefined : searchRequest

/** Whether the parameters change the form of a screen that is already mounted. */
export const hasFormParams = (params: SearchParams = {}) =>
  Boolean(staySearchOf(params) ?? params.location ?? params.themeId)

type TripDates = { startDate?: string | null; endDate?: string | null }

const isLodging = ({ types }: PickedPlace) => types?.includes('lodging') ?? false

/** The destination fields of a stay search. */
export const placeFields = (place: PickedPlace) => {
  const point = place.geometry?.location
  const country = place.address_components?.find(({ types }) => types.includes('country'))
  return {
    CountryCode: country?.short_name ?? '',
    locationPoint: point && { Lat: point.lat, Lng: point.lng },
    // Clears the name of a hotel that was picked before a city.
    Name: isLodging(place) ? (place.structured_formatting?.main_text ?? place.name) : undefined,
  } satisfies HotelSearchRequest
}

/** The default dates, as UTC dates. */
export const proposedDates = (now: Date) => {
  const day = (after: number) => addDays(now, after).toISOString().slice(0, 10)
  return { CheckInDate: day(2), CheckOutDate: day(3) }
}

const datesOf = ({ startDate, endDate }: TripDates, now: Date) => {
  const dates = { CheckInDate: dayText(startDate), CheckOutDate: dayText(endDate) }
  return dates.CheckInDate && dates.CheckOutDate >= dayText(now) ? dates : undefined
}

type Origin = {
  /** The form's current request. */
  current?: HotelSearchRequest
  /** The destination picked in the form. */
  place?: PickedPlace
  trip?: TripDates
  now?: Date
}

/** Builds the form's request from the route parameters. */
export const openedStayRequest = (params: SearchParams, { current, place, trip, now = new Date() }: Origin = {}) => {
  const given = staySearchOf(params) ?? {}
  const isPlain = !given.filter && !given.destinationId
  const destination = params.location ?? place
  // The request of filtered results has fields of its own, so the form keeps its current request.
  const known = isPlain ? given : (current ?? {})
  const { CountryCode, locationPoint, Name } = destination ? placeFields(destination) : known

  const request: HotelSearchRequest = {
    ...known,
    page: 0,
    CountryCode: given.CountryCode || CountryCode,
    locationPoint: params.location ? (locationPoint ?? known.locationPoint) : (known.locationPoint ?? locationPoint),
    Name: params.location ? Name && params.location.name : (known.Name ?? Name),
    Budget: given.Budget || known.Budget,
    themeId: Number(given.themeId ?? params.themeId) || undefined,
    Rooms: given.Rooms?.length ? given.Rooms : [{ AdultsCount: 1 }],
  }

  const { CheckInDate = '', CheckOutDate = '' } = request
  if (CheckOutDate && dayText(CheckInDate) > dayText(now)) return { request, destination }
  const tripDates = trip && datesOf(trip, now)
  // During a trip its check-in is in the past; only the activity search can use the trip's dates then.
  const stayDates = tripDates && tripDates.CheckInDate >= dayText(now) ? tripDates : proposedDates(now)
  return { request: { ...request, ...stayDates }, destination, tripDates }
}
