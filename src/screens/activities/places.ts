import type { ActivityLocation } from '@/services/records/activities'
import { getTransferAddress } from '@/services/utils/addresses'

/** A place as single suppliers leave parts of it out. */
export type KnownPlace = Partial<Pick<ActivityLocation, 'reference' | 'name' | 'provider' | 'address' | 'center'>>

/** Providers name the two numbers differently, and don't keep to one pair. */
export const centerOf = (place: KnownPlace | undefined) => {
  const { lat, lng, latitude, longitude } = (place?.center ?? {}) as Partial<Record<string, number>>
  const [north, east] = [latitude ?? lat, longitude ?? lng]
  return north === undefined || east === undefined ? undefined : { lat: north, lng: east }
}

/** The same where a 0 stands for a place that nobody knows. */
export const directionsTo = (place: KnownPlace | undefined) => {
  const center = centerOf(place)
  return center?.lat && center.lng ? center : undefined
}

/** The name of a place with its address, if it has one. */
export const placeText = (place: KnownPlace) =>
  getTransferAddress({ ...place, name: place.name ?? '' }).replace(/^, |, $/g, '')
