import { bungalow, skyline, street, villa } from '../../vocabulary/buildings.mjs'
import { flowers, layers, meadow, mountains, sea } from '../../vocabulary/land.mjs'
import { blur, down, ellipse, fade, ink, mix, path, rect, slanted, stroke, times } from '../../vocabulary/paint.mjs'
import { anybody } from '../../vocabulary/people.mjs'
import { bush, cypress, palm, pines, tree } from '../../vocabulary/plants.mjs'
import { moods } from '../../vocabulary/sky.mjs'
import { car, lamp, lights, lounger, parasol, suitcase } from '../../vocabulary/things.mjs'
import { h, halo, w } from './frame.mjs'

const walls = ['#fff3e0', '#f7d9b0', '#e9f3f2', '#f3b98f', '#fbe7c6', '#dfe9f2']

const pool = (x, y, width, height, mood) => [
  ellipse(x, y + 5, width * 0.52, height * 0.54, '#fff1dc'),
  ellipse(x, y + 5, width * 0.52, height * 0.54, fade('#7a4a62', 0.05, 0.4)),
  ellipse(x, y, width * 0.5, height * 0.5, down('#9fe8e6', '#1fb0bf', '#047f97')),
  times(9, index =>
    ellipse(
      x + (index - 4) * width * 0.085,
      y - height * 0.2 + (index % 3) * height * 0.2,
      width * 0.06,
      1.3,
      mood.sun,
      { opacity: 0.6 },
    ),
  ),
]

// Slabs with balconies; the glass takes the colour of the hour.
const block = (x, y, width, height, wall, mood, luck, floors = Math.round(height / 22)) => {
  const tone = mix(wall, mood.shade, mood === moods.night ? 0.45 : 0.1)
  const step = height / floors
  return [
    rect(x, y - height, width, height, across(tone, mood)),
    rect(x - 5, y - height - 6, width + 10, 8, mix(tone, '#ffffff', 0.35), { rx: 2 }),
    times(floors, floor => {
      const top = y - height + floor * step + step * 0.16
      const bays = Math.max(3, Math.round(width / 30))
      return [
        times(bays, bay =>
          rect(
            x + (bay + 0.14) * (width / bays),
            top,
            (width / bays) * 0.72,
            step * 0.62,
            luck.maybe(mood === moods.night || mood === moods.dusk ? 0.7 : 0.35)
              ? down('#fff0c0', '#ffc566')
              : down(mood.sky[1], mood.sky[2]),
            { rx: 1.5 },
          ),
        ),
        rect(x - 3, top + step * 0.5, width + 6, step * 0.14, mix(tone, '#ffffff', 0.5)),
        rect(x - 3, top + step * 0.64, width + 6, step * 0.08, mood.shade, { opacity: 0.18 }),
      ]
    }),
    rect(x + width * 0.86, y - height, width * 0.14, height, mood.shade, { opacity: 0.16 }),
  ]
}
const across = (tone, mood) => slanted(mix(tone, mood.light, 0.35), tone, mix(tone, mood.shade, 0.2))

