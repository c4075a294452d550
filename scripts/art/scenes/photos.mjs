// What the local backend shows as photos of hotels, rooms, places, cars and people: each composed anew from its number.
import { blur, chance, circle, down, ellipse, fade, glow, group, ink, mix, path, rect, slanted, stroke, times } from '../vocabulary/paint.mjs'
import { air, birds, cloud, moods, moon, sky, stars, streaks, sun } from '../vocabulary/sky.mjs'
import { beach, flowers, hills, layers, meadow, mist, mountains, sea, shadow } from '../vocabulary/land.mjs'
import { bush, cypress, overhang, palm, pines, tree } from '../vocabulary/plants.mjs'
import { anybody } from '../vocabulary/people.mjs'
import { bridge, bungalow, dome, skyline, street, tower, villa, wheel, windows } from '../vocabulary/buildings.mjs'
import { faces, portrait } from '../vocabulary/portrait.mjs'
import { airship, balloon, campfire, car, lamp, lights, lounger, parasol, sailboat, suitcase, table, tent, thing } from '../vocabulary/things.mjs'
import { scenes as themes } from './themes.mjs'

const [w, h] = [480, 360]
const hours = ['golden', 'day', 'dusk', 'morning', 'rose', 'night']
const walls = ['#fff3e0', '#f7d9b0', '#e9f3f2', '#f3b98f', '#fbe7c6', '#dfe9f2']

const heaven = (mood, luck, sunX = luck.between(60, 420), sunY = luck.between(70, 150)) => [
  sky(w, 280, mood), mood === moods.night && [stars(w, 170, luck.whole(1, 90), 55), moon(sunX, 66, 15)], mood !== moods.night && sun(sunX, sunY, luck.between(17, 25), mood, 8),
  cloud(luck.between(40, 200), luck.between(70, 120), luck.between(120, 190), mood.cloud, luck.whole(1, 50), 0.7), cloud(luck.between(260, 440), luck.between(60, 140), luck.between(100, 180), mood.cloud, luck.whole(1, 50), 0.55),
]

const pool = (x, y, width, height, mood) => [
  ellipse(x, y + 5, width * 0.52, height * 0.54, '#fff1dc'), ellipse(x, y + 5, width * 0.52, height * 0.54, fade('#7a4a62', 0.05, 0.4)), ellipse(x, y, width * 0.5, height * 0.5, down('#9fe8e6', '#1fb0bf', '#047f97')),
  times(9, index => ellipse(x + (index - 4) * width * 0.085, y - height * 0.2 + (index % 3) * height * 0.2, width * 0.06, 1.3, mood.sun, { opacity: 0.6 })),
]

// Slabs with balconies; the glass takes the colour of the hour.
const block = (x, y, width, height, wall, mood, luck, floors = Math.round(height / 22)) => {
  const tone = mix(wall, mood.shade, mood === moods.night ? 0.45 : 0.1)
  const step = height / floors
  return [
    rect(x, y - height, width, height, across(tone, mood)), rect(x - 5, y - height - 6, width + 10, 8, mix(tone, '#ffffff', 0.35), { rx: 2 }),
    times(floors, floor => {
      const top = y - height + floor * step + step * 0.16
      const bays = Math.max(3, Math.round(width / 30))
      return [
        times(bays, bay => rect(x + (bay + 0.14) * (width / bays), top, (width / bays) * 0.72, step * 0.62, luck.maybe(mood === moods.night || mood === moods.dusk ? 0.7 : 0.35) ? down('#fff0c0', '#ffc566') : down(mood.sky[1], mood.sky[2]), { rx: 1.5 })),
        rect(x - 3, top + step * 0.5, width + 6, step * 0.14, mix(tone, '#ffffff', 0.5)), rect(x - 3, top + step * 0.64, width + 6, step * 0.08, mood.shade, { opacity: 0.18 }),
      ]
    }),
    rect(x + width * 0.86, y - height, width * 0.14, height, mood.shade, { opacity: 0.16 }),
  ]
}
const across = (tone, mood) => slanted(mix(tone, mood.light, 0.35), tone, mix(tone, mood.shade, 0.2))

