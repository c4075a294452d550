type Position = { lat: number; lng: number }

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** The way between two places over the globe, as an angle: times the earth's radius it is the distance. */
export const arcBetween = (from: Position, to: Position) => {
  const height = Math.sin(radians(to.lat - from.lat) / 2) ** 2
  const width = Math.sin(radians(to.lng - from.lng) / 2) ** 2
  return 2 * Math.asin(Math.sqrt(height + Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * width))
}
