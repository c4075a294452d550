import { dome, skyline, street, tower } from '../../vocabulary/buildings.mjs'
import { hills, layers, meadow, sea } from '../../vocabulary/land.mjs'
import { circle, down, ellipse, glow, ink, mix, path, rect, slanted, stroke, times } from '../../vocabulary/paint.mjs'
import { anybody, crowd } from '../../vocabulary/people.mjs'
import { bush, pines, tree } from '../../vocabulary/plants.mjs'
import { balloon, beam, bus, car, confetti, lamp, lights, suitcase, table, thing } from '../../vocabulary/things.mjs'
import { h, halo, heaven, w } from './frame.mjs'
import { art, plant } from './furniture.mjs'
import { kayaks } from './places.mjs'

const standing = (mood, who, x, y, height, more) =>
  anybody(who, { x, y, height, dusk: mood.figure, dim: 0.15, light: [1, -0.9, mood.light, 0.9, 0.3], ...more })

const houses = (mood, luck, y, height, count = 8) => [
  street(-10, y - 10, 500, height * 1.25, luck.whole(1, 70), { count: count + 1, shade: mood.shade, dim: 0.4 }),
  street(-10, y, 500, height, luck.whole(1, 70), { count, shade: mood.shade, dim: 0.1 }),
]

const pavement = (mood, y) => [
  rect(0, y, w, h - y + 10, down(mix('#e9c9a0', mood.shade, 0.15), mix('#a87a6a', mood.shade, 0.35))),
  times(7, row => stroke(`M0 ${y + 6 + row * row * 1.7}H480`, '#7a4a52', 1, { opacity: 0.14 })),
]

const road = (mood, y) => [
  rect(0, y, w, h - y + 10, down(mix('#9fb2ba', mood.shade, 0.25), mix('#4f6478', mood.shade, 0.45))),
  stroke(`M0 ${y + 46}H480`, '#ffffff', 2.5, { 'stroke-dasharray': '24 20', opacity: 0.6 }),
]

const stall = (x, y, width, colour, goods) => [
  ellipse(x, y + 2, width * 0.56, 6, '#3a1c30', { opacity: 0.25 }),
  [-0.46, 0.44].map(place => rect(x + width * place, y - 118, 4, 118, '#7a4a42')),
  rect(x - width / 2, y - 46, width, 46, down('#d9a577', '#8f5f4c'), { rx: 3 }),
  times(3, index => stroke(`M${x - width / 2} ${y - 34 + index * 12}h${width}`, '#5a3038', 1, { opacity: 0.3 })),
  goods.map((name, index) => thing(name, x + (index - (goods.length - 1) / 2) * (width / goods.length), y - 58, 25)),
  times(6, index =>
    path(
      `M${x - width * 0.5 + (index * width) / 6} ${y - 122}h${width / 6}l${(index - 2) * 2} 26q${-width / 12} 9 ${-width / 6} 0z`,
      index % 2 ? '#fff6e8' : colour,
    ),
  ),
]

const bicycle = (x, y, size, colour) => {
  const r = size * 0.24
  const [back, front] = [x - size * 0.32, x + size * 0.32]
  return [
    ellipse(x, y + 1, size * 0.6, 4, '#10204a', { opacity: 0.25 }),
    [back, front].map(wheel => [
      circle(wheel, y - r, r, 'none', { stroke: '#10204a', 'stroke-width': 3.4 }),
      times(6, spoke =>
        stroke(`M${wheel} ${y - r}l${Math.cos(spoke * 1.05) * r} ${Math.sin(spoke * 1.05) * r}`, '#dfe6ee', 0.8, {
          opacity: 0.8,
        }),
      ),
    ]),
    stroke(
      `M${back} ${y - r}L${x - size * 0.12} ${y - size * 0.52}L${x + size * 0.22} ${y - size * 0.52}L${x} ${y - r}L${back} ${y - r}M${x} ${y - r}L${x - size * 0.15} ${y - size * 0.6}M${front} ${y - r}L${x + size * 0.2} ${y - size * 0.66}l${size * 0.1} ${-size * 0.03}`,
      colour,
      4,
    ),
    stroke(`M${x - size * 0.23} ${y - size * 0.61}h${size * 0.16}`, '#4a2a30', 5),
  ]
}

