// What the local backend shows as photos of hotels, rooms, places, cars and people: each composed anew from its number.
import { blur, chance, circle, clip, down, ellipse, fade, glow, group, ink, mix, path, rect, slanted, stroke, times } from '../vocabulary/paint.mjs'
import { air, cloud, moods, moon, sky, stars, sun } from '../vocabulary/sky.mjs'
import { beach, flowers, hills, layers, meadow, mist, mountains, sea } from '../vocabulary/land.mjs'
import { bush, cypress, palm, pines, tree } from '../vocabulary/plants.mjs'
import { anybody } from '../vocabulary/people.mjs'
import { bridge, bungalow, dome, skyline, street, tower, villa, wheel } from '../vocabulary/buildings.mjs'
import { faces, portrait } from '../vocabulary/portrait.mjs'
import { airship, balloon, car, chair, lamp, lights, lounger, parasol, sailboat, suitcase, table, thing } from '../vocabulary/things.mjs'
import { scenes as themes } from './themes.mjs'

const [w, h] = [480, 360]
const hours = ['golden', 'day', 'dusk', 'morning', 'rose', 'night']
const walls = ['#fff3e0', '#f7d9b0', '#e9f3f2', '#f3b98f', '#fbe7c6', '#dfe9f2']

// The sun stands where the hour has it: high by day, near the horizon when the sky is red.
const heaven = (mood, luck, sunX = luck.between(70, 410), sunY = mood === moods.day || mood === moods.morning ? luck.between(64, 110) : luck.between(140, 176)) => [
  sky(w, 280, mood), mood === moods.night && [stars(w, 170, luck.whole(1, 90), 55), moon(sunX, 66, 15)], mood !== moods.night && sun(sunX, sunY, luck.between(17, 25), mood, 8),
  cloud(luck.between(40, 200), luck.between(70, 120), luck.between(120, 190), mood.cloud, luck.whole(1, 50), 0.7), cloud(luck.between(260, 440), luck.between(60, 140), luck.between(100, 180), mood.cloud, luck.whole(1, 50), 0.55),
]

// The same corner seen the other way round is another photo.
const turned = (mirrored, ...content) => (mirrored ? group({ transform: `translate(${w} 0) scale(-1 1)` }, content) : content)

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
    rect(0, 286, w, 76, down(mix('#e9c9a0', mood.shade, 0.15), mix('#a87a6a', mood.shade, 0.35))), ellipse(240, 296, 150, 30, '#ffd08a', { opacity: 0.4, filter: blur(20, 8) }), times(7, row => stroke(`M0 ${292 + row * row * 1.5}H480`, '#7a4a52', 1, { opacity: 0.16 })), times(13, index => stroke(`M${240 + (index - 6) * 26} 286L${240 + (index - 6) * 84} 362`, '#7a4a52', 1, { opacity: 0.16 })), [96, 384].map(x => [rect(x - 1.6, 252, 3.2, 60, mood.shade), lamp(x, 250, 4)]),
    [160, 300].map(x => [parasol(x, 316, 52, x < 200 ? ink.coral : ink.cyan), rect(x - 14, 298, 28, 3, '#fff3e0'), stroke(`M${x} 300v16`, '#5a3a4a', 2)]), bush(110, 306, 40, '#2a7a6a', mood.light, 3), bush(370, 306, 40, '#2a7a6a', mood.light, 3), anybody(luck.whole(1, 90), { x: 226, y: 346, height: 72, stance: 'walk', dusk: mood.figure, dim: 0.2 }), suitcase(250, 346, 27, ink.orange),
  ],
]