const entrance = (x, y, width, mood) => [
  rect(x - width / 2, y - 34, width, 34, down('#fff3c9', '#ffc05e')), times(4, index => rect(x - width / 2 + (index * width) / 3 - 1, y - 34, 2, 34, mood.shade, { opacity: 0.5 })), path(`M${x - width * 0.7} ${y - 36}H${x + width * 0.7}L${x + width * 0.62} ${y - 44}H${x - width * 0.62}z`, ink.cyan), halo(x, y - 14, width),
]
const halo = (x, y, r, colour = '#ffc766') => circle(x, y, r, glow([0, colour, 0.45], [1, colour, 0]))

const hotels = [
  (mood, luck) => {
    const wall = luck.pick(walls)
    const tall = luck.between(130, 190)
    return [
      layers(w, 216, 12, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 60)), sea(w, 236, 290, mood, { sunX: luck.between(60, 420) }),
      block(112, 286, 104, tall * 0.72, wall, mood, luck), block(262, 286, 108, tall * 0.84, wall, mood, luck), block(184, 286, 112, tall, wall, mood, luck), entrance(240, 286, 56, mood),
      rect(0, 284, w, 80, down(mix('#f3cf9a', mood.shade, 0.1), mix('#c98f62', mood.shade, 0.3))), pool(240, 326, 300, 44, mood),
      palm(66, 316, luck.between(130, 190), mix('#0f5f6c', mood.shade, 0.5), '#4fb09a', luck.whole(1, 30), 0.1), palm(420, 318, luck.between(130, 190), mix('#0f5f6c', mood.shade, 0.5), '#4fb09a', luck.whole(1, 30), -0.1), parasol(96, 336, 44, ink.orange), lounger(128, 340, 36), parasol(392, 338, 44, ink.cyan), lounger(362, 342, 36),
    ]
  },
  (mood, luck) => [
    layers(w, 200, 16, 3, mix(mood.shade, '#2f8f6b', 0.5), mood.haze, luck.whole(1, 60)), cypress(84, 278, 96, '#1f5a5a', mood.light), cypress(104, 280, 72, '#1f5a5a', mood.light), cypress(392, 280, 104, '#1f5a5a', mood.light),
    villa(240, 280, luck.between(230, 270), luck.between(118, 145), { wall: luck.pick(walls), roof: luck.pick(['#c9603c', '#a8503c', '#3f6f86']), shade: mood.shade, dim: mood === moods.night ? 0.4 : 0.08 }),
    bush(124, 284, 70, '#2a7a6a', mood.light, 3), bush(362, 284, 70, '#2a7a6a', mood.light, 8), meadow(w, 280, h, mix('#5fa077', mood.shade, 0.2), mood.light, luck.whole(1, 9)), pool(240, 326, 220, 36, mood), flowers(20, 300, 90, 40, ['#ffffff', ink.coral, ink.amber], 26, 3), flowers(370, 300, 90, 40, ['#ffffff', ink.coral, ink.amber], 26, 5), lounger(104, 336, 36), lounger(384, 336, 36),
  ],
  (mood, luck) => {
    const wall = luck.pick(['#dfe9f2', '#c9dbe6', '#f0e2cf'])
    return [
      skyline(w, 292, 150, mix(mood.shade, mood.haze, 0.55), mood.light, luck.whole(1, 60), { count: 13, share: 0.4 }), block(176, 296, 128, luck.between(200, 236), wall, mood, luck), block(118, 296, 62, luck.between(90, 130), wall, mood, luck), block(300, 296, 66, luck.between(90, 130), wall, mood, luck), entrance(240, 296, 62, mood),
      rect(0, 294, w, 70, down(mix('#9fb2ba', mood.shade, 0.25), mix('#4f6478', mood.shade, 0.45))), stroke('M0 334H480', '#ffffff', 2.5, { 'stroke-dasharray': '24 20', opacity: 0.6 }),
      tree(70, 304, 74, mix('#2a7a6a', mood.shade, 0.3), mood.light, 4), tree(412, 304, 78, mix('#2a7a6a', mood.shade, 0.3), mood.light, 9), car(luck.between(90, 180), 330, 76, luck.pick([ink.amber, ink.coral, '#ffffff'])), [150, 330].map(x => [rect(x - 1.4, 262, 2.8, 34, mood.shade), lamp(x, 260, 3)]),
    ]
  },
  (mood, luck) => [
    layers(w, 196, 10, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 60)), sea(w, 210, h, mood, { sunX: luck.between(150, 330), colour: mix('#0a93a8', mood.shade, 0.45) }),
    [[88, 236, 84], [196, 230, 70], [300, 232, 74], [404, 240, 92]].map(([x, y, size]) => bungalow(x, y, size * luck.between(0.9, 1.1), mix('#b87a58', mood.shade, 0.2), mix('#8a5a3c', mood.shade, 0.35))),
    path('M-6 268L486 262V270L-6 277z', down('#e0a878', '#8a5a4c')), path('M210 270H256L290 362H170z', down('#e0a878', '#8a5a4c')), times(7, index => stroke(`M${206 - index * 5.4} ${280 + index * 12}H${260 + index * 4.6}`, '#5a3440', 1.3, { opacity: 0.5 })), palm(22, 372, 230, mix('#0f5f6c', mood.shade, 0.5), '#4fb09a', luck.whole(1, 30), 0.14),
  ],
  (mood, luck) => [
    mountains(w, 250, luck.between(130, 175), mix('#3f93ae', mood.shade, 0.3), mood.haze, luck.whole(1, 60), { count: 5 }), pines(0, 274, w, 50, mix('#145a66', mood.shade, 0.3), mood.light, 18, luck.whole(1, 60)),
    path('M128 284V206L240 132L352 206V284z', slanted(mix('#d99a62', mood.light, 0.3), '#a8643f', '#6a3a3c')), path('M104 214L240 118L376 214L364 224L240 136L116 224z', down('#fffaf0', '#b9cfdc')), times(7, index => stroke(`M${134} ${216 + index * 11}H346`, '#5a2f34', 1, { opacity: 0.3 })),
    [[160, 232], [200, 232], [254, 232], [294, 232]].map(([x, y]) => [halo(x + 13, y + 16, 34), rect(x, y, 26, 30, down('#fff3c9', '#ffc05e'), { rx: 2 }), stroke(`M${x + 13} ${y}v30M${x} ${y + 15}h26`, '#7a4438', 2)]), [[204, 178], [250, 178]].map(([x, y]) => rect(x, y, 26, 28, down('#fff3c9', '#ffc05e'), { rx: 2 })), rect(148, 208, 184, 5, '#7a4438'), times(16, index => rect(150 + index * 12, 196, 3, 14, '#8f5242')),
    meadow(w, 282, h, mood === moods.night || luck.maybe(0.4) ? '#bcd6e4' : '#5fa077', '#ffffff', 4), path('M222 284H258L300 372H180z', '#f3dcb4', { opacity: 0.8 }), lights(130, 212, 350, 212, 8, 12, 1.6), tree(52, 306, 90, mix('#2a7a6a', mood.shade, 0.3), mood.light, 5),
  ],
  (mood, luck) => [
    street(-10, 276, 150, 104, luck.whole(1, 60), { count: 3, shade: mood.shade, dim: 0.25 }), street(340, 276, 160, 108, luck.whole(1, 60), { count: 3, shade: mood.shade, dim: 0.25 }), block(136, 286, 208, 150, luck.pick(['#f7c482', '#f2a58a', '#fbe2b3', '#a9d3c9']), mood, luck, 5), path('M124 136L152 108H328L356 136z', down('#d9754c', '#a34a3c')), entrance(240, 286, 60, mood),
    [160, 300].map(x => [parasol(x, 302, 48, x < 200 ? ink.coral : ink.cyan), rect(x - 14, 286, 28, 3, '#fff3e0'), stroke(`M${x} 289v14`, '#5a3a4a', 2)]), rect(0, 286, w, 76, down(mix('#e9c9a0', mood.shade, 0.15), mix('#a87a6a', mood.shade, 0.35))), times(40, index => ellipse((index * 53) % 480, 296 + ((index * 29) % 62), 12, 2.4, '#7a4a52', { opacity: 0.14 })),
    [160, 300].map(x => [parasol(x, 316, 52, x < 200 ? ink.coral : ink.cyan), rect(x - 14, 298, 28, 3, '#fff3e0'), stroke(`M${x} 300v16`, '#5a3a4a', 2)]), bush(110, 306, 40, '#2a7a6a', mood.light, 3), bush(370, 306, 40, '#2a7a6a', mood.light, 3), anybody(luck.whole(1, 90), { x: 226, y: 338, height: 58, stance: 'walk', dusk: mood.figure, dim: 0.2 }), suitcase(246, 338, 22, ink.orange),
  ],
]

