// Pictures that explain and greet: the introduction, the announcement cards and the empty places of lists.

import { beach, layers, sea, shadow } from '../vocabulary/land.mjs'
import { aura, blur, circle, ellipse, group, ink, mix, rect, slanted, stroke } from '../vocabulary/paint.mjs'
import { anybody } from '../vocabulary/people.mjs'
import { palm } from '../vocabulary/plants.mjs'
import { faces, portrait } from '../vocabulary/portrait.mjs'
import { air, birds, cloud, moods, sky, streaks, sun } from '../vocabulary/sky.mjs'
import { confetti, framed, sailboat, suitcase, thing } from '../vocabulary/things.mjs'
import { friends } from './start.mjs'
import { scenes } from './themes.mjs'

const themeSize = [480, 360]
const theme = name => scenes[name](...themeSize)

const avatar = (index, x, y, size) =>
  framed(portrait(faces[index]), [200, 200], x - size / 2, y - size / 2, size, size, {
    radius: size / 2,
    border: size * 0.06,
    lift: 0.5,
  })
const round = (content, from, x, y, size, focus) =>
  framed(content, from, x - size / 2, y - size / 2, size, size, { radius: size / 2, border: 5, focus })

// A reaction floats in its own white drop.
const reaction = (name, x, y, size, turn = 0) => [
  circle(x, y + size * 0.1, size * 0.5, ink.navy, { opacity: 0.25, filter: blur(size * 0.1) }),
  circle(x, y, size * 0.5, '#ffffff'),
  thing(name, x, y, size * 0.68, { turn }),
]

const orbit = (x, y, r, colour = ink.lagoon, opacity = 0.7) =>
  circle(x, y, r, 'none', {
    stroke: colour,
    'stroke-width': 1.6,
    'stroke-dasharray': '2 7',
    'stroke-linecap': 'round',
    opacity,
  })

// A short beach evening that fits any frame; the seed moves things about.
const shore = (w, h, { mood = moods.golden, people = true, sunAt = 0.62, seed = 2 } = {}) => {
  const horizon = h * 0.56
  const sunX = w * sunAt
  return [
    sky(w, horizon + 4, mood),
    streaks(w, h * 0.3, h * 0.14, mood.cloud, seed, 8, 0.55),
    cloud(w * 0.24, h * 0.34, w * 0.36, mood.cloud, seed, 0.65),
    sun(sunX, horizon - h * 0.07, h * 0.085, mood, 8),
    birds(w * 0.2, h * 0.2, w * 0.012, mood.shade, 4, seed),
    layers(w, horizon - h * 0.035, h * 0.018, 2, mix(mood.shade, mood.haze, 0.45), mood.haze, seed),
    sea(w, horizon, h * 0.9, mood, { sunX }),
    sailboat(w * 0.3, horizon + h * 0.05, h * 0.1, '#fff3d8', mood.shade),
    beach(w, h * 0.76, h, '#eab27a', { seed, foam: '#fff0d8' }),
    palm(w * 0.08, h * 1.02, h * 0.72, '#0f3f66', '#2f9a98', seed + 2, 0.14),
    people && [shadow(w * 0.55, h * 0.905, w * 0.16, h * 0.02), friends(w * 0.56, h * 0.9, h * 0.36, mood)],
    air(w, h, mood, sunX, horizon, 0.18),
  ]
}

