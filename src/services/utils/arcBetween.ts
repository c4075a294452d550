type Position = { lat: number; lng: number }

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Great-circle angle between two places; multiply by the earth's radius for the distance. */
export const arcBetween = (from: Position, to: Position) => {
  const height = Math.sin(radians(to.lat - from.lat) / 2) ** 2
  const width = Math.sin(radians(to.lng - from.lng) / 2) ** 2
  return 2 * Math.asin(Math.sqrt(height + Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * width))
}
