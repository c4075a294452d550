import { chance, circle, down, fade, glow, ink, mix, path, rect, stroke, times } from './paint.mjs'

const warm = ['#ffd27a', '#ffe3a3', '#ffbe5c', '#fff0c8']

export const windows = (
  x,
  y,
  width,
  height,
  columns,
  rows,
  luck,
  { share = 0.6, dark = '#123a66', gap = 0.4, arched = false } = {},
) => {
  const [cw, ch] = [width / columns, height / rows]
  return times(columns * rows, index => {
    const [column, row] = [index % columns, Math.floor(index / columns)]
    const [wx, wy] = [x + (column + gap / 2) * cw, y + (row + gap / 2) * ch]
    const on = luck.maybe(share)
    return rect(wx, wy, cw * (1 - gap), ch * (1 - gap), on ? luck.pick(warm) : dark, {
      opacity: on ? 0.95 : 0.5,
      rx: arched ? cw * (1 - gap) * 0.45 : Math.min(cw, ch) * 0.06,
    })
  })
}

// Towers against the sky; far ones melt into the haze.
export const skyline = (width, y, height, colour, light, seed, { count = 14, share = 0.45, from = 0 } = {}) => {
  const luck = chance(seed)
  return times(count, index => {
    const w = (width / count) * luck.between(0.75, 1.25)
    const x = from + ((index + 0.5) / count) * width - w / 2
    const tall = height * (0.4 + 0.6 * Math.sin(((index + 0.5) / count) * Math.PI)) * luck.between(0.55, 1.1)
    const tone = mix(colour, light, luck.between(0, 0.14))
    const crown = luck.whole(0, 4)
    return [
      crown === 0 ? path(`M${x} ${y - tall}L${x + w / 2} ${y - tall - w * 0.7}L${x + w} ${y - tall}z`, tone) : '',
      crown === 1 ? rect(x + w * 0.2, y - tall - w * 0.3, w * 0.6, w * 0.32, tone) : '',
      crown === 2 ? stroke(`M${x + w / 2} ${y - tall}v${-w * 0.9}`, tone, w * 0.07) : '',
      rect(x, y - tall, w, tall, down(tone, mix(tone, light, 0.28))),
      rect(x + w * 0.78, y - tall, w * 0.22, tall, fade(light, 0.35, 0.05)),
      windows(
        x + w * 0.08,
        y - tall + w * 0.15,
        w * 0.7,
        tall * 0.9,
        Math.max(2, Math.round(w / 5.5)),
        Math.max(3, Math.round(tall / 7)),
        luck,
        { share, dark: mix(tone, '#031030', 0.4) },
      ),
    ]
  })
}

// Houses of an old town, shoulder to shoulder under tiled roofs.
export const street = (
  x,
  y,
  width,
  height,
  seed,
  {
    colours = ['#f6c382', '#f2a071', '#fbe2b3', '#e9846a', '#a9d3c9', '#f7d095'],
    shade = '#5a3a72',
    dim = 0,
    share = 0.4,
    count = 8,
  } = {},
) => {
  const luck = chance(seed)
  return times(count, index => {
    const w = (width / count) * luck.between(0.96, 1.12)
    const left = x + index * (width / count)
    const tall = height * luck.between(0.68, 1)
    const wall = mix(luck.pick(colours), shade, dim)
    const roof = mix('#c9603c', shade, dim)
    const rows = Math.max(2, Math.round(tall / (w * 0.5)))
    return [
      rect(left, y - tall, w, tall, down(mix(wall, '#ffffff', 0.12), mix(wall, shade, 0.18))),
      path(
        `M${left - w * 0.06} ${y - tall}L${left + w * 0.14} ${y - tall - w * 0.26}H${left + w * 0.86}L${left + w * 1.06} ${y - tall}z`,
        down(mix(roof, '#ffd08a', 0.3), roof),
      ),
      windows(left + w * 0.06, y - tall + w * 0.06, w * 0.88, tall - w * 0.16, 3, rows, luck, {
        share,
        dark: mix('#2c5b7c', shade, dim),
        gap: 0.52,
      }),
      rect(left + w * 0.92, y - tall, w * 0.08, tall, shade, { opacity: 0.16 }),
    ]
  })
}

