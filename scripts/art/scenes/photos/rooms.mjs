import { chance, down, ellipse, glow, ink, mix, rect, slanted, stroke, times } from '../../vocabulary/paint.mjs'
import { moods } from '../../vocabulary/sky.mjs'
import { thing } from '../../vocabulary/things.mjs'
import { h, hours, turned, w } from './frame.mjs'
import { art, bathroom, bed, drapes, nightLamp, plant, sofa, view } from './furniture.mjs'

const layouts = [
  (mood, fabric, other, land, number) => [
    view(44, 56, 150, 158, mood, 0.55, 2, land),
    drapes(14, 36, 32, 216, fabric),
    drapes(192, 36, 30, 216, fabric),
    stroke('M6 36H232', '#7a4a3a', 4),
    art(298, 52, 92, 60, other),
    nightLamp(444, 272),
    nightLamp(222, 272),
    bed(334, 328, 182, fabric, number % 3),
    plant(52, 338, 44),
  ],
  (mood, fabric, _, land) => [
    view(40, 40, 400, 176, mood, 0.62, 4, land),
    drapes(6, 26, 36, 232, '#fff3e0'),
    drapes(438, 26, 36, 232, '#fff3e0'),
    nightLamp(108, 276),
    nightLamp(372, 276),
    bed(240, 336, 208, fabric, 2),
    plant(34, 344, 46),
  ],
  (mood, fabric, other, land) => [
    view(184, 52, 112, 156, mood, 0.5, 2, land),
    drapes(156, 34, 28, 220, fabric),
    drapes(296, 34, 28, 220, fabric),
    stroke('M148 34H332', '#7a4a3a', 4),
    art(60, 66, 66, 46, other),
    art(356, 66, 66, 46, mood),
    bed(94, 318, 132, fabric, 1),
    bed(386, 318, 132, fabric, 1),
    nightLamp(240, 276),
  ],
  (mood, fabric, other, land) => [
    view(250, 46, 190, 172, mood, 0.4, 3, land),
    drapes(222, 32, 28, 222, '#fff3e0'),
    drapes(440, 32, 30, 222, '#fff3e0'),
    art(60, 60, 110, 70, other),
    sofa(120, 296, 180, fabric),
    ellipse(250, 336, 150, 15, mix(fabric, '#fff3dc', 0.6), { opacity: 0.8 }),
    ellipse(236, 316, 46, 8, '#a8704f'),
    rect(232, 316, 8, 22, '#7a4a42'),
    thing('bouquet', 226, 294, 34),
    thing('hot-beverage', 256, 306, 20),
    bed(404, 346, 150, fabric, 0),
    plant(22, 300, 38),
  ],
]

const inside = (number, land, furniture) => {
  const luck = chance(number * 17 + 3)
  const mood = moods[hours[(number * 2 + 1) % 5]]
  const wall = ['#f6e3c6', '#dcebe8', '#f3d3bd', '#e6e3ee', '#cfe4e6'][(number * 3 + 1) % 5]
  const fabric = [ink.cyan, ink.orange, '#1e4b95', ink.coral, '#2f8f6b', ink.amber][
    (number + Math.floor(number / 4)) % 6
  ]
  const room = [
    rect(0, 0, w, 262, slanted(mix(wall, '#ffffff', 0.35), wall, mix(wall, '#5a3a72', 0.22))),
    rect(0, 256, w, 110, down('#d9a577', '#8f5f4c')),
    times(9, index => stroke(`M${index * 70 - 60} 362L${90 + index * 38} 258`, '#6a3f38', 1, { opacity: 0.25 })),
    rect(0, 252, w, 6, '#fffaf0'),
    furniture(mood, fabric, moods[luck.pick(hours)], land, number),
  ]
  return [turned(Math.floor(number / 4) % 2, room), rect(0, 0, w, h, glow([0, mood.light, 0.14], [1, '#3a1c50', 0.16]))]
}

export const room = (number, land) => inside(number, land, layouts[number % 4])
export const bath = (number, land) => inside(number, land, (mood, fabric) => bathroom(mood, fabric, land))
