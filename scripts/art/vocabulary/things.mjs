import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'

import {
  blur,
  chance,
  circle,
  clip,
  down,
  ellipse,
  fade,
  glow,
  group,
  ink,
  lit,
  mix,
  path,
  rect,
  slanted,
  stroke,
  times,
} from './paint.mjs'

// Small objects come from a free set of gradient drawings; size, shadow and the light of the scene make them ours.
const require = createRequire(import.meta.url)
const drawings = require('@iconify-json/fluent-emoji/icons.json').icons
let copies = 0

export const thing = (name, x, y, size, { turn = 0, light, opacity, flip } = {}) => {
  const drawing = drawings[name]
  if (!drawing) throw new Error(`There is no drawing called ${name}`)
  // Its gradients carry ids that must stay apart when several drawings share a sheet.
  const mark = `t${(copies += 1)}`
  const body = drawing.body
    .replace(/id="([^"]+)"/g, `id="${mark}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${mark}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${mark}$1"`)
  return group(
    {
      transform: `translate(${x} ${y}) rotate(${turn}) scale(${(size / 32) * (flip ? -1 : 1)} ${size / 32}) translate(-16 -16)`,
      opacity,
      filter: light && lit(...light),
    },
    body,
  )
}

export const sailboat = (x, y, size, sail, hull) => [
  ellipse(x, y + size * 0.2, size * 0.5, size * 0.05, hull, { opacity: 0.35 }),
  path(
    `M${x - size * 0.02} ${y - size}V${y}H${x - size * 0.42}Q${x - size * 0.16} ${y - size * 0.45} ${x - size * 0.02} ${y - size}z`,
    down(sail, mix(sail, hull, 0.25)),
  ),
  path(
    `M${x + size * 0.03} ${y - size * 0.85}Q${x + size * 0.3} ${y - size * 0.4} ${x + size * 0.36} ${y}H${x + size * 0.03}z`,
    down(sail, mix(sail, '#ff9440', 0.4)),
  ),
  path(
    `M${x - size * 0.5} ${y + size * 0.04}H${x + size * 0.5}Q${x + size * 0.4} ${y + size * 0.2} ${x + size * 0.28} ${y + size * 0.2}H${x - size * 0.34}Q${x - size * 0.46} ${y + size * 0.14} ${x - size * 0.5} ${y + size * 0.04}z`,
    hull,
  ),
  stroke(`M${x} ${y - size * 1.04}V${y + size * 0.06}`, hull, size * 0.025),
]

// A lamp, a candle, a window: a small core in a wide warm halo.
export const lamp = (x, y, r, colour = '#ffce73', strength = 0.8) => [
  circle(x, y, r * 6, glow([0, colour, strength * 0.6], [0.35, colour, strength * 0.2], [1, colour, 0])),
  circle(x, y, r, '#fff6da'),
]

export const lights = (x1, y1, x2, y2, sag, count, r = 2, colour = '#ffce73') => {
  const at = t => [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + sag * 4 * t * (1 - t)]
  return [
    stroke(`M${x1} ${y1}Q${(x1 + x2) / 2} ${(y1 + y2) / 2 + sag * 2} ${x2} ${y2}`, ink.night, r * 0.35, {
      opacity: 0.7,
    }),
    times(count, index => {
      const [x, y] = at((index + 0.5) / count)
      return lamp(x, y + r, r, colour)
    }),
  ]
}

