/*
 * Reads an activity's itinerary into the forms that the card, the sheet and the timeline show. An
 * itinerary is a list of stops or of routes; itinerariesOf picks the list and areRoutes tells the
 * two apart by its first entry.
 */
import type { ActivityItineraryItem, ActivityProductDetail } from '@/services/records/activities'

import type { KnownPlace } from '../places'

type Itinerary = ActivityProductDetail['itinerary']
export type Route = NonNullable<Itinerary['routes']>[number]
export type Itineraries = ActivityItineraryItem[] | Route[]

/**
 * Stops win over routes when both exist, and an activity with neither gives an empty list, which
 * areRoutes treats as stops.
 */
export const itinerariesOf = (activity: Partial<ActivityProductDetail> | undefined): Itineraries =>
  activity?.itinerary?.itineraryItems ?? activity?.itinerary?.routes ?? []

/** Routes have a name, single stops don't. */
export const areRoutes = (itineraries: Itineraries): itineraries is Route[] =>
  Boolean((itineraries[0] as Partial<Route> | undefined)?.name)

export const minutesAt = ({ duration }: Pick<ActivityItineraryItem, 'duration'>) =>
  duration?.fixedDurationInMinutes ?? 0

export const placeNameOf = ({ pointOfInterestLocation }: ActivityItineraryItem) => {
  const { name, address } = pointOfInterestLocation.location
  return name || (address?.administrativeArea ?? '')
}

const streetOf = (place: KnownPlace | undefined) =>
  (place?.address ?? {}) as { street?: string; administrativeArea?: string }

/**
 * Only the first start and end count. Without a description, a street "5 Main St" in "Ohio" gives
 * the start "5 Main St, Ohio"; an area without a street gives an empty text.
 */
export const endsOf = ({ logistics }: Partial<ActivityProductDetail>) => {
  const [start] = logistics?.start ?? []
  const [end] = logistics?.end ?? []
  const { street, administrativeArea } = streetOf(start?.location)
  const endText = end?.description ?? streetOf(end?.location).street ?? ''
  return {
    start: start?.description ?? (street ? [street, administrativeArea].filter(Boolean).join(', ') : ''),
    startStreet: street ?? '',
    startDescription: start?.description ?? '',
    startPlace: start?.location as KnownPlace | undefined,
    end: endText,
    shortEnd: start?.description === end?.description ? 'Same as Starting Point' : endText,
  }
}