const view = (x, y, width, height, mood, luck) => [
  group({ transform: `translate(${x} ${y})` }, rect(0, 0, width, height, down(...mood.sky)), sun(width * luck.between(0.3, 0.7), height * 0.46, height * 0.08, mood, 5), rect(0, height * 0.58, width, height * 0.42, down(mood.light, mood.sky[1], mood.sky[0])), times(12, index => ellipse(width * 0.5 + (index % 3 - 1) * 8, height * (0.6 + index * 0.03), 6 + index * 1.6, 0.9, mood.sun, { opacity: 0.8 }))),
  stroke(`M${x + width / 2} ${y}v${height}`, '#fffaf0', 4), rect(x - 4, y - 4, width + 8, height + 8, 'none', { stroke: '#fffaf0', 'stroke-width': 8 }),
]

const drapes = (x, y, width, height, colour) => times(3, index => path(`M${x + (index * width) / 3} ${y}h${width / 3}q4 ${height * 0.5} 0 ${height}h${-width / 3}q4 ${-height * 0.5} 0 ${-height}z`, down(mix(colour, '#ffffff', 0.3 - index * 0.1), mix(colour, ink.navy, 0.1 + index * 0.06))))

const room = number => () => {
  const luck = chance(number * 17 + 3)
  const mood = moods[hours[number % 5]]
  const wall = luck.pick(['#f6e3c6', '#dcebe8', '#f3d3bd', '#e6e3ee', '#cfe4e6'])
  const fabric = [ink.cyan, ink.orange, ink.coral, '#1e4b95', ink.amber, '#2f8f6b'][number % 6]
  const wide = number % 3 === 0
  const bedX = wide ? 250 : 288
  return [
    rect(0, 0, w, 262, slanted(mix(wall, '#ffffff', 0.35), wall, mix(wall, '#5a3a72', 0.22))), rect(0, 256, w, 110, down('#d9a577', '#8f5f4c')), times(9, index => stroke(`M${index * 70 - 60} 362L${90 + index * 38} 258`, '#6a3f38', 1, { opacity: 0.25 })), rect(0, 252, w, 6, '#fffaf0'),
    view(34, 52, wide ? 130 : 156, 168, mood, luck), drapes(8, 36, 32, 216, fabric), drapes(wide ? 160 : 186, 36, 30, 216, fabric), stroke(`M2 36H${wide ? 200 : 224}`, '#7a4a3a', 4),
    path(`M30 362L70 262H${wide ? 200 : 222}L${wide ? 290 : 300} 362z`, mood.light, { opacity: 0.3 }),
    group({ transform: `translate(${bedX - 288} 0)` },
      rect(236, 142, 198, 108, slanted(mix(fabric, '#ffffff', 0.2), fabric, mix(fabric, ink.navy, 0.35)), { rx: 12 }), times(5, index => stroke(`M${268 + index * 33} 150v80`, ink.navy, 1.4, { opacity: 0.18 })),
      ellipse(330, 336, 150, 12, '#3a1c30', { opacity: 0.3, filter: blur(7, 4) }), path('M226 246Q226 228 246 226H424Q444 228 446 246L462 318Q462 328 452 328H220Q210 328 210 318z', down('#ffffff', '#f1e6dc', '#cdbccb')), path('M216 286L456 286L462 318Q462 328 452 328H220Q210 328 210 318z', down(mix(fabric, '#ffffff', 0.25), fabric)),
      [[252, 0], [340, 0]].map(([x]) => [rect(x, 204, 78, 36, down('#ffffff', '#e4d7dc'), { rx: 14 })]), rect(306, 214, 58, 28, mix(fabric, '#ffe0a0', 0.35), { rx: 11 })),
    [[bedX - 78, 0], [bedX + 170, 0]].filter(([x]) => x < 470 && x > 190).map(([x]) => [rect(x - 18, 222, 36, 44, down('#a86f50', '#6a3f38'), { rx: 3 }), rect(x - 2, 196, 4, 26, '#7a4a3a'), path(`M${x - 15} 198L${x - 9} 174H${x + 9}L${x + 15} 198z`, down('#fff6da', '#ffd27a')), halo(x, 190, 60, '#ffd27a')]),
    rect(bedX - 10, 62, 84, 56, '#fffaf0', { rx: 3 }), rect(bedX - 5, 67, 74, 46, down(...moods[hours[(number + 2) % 5]].sky)), circle(bedX + 34, 92, 9, '#fff3c4'), hillsIn(bedX - 5, 94, 74, 19),
    number % 2 ? [rect(40, 296, 30, 32, down('#fffaf0', '#d9c3b4'), { rx: 5 }), bushLeaf(55, 298, 54)] : [table(96, 330, 74, 40, '#fff3e0'), thing('teacup-without-handle', 88, 284, 16), thing('bouquet', 108, 276, 26)],
    rect(0, 0, w, h, glow([0, mood.light, 0.14], [1, '#3a1c50', 0.14])),
  ]
}
const hillsIn = (x, y, width, height) => path(`M${x} ${y + height * 0.4}q${width * 0.25} ${-height * 0.7} ${width * 0.5} 0t${width * 0.5} 0V${y + height}H${x}z`, '#1f7f95')
const bushLeaf = (x, y, size) => times(7, index => path(`M${x} ${y}Q${x + (index - 3) * size * 0.12} ${y - size * 0.7} ${x + (index - 3) * size * 0.24} ${y - size * (1.15 - Math.abs(index - 3) * 0.16)}Q${x + (index - 3) * size * 0.26} ${y - size * 0.4} ${x} ${y}z`, index % 2 ? '#2f8f7a' : '#1f7068'))