export const dome = (x, y, size, wall, cap, light) => [
  rect(x - size * 0.5, y - size * 0.42, size, size * 0.42, down(wall, mix(wall, '#5a3a72', 0.3))),
  path(
    `M${x - size * 0.54} ${y - size * 0.42}h${size * 1.08}v${-size * 0.05}h${-size * 1.08}z`,
    mix(wall, '#ffffff', 0.35),
  ),
  rect(x - size * 0.33, y - size * 0.64, size * 0.66, size * 0.18, mix(wall, '#ffffff', 0.12)),
  times(6, index =>
    rect(x - size * 0.29 + index * size * 0.105, y - size * 0.61, size * 0.05, size * 0.13, '#ffce73', {
      rx: size * 0.025,
    }),
  ),
  path(
    `M${x - size * 0.35} ${y - size * 0.64}C${x - size * 0.36} ${y - size * 1.02} ${x - size * 0.08} ${y - size * 1.08} ${x} ${y - size * 1.16}C${x + size * 0.08} ${y - size * 1.08} ${x + size * 0.36} ${y - size * 1.02} ${x + size * 0.35} ${y - size * 0.64}z`,
    down(mix(cap, light, 0.55), cap),
  ),
  stroke(
    `M${x - size * 0.17} ${y - size * 0.65}Q${x - size * 0.2} ${y - size * 0.98} ${x} ${y - size * 1.14}Q${x + size * 0.2} ${y - size * 0.98} ${x + size * 0.17} ${y - size * 0.65}M${x} ${y - size * 0.65}V${y - size * 1.14}`,
    light,
    size * 0.012,
    { opacity: 0.5 },
  ),
  stroke(`M${x} ${y - size * 1.14}v${-size * 0.16}`, light, size * 0.018),
  circle(x, y - size * 1.19, size * 0.026, light),
  times(5, index =>
    rect(
      x - size * 0.42 + index * size * 0.185,
      y - size * 0.33,
      size * 0.1,
      size * 0.33,
      index === 2 ? '#ffe3a3' : mix(wall, '#3a2a66', 0.5),
      { rx: size * 0.05 },
    ),
  ),
]

export const tower = (x, y, width, height, wall, cap, light) => [
  rect(x - width / 2, y - height, width, height, down(wall, mix(wall, '#5a3a72', 0.3))),
  rect(x - width * 0.62, y - height, width * 1.24, width * 0.16, mix(wall, '#ffffff', 0.4)),
  path(
    `M${x - width * 0.5} ${y - height}C${x - width * 0.5} ${y - height - width * 0.7} ${x - width * 0.08} ${y - height - width * 0.8} ${x} ${y - height - width * 1.3}C${x + width * 0.08} ${y - height - width * 0.8} ${x + width * 0.5} ${y - height - width * 0.7} ${x + width * 0.5} ${y - height}z`,
    down(mix(cap, light, 0.5), cap),
  ),
  rect(x - width * 0.17, y - height + width * 0.4, width * 0.34, width * 0.7, '#ffce73', {
    rx: width * 0.17,
  }),
]

// A white house with verandas and warm rooms.
export const villa = (
  x,
  y,
  width,
  height,
  { wall = '#fff4e0', roof = '#c9603c', shade = '#5a3a72', dim = 0.12 } = {},
) => {
  const tone = mix(wall, shade, dim)
  const part = (left, w, tall) => [
    rect(left, y - tall, w, tall, down(tone, mix(tone, shade, 0.25))),
    path(
      `M${left - w * 0.07} ${y - tall}L${left + w * 0.16} ${y - tall - height * 0.2}H${left + w * 0.84}L${left + w * 1.07} ${y - tall}z`,
      down(mix(roof, '#ffc38a', 0.4), mix(roof, shade, dim)),
    ),
  ]
  const opening = (left, top, w, tall) => [
    rect(left - w * 0.5, top - tall * 0.3, w * 2, tall * 1.6, glow([0, '#ffc766', 0.4], [1, '#ffc766', 0])),
    rect(left, top, w, tall, down('#fff1c4', '#ffc05e'), { rx: w * 0.06 }),
    stroke(`M${left + w / 2} ${top}v${tall}`, tone, w * 0.05),
  ]
  return [
    part(x - width * 0.5, width * 0.42, height * 0.56),
    part(x + width * 0.1, width * 0.4, height * 0.5),
    part(x - width * 0.2, width * 0.42, height * 0.8),
    [-0.43, -0.28].map(place => opening(x + width * place, y - height * 0.4, width * 0.08, height * 0.4)),
    [-0.13, 0.01, 0.13].map(place => opening(x + width * place, y - height * 0.7, width * 0.07, height * 0.2)),
    [-0.12, 0.04].map(place => opening(x + width * place, y - height * 0.36, width * 0.1, height * 0.36)),
    [0.27, 0.39].map(place => opening(x + width * place, y - height * 0.36, width * 0.07, height * 0.36)),
    rect(x - width * 0.22, y - height * 0.45, width * 0.46, height * 0.035, '#ffffff', { opacity: 0.9 }),
    times(13, index =>
      rect(x - width * 0.215 + index * width * 0.037, y - height * 0.53, width * 0.006, height * 0.09, '#ffffff', {
        opacity: 0.8,
      }),
    ),
    rect(x - width * 0.22, y - height * 0.54, width * 0.46, height * 0.015, '#ffffff', { opacity: 0.9 }),
  ]
}

