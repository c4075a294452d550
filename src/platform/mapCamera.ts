import type { MapPoint, MapRegion } from './areaMapTypes'

/** `scale` is the width of a degree of longitude in pixels. */
export type Camera = MapPoint & { scale: number }
type Size = { width: number; height: number }

const SMALLEST_SPAN = 0.002
const CLOSEST = 400_000
const FARTHEST = 4
const NO_MARGINS = { top: 0, right: 0, bottom: 0, left: 0 }

const within = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value))
const flatness = (latitude: number) => Math.cos((latitude * Math.PI) / 180)

/** In pixels from the map's centre. */
export const placeOf = ({ latitude, longitude, scale }: Camera, point: MapPoint) => ({
  x: (point.longitude - longitude) * scale,
  y: ((latitude - point.latitude) * scale) / flatness(latitude),
})

/** `points` must not be empty. */
export const regionHolding = (points: MapPoint[]): MapRegion => {
  const latitudes = points.map(({ latitude }) => latitude)
  const longitudes = points.map(({ longitude }) => longitude)
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)]
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)]
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  }
}

export const cameraOn = (region: MapRegion, { width, height }: Size, margins = NO_MARGINS): Camera => {
  const { top, right, bottom, left } = margins
  const flat = flatness(region.latitude)
  const scale = Math.min(
    Math.max(50, width - left - right) / Math.max(region.longitudeDelta, SMALLEST_SPAN),
    (Math.max(50, height - top - bottom) * flat) / Math.max(region.latitudeDelta, SMALLEST_SPAN),
  )
  return {
    latitude: region.latitude + ((top - bottom) / 2 / scale) * flat,
    longitude: region.longitude + (right - left) / 2 / scale,
    scale,
  }
}

export const regionInView = ({ latitude, longitude, scale }: Camera, { width, height }: Size): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: (height * flatness(latitude)) / scale,
  longitudeDelta: width / scale,
})

/** Limits zoom and latitude. */
const limited = ({ latitude, longitude, scale }: Camera): Camera => ({
  latitude: within(latitude, -85, 85),
  longitude,
  scale: within(scale, FARTHEST, CLOSEST),
})

/** Moves the camera by pixels. */
export const pulled = ({ latitude, longitude, scale }: Camera, right: number, down: number) =>
  limited({ latitude: latitude + (down * flatness(latitude)) / scale, longitude: longitude - right / scale, scale })

/** Zooms around a fixed point, given in pixels from the map's centre. */
export const zoomed = (camera: Camera, factor: number, right: number, down: number) => {
  const { latitude, longitude } = camera
  const scale = within(camera.scale * factor, FARTHEST, CLOSEST)
  const shift = 1 / camera.scale - 1 / scale
  return limited({
    latitude: latitude - down * shift * flatness(latitude),
    longitude: longitude + right * shift,
    scale,
  })
}
