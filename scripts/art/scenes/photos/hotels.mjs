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

const cobbles = (mood, y) => [
  rect(0, y, w, h - y + 4, down(mix('#e9c9a0', mood.shade, 0.15), mix('#a87a6a', mood.shade, 0.35))),
  times(7, row => stroke(`M0 ${y + 6 + row * row * 1.5}H480`, '#7a4a52', 1, { opacity: 0.16 })),
]

const glassOf = (mood, luck) =>
  luck.maybe(mood === moods.night || mood === moods.dusk ? 0.7 : 0.35)
    ? down('#fff0c0', '#ffc566')
    : down(mood.sky[1], mood.sky[2])

const arch = (x, y, width, height, fill) =>
  path(`M${x} ${y}v${-height + width / 2}a${width / 2} ${width / 2} 0 0 1 ${width} 0V${y}z`, fill)

const shuttered = (x, y, size, shutters, mood, luck) => [
  rect(x, y, size * 0.6, size, glassOf(mood, luck), { rx: 1.5 }),
  stroke(`M${x + size * 0.3} ${y}v${size}`, '#fffaf0', 1.4),
  [x - size * 0.34, x + size * 0.62].map(left => rect(left, y, size * 0.32, size, shutters, { rx: 1 })),
  rect(x - size * 0.1, y + size, size * 0.8, 4, '#7a4438'),
  times(4, index =>
    ellipse(x + size * 0.06 + index * size * 0.16, y + size - 1, 3.4, 3, index % 2 ? ink.coral : '#2f8f6b'),
  ),
]

