import { blur, chance, circle, curve, down, ellipse, fade, group, mix, path, rect, stroke, times } from './paint.mjs'

// Heights of a skyline of hills: a few slow waves, or broken lines for mountains.
const heights = (luck, count, rough) => {
  const waves = times(4, index => ({
    length: luck.between(0.7, 1.5) * (index + 1),
    turn: luck.between(0, 6.3),
    size: 1 / (index + 1) ** (2 - rough),
  }))
  return times(count, index =>
    waves.reduce((sum, wave) => sum + Math.sin((index / count) * 6.3 * wave.length + wave.turn) * wave.size, 0),
  )
}

export const hills = (width, y, height, colour, mist, seed, { rough = 0.2, bottom = y + height * 3 } = {}) => {
  const luck = chance(seed)
  const points = heights(luck, 15, rough).map((value, index) => [
    (index / 14) * width * 1.04 - width * 0.02,
    y - value * height * 0.5,
  ])
  return path(
    `${curve(points)}L${width * 1.02} ${bottom}L${-width * 0.02} ${bottom}z`,
    down(colour, mix(colour, mist, 0.75)),
  )
}

// Peaks with a lit and a shaded face, and snow on the high ones.
export const mountains = (
  width,
  y,
  height,
  colour,
  mist,
  seed,
  { count = 5, light = '#ffe2b0', snow = true, side = 1 } = {},
) => {
  const luck = chance(seed)
  const peaks = times(count, index => ({
    x: ((index + luck.between(0.2, 0.8)) / count) * width,
    top: y - height * luck.between(0.5, 1),
    half: (width / count) * luck.between(0.75, 1.15),
  }))
    .sort((a, b) => a.top - b.top)
    .reverse()
  const body = down(colour, mix(colour, mist, 0.85))
  return peaks.reverse().map(({ x, top, half }) => {
    const tall = y - top
    const ridge = [
      [x, top],
      [x + half * 0.1 * side, top + tall * 0.25],
      [x - half * 0.05 * side, top + tall * 0.5],
      [x + half * 0.12 * side, y],
    ]
    const edge = ridge
      .slice(1)
      .map(point => `L${point.join(' ')}`)
      .join('')
    const snowLine = tall * 0.3
    return [
      path(
        `M${x - half} ${y}L${x - half * 0.45} ${top + tall * 0.5}L${x} ${top}L${x + half * 0.5} ${top + tall * 0.45}L${x + half} ${y}z`,
        body,
      ),
      path(
        `M${x} ${top}${edge}L${x + half * side} ${y}L${x + half * 0.5 * side} ${top + tall * (side > 0 ? 0.45 : 0.5)}z`,
        fade(light, 0.5, 0),
      ),
      snow &&
        tall > height * 0.62 &&
        path(
          `M${x} ${top}L${x - half * 0.27} ${top + snowLine}l${half * 0.12} ${-snowLine * 0.16}l${half * 0.07} ${snowLine * 0.3}l${half * 0.1} ${-snowLine * 0.28}l${half * 0.09} ${snowLine * 0.24}l${half * 0.1} ${-snowLine * 0.26}L${x + half * 0.3} ${top + snowLine * 0.9}z`,
          fade('#fffaf0', 0.95, 0.55),
        ),
    ].filter(Boolean)
  })
}

// Hills one behind the other; each nearer one takes less of the haze.
export const layers = (width, y, step, count, near, haze, seed, options) =>
  times(count, index => {
    const closeness = (index + 1) / count
    return hills(
      width,
      y + step * index,
      step * (0.9 + closeness * 0.5),
      mix(haze, near, closeness ** 1.2),
      haze,
      seed + index * 7,
      options,
    )
  })