const boat = (x, y, size, mood) => [
  ellipse(x, y + 2, size * 0.54, 5, '#ffffff', { opacity: 0.4 }),
  rect(x - size * 0.3, y - size * 0.3, size * 0.42, size * 0.13, down('#ffffff', '#dfe6ee'), { rx: 4 }),
  times(4, index =>
    rect(x - size * (0.27 - index * 0.1), y - size * 0.27, size * 0.07, size * 0.06, '#3f93ad', { rx: 2 }),
  ),
  path(
    `M${x - size * 0.5} ${y - size * 0.18}H${x + size * 0.56}Q${x + size * 0.46} ${y} ${x + size * 0.34} ${y}H${x - size * 0.4}Q${x - size * 0.48} ${y - size * 0.02} ${x - size * 0.5} ${y - size * 0.18}z`,
    down('#ffffff', mix('#dfe6ee', mood.shade, 0.25)),
  ),
  path(
    `M${x - size * 0.495} ${y - size * 0.12}H${x + size * 0.53}L${x + size * 0.51} ${y - size * 0.085}H${x - size * 0.49}z`,
    ink.cyan,
  ),
]

const sailing = (mood, luck, extra) => [
  heaven(mood, luck),
  houses(mood, luck, 236, 40, 14),
  sea(w, 234, h, mood, { sunX: luck.between(160, 320) }),
  [-76, -30, 18, 62].map((x, index) =>
    standing(mood, luck.whole(1, 90) + index, 240 + x, 288, 74, { right: index % 2 ? 'cheer' : 'down' }),
  ),
  boat(240, 326, 300, mood),
  extra,
]

const wall = (colour, floor = ['#d9a577', '#8f5f4c']) => [
  rect(0, 0, w, 280, slanted(mix(colour, '#ffffff', 0.4), colour, mix(colour, '#5a3a72', 0.25))),
  rect(0, 274, w, 92, down(...floor)),
]