export const balloon = (x, y, size, colour, ground = size * 2.4) => [
  stroke(
    `M${x} ${y + size * 0.6}q${size * 0.25} ${ground * 0.3} 0 ${ground * 0.55}t0 ${ground * 0.45}`,
    '#ffffff',
    size * 0.03,
    { opacity: 0.6 },
  ),
  path(`M${x} ${y + size * 0.64}l${-size * 0.07} ${size * 0.1}h${size * 0.14}z`, mix(colour, '#5a1a3a', 0.3)),
  path(
    `M${x} ${y + size * 0.66}C${x - size * 0.34} ${y + size * 0.45} ${x - size * 0.5} ${y + size * 0.12} ${x - size * 0.5} ${y - size * 0.1}a${size * 0.5} ${size * 0.53} 0 0 1 ${size} 0C${x + size * 0.5} ${y + size * 0.12} ${x + size * 0.34} ${y + size * 0.45} ${x} ${y + size * 0.66}z`,
    slanted(mix(colour, '#ffffff', 0.35), colour, mix(colour, '#4a1a5a', 0.35)),
  ),
  ellipse(x - size * 0.2, y - size * 0.28, size * 0.08, size * 0.15, '#ffffff', {
    opacity: 0.6,
    transform: `rotate(25 ${x - size * 0.2} ${y - size * 0.28})`,
  }),
]

export const airship = (x, y, size, colours, light = '#ffe0a0') => {
  const [a, b] = colours
  const envelope = `M${x - size * 0.14} ${y + size * 0.62}C${x - size * 0.3} ${y + size * 0.4} ${x - size * 0.5} ${y + size * 0.2} ${x - size * 0.5} ${y - size * 0.06}a${size * 0.5} ${size * 0.5} 0 0 1 ${size} 0C${x + size * 0.5} ${y + size * 0.2} ${x + size * 0.3} ${y + size * 0.4} ${x + size * 0.14} ${y + size * 0.62}z`
  const stripe = width =>
    `M${x - size * 0.14 * width} ${y + size * 0.62}C${x - size * 0.62 * width} ${y + size * 0.1} ${x - size * 0.6 * width} ${y - size * 0.4} ${x} ${y - size * 0.56}C${x + size * 0.6 * width} ${y - size * 0.4} ${x + size * 0.62 * width} ${y + size * 0.1} ${x + size * 0.14 * width} ${y + size * 0.62}z`
  return [
    stroke(
      `M${x - size * 0.13} ${y + size * 0.62}L${x - size * 0.08} ${y + size * 0.78}M${x + size * 0.13} ${y + size * 0.62}L${x + size * 0.08} ${y + size * 0.78}`,
      '#5a3a3a',
      size * 0.014,
    ),
    path(envelope, a),
    path(stripe(0.72), b),
    path(stripe(0.4), a),
    path(stripe(0.13), b),
    path(envelope, slanted([0, light, 0.6], [0.45, light, 0], [1, '#2a1a55', 0.5])),
    rect(x - size * 0.085, y + size * 0.77, size * 0.17, size * 0.12, '#8a5538', { rx: size * 0.025 }),
  ]
}

export const table = (x, y, width, height, cloth) => [
  path(
    `M${x - width * 0.5} ${y - height}H${x + width * 0.5}L${x + width * 0.46} ${y - height * 0.25}Q${x + width * 0.23} ${y - height * 0.12} ${x} ${y - height * 0.25}Q${x - width * 0.23} ${y - height * 0.12} ${x - width * 0.46} ${y - height * 0.25}z`,
    down(cloth, mix(cloth, '#2a2a66', 0.4)),
  ),
  rect(x - width * 0.36, y - height * 0.3, width * 0.035, height * 0.3, '#3a2440'),
  rect(x + width * 0.33, y - height * 0.3, width * 0.035, height * 0.3, '#3a2440'),
  ellipse(x, y - height, width * 0.5, height * 0.1, mix(cloth, '#ffffff', 0.5)),
]

// A chair from behind, drawn over whoever sits on it.
export const chair = (x, y, size, colour) => [
  stroke(`M${x - size * 0.3} ${y}V${y - size * 0.86}M${x + size * 0.3} ${y}V${y - size * 0.86}`, colour, size * 0.07),
  times(3, index =>
    stroke(
      `M${x - size * 0.3} ${y - size * (0.8 - index * 0.14)}Q${x} ${y - size * (0.86 - index * 0.14)} ${x + size * 0.3} ${y - size * (0.8 - index * 0.14)}`,
      mix(colour, '#ffd9a0', 0.16),
      size * 0.075,
    ),
  ),
  rect(x - size * 0.35, y - size * 0.44, size * 0.7, size * 0.1, colour, { rx: size * 0.04 }),
]