// A window over the sea. Only one pane of a row holds the sun.
const view = (x, y, width, height, mood, sunAt, panes = 2) => [
  halo(x + width / 2, y + height / 2, Math.max(width, height) * 0.8, mood.light),
  group(
    { transform: `translate(${x} ${y})`, 'clip-path': clip(rect(0, 0, width, height, '#000')) },
    rect(0, 0, width, height * 0.62, down(...mood.sky)), cloud(width * 0.3, height * 0.26, width * 0.5, mood.cloud, Math.round(width), 0.6),
    sunAt === undefined ? '' : sun(width * sunAt, height * 0.46, height * 0.07, mood, 6), layers(width, height * 0.56, 4, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, Math.round(x) + 4),
    sea(width, height * 0.6, height, mood, { sunX: sunAt === undefined ? undefined : width * sunAt }),
  ),
  times(panes - 1, index => stroke(`M${x + ((index + 1) * width) / panes} ${y}v${height}`, '#fffaf0', 4)), rect(x - 3, y - 3, width + 6, height + 6, 'none', { stroke: '#fffaf0', 'stroke-width': 7 }), rect(x - 10, y + height + 3, width + 20, 7, '#fffaf0', { rx: 2 }),
]

const drapes = (x, y, width, height, colour) => times(3, index => path(`M${x + (index * width) / 3} ${y}h${width / 3}q4 ${height * 0.5} 0 ${height}h${-width / 3}q4 ${-height * 0.5} 0 ${-height}z`, down(mix(colour, '#ffffff', 0.3 - index * 0.1), mix(colour, ink.navy, 0.1 + index * 0.06))))

// Beds stand with their foot towards us; `width` is that of the headboard.
const bed = (x, y, width, fabric, board = 0) => {
  const s = width / 200
  return group(
    { transform: `translate(${x} ${y}) scale(${s})` },
    [
      [rect(-100, -186, 200, 120, slanted(mix(fabric, '#ffffff', 0.2), fabric, mix(fabric, ink.navy, 0.35)), { rx: 12 }), times(5, index => stroke(`M${-66 + index * 33} -178v84`, ink.navy, 1.4, { opacity: 0.18 }))],
      [path('M-104 -70V-140Q0 -210 104 -140V-70z', slanted('#d9a577', '#a8704f', '#7a4a42')), path('M-92 -76V-132Q0 -192 92 -132V-76z', mix(fabric, '#fff3dc', 0.45))],
      [rect(-112, -164, 224, 96, slanted('#c98f62', '#8f5a48'), { rx: 4 }), times(7, index => stroke(`M-110 ${-152 + index * 13}H110`, '#5a3038', 1, { opacity: 0.25 }))],
    ][board],
    ellipse(-4, 10, 148, 11, '#3a1c30', { opacity: 0.35, filter: blur(6, 3) }),
    path('M-108 -82Q-108 -100 -88 -102H88Q108 -100 110 -82L126 -10Q126 0 116 0H-116Q-126 0 -126 -10z', down('#ffffff', '#f1e6dc', '#cdbccb')),
    path('M-119 -42Q0 -36 119 -42L126 -10Q126 0 116 0H-116Q-126 0 -126 -10z', down(mix(fabric, '#ffffff', 0.28), fabric, mix(fabric, ink.navy, 0.15))),
    [-84, 8].map(left => rect(left, -126, 76, 36, down('#ffffff', '#e4d7dc'), { rx: 14 })), rect(-30, -114, 60, 28, mix(fabric, '#ffe0a0', 0.4), { rx: 11 }),
  )
}

