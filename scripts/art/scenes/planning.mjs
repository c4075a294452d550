// Pictures of how a group decides: reactions, the explanations of wishlists and group plans, and booked offers.

import { beach, layers, sea, shadow } from '../vocabulary/land.mjs'
import { aura, blur, circle, down, ellipse, group, ink, path, rect, stroke } from '../vocabulary/paint.mjs'
import { palm } from '../vocabulary/plants.mjs'
import { faces, portrait } from '../vocabulary/portrait.mjs'
import { air, birds, cloud, moods, sky, sun } from '../vocabulary/sky.mjs'
import { confetti, framed, thing } from '../vocabulary/things.mjs'
import { scenes } from './themes.mjs'

const themeSize = [480, 360]
const theme = name => scenes[name](...themeSize)

const line = (x, y, w, colour = '#dfe5ea', h = 7) => rect(x, y, w, h, colour, { rx: h / 2 })
const raised = (x, y, w, h, radius = 16, lift = 1) => [
  rect(x + 5 * lift, y + 9 * lift, w - 10 * lift, h - 4 * lift, ink.navy, {
    rx: radius,
    opacity: 0.2,
    filter: blur(8 * lift),
  }),
  rect(x, y, w, h, '#ffffff', { rx: radius }),
]
const avatar = (index, x, y, size) =>
  framed(portrait(faces[index]), [200, 200], x - size / 2, y - size / 2, size, size, {
    radius: size / 2,
    border: size * 0.06,
    lift: 0.4,
  })
const drop = (name, x, y, size, turn = 0) => [
  circle(x, y + size * 0.08, size * 0.5, ink.navy, { opacity: 0.2, filter: blur(size * 0.08) }),
  circle(x, y, size * 0.5, '#ffffff'),
  thing(name, x, y, size * 0.66, { turn }),
]
const tick = (x, y, r, colour = '#00bd4b') => [
  circle(x, y, r * 1.2, '#ffffff'),
  circle(x, y, r, colour),
  stroke(`M${x - r * 0.46} ${y}l${r * 0.34} ${r * 0.36}l${r * 0.6} ${-r * 0.7}`, '#ffffff', r * 0.22),
]

/** An offer as the app shows it: its picture over two lines of words. */
const offer = (name, x, y, w, h, tilt = 0, more = []) =>
  group(
    { transform: `rotate(${tilt} ${x + w / 2} ${y + h / 2})` },
    raised(x, y, w, h),
    framed(theme(name), themeSize, x + 7, y + 7, w - 14, h * 0.6, { radius: 11, lift: 0.1 }),
    line(x + 14, y + h * 0.73, w * 0.56, '#c9d2da', 8),
    line(x + 14, y + h * 0.84, w * 0.36),
    more,
  )

/** A row of a list: a drawing, two lines, and what stands at its end. */
const row = (name, x, y, w, end) => [
  raised(x, y, w, 54, 14),
  circle(x + 30, y + 27, 19, '#e6f5f6'),
  thing(name, x + 30, y + 27, 24),
  line(x + 60, y + 17, w * 0.42, '#c9d2da', 8),
  line(x + 60, y + 32, w * 0.27),
  end,
]

const page = { size: [340, 300], scale: 2.2, quality: 74 }
const ground = () => aura(170, 150, 168, 149)

