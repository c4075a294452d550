import type { MapPoint, MapRegion } from '@/platform/areaMap'
import { regionHolding } from '@/platform/mapCamera'
import type { BoundingPolygon, HotelResult } from '@/services/records/hotels'

const KM_PER_DEGREE = 111.32
/** The hotel service searches no farther than this from the middle. */
const MOST_KM = 20

type Outline = BoundingPolygon | Record<string, never>

const pointOf = ([longitude = 0, latitude = 0]: number[]): MapPoint => ({ latitude, longitude })

/** The outer borders of a destination; those of its islands each stand alone. */
const outerRings = (polygon: Outline) => {
  if (polygon.type === 'Polygon') return polygon.coordinates.slice(0, 1)
  return polygon.type === 'MultiPolygon' ? polygon.coordinates.flatMap(part => part.slice(0, 1)) : []
}

/** The hotels whose position is known. */
export const placedHotels = (hotels: HotelResult[]) =>
  hotels
    .map(hotel => ({ hotel, place: { latitude: hotel.GeoLocation.Latitude, longitude: hotel.GeoLocation.Longitude } }))
    .filter(({ place }) => Number.isFinite(place.latitude) && Number.isFinite(place.longitude))

/** The part of the map that a destination fills. */
export const convertGeoJSONToRegion = (polygon: Outline): MapRegion | undefined => {
  const positions = outerRings(polygon).flat()
  if (positions.length) return regionHolding(positions.map(pointOf))
  console.warn('Invalid bounding polygon data')
  return undefined
}

/** The border that is drawn on the map. Several parts can't be drawn as one line, so they have none. */
export const outlineOf = (polygon: Outline): MapPoint[] =>
  polygon.type === 'Polygon' ? (polygon.coordinates[0] ?? []).map(pointOf) : []

/** A part of the map as the area search takes it: its corners, and how far it reaches. A larger one is cut to its middle. */
export const getBoundingPolygonWKT = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) => {
  const reach = (latitudeDelta / 2) * KM_PER_DEGREE
  const isTooLarge = reach > MOST_KM
  const high = isTooLarge ? (2 * MOST_KM) / KM_PER_DEGREE : latitudeDelta
  const wide = isTooLarge ? (longitudeDelta / latitudeDelta) * high : longitudeDelta
  const [west, east] = [longitude - wide / 2, longitude + wide / 2]
  const [south, north] = [latitude - high / 2, latitude + high / 2]
  const northWest = `${west} ${north}`
  const corners = [northWest, `${east} ${north}`, `${east} ${south}`, `${west} ${south}`, northWest]
  return {
    wktPolygon: `POLYGON ((${corners.join(', ')}))`,
    radiusKm: isTooLarge ? MOST_KM : reach,
    latitude,
    longitude,
  }
}

const NEAR = 0.01

/** Whether the map has gone on from a region by more than a hair. */
export const hasMovedOn = (from: MapRegion, to: MapRegion) =>
  (['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const).some(
    field => Math.abs(from[field] - to[field]) > NEAR,
  )
