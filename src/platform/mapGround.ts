/** Paths in a square from −300 to 300, with the place in its middle. */
export type Ground = {
  parks: string[]
  river: string
  /** Width of the river. */
  water: number
  lanes: string[]
  streets: string[]
  avenues: string[]
}

/** Numbers from 0 to 1 that are the same whenever the seed is. */
const randomFrom = (seed: number) => {
  let state = seed >>> 0 || 1
  return () => {
    state ^= state << 13
    state ^= state >>> 17
    state ^= state << 5
    return (state >>> 0) / 2 ** 32
  }
}

const EDGE = 430

/** Draws a town around a position. */
export const groundAround = (latitude: number, longitude: number, zoom = 1): Ground => {
  const random = randomFrom(Math.round((latitude + 90) * 7919) * 31 + Math.round((longitude + 180) * 6007))
  for (let skipped = 0; skipped < 8; skipped++) random()
  const between = (low: number, high: number) => low + random() * (high - low)
  const size = Math.min(3, Math.max(0.4, zoom))

  const turn = between(-0.5, 0.5)
  const point = (x: number, y: number) => {
    const [across, down] = [x * Math.cos(turn) - y * Math.sin(turn), x * Math.sin(turn) + y * Math.cos(turn)]
    return `${(across * size).toFixed(1)} ${(down * size).toFixed(1)}`
  }
  const reach = EDGE / size

  // Streets stand a little unevenly, as blocks do, and bend a little on their way.
  const places = (least: number, most: number) => {
    const found: number[] = []
    for (let at = -reach + between(0, most); at < reach; at += between(least, most)) found.push(at)
    return found
  }
  const bend = between(-24, 24)
  const along = (y: number) => `M${point(-reach, y)}Q${point(0, y + bend)} ${point(reach, y)}`
  const across = (x: number) => `M${point(x, -reach)}Q${point(x - bend, 0)} ${point(x, reach)}`
  const rows = places(38, 66)
  const columns = places(46, 84)
  const every = <Line>(lines: Line[], step: number, first: number) => lines.filter((_, index) => index % step === first)

  const side = random() < 0.5 ? -1 : 1
  const bank = side * between(80, 130)
  const river = `M${point(-reach, bank + between(-60, 60))}C${point(-reach / 3, bank - 50 * side)} ${point(
    reach / 3,
    bank + 60 * side,
  )} ${point(reach, bank + between(-40, 90))}`

  const parks = Array.from({ length: 4 }, () => {
    const [x, y] = [between(-260, 260), between(-230, 230)]
    const [wide, high] = [between(50, 120), between(36, 80)]
    return `M${point(x, y)}L${point(x + wide, y + between(-8, 8))}L${point(x + wide, y + high)}Q${point(
      x + wide / 2,
      y + high + 16,
    )} ${point(x, y + high)}Z`
  })

  return {
    parks,
    river,
    water: between(22, 46) * size,
    lanes: [...rows.map(along), ...columns.map(across)],
    streets: [...every(rows, 3, 1).map(along), ...every(columns, 3, 2).map(across)],
    avenues: [along(between(-50, 10)), across(between(60, 140) * -side)],
  }
}
