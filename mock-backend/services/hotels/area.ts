import type { BoundingPolygon } from '@/services/records/hotels'

import { type Area, type City, citiesWithin, KM_PER_DEGREE } from '../../cities'
import { refuse } from '../../frame'
import { seeded } from '../../seeded'
import { hotelsOf, reachOf } from './hotels'

const CORNERS = 28
/** Limit on the corners of a polygon. */
const MOST_CORNERS = 10_000
/** More than the largest area that the app searches contains. */
const MOST_CITIES = 400

/** Bounding box of a "POLYGON ((lng lat, …))". */
export const readArea = (wkt: string): Area => {
  const [, ring = ''] = /^POLYGON \(\(([^()]+)\)\)$/.exec(wkt.trim()) ?? []
  const corners = ring.split(',').map(corner => corner.trim().split(/\s+/).map(Number))
  if (corners.length > MOST_CORNERS) refuse(400, 'This area has too many corners.')
  const lngs = corners.map(([lng = NaN]) => lng)
  const lats = corners.map(([, lat = NaN]) => lat)
  const area = { south: Math.min(...lats), west: Math.min(...lngs), north: Math.max(...lats), east: Math.max(...lngs) }
  if (corners.length < 4 || Object.values(area).some(Number.isNaN)) refuse(400, 'This area cannot be searched.')
  return area
}

const isInside =
  ({ south, west, north, east }: Area) =>
  ({ lat, lng }: { lat: number; lng: number }) =>
    lat >= south && lat <= north && lng >= west && lng <= east

/** Hotels of an area by city. Neighbouring cities are included, since hotels may be outside the centre. */
export const hotelsInArea = (area: Area) => {
  const margin = 0.12
  const wider = {
    south: area.south - margin,
    west: area.west - margin,
    north: area.north + margin,
    east: area.east + margin,
  }
  return citiesWithin(wider)
    .slice(0, MOST_CITIES)
    .map(city => hotelsOf(city).filter(isInside(area)))
    .filter(hotels => hotels.length > 0)
}

export const radiusOf = (city: City) => Math.round((reachOf(city) + 1.5) * 1000)

/** An irregular ring as the city's outline. */
export const outlineOf = (city: City): BoundingPolygon => {
  const random = seeded(city.cityId * 13)
  const km = radiusOf(city) / 1000
  const ring = Array.from({ length: CORNERS }, (_, corner): [number, number] => {
    const angle = (corner / CORNERS) * 2 * Math.PI
    const reach = (km * (0.9 + random() * 0.2)) / KM_PER_DEGREE
    const lng = city.lng + (reach * Math.cos(angle)) / Math.cos((city.lat * Math.PI) / 180)
    return [Number(lng.toFixed(5)), Number((city.lat + reach * Math.sin(angle)).toFixed(5))]
  })
  const [first] = ring
  return { type: 'Polygon', coordinates: [first ? [...ring, first] : ring] }
}
