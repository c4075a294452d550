import {
  blur,
  circle,
  clip,
  down,
  ellipse,
  group,
  ink,
  mix,
  path,
  rect,
  slanted,
  stroke,
  times,
} from '../../vocabulary/paint.mjs'
import { cloud, sun } from '../../vocabulary/sky.mjs'
import { halo } from './frame.mjs'
import { outlook } from './outlook.mjs'

// A window. Only one pane of a row holds the sun.
export const view = (x, y, width, height, mood, sunAt, panes = 2, land = 'sea') => [
  halo(x + width / 2, y + height / 2, Math.max(width, height) * 0.8, mood.light),
  group(
    { transform: `translate(${x} ${y})`, 'clip-path': clip(rect(0, 0, width, height, '#000')) },
    rect(0, 0, width, height * (land === 'sea' ? 0.62 : 1), down(...mood.sky)),
    cloud(width * 0.3, height * 0.26, width * 0.5, mood.cloud, Math.round(width), 0.6),
    sunAt === undefined ? '' : sun(width * sunAt, height * 0.46, height * 0.07, mood, 6),
    outlook(land, width, height * 0.6, height, mood, {
      sunX: sunAt === undefined ? undefined : width * sunAt,
      seed: Math.round(x) + 4,
    }),
  ),
  times(panes - 1, index => stroke(`M${x + ((index + 1) * width) / panes} ${y}v${height}`, '#fffaf0', 4)),
  rect(x - 3, y - 3, width + 6, height + 6, 'none', { stroke: '#fffaf0', 'stroke-width': 7 }),
  rect(x - 10, y + height + 3, width + 20, 7, '#fffaf0', { rx: 2 }),
]

export const drapes = (x, y, width, height, colour) =>
  times(3, index =>
    path(
      `M${x + (index * width) / 3} ${y}h${width / 3}q4 ${height * 0.5} 0 ${height}h${-width / 3}q4 ${-height * 0.5} 0 ${-height}z`,
      down(mix(colour, '#ffffff', 0.3 - index * 0.1), mix(colour, ink.navy, 0.1 + index * 0.06)),
    ),
  )

// Beds stand with their foot towards us; `width` is that of the headboard.
export const bed = (x, y, width, fabric, board = 0) => {
  const s = width / 200
  return group(
    { transform: `translate(${x} ${y}) scale(${s})` },
    [
      [
        rect(-100, -186, 200, 120, slanted(mix(fabric, '#ffffff', 0.2), fabric, mix(fabric, ink.navy, 0.35)), {
          rx: 12,
        }),
        times(5, index => stroke(`M${-66 + index * 33} -178v84`, ink.navy, 1.4, { opacity: 0.18 })),
      ],
      [
        path('M-104 -70V-140Q0 -210 104 -140V-70z', slanted('#d9a577', '#a8704f', '#7a4a42')),
        path('M-92 -76V-132Q0 -192 92 -132V-76z', mix(fabric, '#fff3dc', 0.45)),
      ],
      [
        rect(-112, -164, 224, 96, slanted('#c98f62', '#8f5a48'), { rx: 4 }),
        times(7, index => stroke(`M-110 ${-152 + index * 13}H110`, '#5a3038', 1, { opacity: 0.25 })),
      ],
    ][board],
    ellipse(-4, 10, 148, 11, '#3a1c30', { opacity: 0.35, filter: blur(6, 3) }),
    path(
      'M-108 -82Q-108 -100 -88 -102H88Q108 -100 110 -82L126 -10Q126 0 116 0H-116Q-126 0 -126 -10z',
      down('#ffffff', '#f1e6dc', '#cdbccb'),
    ),
    path(
      'M-119 -42Q0 -36 119 -42L126 -10Q126 0 116 0H-116Q-126 0 -126 -10z',
      down(mix(fabric, '#ffffff', 0.28), fabric, mix(fabric, ink.navy, 0.15)),
    ),
    [-84, 8].map(left => rect(left, -126, 76, 36, down('#ffffff', '#e4d7dc'), { rx: 14 })),
    rect(-30, -114, 60, 28, mix(fabric, '#ffe0a0', 0.4), { rx: 11 }),
  )
}