export const campfire = (x, y, size) => [
  circle(x, y - size * 0.4, size * 4, glow([0, '#ffa23c', 0.65], [0.35, '#ff8a2c', 0.22], [1, '#ff8a2c', 0])),
  path(
    `M${x} ${y - size * 1.5}C${x + size * 0.2} ${y - size} ${x + size * 0.62} ${y - size * 0.8} ${x + size * 0.5} ${y - size * 0.3}C${x + size * 0.4} ${y} ${x - size * 0.4} ${y} ${x - size * 0.5} ${y - size * 0.3}C${x - size * 0.58} ${y - size * 0.7} ${x - size * 0.1} ${y - size * 0.9} ${x} ${y - size * 1.5}z`,
    down('#ffd45a', ink.orange),
  ),
  path(
    `M${x} ${y - size * 0.85}C${x + size * 0.1} ${y - size * 0.5} ${x + size * 0.3} ${y - size * 0.4} ${x + size * 0.22} ${y - size * 0.15}Q${x} ${y} ${x - size * 0.22} ${y - size * 0.15}C${x - size * 0.3} ${y - size * 0.4} ${x - size * 0.05} ${y - size * 0.5} ${x} ${y - size * 0.85}z`,
    '#fff3c0',
  ),
  stroke(
    `M${x - size * 0.6} ${y}L${x + size * 0.6} ${y - size * 0.16}M${x - size * 0.6} ${y - size * 0.16}L${x + size * 0.6} ${y}`,
    '#5a2c28',
    size * 0.15,
  ),
]

export const tent = (x, y, size, colour, inside = '#ffd27a') => [
  circle(x, y - size * 0.25, size * 1.1, glow([0, inside, 0.5], [1, inside, 0])),
  path(
    `M${x} ${y - size * 0.72}Q${x + size * 0.3} ${y - size * 0.3} ${x + size * 0.72} ${y}H${x - size * 0.6}Q${x - size * 0.24} ${y - size * 0.3} ${x} ${y - size * 0.72}z`,
    down(mix(colour, '#ffffff', 0.2), colour),
  ),
  path(
    `M${x} ${y - size * 0.72}Q${x - size * 0.24} ${y - size * 0.3} ${x - size * 0.6} ${y}H${x + size * 0.26}Q${x + size * 0.1} ${y - size * 0.35} ${x} ${y - size * 0.72}z`,
    down(mix(inside, colour, 0.35), inside),
  ),
  path(
    `M${x} ${y - size * 0.6}Q${x - size * 0.08} ${y - size * 0.25} ${x - size * 0.24} ${y}H${x + size * 0.1}Q${x + size * 0.05} ${y - size * 0.3} ${x} ${y - size * 0.6}z`,
    '#fff3cf',
    { opacity: 0.85 },
  ),
]

export const parasol = (x, y, size, colour, second = '#fff3dc') => [
  stroke(`M${x} ${y - size}L${x + size * 0.04} ${y}`, '#fff1dc', size * 0.03),
  path(
    `M${x - size * 0.62} ${y - size * 0.66}Q${x - size * 0.4} ${y - size * 1.08} ${x} ${y - size * 1.1}Q${x + size * 0.4} ${y - size * 1.08} ${x + size * 0.62} ${y - size * 0.66}Q${x} ${y - size * 0.78} ${x - size * 0.62} ${y - size * 0.66}z`,
    colour,
  ),
  path(
    `M${x - size * 0.32} ${y - size * 0.715}Q${x - size * 0.24} ${y - size} ${x} ${y - size * 1.1}Q${x + size * 0.04} ${y - size} ${x} ${y - size * 0.725}zM${x + size * 0.32} ${y - size * 0.715}Q${x + size * 0.3} ${y - size} ${x} ${y - size * 1.1}Q${x + size * 0.4} ${y - size * 1.08} ${x + size * 0.62} ${y - size * 0.66}z`,
    second,
    { opacity: 0.9 },
  ),
]

