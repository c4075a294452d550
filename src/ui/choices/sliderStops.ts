export type SliderScale = {
  minimum: number
  maximum: number
  /** Distance between stops; defaults to 1. */
  step?: number
  /** Irregular stops in ascending order; they replace `step`. */
  snapPoints?: number[]
}

/** Undefined when there is no stop between `low` and `high`. */
export const nearestStop = (
  wanted: number,
  { minimum, maximum, step = 1, snapPoints }: SliderScale,
  low = minimum,
  high = maximum,
) => {
  const before = minimum + Math.floor((Math.min(maximum, Math.max(minimum, wanted)) - minimum) / step) * step
  // The maximum is a stop even if no step ends there.
  const stops = (snapPoints?.length ? snapPoints : [before, before + step, maximum]).filter(
    stop => stop >= low && stop <= high,
  )
  const distance = (stop: number) => Math.abs(stop - wanted)
  return stops.length
    ? stops.reduce((nearest, stop) => (distance(stop) < distance(nearest) ? stop : nearest))
    : undefined
}

/** Moves a value by a number of stops, limited to the last one. */
export const stopAfter = (value: number, steps: number, { minimum, maximum, step = 1, snapPoints }: SliderScale) => {
  if (snapPoints?.length) {
    const ahead =
      steps > 0 ? snapPoints.filter(stop => stop > value) : snapPoints.filter(stop => stop < value).reverse()
    return ahead[Math.abs(steps) - 1] ?? ahead.at(-1) ?? value
  }
  // A maximum between two steps counts as the next step.
  const position = Math.ceil((value - minimum) / step - 1e-9)
  return Math.min(maximum, Math.max(minimum, minimum + (position + steps) * step))
}