const leisure = [
  // Pools
  (mood, luck) => [heaven(mood, luck), layers(w, 186, 8, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)), sea(w, 200, 250, mood, { sunX: 260 }), path('M-10 246H490V372H-10z', down('#8fe3e2', '#1fb0bf', '#047a94')), rect(-10, 244, 500, 4, '#e9fbf8'), times(40, index => ellipse((index * 97) % 480, 254 + ((index * 37) % 70), 16, 1.4, mood.sun, { opacity: 0.4 })),
    path('M-10 322Q240 302 490 322V372H-10z', down('#f6dcb4', '#c9966c')), parasol(96, 344, 96, ink.orange), lounger(152, 350, 66), parasol(392, 344, 96, ink.cyan), lounger(330, 350, 66), palm(30, 352, 240, mix('#0f5f6c', mood.shade, 0.4), '#4fb09a', luck.whole(1, 20), 0.12), anybody(luck.whole(1, 80), { x: 236, y: 352, height: 120, seated: true, woman: true, dusk: mood.figure, dim: 0.15, light: [1, -0.9, mood.light, 0.9, 0.3] })],
  // Restaurants
  (mood, luck) => [heaven(mood, luck), layers(w, 198, 10, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)), sea(w, 212, 280, mood, { sunX: 240 }), rect(0, 262, w, 100, down('#c98a62', '#6a3f4c')), times(16, index => rect(index * 32, 232, 4, 32, '#5a3440')), rect(0, 228, w, 5, '#5a3440'),
    lights(-10, 34, 240, 58, 24, 10, 2.6), lights(240, 58, 490, 34, 24, 10, 2.6),
    [[108, 0], [372, 3]].map(([x, who]) => [anybody(luck.whole(1, 50) + who, { x: x - 50, y: 350, height: 118, seated: true, woman: true, left: [14, 20], right: [44, 100], dusk: mood.figure, dim: 0.25, light: [1, -0.9, mood.light, 0.9, 0.3] }), anybody(luck.whole(51, 90) + who, { x: x + 50, y: 350, height: 122, seated: true, woman: false, left: [44, 100], right: [14, 20], dusk: mood.figure, dim: 0.25, light: [1, -0.9, mood.light, 0.9, 0.3] }), table(x, 348, 98, 60, '#fff6e8'), lamp(x, 278, 3.4), thing('wine-glass', x - 22, 278, 22), thing('wine-glass', x + 22, 278, 22), thing(luck.pick(['pizza', 'shallow-pan-of-food', 'spaghetti', 'green-salad']), x, 288, 20)])],
  // Lobbies
  (mood, luck) => {
    const accent = luck.pick([ink.cyan, ink.orange, '#1e4b95', '#2f8f6b'])
    return [
      rect(0, 0, w, 270, slanted('#fff3dc', '#f0cfa4', '#b98a86')), rect(0, 264, w, 100, down('#e9d3bc', '#9f7f7c')), times(9, index => path(`M${index * 70 - 80} 362L${70 + index * 42} 266h20L${index * 70 - 46} 362z`, '#ffffff', { opacity: 0.2 })),
      [44, 172, 300].map(x => view(x, 46, 108, 150, mood, luck)), [22, 160, 288, 418].map(x => rect(x, 0, 16, 268, down('#fffaf0', '#d0a98f'))),
      [100, 226, 354].map((x, index) => [stroke(`M${x} 0v${40 + (index % 2) * 22}`, '#5a3440', 1.6), ellipse(x, 48 + (index % 2) * 22, 15, 10, '#ffe9ae'), halo(x, 48 + (index % 2) * 22, 58)]),
      rect(158, 214, 170, 62, slanted(mix(accent, '#ffffff', 0.3), accent, mix(accent, ink.navy, 0.4)), { rx: 6 }), rect(150, 208, 186, 9, '#fffaf0', { rx: 3 }), thing('bellhop-bell', 214, 200, 20), thing('bouquet', 292, 190, 36),
      ellipse(240, 336, 190, 18, mix(accent, '#ffffff', 0.5), { opacity: 0.5 }), [[56, 300], [346, 300]].map(([x, y]) => [rect(x, y - 30, 82, 34, mix(accent, '#ffffff', 0.15), { rx: 12 }), rect(x - 8, y - 14, 98, 34, down(mix(accent, '#ffffff', 0.3), accent), { rx: 12 }), rect(x + 4, y + 18, 5, 12, '#5a3440'), rect(x + 74, y + 18, 5, 12, '#5a3440')]), anybody(luck.whole(1, 60), { x: 226, y: 340, height: 118, stance: 'walk', backpack: ink.amber }), suitcase(262, 342, 46, ink.orange),
    ]
  },
]

