import type { ActivityLocation } from '@/services/records/activities'
import { getTransferAddress } from '@/services/utils/addresses'

/** Suppliers may leave any part of a place out. */
export type KnownPlace = Partial<Pick<ActivityLocation, 'reference' | 'name' | 'provider' | 'address' | 'center'>>

/** Providers use either `lat` and `lng` or `latitude` and `longitude`. */
export const centerOf = (place: KnownPlace | undefined) => {
  const { lat, lng, latitude, longitude } = (place?.center ?? {}) as Partial<Record<string, number>>
  const [north, east] = [latitude ?? lat, longitude ?? lng]
  return north === undefined || east === undefined ? undefined : { lat: north, lng: east }
}

/** A coordinate of 0 means unknown here. */
export const directionsTo = (place: KnownPlace | undefined) => {
  const center = centerOf(place)
  return center?.lat && center.lng ? center : undefined
}

export const placeText = (place: KnownPlace) =>
  getTransferAddress({ ...place, name: place.name ?? '' }).replace(/^, |, $/g, '')