// Four people over the lower edge, each with a coin of their own or all paid for by one.
const payers = (everyone, active) => {
  const people = [
    [26, 3, 44],
    [58, 9, 50],
    [92, 6, 46],
    [124, 12, 48],
  ]
  const coin = (x, y, size) => [
    circle(
      x,
      y,
      size / 2,
      active ? slanted('#ffe9a8', ink.amber, '#f08a1c') : slanted('#f1f2f3', '#c3c8ce', '#a9b0b8'),
    ),
    circle(x, y, size * 0.34, 'none', { stroke: '#ffffff', 'stroke-width': size * 0.07, opacity: 0.8 }),
  ]
  return group(
    { opacity: active ? 1 : 0.85 },
    ellipse(75, 84, 68, 8, active ? ink.lagoon : '#d5d7da', { opacity: 0.35 }),
    people.map(([x, who, tall], index) =>
      anybody(who, {
        x,
        y: 130,
        height: tall * 2,
        woman: index % 2 === 0,
        left: 'down',
        right: 'down',
        wear: 'trousers',
        backpack: undefined,
        top: [ink.coral, ink.cyan, ink.amber, '#1e4b95'][index],
        hair: ['pony', 'short', 'bun', 'short'][index],
        hairColour: ['#7b4526', '#2b1b1e', '#4a2a1e', '#20182c'][index],
        light: [0.5, -0.4, '#ffe0a0', 0.9, 0.2],
        dusk: active ? undefined : '#a9b0b8',
        dim: 0.78,
      }),
    ),
    everyone
      ? people.map(([x], index) => coin(x, [22, 12, 20, 16][index], 15))
      : [coin(50, 13, 15), coin(58, 8, 17), coin(67, 13, 15)],
  )
}

const page = { size: [390, 440], scale: 2.4, quality: 76 }
/** Keeps what reaches to the sides off the edges of a phone. */
const inside = (...content) => group({ transform: 'translate(195 205) scale(0.92) translate(-195 -205)' }, content)

