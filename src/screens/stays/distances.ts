import type { PointOfInterest } from '@/services/records/hotels'
import { arcBetween } from '@/services/utils/arcBetween'

export type HotelPosition = { lat: number; lng: number }

const EARTH_RADIUS_MILES = 3958.8

/** Great-circle distance in miles: "0.66". */
export const calculateDistance = (lat1: number, lng1: number, lat2: number, lng2: number) =>
  (EARTH_RADIUS_MILES * arcBetween({ lat: lat1, lng: lng1 }, { lat: lat2, lng: lng2 })).toFixed(2)

/** Sorted by the displayed distance, so that equal texts keep their order. */
export const byDistance = (points: PointOfInterest[], { lat, lng }: HotelPosition) =>
  points
    .map(point => {
      const { centerLatitude, centerLongitude } = point.coordinates
      return { point, distance: calculateDistance(lat, lng, centerLatitude, centerLongitude) }
    })
    .sort((a, b) => Number(a.distance) - Number(b.distance))

/** Sorts by the distance in degrees, which is precise enough for an order. */
export const nearestFirst = (points: PointOfInterest[], { lat, lng }: HotelPosition) => {
  const degreesTo = ({ coordinates: { centerLatitude, centerLongitude } }: PointOfInterest) =>
    Math.hypot(centerLatitude - lat, centerLongitude - lng)
  return [...points].sort((a, b) => degreesTo(a) - degreesTo(b))
}
