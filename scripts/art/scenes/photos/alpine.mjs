// Hotels in the mountains, each with an outline of its own.
import { windows } from '../../vocabulary/buildings.mjs'
import { layers, meadow, mountains } from '../../vocabulary/land.mjs'
import {
  blur,
  circle,
  down,
  ellipse,
  glow,
  group,
  ink,
  mix,
  path,
  rect,
  stroke,
  times,
} from '../../vocabulary/paint.mjs'
import { anybody } from '../../vocabulary/people.mjs'
import { pine, pines } from '../../vocabulary/plants.mjs'
import { moods } from '../../vocabulary/sky.mjs'
import { campfire, lamp, lights } from '../../vocabulary/things.mjs'
import { arch, atHour, glassOf, sunlit, warm } from './facades.mjs'
import { h, halo, w } from './frame.mjs'

const forest = mood => mix('#145a66', mood.shade, 0.3)
const peaks = (mood, luck, y, tall, count = 4) =>
  mountains(w, y, tall, mix('#3f93ae', mood.shade, 0.3), mood.haze, luck.whole(1, 60), { count })
const snow = (mood, y, seed = 4) =>
  meadow(w, y, h, mix('#bcd6e4', mood.shade, mood === moods.night ? 0.35 : 0.08), '#ffffff', seed)