const places = [
  (mood, luck) => [heaven(mood, luck), layers(w, 190, 10, 3, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)), sea(w, 214, h, mood, { sunX: 250 }), beach(w, 290, h, mix('#ffd9a0', mood.shade, 0.08), { seed: luck.whole(1, 20), tilt: luck.between(-40, 40) }), palm(60, 352, luck.between(190, 250), mix('#0f5f6c', mood.shade, 0.4), '#4fb09a', luck.whole(1, 30), 0.14), parasol(320, 338, 70, ink.orange), lounger(360, 340, 46), sailboat(300, 238, 36, '#fffaf0', mood.shade)],
  (mood, luck) => [heaven(mood, luck), skyline(w, 254, 150, mix(mood.shade, mood.haze, 0.5), mood.light, luck.whole(1, 50), { count: 16 }), skyline(w, 262, 110, mix(mood.shade, mood.haze, 0.16), mood.light, luck.whole(1, 50), { count: 11, share: 0.6 }), sea(w, 260, h, mood, { sunX: 240 }), bridge(-20, 292, 520, 40, mix('#d9754c', mood.shade, 0.3), 5), sailboat(130, 316, 34, '#fffaf0', mood.shade)],
  (mood, luck) => [heaven(mood, luck), layers(w, 190, 12, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)), tower(luck.between(100, 160), 232, 22, 116, '#f7c48f', '#b9563c', mood.light), dome(300, 234, 108, '#ffe0b4', luck.pick(['#c65a38', '#0f8796', '#3f6f9a']), mood.light), street(-10, 262, 500, 70, luck.whole(1, 70), { count: 11, shade: mood.shade, dim: 0.12 }), sea(w, 260, h, mood, { sunX: 180, tint: 0.45 }), bridge(-10, 300, 500, 46, mix('#d99a6a', mood.shade, 0.15), 4), [120, 330].map((x, index) => [path(`M${x - 30} 326Q${x} 342 ${x + 34} 322Q${x + 20} 346 ${x - 8} 346T${x - 30} 326z`, mood.shade), anybody(index + 4, { x, y: 346, height: 48, seated: true })])],
  (mood, luck) => [heaven(mood, luck), mountains(w, 240, luck.between(140, 180), mix('#3f93ae', mood.shade, 0.25), mood.haze, luck.whole(1, 70)), mist(w, 226, 40, mood.light, 0.5), pines(-10, 256, 500, 44, mix('#145a66', mood.shade, 0.2), mood.light, 20, luck.whole(1, 50)), sea(w, 252, 330, mood, { sunX: 240, colour: mix('#0a6f86', mood.shade, 0.4) }), meadow(w, 318, h, mix('#3f9278', mood.shade, 0.2), mood.light, 4), anybody(luck.whole(1, 80), { x: 176, y: 346, height: 92, backpack: ink.orange, stance: 'walk', dusk: mood.figure, dim: 0.2, light: [1, -0.9, mood.light, 0.9, 0.3] }), anybody(luck.whole(1, 80), { x: 210, y: 348, height: 86, backpack: ink.cyan, right: 'point', dusk: mood.figure, dim: 0.2, light: [1, -0.9, mood.light, 0.9, 0.3] })],
  (mood, luck) => [heaven(mood, luck), layers(w, 226, 18, 4, mix('#c9754c', mood.shade, 0.25), mood.haze, luck.whole(1, 50), { rough: 0.5 }), [[130, 130, 76, [ink.orange, ink.amber]], [290, 96, 96, [ink.cyan, '#fff1dc']], [400, 170, 48, [ink.coral, '#fff1dc']], [214, 196, 38, ['#1e4b95', ink.amber]]].map(([x, y, size, colours]) => airship(x + luck.between(-20, 20), y + luck.between(-12, 12), size, colours, mood.light)), flowers(0, 320, w, 40, [ink.amber, '#ffffff', ink.coral], 60, 4, 2.4)],
  (mood, luck) => [heaven(mood, luck), layers(w, 214, 14, 3, mix('#3f8f78', mood.shade, 0.3), mood.haze, luck.whole(1, 50)), wheel(300, 180, 92, '#1e5a8a', '#fff1cf'), street(-10, 284, 230, 66, luck.whole(1, 60), { count: 5, shade: mood.shade, dim: 0.15 }), lights(-10, 226, 490, 226, 20, 20, 2), meadow(w, 282, h, mix('#5fa077', mood.shade, 0.2), mood.light, 4), balloon(180, 238, 24, ink.coral, 66), [3, 8, 14].map((who, index) => anybody(who + luck.whole(1, 30), { x: 172 + index * 34, y: 342, height: 82, dusk: mood.figure, dim: 0.2, light: [1, -0.9, mood.light, 0.9, 0.3] }))],
  (mood, luck) => [heaven(mood, luck), mountains(w, 246, 120, mix('#3f93ae', mood.shade, 0.35), mood.haze, luck.whole(1, 70)), hills(w, 250, 30, mix('#2a7a6a', mood.shade, 0.3), mood.haze, luck.whole(1, 50)), sea(w, 262, h, mood, { sunX: 240, colour: mix('#0a93a8', mood.shade, 0.4) }), [[150, ink.orange], [300, ink.amber]].map(([x, colour], index) => [anybody(index + luck.whole(1, 50), { x, y: 342, height: 94, seated: true, top: colour, left: [60, 60], right: [70, 50], dusk: mood.figure, dim: 0.15, light: [1, -0.9, mood.light, 0.9, 0.3] }), stroke(`M${x - 44} 322L${x + 44} 286`, '#fff1dc', 3), path(`M${x - 62} 304Q${x} 320 ${x + 62} 304Q${x + 38} 326 ${x} 326T${x - 62} 304z`, down(mix(colour, '#ffffff', 0.3), colour)), ellipse(x, 328, 54, 3, '#ffffff', { opacity: 0.4 })])],
  (mood, luck) => [heaven(mood, luck), layers(w, 206, 20, 4, mix('#3f8f5f', mood.shade, 0.2), mood.haze, luck.whole(1, 50)), times(9, row => stroke(`M${-60 + row * 66} 372Q${60 + row * 44} 310 ${130 + row * 26} 286`, '#1f6a5a', 7, { opacity: 0.5 })), cypress(80, 282, 90, '#1f5a5a', mood.light), cypress(102, 284, 70, '#1f5a5a', mood.light), villa(330, 270, 130, 66, { shade: mood.shade }), table(170, 344, 130, 44, '#fff6e8'), thing('wine-glass', 146, 286, 28), thing('grapes', 178, 292, 24), thing('cheese-wedge', 206, 294, 22)],
]

