import type { MapPoint, MapRegion } from '@/platform/areaMap'
import { regionHolding } from '@/platform/mapCamera'
import type { BoundingPolygon, HotelResult } from '@/services/records/hotels'

const KM_PER_DEGREE = 111.32
/** Maximum radius of the service's area search. */
const MOST_KM = 20

type Outline = BoundingPolygon | Record<string, never>

const pointOf = ([longitude = 0, latitude = 0]: number[]): MapPoint => ({ latitude, longitude })

/** The outer ring of each part of the polygon. */
const outerRings = (polygon: Outline) => {
  if (polygon.type === 'Polygon') return polygon.coordinates.slice(0, 1)
  return polygon.type === 'MultiPolygon' ? polygon.coordinates.flatMap(part => part.slice(0, 1)) : []
}

/** Hotels with a valid position. */
export const placedHotels = (hotels: HotelResult[]) =>
  hotels
    .map(hotel => ({ hotel, place: { latitude: hotel.GeoLocation.Latitude, longitude: hotel.GeoLocation.Longitude } }))
    .filter(({ place }) => Number.isFinite(place.latitude) && Number.isFinite(place.longitude))

export const convertGeoJSONToRegion = (polygon: Outline): MapRegion | undefined => {
  const positions = outerRings(polygon).flat()
  if (positions.length) return regionHolding(positions.map(pointOf))
  console.warn('Invalid bounding polygon data')
  return undefined
}

/** The outline on the map; none for several parts, which can't be one shape. */
export const outlineOf = (polygon: Outline): MapPoint[] =>
  polygon.type === 'Polygon' ? (polygon.coordinates[0] ?? []).map(pointOf) : []

/** The region's corners as WKT and its radius, reduced around the centre to the maximum radius. */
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

/** Whether two regions differ by more than a small tolerance. */
export const hasMovedOn = (from: MapRegion, to: MapRegion) =>
  (['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const).some(
    field => Math.abs(from[field] - to[field]) > NEAR,
  )