export const nightLamp = (x, y) => [
  halo(x, y - 78, 62, '#ffd27a'),
  rect(x - 18, y - 44, 36, 44, down('#a86f50', '#6a3f38'), { rx: 3 }),
  stroke(`M${x - 14} ${y - 24}h28`, '#4a2a30', 1.4),
  rect(x - 2, y - 70, 4, 26, '#7a4a3a'),
  path(`M${x - 15} ${y - 66}L${x - 9} ${y - 92}H${x + 9}L${x + 15} ${y - 66}z`, down('#fff6da', '#ffd27a')),
]
export const art = (x, y, width, height, mood) => [
  rect(x + 3, y + 4, width, height, ink.navy, { opacity: 0.18, rx: 3 }),
  rect(x, y, width, height, '#fffaf0', { rx: 3 }),
  rect(x + 5, y + 5, width - 10, height - 10, down(...mood.sky)),
  circle(x + width * 0.6, y + height * 0.48, height * 0.13, mood.sun),
  path(
    `M${x + 5} ${y + height * 0.64}q${width * 0.22} ${-height * 0.24} ${width * 0.45} 0t${width * 0.45 - 10 + width * 0.1} 0V${y + height - 5}H${x + 5}z`,
    mood.shade,
  ),
]
export const plant = (x, y, size) => [
  rect(x - size * 0.26, y - size * 0.55, size * 0.52, size * 0.55, down('#fffaf0', '#d9c3b4'), { rx: 5 }),
  times(7, index =>
    path(
      `M${x} ${y - size * 0.5}Q${x + (index - 3) * size * 0.12} ${y - size * 1.2} ${x + (index - 3) * size * 0.24} ${y - size * (1.65 - Math.abs(index - 3) * 0.16)}Q${x + (index - 3) * size * 0.26} ${y - size * 0.9} ${x} ${y - size * 0.5}z`,
      index % 2 ? '#2f8f7a' : '#1f7068',
    ),
  ),
]
export const sofa = (x, y, width, colour) => [
  ellipse(x, y, width * 0.54, 7, '#3a1c30', { opacity: 0.35, filter: blur(5, 3) }),
  rect(x - width * 0.46, y - width * 0.42, width * 0.92, width * 0.3, slanted(mix(colour, '#ffffff', 0.25), colour), {
    rx: 12,
  }),
  rect(x - width * 0.4, y - width * 0.24, width * 0.8, width * 0.15, down(mix(colour, '#ffffff', 0.35), colour), {
    rx: 7,
  }),
  [-0.5, 0.4].map(place =>
    rect(x + width * place, y - width * 0.3, width * 0.1, width * 0.25, mix(colour, ink.navy, 0.1), {
      rx: 7,
    }),
  ),
  rect(x - width * 0.48, y - width * 0.11, width * 0.96, width * 0.07, mix(colour, ink.navy, 0.22), {
    rx: 4,
  }),
  rect(x - width * 0.34, y - width * 0.32, width * 0.17, width * 0.13, ink.amber, {
    rx: 6,
    transform: `rotate(-10 ${x - width * 0.26} ${y - width * 0.26})`,
  }),
]

const tub = (x, y, width) => [
  ellipse(x, y, width * 0.52, 8, '#3a1c30', { opacity: 0.3, filter: blur(6, 3) }),
  path(
    `M${x - width / 2} ${y - width * 0.36}H${x + width / 2}Q${x + width * 0.47} ${y} ${x + width * 0.34} ${y}H${x - width * 0.34}Q${x - width * 0.47} ${y} ${x - width / 2} ${y - width * 0.36}z`,
    down('#ffffff', '#e9e2e6', '#c4b6c6'),
  ),
  rect(x - width * 0.53, y - width * 0.385, width * 1.06, width * 0.05, down('#ffffff', '#ddd3da'), { rx: 6 }),
  times(9, index =>
    circle(x - width * 0.36 + index * width * 0.09, y - width * 0.4, width * (0.035 + (index % 3) * 0.012), '#ffffff', {
      opacity: 0.95,
    }),
  ),
  stroke(
    `M${x + width * 0.4} ${y - width * 0.38}v${-width * 0.2}q0 ${-width * 0.06} ${-width * 0.08} ${-width * 0.06}h${-width * 0.03}`,
    '#c99a4e',
    5,
  ),
]

/** A washbasin on wood, with a round mirror over it. */
const basin = (x, y, mood) => [
  circle(x, y - 166, 50, '#c99a4e'),
  circle(x, y - 166, 46, slanted(mix(mood.sky[1], '#ffffff', 0.6), mix(mood.sky[2], '#ffffff', 0.35))),
  path(`M${x - 22} ${y - 150}L${x + 14} ${y - 196}h14L${x - 10} ${y - 146}z`, '#ffffff', { opacity: 0.35 }),
  rect(x - 76, y - 84, 152, 12, '#d9a577', { rx: 3 }),
  rect(x - 70, y - 72, 140, 60, down('#b9805c', '#7a4a42'), { rx: 3 }),
  stroke(`M${x} ${y - 68}v52`, '#5a3038', 1.6, { opacity: 0.5 }),
  path(
    `M${x - 40} ${y - 102}H${x + 40}Q${x + 34} ${y - 84} ${x + 18} ${y - 84}H${x - 18}Q${x - 34} ${y - 84} ${x - 40} ${y - 102}z`,
    down('#ffffff', '#d9ced6'),
  ),
  stroke(`M${x} ${y - 104}v-14q0 -5 10 -5`, '#c99a4e', 4),
]

export const bathroom = (mood, fabric, land) => [
  times(10, row => stroke(`M0 ${row * 26}H480`, '#ffffff', 1.6, { opacity: 0.4 })),
  times(15, column => stroke(`M${column * 34} 0V256`, '#ffffff', 1.6, { opacity: 0.4 })),
  view(196, 44, 150, 116, mood, 0.6, 2, land),
  basin(96, 274, mood),
  tub(318, 322, 230),
  rect(404, 60, 46, 4, '#c99a4e'),
  rect(408, 62, 38, 84, down(mix(fabric, '#ffffff', 0.35), fabric), { rx: 3 }),
  ellipse(190, 344, 62, 9, mix(fabric, '#fff3dc', 0.5)),
  plant(30, 344, 44),
]