const entrance = (x, y, width, mood) => [
  rect(x - width / 2, y - 34, width, 34, down('#fff3c9', '#ffc05e')),
  times(4, index => rect(x - width / 2 + (index * width) / 3 - 1, y - 34, 2, 34, mood.shade, { opacity: 0.5 })),
  path(`M${x - width * 0.7} ${y - 36}H${x + width * 0.7}L${x + width * 0.62} ${y - 44}H${x - width * 0.62}z`, ink.cyan),
  halo(x, y - 14, width),
]
export const hotels = [
  (mood, luck) => {
    const wall = luck.pick(walls)
    const tall = luck.between(130, 190)
    return [
      layers(w, 216, 12, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 60)),
      sea(w, 236, 290, mood, { sunX: luck.between(60, 420) }),
      block(112, 286, 104, tall * 0.72, wall, mood, luck),
      block(262, 286, 108, tall * 0.84, wall, mood, luck),
      block(184, 286, 112, tall, wall, mood, luck),
      entrance(240, 286, 56, mood),
      rect(0, 284, w, 80, down(mix('#f3cf9a', mood.shade, 0.1), mix('#c98f62', mood.shade, 0.3))),
      pool(240, 326, 300, 44, mood),
      palm(66, 316, luck.between(130, 190), mix('#0f5f6c', mood.shade, 0.5), '#4fb09a', luck.whole(1, 30), 0.1),
      palm(420, 318, luck.between(130, 190), mix('#0f5f6c', mood.shade, 0.5), '#4fb09a', luck.whole(1, 30), -0.1),
      parasol(96, 336, 44, ink.orange),
      lounger(128, 340, 36),
      parasol(392, 338, 44, ink.cyan),
      lounger(362, 342, 36),
    ]
  },
  (mood, luck) => [
    layers(w, 200, 16, 3, mix(mood.shade, '#2f8f6b', 0.5), mood.haze, luck.whole(1, 60)),
    cypress(84, 278, 96, '#1f5a5a', mood.light),
    cypress(104, 280, 72, '#1f5a5a', mood.light),
    cypress(392, 280, 104, '#1f5a5a', mood.light),
    villa(240, 280, luck.between(230, 270), luck.between(118, 145), {
      wall: luck.pick(walls),
      roof: luck.pick(['#c9603c', '#a8503c', '#3f6f86']),
      shade: mood.shade,
      dim: mood === moods.night ? 0.4 : 0.08,
    }),
    bush(124, 284, 70, '#2a7a6a', mood.light, 3),
    bush(362, 284, 70, '#2a7a6a', mood.light, 8),
    meadow(w, 280, h, mix('#5fa077', mood.shade, 0.2), mood.light, luck.whole(1, 9)),
    pool(240, 326, 220, 36, mood),
    flowers(20, 300, 90, 40, ['#ffffff', ink.coral, ink.amber], 26, 3),
    flowers(370, 300, 90, 40, ['#ffffff', ink.coral, ink.amber], 26, 5),
    lounger(104, 336, 36),
    lounger(384, 336, 36),
  ],
  (mood, luck) => {
    const wall = luck.pick(['#dfe9f2', '#c9dbe6', '#f0e2cf'])
    return [
      skyline(w, 292, 150, mix(mood.shade, mood.haze, 0.55), mood.light, luck.whole(1, 60), {
        count: 13,
        share: 0.4,
      }),
      block(176, 296, 128, luck.between(200, 236), wall, mood, luck),
      block(118, 296, 62, luck.between(90, 130), wall, mood, luck),
      block(300, 296, 66, luck.between(90, 130), wall, mood, luck),
      entrance(240, 296, 62, mood),
      rect(0, 294, w, 70, down(mix('#9fb2ba', mood.shade, 0.25), mix('#4f6478', mood.shade, 0.45))),
      stroke('M0 334H480', '#ffffff', 2.5, { 'stroke-dasharray': '24 20', opacity: 0.6 }),
      tree(70, 304, 74, mix('#2a7a6a', mood.shade, 0.3), mood.light, 4),
      tree(412, 304, 78, mix('#2a7a6a', mood.shade, 0.3), mood.light, 9),
      car(luck.between(90, 180), 330, 76, luck.pick([ink.amber, ink.coral, '#ffffff'])),
      [150, 330].map(x => [rect(x - 1.4, 262, 2.8, 34, mood.shade), lamp(x, 260, 3)]),
    ]
  },
  (mood, luck) => [
    layers(w, 196, 10, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 60)),
    sea(w, 210, h, mood, { sunX: luck.between(150, 330), colour: mix('#0a93a8', mood.shade, 0.45) }),
    [
      [88, 236, 84],
      [196, 230, 70],
      [300, 232, 74],
      [404, 240, 92],
    ].map(([x, y, size]) =>
      bungalow(x, y, size * luck.between(0.9, 1.1), mix('#b87a58', mood.shade, 0.2), mix('#8a5a3c', mood.shade, 0.35)),
    ),
    path('M-6 268L486 262V270L-6 277z', down('#e0a878', '#8a5a4c')),
    path('M210 270H256L290 362H170z', down('#e0a878', '#8a5a4c')),
    times(7, index =>
      stroke(`M${206 - index * 5.4} ${280 + index * 12}H${260 + index * 4.6}`, '#5a3440', 1.3, {
        opacity: 0.5,
      }),
    ),
    palm(22, 372, 230, mix('#0f5f6c', mood.shade, 0.5), '#4fb09a', luck.whole(1, 30), 0.14),
  ],
  (mood, luck) => [
    mountains(w, 250, luck.between(130, 175), mix('#3f93ae', mood.shade, 0.3), mood.haze, luck.whole(1, 60), {
      count: 5,
    }),
    pines(0, 274, w, 50, mix('#145a66', mood.shade, 0.3), mood.light, 18, luck.whole(1, 60)),
    path('M128 284V206L240 132L352 206V284z', slanted(mix('#d99a62', mood.light, 0.3), '#a8643f', '#6a3a3c')),
    path('M104 214L240 118L376 214L364 224L240 136L116 224z', down('#fffaf0', '#b9cfdc')),
    times(7, index => stroke(`M${134} ${216 + index * 11}H346`, '#5a2f34', 1, { opacity: 0.3 })),
    [
      [160, 232],
      [200, 232],
      [254, 232],
      [294, 232],
    ].map(([x, y]) => [
      halo(x + 13, y + 16, 34),
      rect(x, y, 26, 30, down('#fff3c9', '#ffc05e'), { rx: 2 }),
      stroke(`M${x + 13} ${y}v30M${x} ${y + 15}h26`, '#7a4438', 2),
    ]),
    [
      [204, 178],
      [250, 178],
    ].map(([x, y]) => rect(x, y, 26, 28, down('#fff3c9', '#ffc05e'), { rx: 2 })),
    rect(148, 208, 184, 5, '#7a4438'),
    times(16, index => rect(150 + index * 12, 196, 3, 14, '#8f5242')),
    meadow(w, 282, h, mood === moods.night || luck.maybe(0.4) ? '#bcd6e4' : '#5fa077', '#ffffff', 4),
    path('M222 284H258L300 372H180z', '#f3dcb4', { opacity: 0.8 }),
    lights(130, 212, 350, 212, 8, 12, 1.6),
    tree(52, 306, 90, mix('#2a7a6a', mood.shade, 0.3), mood.light, 5),
  ],
  (mood, luck) => [
    street(-10, 276, 150, 104, luck.whole(1, 60), { count: 3, shade: mood.shade, dim: 0.25 }),
    street(340, 276, 160, 108, luck.whole(1, 60), { count: 3, shade: mood.shade, dim: 0.25 }),
    block(136, 286, 208, 150, luck.pick(['#f7c482', '#f2a58a', '#fbe2b3', '#a9d3c9']), mood, luck, 5),
    path('M124 136L152 108H328L356 136z', down('#d9754c', '#a34a3c')),
    entrance(240, 286, 60, mood),
    rect(0, 286, w, 76, down(mix('#e9c9a0', mood.shade, 0.15), mix('#a87a6a', mood.shade, 0.35))),
    ellipse(240, 296, 150, 30, '#ffd08a', { opacity: 0.4, filter: blur(20, 8) }),
    times(7, row => stroke(`M0 ${292 + row * row * 1.5}H480`, '#7a4a52', 1, { opacity: 0.16 })),
    times(13, index =>
      stroke(`M${240 + (index - 6) * 26} 286L${240 + (index - 6) * 84} 362`, '#7a4a52', 1, { opacity: 0.16 }),
    ),
    [96, 384].map(x => [rect(x - 1.6, 252, 3.2, 60, mood.shade), lamp(x, 250, 4)]),
    [160, 300].map(x => [
      parasol(x, 316, 52, x < 200 ? ink.coral : ink.cyan),
      rect(x - 14, 298, 28, 3, '#fff3e0'),
      stroke(`M${x} 300v16`, '#5a3a4a', 2),
    ]),
    bush(110, 306, 40, '#2a7a6a', mood.light, 3),
    bush(370, 306, 40, '#2a7a6a', mood.light, 3),
    anybody(luck.whole(1, 90), { x: 226, y: 346, height: 72, stance: 'walk', dusk: mood.figure, dim: 0.2 }),
    suitcase(250, 346, 27, ink.orange),
  ],
]