// A sun bed, seen from the side.
export const lounger = (x, y, size, cloth = '#ffffff') => [
  stroke(
    `M${x - size * 0.5} ${y - size * 0.2}H${x + size * 0.2}L${x + size * 0.55} ${y - size * 0.52}`,
    cloth,
    size * 0.09,
  ),
  stroke(
    `M${x - size * 0.38} ${y - size * 0.16}V${y}M${x + size * 0.16} ${y - size * 0.16}V${y}`,
    '#7a4a3a',
    size * 0.04,
  ),
]

export const beam = (x, y, angle, length, spread, colour, opacity = 0.5) =>
  group(
    { transform: `rotate(${angle} ${x} ${y})`, style: 'mix-blend-mode:screen' },
    path(`M${x - 2} ${y}L${x - spread} ${y + length}H${x + spread}L${x + 2} ${y}z`, fade(colour, opacity, 0), {
      filter: blur(2),
    }),
  )

export const confetti = (x, y, width, height, count, seed, size = 3) => {
  const luck = chance(seed)
  const colours = [ink.amber, ink.coral, ink.lagoon, '#ffffff', ink.orange]
  return times(count, () => {
    const [px, py] = [x + luck.next() * width, y + luck.next() * height]
    return rect(px, py, size * luck.between(0.6, 1.3), size * luck.between(0.3, 0.6), luck.pick(colours), {
      transform: `rotate(${luck.whole(0, 180)} ${px} ${py})`,
      opacity: luck.between(0.6, 1),
    })
  })
}

// Where the cabin starts and ends, as shares of the car's length: foot and top of its back, top and foot of its front.
const cabins = {
  sedan: [-0.33, -0.235, 0.085, 0.255, 0.4],
  hatch: [-0.43, -0.36, 0.05, 0.22, 0.41],
  suv: [-0.45, -0.415, 0.09, 0.25, 0.455],
  van: [-0.465, -0.445, 0.2, 0.385, 0.5],
  open: [0.02, 0.1, 0.12, 0.22, 0.38],
}