const carColours = [ink.cyan, ink.orange, '#f4f6f8', ink.amber, '#1e4b95', ink.coral, '#3a4458', '#2f8f6b', '#c9d2da', '#8a2440']

const photo = (name, draw, more) => ({ name, size: [w, h], scale: 1.6667, quality: 74, folder: 'backend/photos', draw, ...more })
const numbered = (stem, count, draw, more) => times(count, index => photo(`${stem}-${String(index + 1).padStart(2, '0')}`, draw(index), more))

const circles = ['Bachelor-party', 'Family-Reunion', 'Spring-break-party', 'Outdoor-adventure', 'Class-reunion', 'Sports-team-travel', 'Culture-trips', 'Bachelorette-party']

export const pictures = [
  ...numbered('hotel', 24, index => () => {
    const luck = chance(index * 13 + 5)
    const mood = moods[hours[(index + Math.floor(index / 6)) % 6]]
    return [heaven(mood, luck), hotels[index % 6](mood, luck), air(w, h, mood, 240, 120, 0.16)]
  }),
  ...numbered('room', 12, room),
  ...numbered('leisure', 12, index => () => {
    const mood = moods[hours[(index * 2 + Math.floor(index / 3)) % 6]]
    return [leisure[index % 3](mood, chance(index * 19 + 2)), air(w, h, mood, 240, 140, 0.14)]
  }),
  ...numbered('place', 24, index => () => {
    const mood = moods[hours[(index + Math.floor(index / 8) * 2) % 6]]
    return [places[index % 8](mood, chance(index * 23 + 9)), air(w, h, mood, 240, 130, 0.16)]
  }),
  ...numbered('car', 10, index => () => {
    const luck = chance(index * 29 + 4)
    const mood = moods[hours[index % 5]]
    return [
      heaven(mood, luck), index % 2 ? mountains(w, 246, 120, mix('#3f93ae', mood.shade, 0.25), mood.haze, index + 3) : [layers(w, 200, 8, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, index + 3), sea(w, 214, 270, mood, { sunX: 240 })],
      rect(0, 246, w, 120, down(mix('#b9c3c4', mood.shade, 0.12), mix('#56697c', mood.shade, 0.3))), rect(0, 242, w, 6, '#fff6e4', { opacity: 0.8 }), stroke('M0 340H480', '#ffffff', 3.4, { 'stroke-dasharray': '40 30', opacity: 0.65 }), car(240, 318, 330, carColours[index], { roof: index % 4 === 1, lamps: mood === moods.dusk }), air(w, h, mood, 240, 130, 0.14),
    ]
  }),
  ...numbered('person', 12, index => () => portrait(faces[index]), { size: [200, 200], scale: 1.28, quality: 82 }),
  ...times(8, index => photo(`circle-0${index + 1}`, () => themes[circles[index]](w, h))),
]
