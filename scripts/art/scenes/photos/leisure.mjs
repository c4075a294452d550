import { dome, skyline, tower } from '../../vocabulary/buildings.mjs'
import { blur, down, ellipse, ink, mix, path, rect, slanted, stroke, times } from '../../vocabulary/paint.mjs'
import { anybody } from '../../vocabulary/people.mjs'
import { palm, tree } from '../../vocabulary/plants.mjs'
import { chair, lamp, lights, lounger, parasol, suitcase, table, thing } from '../../vocabulary/things.mjs'
import { h, halo, heaven, w } from './frame.mjs'
import { drapes, plant, view } from './furniture.mjs'
import { outlook } from './outlook.mjs'

export const leisure = [
  // Pools
  (mood, luck, land) => [
    heaven(mood, luck),
    outlook(land, w, 200, 250, mood, { sunX: 260, seed: luck.whole(1, 50) }),
    path('M-10 246H490V372H-10z', down('#8fe3e2', '#1fb0bf', '#047a94')),
    rect(-10, 244, 500, 4, '#e9fbf8'),
    times(40, index => ellipse((index * 97) % 480, 254 + ((index * 37) % 70), 16, 1.4, mood.sun, { opacity: 0.4 })),
    path('M-10 322Q240 302 490 322V372H-10z', down('#f6dcb4', '#c9966c')),
    parasol(96, 344, 96, ink.orange),
    lounger(152, 350, 66),
    parasol(392, 344, 96, ink.cyan),
    lounger(330, 350, 66),
    land === 'sea'
      ? palm(30, 352, 240, mix('#0f5f6c', mood.shade, 0.4), '#4fb09a', luck.whole(1, 20), 0.12)
      : tree(26, 344, 170, mix('#2a7a6a', mood.shade, 0.3), mood.light, luck.whole(1, 20)),
    anybody(luck.whole(1, 80), {
      x: 240,
      y: 368,
      height: 122,
      seated: true,
      woman: true,
      dusk: mood.figure,
      dim: 0.15,
      light: [1, -0.9, mood.light, 0.9, 0.3],
    }),
  ],
  // Restaurants
  (mood, luck, land) => [
    heaven(mood, luck),
    outlook(land, w, 212, 280, mood, { sunX: 240, seed: luck.whole(1, 50) }),
    rect(0, 262, w, 100, down('#c98a62', '#6a3f4c')),
    times(16, index => rect(index * 32, 232, 4, 32, '#5a3440')),
    rect(0, 228, w, 5, '#5a3440'),
    lights(-10, 34, 240, 58, 24, 10, 2.6),
    lights(240, 58, 490, 34, 24, 10, 2.6),
    [
      [108, 0],
      [372, 3],
    ].map(([x, who]) => [
      anybody(luck.whole(1, 50) + who, {
        x: x - 50,
        y: 354,
        height: 118,
        seated: true,
        woman: true,
        left: [14, 20],
        right: [44, 100],
        dusk: mood.figure,
        dim: 0.25,
        light: [1, -0.9, mood.light, 0.9, 0.3],
      }),
      anybody(luck.whole(51, 90) + who, {
        x: x + 50,
        y: 354,
        height: 122,
        seated: true,
        woman: false,
        left: [44, 100],
        right: [14, 20],
        dusk: mood.figure,
        dim: 0.25,
        light: [1, -0.9, mood.light, 0.9, 0.3],
      }),
      chair(x - 50, 352, 62, '#4a2a40'),
      chair(x + 50, 352, 62, '#4a2a40'),
      table(x, 348, 92, 60, '#fff6e8'),
      lamp(x, 278, 3.4),
      thing('wine-glass', x - 22, 278, 22),
      thing('wine-glass', x + 22, 278, 22),
      thing(luck.pick(['pizza', 'shallow-pan-of-food', 'spaghetti', 'green-salad']), x, 288, 20),
    ]),
  ],
  // Lobbies
  (mood, luck, land) => {
    const accent = luck.pick([ink.cyan, ink.orange, '#1e4b95', '#2f8f6b'])
    return [
      rect(0, 0, w, 270, slanted('#fff3dc', '#f0cfa4', '#b98a86')),
      rect(0, 264, w, 100, down('#e9d3bc', '#9f7f7c')),
      times(9, index =>
        path(`M${index * 70 - 80} 362L${70 + index * 42} 266h20L${index * 70 - 46} 362z`, '#ffffff', {
          opacity: 0.2,
        }),
      ),
      [44, 172, 300].map((x, index) => view(x, 46, 108, 150, mood, index === 1 ? 0.7 : undefined, 2, land)),
      [20, 154, 282, 412].map(x => rect(x, 0, 16, 268, down('#fffaf0', '#d0a98f'))),
      [100, 226, 354].map((x, index) => [
        stroke(`M${x} 0v${40 + (index % 2) * 22}`, '#5a3440', 1.6),
        ellipse(x, 48 + (index % 2) * 22, 15, 10, '#ffe9ae'),
        halo(x, 48 + (index % 2) * 22, 58),
      ]),
      rect(158, 214, 170, 62, slanted(mix(accent, '#ffffff', 0.3), accent, mix(accent, ink.navy, 0.4)), {
        rx: 6,
      }),
      rect(150, 208, 186, 9, '#fffaf0', { rx: 3 }),
      thing('bellhop-bell', 214, 200, 20),
      thing('bouquet', 292, 190, 36),
      ellipse(240, 336, 190, 18, mix(accent, '#ffffff', 0.5), { opacity: 0.5 }),
      [
        [56, 300],
        [346, 300],
      ].map(([x, y]) => [
        rect(x, y - 30, 82, 34, mix(accent, '#ffffff', 0.15), { rx: 12 }),
        rect(x - 8, y - 14, 98, 34, down(mix(accent, '#ffffff', 0.3), accent), { rx: 12 }),
        rect(x + 4, y + 18, 5, 12, '#5a3440'),
        rect(x + 74, y + 18, 5, 12, '#5a3440'),
      ]),
      anybody(luck.whole(1, 60), { x: 226, y: 340, height: 118, stance: 'walk', backpack: ink.amber }),
      suitcase(262, 342, 46, ink.orange),
    ]
  },
  // Spas
  (mood, luck, land) => [
    heaven(mood, luck, 240, 150),
    outlook(land, w, 210, 262, mood, { sunX: 240, seed: luck.whole(1, 50) }),
    rect(0, 258, w, 104, down('#e0b184', '#8a5a4c')),
    times(11, index => stroke(`M${index * 60 - 60} 362L${70 + index * 34} 260`, '#6a3f38', 1, { opacity: 0.3 })),
    [40, 440].map((x, index) => [
      rect(x - 7, 0, 14, 262, down('#a8704f', '#6a3f38')),
      drapes(index ? x - 44 : x + 4, 0, 40, 250, '#fff6e8'),
    ]),
    rect(0, 0, w, 16, '#7a4a42'),
    [150, 330].map((x, index) => [
      ellipse(x, 330, 78, 8, '#3a1c30', { opacity: 0.35, filter: blur(5, 3) }),
      rect(x - 72, 290, 144, 30, down('#ffffff', '#d9c8cc'), { rx: 10 }),
      rect(x - 72, 306, 144, 10, index ? ink.cyan : ink.coral),
      rect(x - 62, 318, 8, 14, '#7a4a42'),
      rect(x + 54, 318, 8, 14, '#7a4a42'),
      rect(x - 66, 280, 34, 14, '#fffaf0', { rx: 7 }),
    ]),
    [232, 248].map((x, index) => [
      rect(x - 4, 296 + index * 6, 8, 16, '#fffaf0', { rx: 2 }),
      lamp(x, 292 + index * 6, 2.6),
    ]),
    thing('lotus', 240, 332, 30),
    plant(82, 350, 40),
    plant(404, 350, 40),
  ],
  // Bars
  (mood, luck, land) => [
    rect(0, 0, w, h, slanted('#1f3f6c', '#2a2a5c', '#4a2450')),
    view(30, 60, 420, 116, mood, 0.72, 5, land),
    rect(0, 176, w, 14, '#a8704f'),
    times(13, index => [
      rect(
        58 + index * 30,
        150 - (index % 3) * 7,
        10,
        28 + (index % 3) * 7,
        [ink.amber, ink.cyan, ink.coral, '#2f8f6b'][index % 4],
        { rx: 3, opacity: 0.92 },
      ),
      rect(61 + index * 30, 142 - (index % 3) * 7, 4, 10, '#fff1dc'),
    ]),
    rect(24, 246, 432, 90, down('#b9764f', '#5a3040')),
    rect(14, 236, 452, 13, '#f0c795', { rx: 4 }),
    times(11, index => stroke(`M${50 + index * 38} 252V332`, '#4a2438', 1.6, { opacity: 0.5 })),
    [90, 190, 290, 390].map(x => [
      stroke(`M${x} 0v46`, '#10123a', 2),
      path(`M${x - 18} 66Q${x - 16} 44 ${x} 44T${x + 18} 66z`, ink.orange),
      lamp(x, 66, 5),
      halo(x, 70, 84),
    ]),
    [120, 184, 300, 364].map((x, index) => [
      anybody(luck.whole(1, 80) + index, {
        x,
        y: 346,
        height: 128,
        seated: true,
        left: [24, 80],
        right: [24, 80],
        dusk: '#2a1a55',
        dim: 0.15,
        light: [0, -1, '#ffd27a', 0.95, 0.4],
      }),
      rect(x - 15, 288, 30, 8, '#f0c795', { rx: 4 }),
      stroke(`M${x - 10} 296L${x - 15} 352M${x + 10} 296L${x + 15} 352M${x - 13} 330H${x + 13}`, '#f0c795', 3),
    ]),
    [
      [152, 'cocktail-glass'],
      [242, 'tropical-drink'],
      [332, 'wine-glass'],
    ].map(([x, name]) => thing(name, x, 224, 26)),
  ],
  // Pools on the roof
  (mood, luck, land) => [
    heaven(mood, luck),
    land === 'sea'
      ? [
          skyline(w, 246, 150, mix(mood.shade, mood.haze, 0.5), mood.light, luck.whole(1, 60), { count: 15 }),
          skyline(w, 250, 90, mix(mood.shade, mood.haze, 0.14), mood.light, luck.whole(1, 60), {
            count: 12,
            share: 0.65,
          }),
        ]
      : [
          land === 'town' && [
            tower(120, 226, 20, 106, '#f7c48f', '#b9563c', mood.light),
            dome(330, 226, 96, '#ffe0b4', '#3f6f9a', mood.light),
          ],
          outlook(land, w, 186, 250, mood, { seed: luck.whole(1, 60) }),
        ],
    rect(0, 244, w, 120, down('#e9d3bc', '#8f6f7c')),
    times(9, index => rect(index * 60, 222, 58, 26, '#d8f3f2', { opacity: 0.3 })),
    rect(0, 220, w, 3, '#ffffff', { opacity: 0.8 }),
    path('M96 264H384L436 326H44z', '#fffaf0'),
    path('M104 268H376L422 321H58z', down('#0f9fb4', '#4fd0d8', '#9fe8e6')),
    times(16, index =>
      ellipse(110 + ((index * 83) % 260), 276 + ((index * 17) % 40), 17, 1.3, '#ffffff', { opacity: 0.55 }),
    ),
    lights(-10, 150, 490, 150, 34, 18, 2.4),
    [
      [50, ink.orange],
      [430, ink.cyan],
    ].map(([x, colour]) => parasol(x, 300, 64, colour)),
    [80, 150, 330, 400].map(x => lounger(x, 350, 54)),
    plant(240, 356, 34),
  ],
]