// Water from the horizon down, with the sun's road of light lying on it.
export const sea = (width, horizon, bottom, mood, { sunX, colour = mood.water.at(-1), glare = 1, seed = 3 } = {}) => {
  const luck = chance(seed)
  const tall = bottom - horizon
  const rows = 34
  const glitter = times(rows, row => {
    const depth = (row / rows) ** 1.7
    const y = horizon + 1 + depth * tall * 0.96
    return times(3, () => {
      const spread = width * (0.03 + 0.15 * depth)
      const x = sunX + (luck.next() + luck.next() - 1) * spread * 1.5
      return ellipse(x, y, spread * luck.between(0.16, 0.62), tall * (0.003 + 0.011 * depth), mood.sun, {
        opacity: glare * luck.between(0.4, 0.95) * (1 - depth * 0.5),
      })
    })
  })
  const ripples = times(46, () => {
    const depth = luck.next() ** 1.5
    return ellipse(
      luck.between(0, width),
      horizon + 2 + depth * tall,
      width * (0.02 + 0.1 * depth) * luck.between(0.5, 1.3),
      tall * (0.002 + 0.006 * depth),
      luck.maybe(0.55) ? mood.water[1] : mood.water[3],
      { opacity: luck.between(0.12, 0.34) },
    )
  })
  return [
    rect(
      0,
      horizon,
      width,
      tall,
      down(...mood.water.slice(0, -1).map((tone, index) => [[0, 0.1, 0.3, 0.62][index], tone]), [
        1,
        mix(mood.water.at(-1), colour, 0.5),
      ]),
    ),
    ripples,
    sunX === undefined
      ? ''
      : [
          ellipse(sunX, horizon, width * 0.34, tall * 0.5, mood.light, {
            opacity: 0.55 * glare,
            filter: blur(width * 0.06, tall * 0.14),
            style: 'mix-blend-mode:screen',
          }),
          glitter,
        ],
    rect(0, horizon - 0.5, width, Math.max(1, tall * 0.008), mood.sun, { opacity: 0.45 }),
  ]
}

// A beach that curves in from below, wet and bright where the last wave ran out.
export const beach = (width, y, bottom, colour, { seed = 1, tilt = 0, foam = '#ffffff' } = {}) => {
  const luck = chance(seed)
  const swing = (bottom - y) * 0.05
  const line = offset =>
    curve(
      times(7, index => [
        (index / 6) * width * 1.1 - width * 0.05,
        y + offset + tilt * (index / 6 - 0.5) + Math.sin(index * 0.8 + seed) * swing + luck.between(-0.1, 0.1) * swing,
      ]),
    )
  const close = `L${width * 1.06} ${bottom}L${-width * 0.06} ${bottom}z`
  return [
    path(line(-swing * 0.75) + close, foam, { opacity: 0.55 }),
    path(line(-swing * 0.2) + close, mix(colour, '#5b6f86', 0.35)),
    path(line(swing * 0.55) + close, down(mix(colour, '#ffffff', 0.2), colour, mix(colour, '#7a4a3a', 0.35))),
  ]
}

export const meadow = (width, y, bottom, colour, light, seed = 1) => {
  const luck = chance(seed)
  const rise = (bottom - y) * 0.12
  const top = x => y + Math.sin((x / width) * 4 + seed) * rise
  return [
    hills(width, y - rise * 0.5, rise * 1.4, mix(colour, light, 0.35), light, seed + 2),
    path(
      `${curve(times(8, index => [(index / 7) * width * 1.1 - width * 0.05, top((index / 7) * width)]))}L${width * 1.06} ${bottom}L${-width * 0.06} ${bottom}z`,
      down(mix(colour, light, 0.45), colour, mix(colour, '#04203a', 0.45)),
    ),
    times(Math.round(width / 5), () => {
      const x = luck.between(0, width)
      const depth = luck.next()
      const base = top(x) + depth * (bottom - y) * 0.95
      const size = (2 + depth * 6) * (width / 480)
      return stroke(
        `M${x} ${base}q${luck.between(-1, 1) * size * 0.3} ${-size * 0.6} ${luck.between(-1, 1) * size * 0.6} ${-size}`,
        luck.maybe(0.4) ? light : mix(colour, '#04203a', 0.3),
        size * 0.13,
        { opacity: 0.35 },
      )
    }),
  ]
}

// What stands on the ground is held there by its shadow.
export const shadow = (x, y, width, height = width * 0.16, colour = '#04122e', opacity = 0.35) =>
  ellipse(x, y, width, height, colour, { opacity, filter: blur(width * 0.12, height * 0.35) })

export const mist = (width, y, height, colour, opacity = 0.6) =>
  group(
    { opacity },
    rect(-width * 0.1, y - height / 2, width * 1.2, height, down([0, colour, 0], [0.5, colour, 1], [1, colour, 0])),
  )

export const flowers = (x, y, width, height, colours, count, seed, size = 2) => {
  const luck = chance(seed)
  return times(count, () =>
    circle(x + luck.next() * width, y + luck.next() * height, size * luck.between(0.6, 1.2), luck.pick(colours), {
      opacity: 0.9,
    }),
  )
}