export const bridge = (x, y, width, height, colour, arches = 4) => {
  const w = width / arches
  const holes = times(
    arches,
    index =>
      `M${x + w * (index + 0.12)} ${y}V${y - height * 0.3}A${w * 0.38} ${height * 0.4} 0 0 1 ${x + w * (index + 0.88)} ${y - height * 0.3}V${y}z`,
  ).join('')
  return path(
    `M${x} ${y}V${y - height * 0.86}Q${x + width / 2} ${y - height * 1.14} ${x + width} ${y - height * 0.86}V${y}z${holes}`,
    down(mix(colour, '#ffe0a0', 0.3), colour),
    { 'fill-rule': 'evenodd' },
  )
}

export const bungalow = (x, y, size, wall, roof) => [
  times(4, index =>
    rect(x - size * 0.36 + index * size * 0.23, y - size * 0.1, size * 0.025, size * 0.26, mix(roof, ink.navy, 0.5)),
  ),
  rect(x - size * 0.5, y - size * 0.12, size, size * 0.045, mix(wall, '#ffffff', 0.3)),
  rect(x - size * 0.32, y - size * 0.42, size * 0.64, size * 0.32, wall),
  rect(x - size * 0.24, y - size * 0.36, size * 0.18, size * 0.24, down('#fff1c4', '#ffb84e')),
  rect(x + size * 0.04, y - size * 0.36, size * 0.18, size * 0.24, down('#fff1c4', '#ffb84e')),
  path(
    `M${x} ${y - size * 0.92}Q${x + size * 0.2} ${y - size * 0.55} ${x + size * 0.52} ${y - size * 0.38}Q${x} ${y - size * 0.46} ${x - size * 0.52} ${y - size * 0.38}Q${x - size * 0.2} ${y - size * 0.55} ${x} ${y - size * 0.92}z`,
    down(mix(roof, '#ffd08a', 0.45), roof),
  ),
]

export const wheel = (x, y, r, colour, light) => [
  stroke(`M${x} ${y}L${x - r * 0.55} ${y + r * 1.25}M${x} ${y}L${x + r * 0.55} ${y + r * 1.25}`, colour, r * 0.06),
  circle(x, y, r, 'none', { stroke: light, 'stroke-width': r * 0.035 }),
  circle(x, y, r * 0.86, 'none', { stroke: colour, 'stroke-width': r * 0.02 }),
  times(12, index => {
    const turn = (index / 12) * Math.PI * 2 + 0.13
    const [px, py] = [x + Math.cos(turn) * r, y + Math.sin(turn) * r]
    return [
      stroke(`M${x} ${y}L${px} ${py}`, colour, r * 0.014, { opacity: 0.8 }),
      path(
        `M${px - r * 0.09} ${py + r * 0.06}a${r * 0.09} ${r * 0.09} 0 0 1 ${r * 0.18} 0v${r * 0.1}q${-r * 0.09} ${r * 0.06} ${-r * 0.18} 0z`,
        [ink.coral, ink.amber, ink.cyan, '#fff1dc'][index % 4],
      ),
      circle(px, py, r * 0.028, '#fff6da'),
    ]
  }),
  circle(x, y, r * 0.08, light),
]