const explainers = {
  'Wishlist-save': () => [
    ground(),
    offer('Spring-break-party', 22, 74, 128, 150, -9),
    offer('Outdoor-adventure', 190, 74, 128, 150, 9),
    offer('Romantic-getaway', 92, 44, 156, 196),
    drop('red-heart', 232, 62, 54, 8),
  ],
  'Wishlist-vote': () => [
    ground(),
    offer('Welness-retreat', 84, 34, 172, 206),
    avatar(0, 56, 86, 54),
    avatar(5, 50, 190, 48),
    avatar(3, 292, 92, 52),
    avatar(7, 286, 194, 46),
    drop('red-heart', 84, 118, 34, -8),
    drop('party-popper', 82, 214, 32),
    drop('fire', 258, 122, 34, 6),
    drop('light-bulb', 256, 218, 32),
    drop('thumbs-up', 170, 252, 52),
  ],
  'Wishlist-compare': () => [
    ground(),
    offer('Culture-trips', 20, 66, 138, 170, -5),
    offer('Family-adventure', 182, 66, 138, 170, 5),
    drop('thumbs-up', 88, 250, 44),
    drop('thumbs-up', 240, 250, 44),
    ...[0, 1, 2].map(index => avatar([0, 2, 5][index], 56 + index * 32, 50, 36)),
    avatar(3, 252, 50, 36),
  ],
  'Wishlist-choose': () => [
    ground(),
    confetti(20, 12, 300, 130, 34, 4, 7),
    offer('Destination-wedding', 84, 44, 172, 208),
    tick(240, 62, 20),
    drop('trophy', 92, 230, 56, -8),
    drop('clapping-hands', 258, 228, 44, 8),
  ],
  'GroupPlan-one-place': () => [
    ground(),
    row('hotel', 50, 18, 240),
    row('airplane', 50, 84, 240),
    row('admission-tickets', 50, 150, 240),
    row('automobile', 50, 216, 240),
  ],
  'GroupPlan-save': () => [
    ground(),
    offer('Music-and-concerts', 24, 60, 132, 158, -7),
    offer('Welness-retreat', 76, 50, 140, 176, 2, drop('red-heart', 196, 66, 36)),
    stroke('M226 148C250 132 262 134 280 148', '#ffffff', 4, { 'stroke-dasharray': '0.1 9' }),
    raised(244, 156, 76, 92, 12),
    ...[0, 1, 2].map(index => [tick(262, 180 + index * 24, 7), line(276, 176 + index * 24, 30, '#c9d2da', 7)]),
  ],
  'GroupPlan-ready': () => [
    ground(),
    avatar(0, 170, 140, 108),
    avatar(2, 58, 84, 58),
    avatar(5, 52, 206, 52),
    avatar(3, 284, 84, 58),
    avatar(7, 290, 206, 52),
    stroke('M106 110L84 98M104 174L78 192M234 110L256 98M236 174L264 192', '#ffffff', 3.5, {
      'stroke-dasharray': '0.1 8',
    }),
    drop('bell', 216, 92, 50, 10),
    drop('clipboard', 128, 196, 48, -8),
  ],
  'GroupPlan-book': () => [
    ground(),
    row('airplane', 40, 30, 260, tick(276, 57, 12, ink.cyan)),
    row('hotel', 40, 98, 260, tick(276, 125, 12, ink.cyan)),
    row('admission-tickets', 40, 166, 260, circle(276, 193, 11, 'none', { stroke: '#c9d2da', 'stroke-width': 2.5 })),
    rect(84, 240, 172, 38, ink.orange, { rx: 13 }),
    line(120, 255, 100, '#ffffff', 8),
    drop('credit-card', 272, 258, 46, 8),
  ],
  'GroupPlan-together': () => [
    ground(),
    offer('Sports-team-travel', 92, 30, 156, 176),
    ...[0, 1, 2, 3].map(index => [
      avatar([0, 5, 2, 3][index], 74 + index * 64, 236, 52),
      tick(92 + index * 64, 256, 9),
    ]),
    drop('beach-with-umbrella', 250, 50, 50, 6),
  ],
}

// The steps of the short guide. Each is as wide as the words above it, so that little room is left for a shadow.
const low = 0.3
const guide = {
  'WishlistGuide-save': [
    [295, 51],
    () => [
      raised(2, 3, 291, 42, 12, low),
      framed(theme('Romantic-getaway'), themeSize, 8, 8, 46, 32, { radius: 8, lift: 0.1 }),
      line(64, 14, 104, '#c9d2da', 7),
      line(64, 28, 66, '#dfe5ea', 6),
      circle(268, 24, 15, '#f1f2f3'),
      thing('red-heart', 268, 24, 17),
    ],
  ],
  'WishlistGuide-tab': [
    [295, 101],
    () => [
      raised(2, 3, 291, 90, 14, low),
      line(28, 20, 62, ink.cyan, 8),
      rect(14, 38, 92, 3, ink.cyan, { rx: 1.5 }),
      line(134, 20, 56),
      line(222, 20, 48),
      rect(14, 40.4, 268, 1, '#d5d7da'),
      ...['Welness-retreat', 'Spring-break-party', 'Culture-trips', 'Outdoor-adventure'].map((name, index) =>
        framed(theme(name), themeSize, 14 + index * 68, 50, 60, 34, { radius: 8, lift: 0.2 }),
      ),
    ],
  ],
  'WishlistGuide-vote': [
    [289, 241],
    () => [
      raised(20, 4, 249, 222, 18, low),
      framed(theme('Romantic-getaway'), themeSize, 30, 14, 229, 108, { radius: 12 }),
      ...['party-popper', 'red-heart', 'fire', 'light-bulb', 'wrapped-gift'].map((name, index) => [
        rect(32 + index * 46, 136, 40, 40, '#ffffff', {
          rx: 9,
          stroke: index === 1 || index === 2 ? ink.cyan : '#d5d7da',
          'stroke-width': 2,
        }),
        thing(name, 52 + index * 46, 156, 25),
      ]),
      rect(32, 188, 225, 26, ink.cyan, { rx: 9 }),
      line(108, 197, 72, '#ffffff', 8),
      avatar(0, 24, 60, 42),
      avatar(5, 266, 84, 42),
    ],
  ],
  'WishlistGuide-choose': [
    [294, 259],
    () => [
      raised(20, 4, 254, 242, 18, low),
      framed(theme('Destination-wedding'), themeSize, 30, 14, 234, 112, { radius: 12 }),
      line(32, 140, 124, '#c9d2da', 9),
      line(32, 157, 78),
      thing('thumbs-up', 226, 150, 24),
      ...[0, 1, 2, 3].map(index => avatar([0, 2, 5, 3][index], 46 + index * 30, 188, 32)),
      rect(32, 212, 230, 24, ink.cyan, { rx: 9 }),
      line(104, 220, 86, '#ffffff', 8),
      tick(254, 26, 15),
    ],
  ],
}