const nightLamp = (x, y) => [halo(x, y - 78, 62, '#ffd27a'), rect(x - 18, y - 44, 36, 44, down('#a86f50', '#6a3f38'), { rx: 3 }), stroke(`M${x - 14} ${y - 24}h28`, '#4a2a30', 1.4), rect(x - 2, y - 70, 4, 26, '#7a4a3a'), path(`M${x - 15} ${y - 66}L${x - 9} ${y - 92}H${x + 9}L${x + 15} ${y - 66}z`, down('#fff6da', '#ffd27a'))]
const art = (x, y, width, height, mood) => [rect(x + 3, y + 4, width, height, ink.navy, { opacity: 0.18, rx: 3 }), rect(x, y, width, height, '#fffaf0', { rx: 3 }), rect(x + 5, y + 5, width - 10, height - 10, down(...mood.sky)), circle(x + width * 0.6, y + height * 0.48, height * 0.13, mood.sun), path(`M${x + 5} ${y + height * 0.64}q${width * 0.22} ${-height * 0.24} ${width * 0.45} 0t${width * 0.45 - 10 + width * 0.1} 0V${y + height - 5}H${x + 5}z`, mood.shade)]
const plant = (x, y, size) => [rect(x - size * 0.26, y - size * 0.55, size * 0.52, size * 0.55, down('#fffaf0', '#d9c3b4'), { rx: 5 }), times(7, index => path(`M${x} ${y - size * 0.5}Q${x + (index - 3) * size * 0.12} ${y - size * 1.2} ${x + (index - 3) * size * 0.24} ${y - size * (1.65 - Math.abs(index - 3) * 0.16)}Q${x + (index - 3) * size * 0.26} ${y - size * 0.9} ${x} ${y - size * 0.5}z`, index % 2 ? '#2f8f7a' : '#1f7068'))]
const sofa = (x, y, width, colour) => [ellipse(x, y, width * 0.54, 7, '#3a1c30', { opacity: 0.35, filter: blur(5, 3) }), rect(x - width * 0.46, y - width * 0.42, width * 0.92, width * 0.3, slanted(mix(colour, '#ffffff', 0.25), colour), { rx: 12 }), rect(x - width * 0.4, y - width * 0.24, width * 0.8, width * 0.15, down(mix(colour, '#ffffff', 0.35), colour), { rx: 7 }), [-0.5, 0.4].map(place => rect(x + width * place, y - width * 0.3, width * 0.1, width * 0.25, mix(colour, ink.navy, 0.1), { rx: 7 })), rect(x - width * 0.48, y - width * 0.11, width * 0.96, width * 0.07, mix(colour, ink.navy, 0.22), { rx: 4 }), rect(x - width * 0.34, y - width * 0.32, width * 0.17, width * 0.13, ink.amber, { rx: 6, transform: `rotate(-10 ${x - width * 0.26} ${y - width * 0.26})` })]

const layouts = [
  (mood, fabric, other, number) => [view(44, 56, 150, 158, mood, 0.55), drapes(14, 36, 32, 216, fabric), drapes(192, 36, 30, 216, fabric), stroke('M6 36H232', '#7a4a3a', 4), art(298, 52, 92, 60, other), nightLamp(444, 272), nightLamp(222, 272), bed(334, 328, 182, fabric, number % 3), plant(52, 338, 44)],
  (mood, fabric) => [view(40, 40, 400, 176, mood, 0.62, 4), drapes(6, 26, 36, 232, '#fff3e0'), drapes(438, 26, 36, 232, '#fff3e0'), nightLamp(108, 276), nightLamp(372, 276), bed(240, 336, 208, fabric, 2), plant(34, 344, 46)],
  (mood, fabric, other) => [view(184, 52, 112, 156, mood, 0.5), drapes(156, 34, 28, 220, fabric), drapes(296, 34, 28, 220, fabric), stroke('M148 34H332', '#7a4a3a', 4), art(60, 66, 66, 46, other), art(356, 66, 66, 46, mood), bed(94, 318, 132, fabric, 1), bed(386, 318, 132, fabric, 1), nightLamp(240, 276)],
  (mood, fabric, other) => [view(250, 46, 190, 172, mood, 0.4, 3), drapes(222, 32, 28, 222, '#fff3e0'), drapes(440, 32, 30, 222, '#fff3e0'), art(60, 60, 110, 70, other), sofa(120, 296, 180, fabric), ellipse(250, 336, 150, 15, mix(fabric, '#fff3dc', 0.6), { opacity: 0.8 }), ellipse(236, 316, 46, 8, '#a8704f'), rect(232, 316, 8, 22, '#7a4a42'), thing('bouquet', 226, 294, 34), thing('hot-beverage', 256, 306, 20), bed(404, 346, 150, fabric, 0), plant(22, 300, 38)],
]

