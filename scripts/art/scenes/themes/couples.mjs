// Two people and a horizon.

import { bungalow } from '../../vocabulary/buildings.mjs'
import { beach, flowers, hills, layers, sea, shadow } from '../../vocabulary/land.mjs'
import { chance, circle, down, ellipse, glow, ink, path, rect, stroke, times } from '../../vocabulary/paint.mjs'
import { glass, person, skins } from '../../vocabulary/people.mjs'
import { palm } from '../../vocabulary/plants.mjs'
import { air, birds, cloud, moods, moon, sky, stars, streaks, sun } from '../../vocabulary/sky.mjs'
import { chair, lamp, lights, table, thing } from '../../vocabulary/things.mjs'
import { inLight } from './light.mjs'

export const couples = {
  'Destination-wedding': (w, h) => {
    const mood = moods.rose
    const arch = 'M168 316V178Q168 98 240 98T312 178V316'
    const luck = chance(12)
    const blossoms = times(90, index => {
      const t = index / 89
      const side = t < 0.5 ? -1 : 1
      const turn = Math.PI * (1 - t)
      const [x, y] =
        t < 0.22
          ? [168, 300 - (t / 0.22) * 122]
          : t > 0.78
            ? [312, 178 + ((t - 0.78) / 0.22) * 122]
            : [240 + Math.cos(Math.PI * (1 - (t - 0.22) / 0.56)) * 72, 178 - Math.sin(turn) * 78]
      return circle(
        x + luck.between(-9, 9) * side,
        y + luck.between(-8, 8),
        luck.between(3, 7),
        luck.pick(['#ffffff', '#ffd9cf', '#ff9f94', '#fff0dc', '#7fae94', '#4f8f82']),
      )
    })
    return [
      sky(w, 230, mood),
      sun(240, 190, 27, mood, 8),
      cloud(88, 110, 170, '#ffe2d4', 4, 0.7),
      cloud(402, 130, 160, '#ffd8cc', 6, 0.6),
      birds(318, 70, 5, '#5a4b86', 3, 2),
      layers(w, 206, 7, 2, '#8a6aa6', mood.haze, 15),
      sea(w, 218, 300, mood, { sunX: 240, colour: '#3c5aa0' }),
      beach(w, 268, h, '#f3c39c', { seed: 5, foam: '#fff4ea' }),
      path('M214 284H266L300 372H180z', down('#fff6ea', '#ffe2cf'), { opacity: 0.9 }),
      stroke(arch, '#fff6e8', 5),
      blossoms,
      [82, 112, 356, 386].map((x, index) => [
        rect(x, 292 + (index % 2) * 8, 20, 4, '#fff6ea'),
        stroke(
          `M${x + 2} ${278 + (index % 2) * 8}v32M${x + 18} ${294 + (index % 2) * 8}v16M${x + 2} ${278 + (index % 2) * 8}h16v16`,
          '#fff6ea',
          2,
        ),
      ]),
      shadow(240, 322, 58, 7, '#5a2450', 0.4),
      person({
        x: 222,
        y: 320,
        height: 136,
        woman: true,
        wear: 'gown',
        top: '#ffffff',
        bottom: '#ffffff',
        sleeves: 'none',
        hair: 'bun',
        hairColour: '#5a3018',
        skin: skins[0],
        left: 'easy',
        right: 'link',
        ...inLight(mood, 0.06),
        extra: [
          path('M-3 -89C-8 -76 -13 -40 -18 -6Q0 2 16 -6C12 -40 8 -76 3 -89z', '#ffffff', { opacity: 0.5 }),
          ellipse(0, -89, 3.4, 1.5, '#ffffff'),
        ],
      }),
      person({
        x: 262,
        y: 320,
        height: 146,
        top: '#1e3a72',
        bottom: '#1e3a72',
        sleeves: 'long',
        left: 'link',
        right: 'down',
        skin: skins[2],
        ...inLight(mood, 0.15),
      }),
      flowers(176, 316, 130, 34, ['#ffffff', '#ffb3a6', '#ffd9cf'], 34, 4, 2.2),
      air(w, h, mood, 240, 186, 0.2),
    ]
  },
  'Romantic-getaway': (w, h) => {
    const mood = moods.dusk
    return [
      sky(w, 220, mood),
      stars(w, 80, 6, 28),
      sun(240, 190, 30, mood, 8),
      streaks(w, 120, 40, mood.cloud, 6, 9, 0.6),
      layers(w, 200, 8, 2, '#5a4b86', mood.haze, 34),
      sea(w, 212, h, mood, { sunX: 240, colour: '#12256a' }),
      [
        [74, 222, 66],
        [136, 217, 46],
        [414, 224, 70],
        [352, 217, 46],
      ].map(([x, y, size]) => bungalow(x, y, size, '#8a5a62', '#3a2a5a')),
      palm(22, 384, 296, '#1a1c4c', '#7a4a78', 3, 0.12),
      path('M204 292H276L316 372H164z', down('#c98a72', '#5a3a5c')),
      times(6, index =>
        stroke(`M${200 - index * 7} ${300 + index * 13}H${280 + index * 7}`, '#3a2048', 1.6, {
          opacity: 0.55,
        }),
      ),
      [
        [204, 292],
        [276, 292],
      ].map(([x, y]) => [rect(x - 2.5, y - 18, 5, 24, '#4a2a4c'), lamp(x, y - 20, 3)]),
      shadow(240, 312, 42, 6),
      person({
        x: 222,
        y: 346,
        height: 122,
        woman: true,
        seated: true,
        top: '#fff1dc',
        bottom: '#fff1dc',
        sleeves: 'none',
        hair: 'wavy',
        hairColour: '#4a2a1e',
        left: [18, 20],
        right: [24, 4],
        turned: 9,
        skin: skins[0],
        ...inLight(mood, 0.2),
      }),
      person({
        x: 256,
        y: 346,
        height: 130,
        seated: true,
        top: ink.cyan,
        bottom: '#1e3560',
        left: 'around',
        right: [18, 20],
        turned: -7,
        skin: skins[2],
        ...inLight(mood, 0.25),
      }),
      air(w, h, mood, 240, 190, 0.22),
    ]
  },
  'Romantic-Anniversary': (w, h) => {
    const mood = moods.night
    return [
      sky(w, 250, mood),
      stars(w, 130, 9, 50),
      moon(330, 70, 19),
      hills(w, 214, 40, '#1a4a82', mood.haze, 5),
      times(70, index => {
        const luck = chance(index + 3)
        const x = luck.between(0, 480)
        return lamp(x, 214 + luck.between(-8, 22), luck.between(0.8, 1.5), '#ffc46b', 0.5)
      }),
      sea(w, 236, 300, mood, { sunX: 330, colour: '#0a2050', glare: 0.6 }),
      rect(0, 276, w, 90, down('#6a4468', '#241c4c')),
      times(17, index => path(`M${index * 30 - 3} 276v-30q4 -8 8 0v30z`, '#e8c9b4', { opacity: 0.85 })),
      rect(0, 240, w, 7, '#f7ddc4'),
      rect(0, 274, w, 6, '#f7ddc4'),
      lights(-10, 40, 240, 66, 24, 11, 2.6),
      lights(240, 66, 490, 40, 24, 11, 2.6),
      circle(240, 244, 120, glow([0, '#ffb95a', 0.6], [0.5, '#ff9a4c', 0.18], [1, '#ff9a4c', 0])),
      shadow(240, 346, 120, 9),
      person({
        x: 166,
        y: 348,
        height: 150,
        woman: true,
        seated: true,
        wear: 'dress',
        top: ink.coral,
        bottom: ink.coral,
        sleeves: 'none',
        hair: 'bun',
        hairColour: '#4a2a1e',
        skin: skins[0],
        left: [16, 22],
        right: [44, 112],
        holding: { right: glass('#c9374c') },
        turned: 6,
        dusk: mood.figure,
        dim: 0.2,
        light: [1.3, -0.4, '#ffd27a', 0.95, 0.4],
      }),
      person({
        x: 314,
        y: 348,
        height: 156,
        seated: true,
        top: '#fff1dc',
        bottom: '#1e3560',
        sleeves: 'long',
        skin: skins[3],
        hair: 'crop',
        left: [44, 112],
        right: [16, 22],
        holding: { left: glass('#c9374c') },
        turned: -6,
        dusk: mood.figure,
        dim: 0.25,
        light: [-1.3, -0.4, '#ffd27a', 0.95, 0.4],
      }),
      chair(166, 356, 84, '#3a2450'),
      chair(314, 356, 84, '#3a2450'),
      table(240, 352, 118, 74, '#fff3e0'),
      rect(236, 250, 8, 27, '#fffaf0'),
      path('M240 236q7 9 0 14q-7 -5 0 -14z', '#ffd45a'),
      lamp(240, 244, 3, '#ffce73', 1),
      thing('rose', 214, 264, 30, { turn: -12 }),
      thing('wrapped-gift', 268, 266, 22),
      air(w, h, mood, 240, 230, 0.14),
    ]
  },
}