const reactions = {
  PARTY: 'party-popper',
  LOVE: 'red-heart',
  FIRE: 'fire',
  IDEA: 'light-bulb',
  PRESENT: 'wrapped-gift',
  CRY: 'crying-face',
  SAD: 'disappointed-face',
}

// White words stand on the lower part.
const dimmed = (w, h) => rect(0, h * 0.4, w, h * 0.6, down([0, ink.navy, 0], [0.6, ink.navy, 0.6], [1, ink.navy, 0.8]))

const flight = (w, h) => {
  const mood = moods.golden
  return [
    rect(0, 0, w, h, down('#0f4f92', '#3f95cf', '#9bd3e6')),
    sun(w * 0.78, h * 0.34, h * 0.09, mood, 8),
    cloud(w * 0.2, h * 0.3, w * 0.3, '#ffffff', 3, 0.55),
    cloud(w * 0.62, h * 0.2, w * 0.22, '#ffffff', 5, 0.4),
    stroke(`M${w * 0.02} ${h * 0.62}Q${w * 0.26} ${h * 0.56} ${w * 0.47} ${h * 0.4}`, '#ffffff', 2.4, {
      opacity: 0.75,
      'stroke-dasharray': '0.1 8',
    }),
    thing('airplane', w * 0.53, h * 0.34, h * 0.34, { turn: 8 }),
    cloud(w * 0.16, h * 0.86, w * 0.5, '#ffffff', 8, 0.85),
    cloud(w * 0.56, h * 0.92, w * 0.6, '#ffffff', 11, 0.9),
    cloud(w * 0.9, h * 0.84, w * 0.4, '#ffffff', 13, 0.8),
    dimmed(w, h),
  ]
}

const drive = (w, whole) => {
  const mood = moods.day
  // The road lies above the words.
  const h = whole * 0.68
  const horizon = h * 0.5
  return [
    sky(w, horizon + 4, mood),
    sun(w * 0.22, h * 0.22, h * 0.08, mood, 8),
    cloud(w * 0.66, h * 0.2, w * 0.34, mood.cloud, 4, 0.8),
    birds(w * 0.4, h * 0.22, w * 0.012, mood.shade, 4, 2),
    layers(w, horizon - h * 0.03, h * 0.05, 2, ink.deep, mood.haze, 6),
    sea(w, horizon, h * 0.74, mood, { sunX: w * 0.22 }),
    beach(w, h * 0.66, h, '#f0c48a', { seed: 4, foam: '#ffffff' }),
    path(`M0 ${h * 0.8}Q${w * 0.5} ${h * 0.74} ${w} ${h * 0.8}V${h}H0z`, down('#6b7480', '#4a5260')),
    stroke(`M0 ${h * 0.91}Q${w * 0.5} ${h * 0.86} ${w} ${h * 0.91}`, '#ffffff', 3, {
      'stroke-dasharray': '18 16',
      opacity: 0.8,
    }),
    palm(w * 0.9, h * 0.8, h * 0.62, '#6a4a34', ink.leaf, 3, -0.1),
    palm(w * 0.1, h * 0.79, h * 0.48, '#6a4a34', ink.leaf, 6, 0.12),
    shadow(w * 0.5, h * 0.855, w * 0.16, h * 0.02),
    thing('automobile', w * 0.5, h * 0.72, h * 0.4, { flip: true }),
    air(w, h, mood, w * 0.22, horizon, 0.12),
    rect(0, h - 1, w, whole - h + 1, '#4a5260'),
    dimmed(w, whole),
  ]
}

export const pictures = [
  ...Object.entries(reactions).map(([name, drawing]) => ({
    name: `Reaction-${name}`,
    size: [48, 48],
    scale: 3,
    quality: 90,
    draw: () => thing(drawing, 24, 24, 46),
  })),
  ...Object.entries(explainers).map(([name, content]) => ({ ...page, name, draw: content })),
  ...Object.entries(guide).map(([name, [size, content]]) => ({ name, size, scale: 2.6, quality: 82, draw: content })),
  {
    name: 'Voting',
    size: [224, 134],
    scale: 2.6,
    quality: 82,
    draw: () => [
      ellipse(112, 70, 108, 62, '#e6f5f6'),
      offer('Romantic-getaway', 70, 8, 84, 104),
      avatar(0, 38, 50, 40),
      avatar(5, 186, 50, 40),
      drop('red-heart', 56, 92, 34, -8),
      drop('thumbs-up', 168, 92, 34, 6),
    ],
  },
  { name: 'FlightBooked', size: [345, 220], scale: 2.6, draw: flight },
  { name: 'CarBooked', size: [345, 220], scale: 2.6, draw: drive },
]