const room = number => () => {
  const luck = chance(number * 17 + 3)
  const mood = moods[hours[(number * 2 + 1) % 5]]
  const wall = ['#f6e3c6', '#dcebe8', '#f3d3bd', '#e6e3ee', '#cfe4e6'][(number * 3 + 1) % 5]
  const fabric = [ink.cyan, ink.orange, '#1e4b95', ink.coral, '#2f8f6b', ink.amber][(number + Math.floor(number / 4)) % 6]
  const inside = [
    rect(0, 0, w, 262, slanted(mix(wall, '#ffffff', 0.35), wall, mix(wall, '#5a3a72', 0.22))), rect(0, 256, w, 110, down('#d9a577', '#8f5f4c')), times(9, index => stroke(`M${index * 70 - 60} 362L${90 + index * 38} 258`, '#6a3f38', 1, { opacity: 0.25 })), rect(0, 252, w, 6, '#fffaf0'),
    layouts[number % 4](mood, fabric, moods[luck.pick(hours)], number),
  ]
  return [
    turned(Math.floor(number / 4) % 2, inside),
    rect(0, 0, w, h, glow([0, mood.light, 0.14], [1, '#3a1c50', 0.16])),
  ]
}

const leisure = [
  // Pools
  (mood, luck) => [heaven(mood, luck), layers(w, 186, 8, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)), sea(w, 200, 250, mood, { sunX: 260 }), path('M-10 246H490V372H-10z', down('#8fe3e2', '#1fb0bf', '#047a94')), rect(-10, 244, 500, 4, '#e9fbf8'), times(40, index => ellipse((index * 97) % 480, 254 + ((index * 37) % 70), 16, 1.4, mood.sun, { opacity: 0.4 })),
    path('M-10 322Q240 302 490 322V372H-10z', down('#f6dcb4', '#c9966c')), parasol(96, 344, 96, ink.orange), lounger(152, 350, 66), parasol(392, 344, 96, ink.cyan), lounger(330, 350, 66), palm(30, 352, 240, mix('#0f5f6c', mood.shade, 0.4), '#4fb09a', luck.whole(1, 20), 0.12), anybody(luck.whole(1, 80), { x: 240, y: 368, height: 122, seated: true, woman: true, dusk: mood.figure, dim: 0.15, light: [1, -0.9, mood.light, 0.9, 0.3] })],
  // Restaurants
  (mood, luck) => [heaven(mood, luck), layers(w, 198, 10, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)), sea(w, 212, 280, mood, { sunX: 240 }), rect(0, 262, w, 100, down('#c98a62', '#6a3f4c')), times(16, index => rect(index * 32, 232, 4, 32, '#5a3440')), rect(0, 228, w, 5, '#5a3440'),
    lights(-10, 34, 240, 58, 24, 10, 2.6), lights(240, 58, 490, 34, 24, 10, 2.6),
    [[108, 0], [372, 3]].map(([x, who]) => [anybody(luck.whole(1, 50) + who, { x: x - 50, y: 354, height: 118, seated: true, woman: true, left: [14, 20], right: [44, 100], dusk: mood.figure, dim: 0.25, light: [1, -0.9, mood.light, 0.9, 0.3] }), anybody(luck.whole(51, 90) + who, { x: x + 50, y: 354, height: 122, seated: true, woman: false, left: [44, 100], right: [14, 20], dusk: mood.figure, dim: 0.25, light: [1, -0.9, mood.light, 0.9, 0.3] }), chair(x - 50, 352, 62, '#4a2a40'), chair(x + 50, 352, 62, '#4a2a40'), table(x, 348, 92, 60, '#fff6e8'), lamp(x, 278, 3.4), thing('wine-glass', x - 22, 278, 22), thing('wine-glass', x + 22, 278, 22), thing(luck.pick(['pizza', 'shallow-pan-of-food', 'spaghetti', 'green-salad']), x, 288, 20)])],
  // Lobbies
  (mood, luck) => {
    const accent = luck.pick([ink.cyan, ink.orange, '#1e4b95', '#2f8f6b'])
    return [
      rect(0, 0, w, 270, slanted('#fff3dc', '#f0cfa4', '#b98a86')), rect(0, 264, w, 100, down('#e9d3bc', '#9f7f7c')), times(9, index => path(`M${index * 70 - 80} 362L${70 + index * 42} 266h20L${index * 70 - 46} 362z`, '#ffffff', { opacity: 0.2 })),
      [44, 172, 300].map((x, index) => view(x, 46, 108, 150, mood, index === 1 ? 0.7 : undefined)), [20, 154, 282, 412].map(x => rect(x, 0, 16, 268, down('#fffaf0', '#d0a98f'))),
      [100, 226, 354].map((x, index) => [stroke(`M${x} 0v${40 + (index % 2) * 22}`, '#5a3440', 1.6), ellipse(x, 48 + (index % 2) * 22, 15, 10, '#ffe9ae'), halo(x, 48 + (index % 2) * 22, 58)]),
      rect(158, 214, 170, 62, slanted(mix(accent, '#ffffff', 0.3), accent, mix(accent, ink.navy, 0.4)), { rx: 6 }), rect(150, 208, 186, 9, '#fffaf0', { rx: 3 }), thing('bellhop-bell', 214, 200, 20), thing('bouquet', 292, 190, 36),
      ellipse(240, 336, 190, 18, mix(accent, '#ffffff', 0.5), { opacity: 0.5 }), [[56, 300], [346, 300]].map(([x, y]) => [rect(x, y - 30, 82, 34, mix(accent, '#ffffff', 0.15), { rx: 12 }), rect(x - 8, y - 14, 98, 34, down(mix(accent, '#ffffff', 0.3), accent), { rx: 12 }), rect(x + 4, y + 18, 5, 12, '#5a3440'), rect(x + 74, y + 18, 5, 12, '#5a3440')]), anybody(luck.whole(1, 60), { x: 226, y: 340, height: 118, stance: 'walk', backpack: ink.amber }), suitcase(262, 342, 46, ink.orange),
    ]
  },
  // Spas
  (mood, luck) => [
    heaven(mood, luck, 240, 150), layers(w, 196, 10, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)), sea(w, 210, 262, mood, { sunX: 240 }), rect(0, 258, w, 104, down('#e0b184', '#8a5a4c')), times(11, index => stroke(`M${index * 60 - 60} 362L${70 + index * 34} 260`, '#6a3f38', 1, { opacity: 0.3 })),
    [40, 440].map((x, index) => [rect(x - 7, 0, 14, 262, down('#a8704f', '#6a3f38')), drapes(index ? x - 44 : x + 4, 0, 40, 250, '#fff6e8')]), rect(0, 0, w, 16, '#7a4a42'), [150, 330].map((x, index) => [ellipse(x, 330, 78, 8, '#3a1c30', { opacity: 0.35, filter: blur(5, 3) }), rect(x - 72, 290, 144, 30, down('#ffffff', '#d9c8cc'), { rx: 10 }), rect(x - 72, 306, 144, 10, index ? ink.cyan : ink.coral), rect(x - 62, 318, 8, 14, '#7a4a42'), rect(x + 54, 318, 8, 14, '#7a4a42'), rect(x - 66, 280, 34, 14, '#fffaf0', { rx: 7 })]),
    [232, 248].map((x, index) => [rect(x - 4, 296 + index * 6, 8, 16, '#fffaf0', { rx: 2 }), lamp(x, 292 + index * 6, 2.6)]), thing('lotus', 240, 332, 30), plant(82, 350, 40), plant(404, 350, 40),
  ],
  // Bars
  (mood, luck) => [
    rect(0, 0, w, h, slanted('#1f3f6c', '#2a2a5c', '#4a2450')), view(30, 60, 420, 116, mood, 0.72, 5), rect(0, 176, w, 14, '#a8704f'),
    times(13, index => [rect(58 + index * 30, 150 - (index % 3) * 7, 10, 28 + (index % 3) * 7, [ink.amber, ink.cyan, ink.coral, '#2f8f6b'][index % 4], { rx: 3, opacity: 0.92 }), rect(61 + index * 30, 142 - (index % 3) * 7, 4, 10, '#fff1dc')]),
    rect(24, 246, 432, 90, down('#b9764f', '#5a3040')), rect(14, 236, 452, 13, '#f0c795', { rx: 4 }), times(11, index => stroke(`M${50 + index * 38} 252V332`, '#4a2438', 1.6, { opacity: 0.5 })), [90, 190, 290, 390].map(x => [stroke(`M${x} 0v46`, '#10123a', 2), path(`M${x - 18} 66Q${x - 16} 44 ${x} 44T${x + 18} 66z`, ink.orange), lamp(x, 66, 5), halo(x, 70, 84)]),
    [120, 184, 300, 364].map((x, index) => [anybody(luck.whole(1, 80) + index, { x, y: 346, height: 128, seated: true, left: [24, 80], right: [24, 80], dusk: '#2a1a55', dim: 0.15, light: [0, -1, '#ffd27a', 0.95, 0.4] }), rect(x - 15, 288, 30, 8, '#f0c795', { rx: 4 }), stroke(`M${x - 10} 296L${x - 15} 352M${x + 10} 296L${x + 15} 352M${x - 13} 330H${x + 13}`, '#f0c795', 3)]),
    [[152, 'cocktail-glass'], [242, 'tropical-drink'], [332, 'wine-glass']].map(([x, name]) => thing(name, x, 224, 26)),
  ],
  // Pools on the roof
  (mood, luck) => [
    heaven(mood, luck), skyline(w, 246, 150, mix(mood.shade, mood.haze, 0.5), mood.light, luck.whole(1, 60), { count: 15 }), skyline(w, 250, 90, mix(mood.shade, mood.haze, 0.14), mood.light, luck.whole(1, 60), { count: 12, share: 0.65 }), rect(0, 244, w, 120, down('#e9d3bc', '#8f6f7c')),
    times(9, index => rect(index * 60, 222, 58, 26, '#d8f3f2', { opacity: 0.3 })), rect(0, 220, w, 3, '#ffffff', { opacity: 0.8 }), path('M96 264H384L436 326H44z', '#fffaf0'), path('M104 268H376L422 321H58z', down('#0f9fb4', '#4fd0d8', '#9fe8e6')), times(16, index => ellipse(110 + ((index * 83) % 260), 276 + ((index * 17) % 40), 17, 1.3, '#ffffff', { opacity: 0.55 })),
    lights(-10, 150, 490, 150, 34, 18, 2.4), [[50, ink.orange], [430, ink.cyan]].map(([x, colour]) => parasol(x, 300, 64, colour)), [80, 150, 330, 400].map(x => lounger(x, 350, 54)), plant(240, 356, 34),
  ],
]