/** More houses for towns, where hotels stand side by side in a list. */
export const houses = {
  palazzo: (mood, luck) => {
    const wall = mix(luck.pick(['#f2c79a', '#e9b0a0', '#f7e0b8', '#d9d3c4', '#c9d9cf']), mood.shade, 0.08)
    return [
      cobbles(mood, 279),
      street(-10, 282, 112, 84, luck.whole(1, 60), { count: 2, shade: mood.shade, dim: 0.3 }),
      street(380, 282, 120, 90, luck.whole(1, 60), { count: 2, shade: mood.shade, dim: 0.3 }),
      path('M72 118L104 92H376L408 118z', down('#d9754c', '#a34a3c')),
      rect(84, 118, 312, 168, across(wall, mood)),
      [114, 172, 228].map(y => rect(78, y, 324, 6, mix(wall, '#ffffff', 0.55))),
      times(9, index => [
        arch(100 + index * 32, 164, 18, 34, glassOf(mood, luck)),
        arch(100 + index * 32, 220, 18, 36, glassOf(mood, luck)),
        index === 4 ? '' : arch(98 + index * 32, 284, 22, 42, mix(wall, mood.shade, 0.35)),
      ]),
      arch(222, 286, 36, 54, down('#fff3c9', '#ffc05e')),
      halo(240, 262, 70),
      rect(204, 222, 72, 4, '#5a3440'),
      times(10, index => rect(206 + index * 7.4, 210, 2, 14, '#5a3440')),
      [-1, 1].map(side => [
        stroke(`M${240 + side * 52} 226l${side * 14} -34`, '#5a3440', 2),
        path(
          `M${240 + side * 66} 192l${side * 22} 8l${side * -6} 18l${side * -22} -6z`,
          side < 0 ? ink.cyan : ink.coral,
        ),
      ]),
      ellipse(240, 330, 92, 15, '#fff1dc'),
      ellipse(240, 328, 84, 12, down('#8fe3e2', '#1fa0b4')),
      path('M228 328Q232 300 226 296H254Q248 300 252 328z', down('#fff6e8', '#c9b4a8')),
      times(6, index =>
        stroke(`M240 290Q${240 + (index - 2.5) * 14} 272 ${240 + (index - 2.5) * 24} 322`, '#e9fbf8', 2, {
          opacity: 0.8,
        }),
      ),
      anybody(luck.whole(1, 90), { x: 116, y: 346, height: 70, stance: 'walk', dusk: mood.figure, dim: 0.2 }),
      suitcase(140, 346, 26, ink.orange),
      bush(386, 310, 44, '#2a7a6a', mood.light, 3),
    ]
  },
  corner: (mood, luck) => {
    const colours = ['#f7c482', '#f2a58a', '#a9d3c9', '#fbe2b3', '#b9cbe6', '#e9b7c0']
    const first = luck.whole(0, 5)
    const house = (x, width, top, index) => {
      const wall = mix(colours[(first + index) % 6], mood.shade, 0.06)
      const shutters = ['#2f7f8f', '#4a6a4f', '#8a4a4a'][(first + index) % 3]
      return [
        path(`M${x - 6} ${top}L${x + width / 2} ${top - 44}L${x + width + 6} ${top}z`, down('#d9754c', '#9a463c')),
        rect(x, top, width, 286 - top, across(wall, mood)),
        times(Math.floor((240 - top) / 42), floor =>
          times(3, bay => shuttered(x + width * (0.12 + bay * 0.3), top + 14 + floor * 42, 24, shutters, mood, luck)),
        ),
      ]
    }
    return [
      cobbles(mood, 279),
      street(-10, 282, 90, 90, luck.whole(1, 60), { count: 2, shade: mood.shade, dim: 0.35 }),
      street(400, 282, 100, 96, luck.whole(1, 60), { count: 2, shade: mood.shade, dim: 0.35 }),
      house(72, 108, luck.between(140, 160), 0),
      house(298, 110, luck.between(136, 158), 1),
      house(178, 122, luck.between(106, 122), 2),
      rect(188, 246, 102, 40, down('#fff3c9', '#ffc05e')),
      times(4, index => rect(188 + index * 33.3, 246, 2.4, 40, '#7a4438')),
      halo(240, 268, 90),
      times(8, index =>
        path(
          `M${178 + index * 15.2} 236h15.2l3 14q-8 7 -15.2 0z`,
          index % 2 ? '#fff6e8' : [ink.cyan, ink.coral, '#2f8f6b'][first % 3],
        ),
      ),
      [108, 366].map(x => [
        parasol(x, 326, 58, x < 200 ? ink.orange : ink.cyan),
        rect(x - 15, 306, 30, 3, '#fff3e0'),
        stroke(`M${x} 308v18`, '#5a3a4a', 2),
      ]),
      tree(38, 306, 96, mix('#2a7a6a', mood.shade, 0.3), mood.light, luck.whole(1, 9)),
      lights(96, 206, 384, 206, 18, 14, 2),
      anybody(luck.whole(1, 90), { x: 236, y: 348, height: 74, stance: 'walk', dusk: mood.figure, dim: 0.2 }),
      suitcase(262, 348, 27, ink.cyan),
    ]
  },
  loft: (mood, luck) => {
    const brick = mix(luck.pick(['#b9604a', '#a8705c', '#c98a6a', '#8f5a5a']), mood.shade, 0.1)
    return [
      rect(0, 279, w, 85, down(mix('#9fb2ba', mood.shade, 0.25), mix('#4f6478', mood.shade, 0.45))),
      skyline(w, 292, 170, mix(mood.shade, mood.haze, 0.55), mood.light, luck.whole(1, 60), { count: 12, share: 0.4 }),
      [70, 346].map((x, index) => [
        rect(x, 172 - index * 18, 70, 130, across(mix(brick, '#fff1dc', 0.35), mood)),
        times(12, pane =>
          rect(x + 8 + (pane % 3) * 20, 184 - index * 18 + Math.floor(pane / 3) * 26, 13, 18, glassOf(mood, luck)),
        ),
      ]),
      rect(136, 96, 208, 200, across(brick, mood)),
      times(26, row => stroke(`M136 ${100 + row * 7.6}h208`, '#5a2f34', 0.7, { opacity: 0.22 })),
      rect(130, 88, 220, 10, mix(brick, '#fff1dc', 0.6)),
      times(16, index => {
        const [x, y] = [150 + (index % 4) * 48, 110 + Math.floor(index / 4) * 38]
        return [
          rect(x - 2, y - 2, 38, 30, '#3a2a38'),
          rect(x, y, 34, 26, glassOf(mood, luck)),
          stroke(`M${x + 11} ${y}v26M${x + 22} ${y}v26M${x} ${y + 13}h34`, '#3a2a38', 1.4),
        ]
      }),
      times(3, floor => [
        rect(240, 138 + floor * 38, 96, 3, '#2a2036'),
        times(13, index => rect(241 + index * 7.8, 126 + floor * 38, 1.4, 13, '#2a2036')),
      ]),
      [
        rect(168, 54, 34, 26, '#8a5538', { rx: 2 }),
        path('M164 56L185 38L206 56z', '#5a3440'),
        stroke('M172 80v10M198 80v10', '#3a2a38', 2.4),
      ],
      entrance(240, 296, 58, mood),
      stroke('M0 334H480', '#ffffff', 2.5, { 'stroke-dasharray': '24 20', opacity: 0.6 }),
      tree(44, 304, 88, mix('#2a7a6a', mood.shade, 0.3), mood.light, 4),
      tree(440, 304, 80, mix('#2a7a6a', mood.shade, 0.3), mood.light, 9),
      car(luck.between(110, 360), 332, 78, ink.amber),
    ]
  },
}