export const alpine = {
  // A great stone house with steep roofs, high over the forest.
  castle: (mood, luck) => {
    const wall = atHour(luck.pick(['#dcb491', '#d3bea2', '#e3bfa6']), mood)
    const roof = atHour(luck.pick(['#3f8078', '#47607f', '#6a5470']), mood)
    const tiles = down(mix(roof, mood.light, 0.45), roof)
    const wing = (x, y, width, tall, columns, rows) => [
      path(`M${x - 4} ${y - tall}L${x + 10} ${y - tall - 34}H${x + width - 10}L${x + width + 4} ${y - tall}z`, tiles),
      times(columns >> 1, index => {
        const at = x + ((index + 0.5) * width) / (columns >> 1)
        return [
          path(
            `M${at - 9} ${y - tall - 2}V${y - tall - 16}L${at} ${y - tall - 30}L${at + 9} ${y - tall - 16}V${y - tall - 2}z`,
            wall,
          ),
          path(
            `M${at - 11} ${y - tall - 14}L${at} ${y - tall - 33}L${at + 11} ${y - tall - 14}L${at} ${y - tall - 27}z`,
            roof,
          ),
          rect(at - 3.5, y - tall - 15, 7, 11, '#ffd27a', { rx: 1 }),
        ]
      }),
      rect(x, y - tall, width, tall, sunlit(wall, mood)),
      windows(x + 3, y - tall + 4, width - 6, tall - 6, columns, rows, luck, {
        share: 0.46,
        dark: mix(wall, '#16264a', 0.85),
        gap: 0.5,
      }),
    ]
    const turret = (x, y, width, tall) => [
      rect(x - width / 2, y - tall, width, tall, sunlit(wall, mood)),
      rect(x - width * 0.58, y - tall - 2, width * 1.16, 5, mix(wall, '#ffffff', 0.4)),
      path(
        `M${x - width * 0.62} ${y - tall}Q${x - width * 0.2} ${y - tall - width} ${x} ${y - tall - width * 2.1}Q${x + width * 0.2} ${y - tall - width} ${x + width * 0.62} ${y - tall}z`,
        tiles,
      ),
      windows(x - width * 0.4, y - tall + 6, width * 0.8, tall - 10, 2, Math.round(tall / 14), luck, {
        share: 0.7,
        dark: mix(wall, '#16264a', 0.85),
        gap: 0.5,
      }),
    ]
    return [
      peaks(mood, luck, 262, luck.between(170, 200), 3),
      layers(w, 226, 14, 2, forest(mood), mood.haze, luck.whole(1, 60)),
      pines(-10, 262, w + 20, 44, mix(forest(mood), mood.haze, 0.25), mood.light, 26, luck.whole(1, 60)),
      wing(104, 268, 92, 74, 8, 5),
      wing(286, 268, 84, 62, 8, 4),
      turret(106, 268, 22, 92),
      turret(372, 268, 24, 84),
      wing(188, 268, 106, 104, 8, 7),
      turret(192, 268, 24, 128),
      turret(290, 268, 20, 118),
      pines(-14, 290, w + 28, 54, forest(mood), mood.light, 22, luck.whole(1, 60)),
      snow(mood, 292),
      stroke(`M236 286C250 300 170 312 190 362`, mix('#f3dcb4', mood.shade, 0.1), 14, { opacity: 0.7 }),
      pines(-20, 372, 120, 130, mix(forest(mood), '#04122e', 0.25), mood.light, 4, luck.whole(1, 60)),
    ]
  },
  // A long timber house whose lights lie on the lake.
  lakeLodge: (mood, luck) => {
    const timber = atHour(luck.pick(['#b5764a', '#a3684c', '#8f6a58']), mood)
    const roof = atHour(luck.pick(['#3c6b62', '#4f4a5c', '#7a4438']), mood)
    const house = [
      rect(118, 190, 264, 48, sunlit(timber, mood)),
      times(5, row => stroke(`M118 ${198 + row * 9}H382`, '#3a2030', 0.9, { opacity: 0.3 })),
      path('M104 194L124 160H376L396 194z', down(mix(roof, '#ffffff', 0.5), roof)),
      times(8, index =>
        rect(
          index < 4 ? 130 + index * 20 : 292 + (index - 4) * 21,
          202,
          14,
          24,
          index % 3 === 1 ? glassOf(mood, luck) : warm(),
          { rx: 1 },
        ),
      ),
      path('M196 238V170L250 120L304 170V238z', sunlit(mix(timber, '#ffe0b0', 0.16), mood)),
      path('M208 238V176L250 138L292 176V238z', warm()),
      stroke('M222 238V163M236 238V151M250 238V138M264 238V151M278 238V163M208 206H292M208 182H292', '#5a3030', 2),
      path(
        'M182 182L250 110L318 182L308 186L250 126L192 186z',
        down(mix(roof, '#ffffff', 0.6), mix(roof, '#ffffff', 0.1)),
      ),
      rect(352, 142, 16, 32, mix('#a89a94', mood.shade, 0.2)),
      rect(112, 236, 276, 6, mix(timber, '#2a1a30', 0.35)),
    ]
    return [
      peaks(mood, luck, 240, luck.between(150, 180), 4),
      pines(-10, 240, w + 20, 58, forest(mood), mood.light, 22, luck.whole(1, 60)),
      halo(250, 200, 130),
      house,
      rect(
        0,
        240,
        w,
        h - 240,
        down(mix('#7fd0d4', mood.sky[3], 0.45), mix('#1b8ca0', mood.shade, 0.25), mix('#0c5a78', mood.shade, 0.5)),
      ),
      group({ transform: 'translate(0 482) scale(1 -1)', opacity: 0.42, filter: blur(1.2, 2.4) }, house),
      times(22, index =>
        ellipse(luck.between(20, 460), 248 + index * 5, luck.between(14, 50), 0.9, index % 3 ? '#ffffff' : '#ffd27a', {
          opacity: 0.22,
        }),
      ),
      path('M300 242H318L372 372H300z', down(mix('#c98f62', mood.shade, 0.15), mix('#7a4a42', mood.shade, 0.3))),
      times(8, index =>
        stroke(`M301 ${252 + index * index * 1.9}H${322 + index * index * 0.86}`, '#4a2a30', 1.2, { opacity: 0.5 }),
      ),
      [
        [120, 282, 64, ink.coral],
        [178, 300, 76, ink.amber],
      ].map(([x, y, size, colour]) => [
        ellipse(x, y + 5, size * 0.55, 4, '#04203a', { opacity: 0.35 }),
        path(
          `M${x - size / 2} ${y - 7}Q${x} ${y + 1} ${x + size / 2} ${y - 7}Q${x + size * 0.4} ${y + 6} ${x + size * 0.28} ${y + 6}H${x - size * 0.28}Q${x - size * 0.4} ${y + 6} ${x - size / 2} ${y - 7}z`,
          down(mix(colour, '#ffffff', 0.25), mix(colour, mood.shade, 0.3)),
        ),
      ]),
    ]
  },
  // A tall village inn with flowers on its balconies, beside the church.
  inn: (mood, luck) => {
    const plaster = atHour(luck.pick(['#fff3e0', '#fbe3c0', '#f3e6e0']), mood)
    const wood = atHour(luck.pick(['#8f5a3c', '#7a4a38', '#a86f48']), mood)
    const left = 150
    return [
      peaks(mood, luck, 256, luck.between(170, 200), 3),
      layers(w, 222, 14, 2, mix('#4f9a72', mood.shade, 0.25), mood.haze, luck.whole(1, 60)),
      // The church
      rect(70, 150, 30, 130, sunlit(plaster, mood)),
      path(
        'M66 152Q64 132 76 126Q85 120 85 84Q85 120 94 126Q106 132 104 152z',
        down(mix('#c9603c', mood.light, 0.3), atHour('#8a3f3a', mood)),
      ),
      circle(85, 172, 7.5, '#fffaf0'),
      stroke('M85 172v-5M85 172l4 2', '#3a2a38', 1.2),
      rect(80, 190, 10, 18, glassOf(mood, luck), { rx: 5 }),
      path('M4 214L42 190L80 214V282H4z', sunlit(mix(plaster, wood, 0.12), mood)),
      path('M-4 218L42 184L88 218L84 222L42 194L0 222z', wood),
      [18, 50].map(x => rect(x, 228, 15, 18, warm(), { rx: 1.5 })),
      // The house
      rect(left, 196, 236, 88, sunlit(plaster, mood)),
      path(`M${left} 198V142L268 84L${left + 236} 142V198z`, sunlit(wood, mood)),
      times(9, index => stroke(`M${left + 4} ${148 + index * 6}H${left + 232}`, '#3a2030', 0.8, { opacity: 0.22 })),
      path(
        `M${left - 34} 150L268 66L${left + 270} 150L${left + 262} 160L268 82L${left - 26} 160z`,
        down('#ffffff', '#b9cfdc'),
      ),
      [108, 152, 204].map((y, floor) => {
        const [from, count] = [
          [226, 3],
          [170, 6],
          [170, 6],
        ][floor]
        return [
          times(count, index => [
            rect(from + index * 34 - 1, y - 1, 22, 28, '#fffaf0', { rx: 1.5 }),
            rect(from + 1 + index * 34, y + 1, 18, 24, luck.maybe(0.65) ? warm() : glassOf(mood, luck)),
            stroke(`M${from + 10 + index * 34} ${y}v26`, '#fffaf0', 1.4),
          ]),
          rect(from - 14, y + 22, count * 34 + 14, 12, mix(wood, '#2a1a30', 0.25), { rx: 1 }),
          times(count * 4 + 1, index =>
            circle(
              from - 10 + index * 8.4,
              y + 21 + (index % 2),
              3.6,
              index % 3 === 1 ? '#2f8f6b' : index % 3 ? ink.coral : '#e23c4f',
            ),
          ),
        ]
      }),
      rect(250, 250, 36, 34, warm(), { rx: 2 }),
      halo(268, 262, 60),
      path('M238 250H298L292 240H244z', mix(wood, '#2a1a30', 0.1)),
      [176, 208, 312, 344].map(x => arch(x, 272, 18, 22, warm())),
      rect(0, 282, w, 82, down(mix('#e9d6bc', mood.shade, 0.15), mix('#a8908a', mood.shade, 0.35))),
      pine(424, 292, 150, forest(mood), mood.light),
      pine(458, 300, 110, forest(mood), mood.light),
      lamp(126, 244, 3.4),
      stroke('M126 246V292', '#3a2a38', 2.4),
      anybody(luck.whole(1, 90), { x: 200, y: 304, height: 50, stance: 'walk', dusk: mood.figure, dim: 0.2 }),
    ]
  },
  // Glass and larch in steps up the slope, under the cable car.
  terraces: (mood, luck) => {
    const wood = atHour(luck.pick(['#c08a5a', '#8f6a58', '#5f5560']), mood)
    const storey = (x, y, width, bays) => [
      rect(x - 4, y + 34, width + 12, 10, '#04122e', { opacity: 0.28, filter: blur(5, 3) }),
      rect(x, y, width, 38, sunlit(wood, mood)),
      rect(x + 8, y + 7, width - 16, 27, warm()),
      times(bays, index =>
        rect(
          x + 8 + ((index + luck.between(0.1, 0.4)) * (width - 16)) / bays,
          y + 7,
          (width / bays) * 0.34,
          27,
          mix('#ffe3a3', '#f29a5a', luck.next()),
          { opacity: 0.55 },
        ),
      ),
      times(bays + 1, index => rect(x + 7 + (index * (width - 16)) / bays, y + 7, 2.2, 27, mix(wood, '#2a1a30', 0.5))),
      rect(x - 8, y - 6, width + 16, 8, down('#ffffff', '#c3d7e4'), { rx: 3 }),
      rect(x - 6, y + 36, width + 12, 4, mix(wood, '#2a1a30', 0.4)),
      rect(x - 6, y + 24, width + 12, 13, '#dff4f6', { opacity: 0.28 }),
    ]
    return [
      peaks(mood, luck, 250, luck.between(170, 200), 4),
      stroke('M-10 84L490 168', mix(mood.shade, mood.haze, 0.2), 1.2),
      [
        [92, 101],
        [372, 148],
      ].map(([x, y]) => [
        stroke(`M${x} ${y}v12`, mood.shade, 1.6),
        rect(x - 13, y + 11, 26, 20, down(ink.coral, '#b9403c'), { rx: 5 }),
        rect(x - 9, y + 14, 18, 8, '#dff4f6', { rx: 2 }),
      ]),
      pines(-10, 262, w + 20, 62, forest(mood), mood.light, 22, luck.whole(1, 60)),
      path(
        'M-6 268Q120 262 220 226T486 176V370H-6z',
        down(mix('#ffffff', mood.light, 0.2), mix('#a9c8dc', mood.shade, mood === moods.night ? 0.4 : 0.1)),
      ),
      pines(380, 214, 110, 76, forest(mood), mood.light, 5, luck.whole(1, 60)),
      halo(270, 210, 150),
      storey(262, 144, 128, 5),
      storey(206, 186, 190, 7),
      storey(138, 228, 236, 9),
      path('M40 282H352L330 306H22z', down('#8fe6e4', '#1fa5b8')),
      path('M36 280H356L352 286H40z', '#fffaf0'),
      times(6, index =>
        ellipse(84 + index * 42, 276 - (index % 3) * 7, 26, 9, '#ffffff', { opacity: 0.3, filter: blur(7, 4) }),
      ),
      pines(390, 330, 110, 120, mix(forest(mood), '#04122e', 0.2), mood.light, 3, luck.whole(1, 60)),
    ]
  },
  // Pointed cabins among the trees, with a fire between them.
  cabins: (mood, luck) => {
    const wood = atHour(luck.pick(['#9a5a40', '#7f5a50', '#4f5a6a']), mood)
    const cabin = (x, y, size) => [
      halo(x, y - size * 0.3, size * 0.95),
      path(`M${x} ${y - size}L${x + size * 0.56} ${y}H${x - size * 0.56}z`, sunlit(wood, mood)),
      path(`M${x} ${y - size * 0.8}L${x + size * 0.42} ${y - size * 0.02}H${x - size * 0.42}z`, warm()),
      stroke(
        `M${x} ${y - size * 0.8}V${y}M${x - size * 0.27} ${y - size * 0.34}H${x + size * 0.27}M${x - size * 0.2} ${y - size * 0.44}V${y}M${x + size * 0.2} ${y - size * 0.44}V${y}`,
        mix(wood, '#2a1a30', 0.4),
        size * 0.024,
      ),
      path(
        `M${x} ${y - size * 1.1}L${x + size * 0.64} ${y - size * 0.02}L${x + size * 0.56} ${y + size * 0.02}L${x} ${y - size * 0.94}L${x - size * 0.56} ${y + size * 0.02}L${x - size * 0.64} ${y - size * 0.02}z`,
        down('#ffffff', '#a9c4d8'),
      ),
      rect(x - size * 0.62, y - size * 0.02, size * 1.24, size * 0.05, mix(wood, '#2a1a30', 0.3)),
    ]
    return [
      peaks(mood, luck, 250, luck.between(110, 150), 5),
      pines(-10, 262, w + 20, 92, mix(forest(mood), mood.haze, 0.2), mood.light, 24, luck.whole(1, 60)),
      snow(mood, 256, luck.whole(1, 9)),
      cabin(96, 262, 92),
      pines(136, 268, 70, 96, forest(mood), mood.light, 3, luck.whole(1, 60)),
      cabin(390, 268, 104),
      cabin(244, 288, 158),
      path('M214 290H276L330 372H150z', mix('#fff3dc', mood.shade, 0.08), { opacity: 0.75 }),
      lights(160, 232, 332, 232, 12, 9, 1.7),
      ellipse(110, 300, 70, 13, '#ffb75a', { opacity: 0.4, filter: blur(12, 5) }),
      campfire(110, 302, 30),
      anybody(luck.whole(1, 90), { x: 76, y: 304, height: 50, dusk: mood.figure, dim: 0.15 }),
      anybody(luck.whole(1, 90), { x: 146, y: 305, height: 50, dusk: mood.figure, dim: 0.15 }),
      pines(420, 372, 90, 170, mix(forest(mood), '#04122e', 0.25), mood.light, 2, luck.whole(1, 60)),
      circle(244, 200, 220, glow([0, '#ffc766', 0.1], [1, '#ffc766', 0])),
    ]
  },
}