const places = [
  (mood, luck) => [heaven(mood, luck), layers(w, 190, 10, 3, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)), sea(w, 214, h, mood, { sunX: 250 }), beach(w, 290, h, mix('#ffd9a0', mood.shade, 0.08), { seed: luck.whole(1, 20), tilt: luck.between(-40, 40) }), palm(60, 352, luck.between(190, 250), mix('#0f5f6c', mood.shade, 0.4), '#4fb09a', luck.whole(1, 30), 0.14), parasol(320, 338, 70, ink.orange), lounger(360, 340, 46), sailboat(300, 238, 36, '#fffaf0', mood.shade)],
  (mood, luck) => [heaven(mood, luck), skyline(w, 254, 150, mix(mood.shade, mood.haze, 0.5), mood.light, luck.whole(1, 50), { count: 16 }), skyline(w, 262, 110, mix(mood.shade, mood.haze, 0.16), mood.light, luck.whole(1, 50), { count: 11, share: 0.6 }), sea(w, 260, h, mood, { sunX: 240 }), bridge(-20, 292, 520, 40, mix('#d9754c', mood.shade, 0.3), 5), sailboat(130, 316, 34, '#fffaf0', mood.shade)],
  (mood, luck) => [heaven(mood, luck), layers(w, 190, 12, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)), tower(luck.between(100, 160), 232, 22, 116, '#f7c48f', '#b9563c', mood.light), dome(300, 234, 108, '#ffe0b4', luck.pick(['#c65a38', '#0f8796', '#3f6f9a']), mood.light), street(-10, 262, 500, 70, luck.whole(1, 70), { count: 11, shade: mood.shade, dim: 0.12 }), sea(w, 260, h, mood, { sunX: 180 }), bridge(-10, 300, 500, 46, mix('#d99a6a', mood.shade, 0.15), 4), [120, 330].map((x, index) => [path(`M${x - 30} 326Q${x} 342 ${x + 34} 322Q${x + 20} 346 ${x - 8} 346T${x - 30} 326z`, mood.shade), anybody(index + 4, { x, y: 346, height: 48, seated: true })])],
  (mood, luck) => [heaven(mood, luck), mountains(w, 240, luck.between(140, 180), mix('#3f93ae', mood.shade, 0.25), mood.haze, luck.whole(1, 70)), mist(w, 226, 40, mood.light, 0.5), pines(-10, 256, 500, 44, mix('#145a66', mood.shade, 0.2), mood.light, 20, luck.whole(1, 50)), sea(w, 252, 330, mood, { sunX: 240, colour: mix('#0a6f86', mood.shade, 0.4) }), meadow(w, 318, h, mix('#3f9278', mood.shade, 0.2), mood.light, 4), anybody(luck.whole(1, 80), { x: 176, y: 346, height: 92, backpack: ink.orange, stance: 'walk', dusk: mood.figure, dim: 0.2, light: [1, -0.9, mood.light, 0.9, 0.3] }), anybody(luck.whole(1, 80), { x: 210, y: 348, height: 86, backpack: ink.cyan, right: 'point', dusk: mood.figure, dim: 0.2, light: [1, -0.9, mood.light, 0.9, 0.3] })],
  (mood, luck) => [heaven(mood, luck), layers(w, 226, 18, 4, mix('#c9754c', mood.shade, 0.25), mood.haze, luck.whole(1, 50), { rough: 0.5, bottom: h + 10 }), [[130, 130, 76, [ink.orange, ink.amber]], [290, 96, 96, [ink.cyan, '#fff1dc']], [400, 170, 48, [ink.coral, '#fff1dc']], [214, 196, 38, ['#1e4b95', ink.amber]]].map(([x, y, size, colours]) => airship(x + luck.between(-20, 20), y + luck.between(-12, 12), size, colours, mood.light)), flowers(0, 320, w, 40, [ink.amber, '#ffffff', ink.coral], 60, 4, 2.4)],
  (mood, luck) => [heaven(mood, luck), layers(w, 214, 14, 3, mix('#3f8f78', mood.shade, 0.3), mood.haze, luck.whole(1, 50)), wheel(300, 180, 92, '#1e5a8a', '#fff1cf'), street(-10, 284, 230, 66, luck.whole(1, 60), { count: 5, shade: mood.shade, dim: 0.15 }), lights(-10, 226, 490, 226, 20, 20, 2), meadow(w, 282, h, mix('#5fa077', mood.shade, 0.2), mood.light, 4), balloon(180, 238, 24, ink.coral, 66), [3, 8, 14].map((who, index) => anybody(who + luck.whole(1, 30), { x: 172 + index * 34, y: 342, height: 82, dusk: mood.figure, dim: 0.2, light: [1, -0.9, mood.light, 0.9, 0.3] }))],
  (mood, luck) => [heaven(mood, luck), mountains(w, 246, 120, mix('#3f93ae', mood.shade, 0.35), mood.haze, luck.whole(1, 70)), hills(w, 250, 30, mix('#2a7a6a', mood.shade, 0.3), mood.haze, luck.whole(1, 50)), sea(w, 262, h, mood, { sunX: 240, colour: mix('#0a93a8', mood.shade, 0.4) }), [[150, ink.orange], [300, ink.amber]].map(([x, colour], index) => [anybody(index + luck.whole(1, 50), { x, y: 342, height: 94, seated: true, top: colour, left: [60, 60], right: [70, 50], dusk: mood.figure, dim: 0.15, light: [1, -0.9, mood.light, 0.9, 0.3] }), stroke(`M${x - 44} 322L${x + 44} 286`, '#fff1dc', 3), path(`M${x - 62} 304Q${x} 320 ${x + 62} 304Q${x + 38} 326 ${x} 326T${x - 62} 304z`, down(mix(colour, '#ffffff', 0.3), colour)), ellipse(x, 328, 54, 3, '#ffffff', { opacity: 0.4 })])],
  (mood, luck) => [heaven(mood, luck), layers(w, 206, 20, 4, mix('#3f8f5f', mood.shade, 0.2), mood.haze, luck.whole(1, 50), { bottom: h + 10 }), times(9, row => stroke(`M${-60 + row * 66} 372Q${60 + row * 44} 310 ${130 + row * 26} 286`, '#1f6a5a', 7, { opacity: 0.5 })), cypress(80, 282, 90, '#1f5a5a', mood.light), cypress(102, 284, 70, '#1f5a5a', mood.light), villa(330, 270, 130, 66, { shade: mood.shade }), table(170, 344, 130, 44, '#fff6e8'), thing('wine-glass', 146, 286, 28), thing('grapes', 178, 292, 24), thing('cheese-wedge', 206, 294, 22)],
]

