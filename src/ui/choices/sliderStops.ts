export type SliderScale = {
  minimum: number
  maximum: number
  /** Distance of the stops, from the minimum on; 1 when absent. */
  step?: number
  /** Stops at uneven distances, in rising order. They replace `step`. */
  snapPoints?: number[]
}

/** The stop nearest to a value, or none where no stop lies between `low` and `high`. */
export const nearestStop = (
  wanted: number,
  { minimum, maximum, step = 1, snapPoints }: SliderScale,
  low = minimum,
  high = maximum,
) => {
  const before = minimum + Math.floor((Math.min(maximum, Math.max(minimum, wanted)) - minimum) / step) * step
  // The maximum is a stop of its own, even where no step ends on it.
  const stops = (snapPoints?.length ? snapPoints : [before, before + step, maximum]).filter(
    stop => stop >= low && stop <= high,
  )
  const distance = (stop: number) => Math.abs(stop - wanted)
  return stops.length
    ? stops.reduce((nearest, stop) => (distance(stop) < distance(nearest) ? stop : nearest))
    : undefined
}

/** Where a value gets by so many stops; it ends at the last one. */
export const stopAfter = (value: number, steps: number, { minimum, maximum, step = 1, snapPoints }: SliderScale) => {
  if (snapPoints?.length) {
    const ahead =
      steps > 0 ? snapPoints.filter(stop => stop > value) : snapPoints.filter(stop => stop < value).reverse()
    return ahead[Math.abs(steps) - 1] ?? ahead.at(-1) ?? value
  }
  // A maximum between two steps counts as the step after it.
  const position = Math.ceil((value - minimum) / step - 1e-9)
  return Math.min(maximum, Math.max(minimum, minimum + (position + steps) * step))
}
