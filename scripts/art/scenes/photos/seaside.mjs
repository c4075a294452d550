// Hotels by the sea, each with an outline of its own.
import { beach, layers, sea } from '../../vocabulary/land.mjs'
import { blur, circle, down, ellipse, group, ink, mix, path, rect, stroke, times } from '../../vocabulary/paint.mjs'
import { anybody } from '../../vocabulary/people.mjs'
import { bush, palm } from '../../vocabulary/plants.mjs'
import { car, lamp, lights, lounger, parasol, sailboat } from '../../vocabulary/things.mjs'
import { atHour, glassOf, sunlit, warm } from './facades.mjs'
import { h, halo, w } from './frame.mjs'

const leaf = mood => mix('#0f5f6c', mood.shade, 0.5)
const aPalm = (x, y, tall, mood, luck, lean) => palm(x, y, tall, leaf(mood), '#4fb09a', luck.whole(1, 30), lean)
const coast = (mood, luck, y, bottom, sunX) => [
  layers(w, y - 16, 9, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 60)),
  sea(w, y, bottom, mood, { sunX }),
]
const sand = mood => mix('#f3cf9a', mood.shade, 0.12)

export const seaside = {
  // Pastel walls, round corners and neon on the beach road.
  neon: (mood, luck) => {
    const [wall, second, light] = luck.pick([
      ['#f7b9b0', '#a9dcd2', '#ff6fa0'],
      ['#a9dcd2', '#f9e0a8', '#29d3e0'],
      ['#f9dfa3', '#f2a89c', '#ff8a5c'],
    ])
    const [a, b] = [atHour(wall, mood), atHour(second, mood)]
    const tube = d => [
      stroke(d, light, 7, { opacity: 0.45, filter: blur(4) }),
      stroke(d, mix(light, '#ffffff', 0.55), 2.4),
    ]
    return [
      coast(mood, luck, 230, 290, luck.between(30, 90)),
      rect(92, 128, 312, 168, sunlit(a, mood), { rx: 22 }),
      rect(92, 200, 312, 96, sunlit(a, mood)),
      times(3, floor => {
        const y = 142 + floor * 38
        return [
          times(10, bay =>
            bay === 4 || bay === 5
              ? ''
              : rect(104 + bay * 29.4, y, 22, 20, luck.maybe(0.55) ? warm() : glassOf(mood, luck), { rx: 2 }),
          ),
          [92, 286].map(x => rect(x - 6, y - 8, 124, 5, mix(b, '#ffffff', 0.5), { rx: 2.5 })),
        ]
      }),
      rect(212, 84, 72, 212, sunlit(b, mood), { rx: 14 }),
      rect(212, 120, 72, 176, sunlit(b, mood)),
      path('M238 84V72Q248 60 258 72V250H238z', sunlit(mix(a, '#ffffff', 0.5), mood)),
      [222, 274].map(x => tube(`M${x} 102V236`)),
      tube('M248 78V236'),
      tube('M98 250H206M290 250H398'),
      [124, 158, 192].map(y => [229, 267].map(x => circle(x, y, 0.1, b))),
      rect(222, 254, 52, 42, warm()),
      rect(247, 254, 2.4, 42, '#6a3f38'),
      halo(248, 270, 90),
      times(12, bay => (bay === 5 || bay === 6 ? '' : rect(106 + bay * 24.4, 262, 18, 26, warm(), { rx: 1.5 }))),
      rect(0, 294, w, 70, down(mix('#b9b4bc', mood.shade, 0.2), mix('#5f6478', mood.shade, 0.4))),
      rect(0, 290, w, 7, mix('#f3dcc4', mood.shade, 0.12)),
      aPalm(56, 298, luck.between(150, 190), mood, luck, 0.08),
      aPalm(436, 298, luck.between(160, 200), mood, luck, -0.08),
      [138, 356].map(x => [
        parasol(x, 294, 40, x < 200 ? ink.coral : ink.cyan),
        bush(x + 34, 296, 26, '#2a7a6a', mood.light, 3),
      ]),
      car(luck.between(170, 330), 318, 92, luck.pick([ink.cyan, ink.coral, '#fff1dc']), { shape: 'open' }),
    ]
  },
  // A high roof of palm leaves over a lagoon.
  thatch: (mood, luck) => {
    const straw = atHour(luck.pick(['#b98a54', '#a87a5a', '#c99a5c']), mood)
    const wood = atHour('#8a5538', mood)
    const roof = (x, y, half, tall) => [
      path(
        `M${x} ${y - tall}Q${x + half * 0.34} ${y - tall * 0.36} ${x + half} ${y}Q${x} ${y - tall * 0.1} ${x - half} ${y}Q${x - half * 0.34} ${y - tall * 0.36} ${x} ${y - tall}z`,
        down(mix(straw, mood.light, 0.5), straw, mix(straw, mood.shade, 0.35)),
      ),
      times(13, index =>
        stroke(
          `M${x} ${y - tall * 0.96}Q${x + (index - 6) * half * 0.05} ${y - tall * 0.4} ${x + (index - 6) * half * 0.15} ${y - tall * 0.05}`,
          mix(straw, '#3a2030', 0.5),
          0.9,
          { opacity: 0.3 },
        ),
      ),
    ]
    const hall = [
      halo(240, 220, 150),
      path('M152 190H328V262H152z', down('#ffe9b4', '#ffb95e')),
      times(3, index => [
        lamp(196 + index * 44, 206 + (index % 2) * 8, 4),
        stroke(`M${196 + index * 44} 176v26`, wood, 1),
      ]),
      [176, 222, 258, 304].map(x => rect(x, 226, 16, 36, mix(wood, '#ffd27a', 0.2), { rx: 3 })),
      times(7, index => rect(144 + index * 30.4, 178, 6, 88, wood)),
      roof(240, 194, 148, 120),
      rect(126, 260, 228, 8, mix(wood, '#ffffff', 0.2)),
    ]
    return [
      coast(mood, luck, 224, 290, luck.between(20, 60)),
      [
        [58, 26],
        [420, 30],
      ].map(([x, up]) => [
        rect(x - 36, 206, 72, 56, sunlit(mix(wood, '#ffe0b0', 0.3), mood)),
        [x - 26, x + 4].map(left => rect(left, 216, 22, 40, warm())),
        roof(x, 212, 58, 56 + up * 0.4),
      ]),
      rect(0, 260, w, h - 260, down(mix('#7fb08a', mood.shade, 0.15), mix('#2f7a6a', mood.shade, 0.3))),
      hall,
      path('M60 284Q130 266 240 270T430 284Q470 310 486 370H-6Q10 306 60 284z', mix('#f6e0bc', mood.shade, 0.1)),
      path('M74 290Q150 274 240 277T416 290Q452 314 470 372H12Q30 312 74 290z', down('#9fe8e6', '#1fb0bf', '#047f97')),
      group({ transform: 'translate(0 542) scale(1 -1)', opacity: 0.2, filter: blur(2, 4) }, hall.slice(1)),
      times(16, index =>
        ellipse(luck.between(90, 400), 288 + index * 4, luck.between(10, 34), 1, mood.sun, { opacity: 0.45 }),
      ),
      aPalm(112, 276, luck.between(170, 200), mood, luck, -0.12),
      aPalm(392, 278, luck.between(150, 190), mood, luck, 0.12),
      lounger(70, 298, 30),
      lounger(408, 298, 30),
    ]
  },
  // White floors that bend with the bay.
  bay: (mood, luck) => {
    const white = atHour(luck.pick(['#fffaf2', '#fdeede', '#eef5f8']), mood)
    const edge = luck.pick([ink.cyan, ink.coral, '#1e4b95'])
    const curve = (y, from, bend) =>
      `M${from} ${y}C${from + 80} ${y + bend} 360 ${y + bend * 0.9} 500 ${y - bend * 0.4}`
    return [
      layers(w, 178, 16, 3, mix(mood.shade, '#2f8f6b', 0.5), mood.haze, luck.whole(1, 60)),
      sea(w, 210, h, mood, { sunX: luck.between(40, 110), colour: mix('#0a93a8', mood.shade, 0.4) }),
      sailboat(70, 232, 34, '#fff6e4', mix('#7a3a44', mood.shade, 0.3)),
      path('M84 300Q190 236 300 214L500 180V310z', mix('#3f8f74', mood.shade, 0.25)),
      path(`${curve(97, 250, 10)}V290L150 250z`, mix(white, mood.shade, 0.35)),
      times(7, floor => {
        const y = 98 + floor * 22
        const from = 254 - floor * 17
        return [
          stroke(
            curve(y + 10, from + 5, 10 + floor * 3),
            mix('#ffc870', mood.sky[1], mood.sun === '#fffbe6' ? 0.45 : 0.15),
            15,
            { 'stroke-linecap': 'butt' },
          ),
          stroke(curve(y + 10, from + 5, 10 + floor * 3), mix(white, mood.shade, 0.3), 15, {
            'stroke-linecap': 'butt',
            'stroke-dasharray': '2.4 15',
          }),
          stroke(curve(y + 20, from, 10 + floor * 3), mood.shade, 6, { opacity: 0.22 }),
          stroke(curve(y + 17, from - 2, 10 + floor * 3), white, 6.5),
          stroke(curve(y + 12.4, from - 1, 10 + floor * 3), mix(edge, '#ffffff', 0.55), 2, { opacity: 0.8 }),
        ]
      }),
      stroke(curve(97, 250, 10), white, 8),
      beach(w, 286, h + 10, sand(mood), { seed: luck.whole(1, 9), tilt: -46 }),
      times(6, index => [
        parasol(206 + index * 48, 306 - index * 5.4, 30, index % 2 ? edge : ink.amber),
        lounger(222 + index * 48, 308 - index * 5.4, 20),
      ]),
      aPalm(452, 330, luck.between(210, 240), mood, luck, -0.14),
    ]
  },
  // A painted house on stilts, with boards and a hammock.
  surf: (mood, luck) => {
    const [first, second] = luck.pick([
      ['#3fa7a0', '#f2b04a'],
      ['#ef8a6a', '#3a8fb0'],
      ['#f0c25a', '#d9604f'],
    ])
    const [a, b] = [atHour(first, mood), atHour(second, mood)]
    const planks = (x, y, width, tall) =>
      times(Math.floor(tall / 8), row => stroke(`M${x} ${y + 7 + row * 8}h${width}`, '#2a2036', 0.8, { opacity: 0.2 }))
    const boards = [ink.coral, ink.amber, '#ffffff', ink.cyan]
    return [
      coast(mood, luck, 222, 300, luck.between(380, 430)),
      beach(w, 262, h + 10, sand(mood), { seed: luck.whole(1, 9), tilt: 22 }),
      times(6, index => rect(122 + index * 44, 222, 6, 62, atHour('#7a4a38', mood))),
      // The house
      rect(176, 118, 150, 62, sunlit(b, mood)),
      planks(176, 118, 150, 62),
      path('M160 122L251 62L342 122L336 130L251 76L166 130z', down('#ffffff', '#c3d3dc')),
      path('M182 118L251 74L320 118z', sunlit(b, mood)),
      circle(251, 100, 9, warm()),
      [190, 232, 276].map(x => [
        rect(x - 2, 134, 34, 34, '#fffaf0'),
        rect(x, 136, 30, 30, warm()),
        stroke(`M${x + 15} 136v30`, '#fffaf0', 2),
      ]),
      rect(132, 178, 218, 52, sunlit(a, mood)),
      planks(132, 178, 218, 52),
      path('M118 184L132 168H350L366 184z', down('#ffffff', '#c3d3dc')),
      [146, 188, 286].map(x => [
        rect(x - 2, 190, 34, 30, '#fffaf0'),
        rect(x, 192, 30, 26, warm()),
        stroke(`M${x + 15} 192v26`, '#fffaf0', 2),
      ]),
      rect(238, 188, 30, 42, down('#fff3c9', '#ffb04e')),
      halo(250, 200, 120),
      rect(104, 228, 276, 7, atHour('#b9805c', mood)),
      times(20, index => rect(106 + index * 14.3, 212, 2, 17, '#fffaf0', { opacity: 0.85 })),
      rect(104, 211, 276, 3, '#fffaf0'),
      // Boards lean where the shade is
      times(4, index =>
        path(
          `M${296 + index * 18} 284q-9 -30 3 -56q12 26 5 56z`,
          down(mix(boards[index], '#ffffff', 0.35), boards[index]),
        ),
      ),
      stroke('M128 252Q150 282 170 252', '#fff1dc', 5),
      path('M104 234L60 296H80L118 236z', atHour('#b9805c', mood)),
      times(6, index => stroke(`M${98 - index * 7} ${243 + index * 10}h17`, '#5a3038', 1.4, { opacity: 0.6 })),
      lights(104, 178, 52, 214, 8, 5, 1.8),
      lights(366, 180, 436, 220, 8, 6, 1.8),
      aPalm(52, 304, luck.between(180, 220), mood, luck, 0.1),
      aPalm(440, 306, luck.between(170, 210), mood, luck, -0.06),
      anybody(luck.whole(1, 90), { x: 226, y: 304, height: 50, stance: 'walk', dusk: mood.figure, dim: 0.2 }),
    ]
  },
}