const carColours = [ink.cyan, ink.orange, '#f4f6f8', ink.amber, '#1e4b95', ink.coral, '#3a4458', '#2f8f6b', '#c9d2da', '#8a2440']

const photo = (name, draw, more) => ({ name, size: [w, h], scale: 1.6667, quality: 74, folder: 'backend/photos', draw, ...more })
const numbered = (stem, count, draw, more) => times(count, index => photo(`${stem}-${String(index + 1).padStart(2, '0')}`, draw(index), more))

const circles = ['Bachelor-party', 'Family-Reunion', 'Spring-break-party', 'Outdoor-adventure', 'Class-reunion', 'Sports-team-travel', 'Culture-trips', 'Bachelorette-party']

export const pictures = [
  ...numbered('hotel', 24, index => () => {
    const luck = chance(index * 13 + 5)
    const mood = moods[hours[(index + Math.floor(index / 6)) % 6]]
    return [turned(Math.floor(index / 6) % 2, heaven(mood, luck), hotels[index % 6](mood, luck)), air(w, h, mood, 240, 120, 0.16)]
  }),
  ...numbered('room', 12, room),
  ...numbered('leisure', 12, index => () => {
    const mood = moods[hours[(index * 2 + Math.floor(index / 3)) % 6]]
    return [turned(index > 5, leisure[index % 6](mood, chance(index * 19 + 2))), air(w, h, mood, 240, 140, 0.14)]
  }),
  ...numbered('place', 24, index => () => {
    const mood = moods[hours[(index + Math.floor(index / 8) * 2) % 6]]
    return [turned(Math.floor(index / 8) % 2, places[index % 8](mood, chance(index * 23 + 9))), air(w, h, mood, 240, 130, 0.16)]
  }),
  ...numbered('car', 10, index => () => {
    const luck = chance(index * 29 + 4)
    const mood = moods[hours[index % 5]]
    return [
      heaven(mood, luck), index % 2 ? mountains(w, 246, 120, mix('#3f93ae', mood.shade, 0.25), mood.haze, index + 3) : [layers(w, 200, 8, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, index + 3), sea(w, 214, 270, mood, { sunX: 240 })],
      rect(0, 246, w, 120, down(mix('#b9c3c4', mood.shade, 0.12), mix('#56697c', mood.shade, 0.3))), rect(0, 242, w, 6, '#fff6e4', { opacity: 0.8 }), stroke('M0 340H480', '#ffffff', 3.4, { 'stroke-dasharray': '40 30', opacity: 0.65 }), car(240, 322, 340, carColours[index], { shape: ['sedan', 'suv', 'hatch', 'open', 'van'][index % 5], roof: index === 1 || index === 7, lamps: mood === moods.dusk }), air(w, h, mood, 240, 130, 0.14),
    ]
  }),
  ...numbered('person', 12, index => () => portrait(faces[index]), { size: [200, 200], scale: 1.28, quality: 82 }),
  ...times(8, index => photo(`circle-0${index + 1}`, () => themes[circles[index]](w, h), { quality: 66 })),
]