export const pictures = [
  {
    ...page,
    name: 'GettingStarted1',
    draw: () => [
      aura(195, 220, 195, 195),
      orbit(195, 222, 178),
      orbit(195, 222, 148, ink.amber, 0.5),
      round(theme('Family-adventure'), themeSize, 84, 116, 104, [0.5, 0.7]),
      round(theme('Bachelorette-party'), themeSize, 312, 126, 96, [0.5, 0.6]),
      round(theme('Sports-team-travel'), themeSize, 312, 344, 92, [0.5, 0.75]),
      round(shore(320, 320, { sunAt: 0.6 }), [320, 320], 186, 236, 206),
      avatar(0, 70, 236, 44),
      avatar(5, 92, 314, 50),
      avatar(2, 160, 366, 44),
      avatar(7, 232, 372, 38),
      avatar(3, 320, 232, 48),
      avatar(4, 206, 76, 44),
      reaction('red-heart', 268, 178, 30, 8),
    ],
  },
  {
    ...page,
    name: 'GettingStarted2',
    draw: () => {
      const card = (name, x, y, w, h, tilt, focus) =>
        framed(theme(name), themeSize, x, y, w, h, { radius: 18, border: 4, tilt, focus })
      return inside(
        aura(195, 220, 195, 195),
        orbit(195, 220, 186),
        card('Outdoor-adventure', 18, 46, 120, 150, -9, [0.45, 0.5]),
        card('Music-and-concerts', 252, 40, 120, 150, 9, [0.5, 0.5]),
        card('Welness-retreat', 14, 238, 118, 144, 7, [0.5, 0.5]),
        card('Culture-trips', 258, 236, 118, 144, -7, [0.5, 0.5]),
        card('Destination-wedding', 112, 92, 166, 226, 0, [0.5, 0.5]),
        reaction('tent', 44, 210, 36, -6),
        reaction('guitar', 344, 208, 36, 8),
        reaction('ring', 195, 330, 42),
        reaction('lotus', 130, 390, 32, -6),
        reaction('classical-building', 262, 390, 32, 6),
      )
    },
  },
  {
    ...page,
    size: [390, 380],
    name: 'GettingStarted3',
    draw: () => {
      const line = (x, y, w, colour = '#dfe5ea', h = 7) => rect(x, y, w, h, colour, { rx: h / 2 })
      const votes = (x, y, shares) =>
        shares.map(([who, name], index) => [
          avatar(who, x + index * 42, y, 30),
          thing(name, x + index * 42 + 12, y + 12, 16),
        ])
      const option = (x, y, w, h, picture, tilt, tick) =>
        group(
          { transform: `rotate(${tilt} ${x + w / 2} ${y + h / 2})` },
          rect(x + 6, y + 14, w - 12, h - 4, ink.navy, { rx: 20, opacity: 0.25, filter: blur(10) }),
          rect(x, y, w, h, '#ffffff', { rx: 20 }),
          framed(picture, themeSize, x + 8, y + 8, w - 16, h * 0.58, { radius: 14, lift: 0.2 }),
          line(x + 18, y + h * 0.7, w * 0.5, '#c9d2da', 9),
          line(x + 18, y + h * 0.79, w * 0.34),
          tick && [
            circle(x + w - 24, y + 24, 15, '#ffffff'),
            circle(x + w - 24, y + 24, 12.5, '#00bd4b'),
            stroke(`M${x + w - 30} ${y + 24}l4.4 4.6l8 -9`, '#ffffff', 2.8),
          ],
        )
      return inside(
        aura(195, 190, 190, 190),
        orbit(195, 196, 172),
        option(26, 66, 170, 196, theme('Romantic-getaway'), -10),
        option(196, 70, 170, 196, theme('Spring-break-party'), 10),
        option(94, 40, 202, 262, shore(480, 360, { people: false, sunAt: 0.66, seed: 5 }), 0, true),
        votes(132, 274, [
          [0, 'red-heart'],
          [5, 'thumbs-up'],
          [2, 'star-struck'],
          [3, 'red-heart'],
        ]),
        reaction('red-heart', 66, 74, 46, -12),
        reaction('star-struck', 334, 66, 44, 10),
        reaction('thumbs-up', 50, 280, 44, -8),
        reaction('fire', 344, 276, 42, 8),
        reaction('clapping-hands', 196, 338, 40),
      )
    },
  },
  {
    name: 'bachelorCircle',
    size: [356, 241],
    scale: 2.5,
    quality: 78,
    draw: () => [
      aura(178, 120.5, 120, 120),
      orbit(178, 122, 108),
      round(theme('Bachelor-party'), themeSize, 178, 120, 172, [0.5, 0.85]),
      avatar(1, 64, 74, 48),
      avatar(3, 44, 158, 42),
      avatar(5, 92, 206, 38),
      avatar(8, 292, 70, 46),
      avatar(10, 318, 150, 42),
      avatar(2, 268, 208, 40),
      reaction('clinking-beer-mugs', 248, 42, 34, 6),
    ],
  },
  {
    name: 'CircleCreatedModalImg',
    size: [356, 241],
    scale: 2.5,
    quality: 78,
    draw: () => [
      aura(178, 120.5, 120, 120),
      confetti(10, 6, 336, 200, 46, 4, 5),
      round(shore(320, 320, { mood: moods.golden, seed: 4 }), [320, 320], 178, 122, 178),
      avatar(0, 62, 96, 50),
      avatar(4, 74, 182, 44),
      avatar(7, 296, 88, 50),
      avatar(9, 286, 182, 44),
      thing('party-popper', 34, 40, 40, { turn: 0 }),
      thing('party-popper', 322, 36, 40, { flip: true }),
      circle(238, 190, 19, '#ffffff'),
      circle(238, 190, 16, '#00bd4b'),
      stroke('M230 190l5.6 5.8l10 -11', '#ffffff', 3.4),
    ],
  },
  {
    name: 'EmptyTrip',
    size: [345, 200],
    scale: 2.6,
    draw: (w, h) => [
      shore(w, h, { people: false, sunAt: 0.64, seed: 3 }),
      shadow(w * 0.56, h * 0.9, 36, 4),
      suitcase(w * 0.5, h * 0.9, 44, ink.orange),
      suitcase(w * 0.6, h * 0.91, 36, ink.cyan),
    ],
  },
  {
    name: 'EmptyCircle',
    size: [300, 300],
    scale: 2,
    draw: (w, h) => shore(w, h, { mood: moods.dusk, seed: 6, sunAt: 0.56 }),
  },
  { name: 'SplitBill', size: [150, 92], scale: 2.6, draw: () => payers(true, false) },
  { name: 'SplitBillActive', size: [150, 92], scale: 2.6, draw: () => payers(true, true) },
  { name: 'NoSplitBill', size: [150, 92], scale: 2.6, draw: () => payers(false, false) },
  { name: 'NoSplitBillActive', size: [150, 92], scale: 2.6, draw: () => payers(false, true) },
]