export const car = (
  x,
  y,
  size,
  colour,
  // `fade` is how far its shadow fades up and down; on a plain ground its edge would show.
  { shape: cabin = 'sedan', roof = false, light = '#fff0c0', lamps = false, fade = 0.02 } = {},
) => {
  const [back, backTop, frontTop, front, tall] = cabins[cabin]
  const at = (share, rise) => `${x + size * share} ${y - size * rise}`
  const shell = mix(colour, '#04122e', 0.14)
  const high = cabin === 'suv' || cabin === 'van' ? 0.27 : 0.245
  const inset = 0.03
  const pillars = cabin === 'van' ? [-0.2, 0.04] : [-0.06]
  return [
    ellipse(x, y, size * 0.52, size * 0.04, '#04122e', { opacity: 0.4, filter: blur(size * 0.02, size * fade) }),
    cabin === 'open'
      ? [
          stroke(`M${at(0.2, 0.25)}L${at(0.11, 0.37)}`, shell, size * 0.018),
          path(`M${at(0.19, 0.25)}L${at(0.11, 0.36)}L${at(0.09, 0.25)}z`, '#bfe9ee', { opacity: 0.7 }),
          [-0.2, -0.05].map(place =>
            rect(x + size * place, y - size * 0.32, size * 0.06, size * 0.12, '#8a5538', { rx: size * 0.02 }),
          ),
        ]
      : [
          roof && [
            rect(x + size * (backTop + 0.02), y - size * (tall + 0.075), size * 0.3, size * 0.055, '#8a5538', {
              rx: size * 0.015,
            }),
            rect(x + size * (backTop + 0.05), y - size * (tall + 0.125), size * 0.15, size * 0.055, ink.amber, {
              rx: size * 0.015,
            }),
          ],
          path(
            `M${at(back, high - 0.01)}L${at(backTop, tall)}L${at(frontTop, tall)}L${at(front, high - 0.01)}z`,
            shell,
            { stroke: shell, 'stroke-width': size * 0.03, 'stroke-linejoin': 'round' },
          ),
          path(
            `M${at(back + inset * 1.6, high)}L${at(backTop + inset * 0.7, tall - inset * 0.7)}L${at(frontTop - inset * 0.3, tall - inset * 0.7)}L${at(front - inset * 1.4, high)}z`,
            slanted('#d8f3f2', '#7fc4d4', '#3a6fa0'),
          ),
          path(
            `M${at(frontTop - 0.1, tall - inset * 0.7)}L${at(frontTop - 0.05, tall - inset * 0.7)}L${at(frontTop + 0.02, high)}L${at(frontTop - 0.06, high)}z`,
            '#ffffff',
            { opacity: 0.35 },
          ),
          pillars.map(place => stroke(`M${at(place, high)}V${y - size * (tall - 0.01)}`, shell, size * 0.022)),
        ],
    path(
      `M${at(-0.48, 0.08)}L${at(-0.48, high - 0.06)}Q${at(-0.47, high + 0.008)} ${at(-0.38, high + 0.01)}L${at(0.26, high + 0.005)}Q${at(0.45, high - 0.015)} ${at(0.48, high - 0.09)}L${at(0.48, 0.08)}Q${at(0.47, 0.05)} ${at(0.44, 0.05)}L${at(-0.44, 0.05)}Q${at(-0.47, 0.05)} ${at(-0.48, 0.08)}z`,
      down(mix(colour, light, 0.5), colour, mix(colour, '#04122e', 0.4)),
    ),
    stroke(`M${at(-0.46, 0.155)}L${at(0.47, 0.155)}`, '#ffffff', size * 0.006, { opacity: 0.35 }),
    stroke(
      `M${at(-0.06, high - 0.005)}L${at(-0.06, 0.085)}M${at(0.005, 0.2)}h${size * 0.045}`,
      mix(colour, '#04122e', 0.4),
      size * 0.007,
    ),
    ellipse(x + size * 0.452, y - size * 0.17, size * 0.022, size * 0.025, '#fff6da'),
    rect(x - size * 0.483, y - size * 0.205, size * 0.022, size * 0.05, ink.coral, { rx: 1 }),
    lamps ? lamp(x + size * 0.47, y - size * 0.165, size * 0.018) : '',
    [-0.28, 0.28].map(place => [
      circle(x + size * place, y - size * 0.07, size * 0.1, mix(colour, '#04122e', 0.55)),
      circle(x + size * place, y - size * 0.06, size * 0.083, '#0d1530'),
      circle(x + size * place, y - size * 0.06, size * 0.05, '#d5dbe4'),
      times(5, spoke =>
        stroke(
          `M${x + size * place} ${y - size * 0.06}l${Math.cos(spoke * 1.257) * size * 0.046} ${Math.sin(spoke * 1.257) * size * 0.046}`,
          '#8b97a8',
          size * 0.01,
        ),
      ),
      circle(x + size * place, y - size * 0.06, size * 0.014, '#5a6780'),
    ]),
  ]
}