export const activities = {
  market: (mood, luck) => [
    heaven(mood, luck),
    houses(mood, luck, 262, 104, 7),
    pavement(mood, 258),
    lights(-10, 122, 240, 116, 20, 11, 2.4),
    lights(240, 116, 490, 122, 20, 11, 2.4),
    stall(92, 316, 150, ink.orange, ['red-apple', 'lemon', 'grapes', 'tomato']),
    stall(386, 316, 150, ink.cyan, ['fish', 'cheese-wedge', 'baguette-bread', 'carrot']),
    standing(mood, luck.whole(1, 80), 214, 346, 118, { stance: 'walk' }),
    standing(mood, luck.whole(1, 80), 264, 350, 124, { right: 'point' }),
  ],
  cruise: (mood, luck) => sailing(mood, luck),
  party: (mood, luck) =>
    sailing(mood, luck, [
      lights(112, 170, 350, 176, 22, 12, 2.4),
      [
        [118, ink.coral],
        [142, ink.amber],
        [356, ink.cyan],
      ].map(([x, colour]) => balloon(x, 200, 26, colour, 70)),
      thing('birthday-cake', 300, 262, 28),
      confetti(90, 60, 300, 130, 60, luck.whole(1, 50), 3),
    ]),
  paddle: (mood, luck) => [
    heaven(mood, luck),
    layers(w, 206, 12, 3, mix('#2f8f78', mood.shade, 0.35), mood.haze, luck.whole(1, 50)),
    sea(w, 236, h, mood, { sunX: luck.between(160, 320) }),
    [
      [140, 322, ink.orange, 118],
      [304, 300, ink.cyan, 98],
      [404, 342, ink.coral, 126],
    ].map(([x, y, colour, height], index) => [
      ellipse(x, y + 5, height * 0.62, 5, '#ffffff', { opacity: 0.4 }),
      ellipse(x, y, height * 0.58, height * 0.055, down(mix(colour, '#ffffff', 0.4), colour)),
      standing(mood, luck.whole(1, 60) + index, x, y, height, { wear: 'shorts', left: [40, 50], right: [60, 40] }),
      stroke(`M${x + height * 0.06} ${y - height * 0.62}L${x + height * 0.36} ${y + 4}`, '#fff1dc', 3),
      ellipse(x + height * 0.38, y + 6, 4, 9, '#fff1dc', { transform: `rotate(-26 ${x + height * 0.38} ${y + 6})` }),
    ]),
  ],
  kayak: (mood, luck) => [
    heaven(mood, luck),
    layers(w, 222, 12, 3, mix('#2f8f78', mood.shade, 0.35), mood.haze, luck.whole(1, 50)),
    sea(w, 252, h, mood, { sunX: 240, colour: mix('#0a93a8', mood.shade, 0.4) }),
    kayaks(mood, luck),
  ],
  transfer: (mood, luck) => [
    heaven(mood, luck),
    skyline(w, 276, 130, mix(mood.shade, mood.haze, 0.5), mood.light, luck.whole(1, 60), { count: 14, share: 0.4 }),
    road(mood, 270),
    tree(54, 282, 90, mix('#2a7a6a', mood.shade, 0.3), mood.light, 4),
    tree(440, 282, 84, mix('#2a7a6a', mood.shade, 0.3), mood.light, 9),
    car(196, 336, 226, luck.pick(['#ffffff', ink.amber]), { shape: 'van', lamps: true }),
    standing(mood, luck.whole(1, 60), 344, 344, 122, { right: 'wave' }),
    suitcase(380, 346, 46, ink.orange),
    suitcase(408, 346, 36, ink.cyan),
  ],
  cooking: (_, luck) => [
    wall('#f0d3ac'),
    times(5, row => times(16, column => rect(column * 31, 120 + row * 22, 29, 20, '#ffffff', { opacity: 0.3, rx: 2 }))),
    rect(40, 92, 400, 8, '#a8704f'),
    ['pot-of-food', 'honey-pot', 'teapot', 'sake', 'potted-plant', 'jar'].map((name, index) =>
      thing(name, 76 + index * 66, 74, 34),
    ),
    [120, 240, 360].map(x => [
      stroke(`M${x} 0v30`, '#5a3440', 2),
      path(`M${x - 18} 48Q${x - 16} 28 ${x} 28T${x + 18} 48z`, ink.orange),
      lamp(x, 49, 5),
      halo(x, 54, 80),
    ]),
    [96, 192, 288, 384].map((x, index) =>
      anybody(luck.whole(1, 80) + index, { x, y: 330, height: 178, left: [30, 60], right: [30, 70], top: '#fff6e8' }),
    ),
    rect(14, 246, 452, 14, down('#fffaf0', '#dcc6b8'), { rx: 4 }),
    rect(28, 260, 424, 90, down('#b9805c', '#6a3f42')),
    ['tomato', 'carrot', 'cooking', 'lemon', 'pot-of-food', 'cheese-wedge', 'leafy-green', 'bread'].map((name, index) =>
      thing(name, 62 + index * 51, 234, 32),
    ),
  ],
  museum: (mood, luck) => [
    wall(luck.pick(['#7f9cc0', '#b98a72']), ['#d9b08c', '#9a6a58']),
    [
      [40, 62, 104, 78],
      [184, 44, 124, 104],
      [348, 62, 96, 78],
    ].map(([x, y, width, height], index) => [
      path(
        `M${x + width / 2} 0L${x - 16} ${y + height + 16}H${x + width + 16}z`,
        glow([0, '#fff3c9', 0.5], [1, '#fff3c9', 0]),
      ),
      rect(x - 6, y - 6, width + 12, height + 12, '#c99a4e', { rx: 3 }),
      index === 1
        ? [rect(x, y, width, height, '#1e4b95'), thing('sunflower', x + width / 2, y + height / 2, 76)]
        : art(x, y, width, height, mood),
    ]),
    rect(170, 330, 140, 10, '#7a4a42', { rx: 4 }),
    standing(mood, luck.whole(1, 60), 150, 340, 136, { stance: 'lean' }),
    standing(mood, luck.whole(1, 60), 214, 344, 130, { right: 'point' }),
    standing(mood, luck.whole(1, 60), 372, 342, 134, { backpack: ink.cyan }),
  ],
  bus: (mood, luck) => [
    heaven(mood, luck),
    tower(92, 250, 24, 124, '#f7c48f', '#b9563c', mood.light),
    dome(372, 250, 112, '#ffe0b4', '#3f6f9a', mood.light),
    houses(mood, luck, 272, 76, 9),
    road(mood, 268),
    times(6, index =>
      standing(mood, luck.whole(1, 60) + index, 132 + index * 33, 268, 74, { right: index === 2 ? 'point' : 'down' }),
    ),
    bus(226, 340, 272, luck.pick([ink.coral, ink.orange])),
    tree(440, 286, 92, mix('#2a7a6a', mood.shade, 0.3), mood.light, 9),
  ],
  mural: (mood, luck) => [
    rect(0, 0, w, 274, slanted('#e9a27a', '#c9705c', '#7a4a6a')),
    times(18, row => stroke(`M0 ${row * 15}H480`, '#7a3a42', 1, { opacity: 0.25 })),
    circle(138, 122, 74, ink.amber),
    path('M40 214Q120 96 214 156T420 74L452 214z', ink.cyan),
    path('M104 214Q200 130 290 190T460 134V214z', '#1e4b95'),
    path('M270 60q28 -34 56 0q28 -34 56 0q0 34 -56 70q-56 -36 -56 -70z', ink.coral),
    times(9, index => circle(60 + ((index * 61) % 380), 52 + ((index * 47) % 140), 7, '#fff6e8', { opacity: 0.9 })),
    rect(28, 212, 430, 6, '#fff6e8', { opacity: 0.7 }),
    pavement(mood, 268),
    standing(mood, luck.whole(1, 60), 122, 342, 134, { right: 'point' }),
    standing(mood, luck.whole(1, 60), 190, 346, 126),
    standing(mood, luck.whole(1, 60), 372, 344, 132, { backpack: ink.orange }),
  ],
  bikes: (mood, luck) => [
    heaven(mood, luck),
    hills(w, 216, 26, mix('#3f8f78', mood.shade, 0.3), mood.haze, luck.whole(1, 50)),
    houses(mood, luck, 262, 46, 13),
    meadow(w, 258, h, mix('#5fa077', mood.shade, 0.15), mood.light, 4),
    path('M-10 330Q240 292 490 318V352Q240 330 -10 366z', '#f3dcb4'),
    tree(60, 286, 104, mix('#2a7a6a', mood.shade, 0.3), mood.light, 4),
    tree(428, 280, 88, mix('#2a7a6a', mood.shade, 0.3), mood.light, 8),
    [
      [128, 346, ink.orange],
      [252, 334, ink.cyan],
      [366, 342, ink.coral],
    ].map(([x, y, colour], index) => [
      bicycle(x, y, 94, colour),
      standing(mood, luck.whole(1, 60) + index, x - 8, y - 4, 112, { stance: 'walk', right: [60, 20] }),
    ]),
  ],
  concert: (_, luck) => [
    rect(0, 0, w, h, down('#141a4a', '#3a2468', '#6a2a5a')),
    times(7, index =>
      beam(60 + index * 60, 8, (index - 3) * 9, 250, 40, [ink.amber, ink.cyan, ink.coral][index % 3], 0.28),
    ),
    path('M0 0H480V70Q430 44 400 92Q340 40 240 64Q140 40 80 92Q50 44 0 70z', down('#c9496a', '#7a2048')),
    rect(50, 238, 380, 16, '#d9a577', { rx: 3 }),
    rect(50, 252, 380, 40, '#5a3040'),
    ellipse(240, 236, 180, 12, '#ffd27a', { opacity: 0.5 }),
    [
      [130, 'violin'],
      [206, 'guitar'],
      [282, 'saxophone'],
      [356, 'violin'],
    ].map(([x, instrument], index) => [
      anybody(luck.whole(1, 80) + index, {
        x,
        y: 240,
        height: 116,
        left: [40, 80],
        right: [30, 70],
        light: [0, -1, '#ffd27a', 0.95, 0.4],
      }),
      thing(instrument, x + 4, 172, 38),
    ]),
    crowd(w, 402, 130, '#140f3a', [0, -1, '#ffb45e', 0.9, 0.4], luck.whole(1, 60), 11, 0.35),
  ],
  walk: (mood, luck) => [
    heaven(mood, luck),
    layers(w, 190, 22, 4, mix('#2f8f6b', mood.shade, 0.2), mood.haze, luck.whole(1, 50), { bottom: h + 10 }),
    path('M220 372Q300 320 250 290T300 250Q262 272 214 292T150 372z', '#f3dcb4', { opacity: 0.9 }),
    pines(-10, 276, 150, 46, mix('#145a66', mood.shade, 0.2), mood.light, 7, luck.whole(1, 50)),
    tree(418, 300, 120, mix('#2a7a6a', mood.shade, 0.3), mood.light, 6),
    bush(350, 322, 60, '#2a7a6a', mood.light, 3),
    standing(mood, luck.whole(1, 80), 190, 346, 122, { stance: 'walk', backpack: ink.orange }),
    standing(mood, luck.whole(1, 80), 238, 336, 114, { right: 'point', backpack: ink.cyan }),
  ],
  beer: (mood, luck) => [
    rect(0, 0, w, h, slanted('#7a4a42', '#5a3440', '#2a2046')),
    times(9, column => rect(column * 54, 0, 52, 250, '#ffffff', { opacity: 0.03 })),
    [110, 240, 370].map(x => [
      path(`M${x - 46} 214V92Q${x - 46} 46 ${x} 46T${x + 46} 92V214z`, slanted('#ffd9a0', '#c98a4e', '#7a4a3a')),
      [70, 130, 196].map(y => rect(x - 47, y, 94, 5, '#8a5538')),
      circle(x, 104, 11, '#fff3dc'),
      stroke(`M${x} 104l5 -6`, '#7a2a2a', 2),
    ]),
    [60, 180, 300, 420].map(x => [stroke(`M${x} 0v30`, '#10123a', 2), lamp(x, 38, 6), halo(x, 42, 90)]),
    rect(0, 212, w, 12, '#f0c795'),
    rect(0, 224, w, 140, down('#b9764f', '#5a3040')),
    [96, 190, 290, 384].map((x, index) =>
      standing(mood, luck.whole(1, 80) + index, x, 346, 148, { right: index % 2 ? [30, 110] : 'cheer' }),
    ),
    table(240, 372, 330, 60, '#fff6e8'),
    times(6, index => thing('beer-mug', 110 + index * 52, 304, 32)),
    thing('pretzel', 240, 326, 30),
    plant(30, 352, 44),
  ],
}