export const bus = (x, y, size, colour, light = '#fff0c0') => [
  ellipse(x, y, size * 0.54, size * 0.035, '#04122e', { opacity: 0.4, filter: blur(size * 0.02) }),
  path(
    `M${x - size * 0.5} ${y - size * 0.05}V${y - size * 0.36}Q${x - size * 0.5} ${y - size * 0.42} ${x - size * 0.44} ${y - size * 0.42}H${x + size * 0.34}Q${x + size * 0.39} ${y - size * 0.42} ${x + size * 0.4} ${y - size * 0.36}L${x + size * 0.42} ${y - size * 0.2}Q${x + size * 0.51} ${y - size * 0.19} ${x + size * 0.51} ${y - size * 0.12}V${y - size * 0.05}z`,
    down(mix(colour, light, 0.5), colour, mix(colour, '#7a2a1a', 0.3)),
  ),
  times(5, index =>
    rect(
      x - size * (0.455 - index * 0.145),
      y - size * 0.355,
      size * 0.12,
      size * 0.12,
      slanted('#d8f3f2', '#3f93ad'),
      { rx: size * 0.015 },
    ),
  ),
  path(
    `M${x + size * 0.275} ${y - size * 0.355}H${x + size * 0.36}L${x + size * 0.385} ${y - size * 0.21}H${x + size * 0.275}z`,
    slanted('#e8faf6', '#4aa3b8'),
  ),
  stroke(
    `M${x - size * 0.5} ${y - size * 0.18}H${x + size * 0.42}M${x - size * 0.5} ${y - size * 0.13}H${x + size * 0.5}`,
    ink.navy,
    size * 0.01,
    { opacity: 0.75 },
  ),
  ellipse(x + size * 0.49, y - size * 0.11, size * 0.018, size * 0.025, '#fff8dd'),
  [-0.3, 0.28].map(place => [
    circle(x + size * place, y - size * 0.05, size * 0.075, '#0d1530'),
    circle(x + size * place, y - size * 0.05, size * 0.04, '#d5dbe4'),
  ]),
]

export const suitcase = (x, y, size, colour) => [
  stroke(
    `M${x - size * 0.16} ${y - size * 0.85}V${y - size * 1.12}H${x + size * 0.16}V${y - size * 0.85}`,
    '#dfe5ea',
    size * 0.05,
  ),
  rect(
    x - size * 0.34,
    y - size * 0.9,
    size * 0.68,
    size * 0.84,
    slanted(mix(colour, '#ffffff', 0.35), colour, mix(colour, ink.navy, 0.35)),
    { rx: size * 0.1 },
  ),
  stroke(
    `M${x - size * 0.17} ${y - size * 0.82}V${y - size * 0.15}M${x} ${y - size * 0.82}V${y - size * 0.15}M${x + size * 0.17} ${y - size * 0.82}V${y - size * 0.15}`,
    mix(colour, ink.navy, 0.35),
    size * 0.025,
    { opacity: 0.5 },
  ),
  circle(x - size * 0.22, y - size * 0.02, size * 0.05, ink.night),
  circle(x + size * 0.22, y - size * 0.02, size * 0.05, ink.night),
]

// Shows another drawing, made for `from` = [width, height], cropped to fill a frame with a soft shadow under it.
export const framed = (
  content,
  [fromWidth, fromHeight],
  x,
  y,
  width,
  height,
  { radius = 14, border = 0, tilt = 0, lift = 1, focus = [0.5, 0.5] } = {},
) => {
  const scale = Math.max(width / fromWidth, height / fromHeight)
  const [left, top] = [(width - fromWidth * scale) * focus[0], (height - fromHeight * scale) * focus[1]]
  const edge = { rx: radius, ry: radius }
  return group(
    { transform: `translate(${x} ${y}) rotate(${tilt} ${width / 2} ${height / 2})` },
    rect(width * 0.04, height * 0.07 + 5 * lift, width * 0.92, height * 0.95, ink.navy, {
      ...edge,
      opacity: 0.28,
      filter: blur(7 * lift),
    }),
    border
      ? rect(-border, -border, width + border * 2, height + border * 2, '#ffffff', {
          rx: radius + border,
          ry: radius + border,
        })
      : '',
    group(
      { 'clip-path': clip(rect(0, 0, width, height, '#000', edge)) },
      group({ transform: `translate(${left} ${top}) scale(${scale})` }, content),
    ),
  )
}

export const outline = (name, x, y, size, colour, width = 1.75, tint = 'none') => {
  const drawing = readFileSync(require.resolve(`lucide-static/icons/${name}.svg`), 'utf8')
  return group(
    {
      transform: `translate(${x} ${y}) scale(${size / 24})`,
      fill: tint,
      color: colour,
      stroke: colour,
      'stroke-width': width,
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    },
    drawing.slice(drawing.indexOf('>', drawing.indexOf('<svg')) + 1, drawing.lastIndexOf('</svg>')),
  )
}
