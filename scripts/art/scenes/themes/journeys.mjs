// Faith, stage, old towns, calm and wilderness.

import { bridge, dome, street, tower } from '../../vocabulary/buildings.mjs'
import { layers, meadow, mist, mountains, sea, shadow } from '../../vocabulary/land.mjs'
import { blur, circle, down, ellipse, glow, ink, path, rect, stroke, times } from '../../vocabulary/paint.mjs'
import { anybody, lotus, person, skins } from '../../vocabulary/people.mjs'
import { cypress, overhang, pines } from '../../vocabulary/plants.mjs'
import { air, birds, cloud, moods, moon, sky, stars, streaks, sun } from '../../vocabulary/sky.mjs'
import { beam, campfire, lamp, sailboat, tent, thing } from '../../vocabulary/things.mjs'
import { inLight } from './light.mjs'

export const journeys = {
  'Religious-tours': (w, h) => {
    const mood = moods.golden
    return [
      sky(w, 260, mood),
      sun(240, 138, 40, mood, 7),
      streaks(w, 110, 60, mood.cloud, 3, 9, 0.55),
      layers(w, 220, 14, 3, '#5b93a0', mood.haze, 8),
      cypress(112, 272, 78, '#1f5a6a', mood.light),
      cypress(132, 274, 58, '#1f5a6a', mood.light),
      cypress(356, 272, 74, '#1f5a6a', mood.light),
      cypress(376, 274, 90, '#1f5a6a', mood.light),
      tower(168, 272, 22, 118, '#ffe6bd', '#0f8796', '#fff0c0'),
      tower(312, 272, 22, 118, '#ffe6bd', '#0f8796', '#fff0c0'),
      dome(240, 274, 122, '#ffe9c4', '#0f8796', '#fff0c0'),
      birds(300, 78, 6, '#0b3f66', 5, 4),
      meadow(w, 272, h, '#6f9a74', '#ffd98a', 3),
      path('M226 274H254C262 300 300 330 330 372H150C186 330 220 300 226 274z', down('#ffe9c4', '#e8b27c')),
      shadow(236, 336, 60, 7),
      anybody(4, {
        x: 204,
        y: 332,
        height: 84,
        woman: true,
        hair: 'hat',
        wear: 'dress',
        top: ink.cyan,
        bottom: ink.cyan,
        ...inLight(mood, 0.25),
        stance: 'walk',
      }),
      anybody(9, {
        x: 236,
        y: 336,
        height: 92,
        woman: false,
        top: '#fff1dc',
        bottom: '#d9b88c',
        wear: 'trousers',
        backpack: ink.orange,
        ...inLight(mood, 0.25),
        stance: 'walk',
      }),
      anybody(6, {
        x: 268,
        y: 332,
        height: 86,
        woman: true,
        top: ink.coral,
        wear: 'trousers',
        ...inLight(mood, 0.25),
        right: 'point',
      }),
      air(w, h, mood, 240, 138, 0.25),
    ]
  },
  Theatre: (w, h) => {
    const drape = (from, to, side) =>
      times(7, index => {
        const t = index / 7
        const x = from + (to - from) * t
        const width = (to - from) / 7
        const sway = side * 26 * Math.sin(t * 2.2)
        return path(
          `M${x} 0H${x + width}Q${x + width + sway} 170 ${x + width - side * 10 * t} 292H${x - side * 10 * t}Q${x + sway} 170 ${x} 0z`,
          down(index % 2 ? '#d9482c' : '#f26a30', index % 2 ? '#7a1f3e' : '#a52f3c'),
        )
      })
    return [
      rect(0, 0, w, h, down('#0c1f55', '#14468a', '#0f7f96')),
      circle(240, 178, 170, glow([0, '#ffe9a8', 0.95], [0.4, '#ffc46b', 0.45], [1, '#ff9a4c', 0])),
      moon(292, 84, 18),
      street(132, 262, 216, 92, 4, { shade: '#1a2f78', dim: 0.5, count: 7, share: 0.7 }),
      path('M90 262Q240 248 390 262V300H90z', down('#ffcf8a', '#b5654a')),
      beam(240, -20, 0, 300, 90, '#fff1c4', 0.5),
      shadow(240, 284, 50, 6),
      person({
        x: 216,
        y: 280,
        height: 108,
        woman: true,
        wear: 'gown',
        top: ink.amber,
        bottom: ink.amber,
        sleeves: 'none',
        hair: 'bun',
        hairColour: '#7b4526',
        left: 'out',
        right: 'link',
        skin: skins[0],
        light: [0, -1.2, '#fff3cf', 0.9, 0.3],
      }),
      person({
        x: 258,
        y: 280,
        height: 116,
        top: '#1e3a72',
        bottom: '#1c2346',
        sleeves: 'long',
        left: 'link',
        right: 'wave',
        skin: skins[2],
        light: [0, -1.2, '#fff3cf', 0.9, 0.3],
      }),
      drape(-6, 104, 1),
      drape(486, 376, -1),
      path(
        'M0 0H480V40Q440 70 400 44Q360 76 320 46Q280 78 240 48Q200 78 160 46Q120 76 80 44Q40 70 0 40z',
        down('#f26a30', '#8a2440'),
      ),
      stroke('M0 40Q40 70 80 44Q120 76 160 46Q200 78 240 48Q280 78 320 46Q360 76 400 44Q440 70 480 40', '#ffce73', 3.4),
      rect(0, 292, w, 80, down('#5a1f44', '#1a0f3a')),
      times(13, index => lamp(20 + index * 36.6, 293, 2.6, '#ffce73', 0.6)),
      times(9, index => {
        const x = 28 + index * 53
        return [
          path(`M${x - 21} 372V338Q${x - 21} 322 ${x} 322T${x + 21} 338V372z`, '#8a2440'),
          circle(x, 322, 11.5, ['#2b1b2e', '#4a2a3e', '#5a3444'][index % 3]),
          path(
            `M${x - 18} 372Q${x - 16} 338 ${x} 336Q${x + 16} 338 ${x + 18} 372z`,
            ['#1e3a72', '#0f7f96', '#6a2f5a'][index % 3],
          ),
        ]
      }),
      air(w, h, moods.night, 240, 170, 0.1),
    ]
  },
  'Welness-retreat': (w, h) => {
    const mood = moods.morning
    const pad = (x, y, r) =>
      path(
        `M${x} ${y}L${x + r * 0.97} ${y - r * 0.07}A${r} ${r * 0.28} 0 1 0 ${x + r * 0.8} ${y + r * 0.17}z`,
        down('#6fc4a2', '#1f7f7a'),
      )
    const bloom = (x, y, s) =>
      [
        [-0.9, -0.5],
        [0.9, -0.5],
        [-0.5, -0.85],
        [0.5, -0.85],
        [0, -1],
      ].map(([dx, dy]) =>
        path(
          `M${x} ${y}Q${x + dx * s * 0.9 - s * 0.25} ${y + dy * s * 0.5} ${x + dx * s} ${y + dy * s}Q${x + dx * s * 0.3 + s * 0.25} ${y + dy * s * 0.6} ${x} ${y}z`,
          down('#fff3ee', '#ff9f94'),
        ),
      )
    return [
      sky(w, 230, mood),
      sun(240, 138, 44, mood, 6),
      streaks(w, 90, 40, '#fffaf0', 8, 8, 0.6),
      mountains(w, 220, 110, '#6fb9bd', mood.haze, 21, { count: 5, snow: false }),
      mist(w, 200, 50, '#fff8e0', 0.8),
      layers(w, 204, 9, 2, '#3f9a98', mood.haze, 9),
      pines(0, 224, 130, 34, '#1f7478', mood.light, 8, 4),
      pines(352, 224, 130, 34, '#1f7478', mood.light, 8, 8),
      sea(w, 222, h, mood, { sunX: 240, colour: '#1a8591', glare: 0.8 }),
      path('M134 302H346L378 322H102z', down('#f3cf9f', '#c98f62')),
      path('M102 322H378V334H102z', '#8f5a48'),
      times(8, index => stroke(`M${140 + index * 27} 302L${112 + index * 36.5} 322`, '#a86f50', 1.2, { opacity: 0.6 })),
      ellipse(240, 344, 130, 8, '#0c4a5a', { opacity: 0.35, filter: blur(6, 3) }),
      shadow(240, 312, 56, 7),
      lotus(240, 312, 132, {
        skin: skins[1],
        top: '#fff6e8',
        bottom: '#0f8796',
        hairColour: '#4a2a1e',
        light: [0, -1.2, '#fff3c4', 1, 0.4],
      }),
      [148, 334].map(x => [rect(x - 4, 296, 8, 13, '#fffaf0', { rx: 2 }), lamp(x, 293, 2.4)]),
      pad(70, 318, 30),
      pad(120, 350, 34),
      pad(400, 326, 34),
      pad(356, 352, 28),
      bloom(72, 314, 15),
      bloom(402, 320, 18),
      bloom(352, 348, 12),
      overhang(-8, -8, 120, '#2a8a82', '#b8e0b0', 4, 1),
      overhang(488, -8, 110, '#2a8a82', '#b8e0b0', 9, -1),
      air(w, h, mood, 240, 138, 0.2),
    ]
  },
  'Outdoor-adventure': (w, h) => {
    const mood = moods.night
    return [
      sky(w, 240, mood),
      stars(w, 150, 14, 90),
      moon(176, 58, 15),
      mountains(w, 236, 168, '#1f5f96', '#6fa8b0', 25, { count: 5, light: '#9fd6e4' }),
      mountains(w, 242, 66, '#134a7a', '#4f90a0', 30, { count: 8, snow: false, light: '#7fc4d8' }),
      sea(w, 238, 300, mood, { sunX: 176, colour: '#0c3a6c', glare: 0.5 }),
      pines(-14, 286, 160, 100, '#0c3350', '#3f93a0', 6, 7),
      pines(340, 286, 160, 108, '#0c3350', '#3f93a0', 6, 12),
      meadow(w, 280, h, '#1a4f5c', '#ffb65a', 6),
      tent(158, 312, 124, ink.orange),
      person({
        x: 340,
        y: 386,
        height: 124,
        seated: true,
        facing: true,
        top: ink.cyan,
        bottom: '#2c4a7c',
        left: [30, 70],
        right: [24, -20],
        skin: skins[1],
        hair: 'short',
        hairColour: '#7b4526',
        dusk: mood.figure,
        dim: 0.35,
        light: [-1.4, -0.2, '#ffb65a', 1, 0.4],
      }),
      person({
        x: 234,
        y: 386,
        height: 116,
        seated: true,
        facing: true,
        woman: true,
        top: ink.amber,
        bottom: '#1e5a8a',
        left: [24, -20],
        right: [34, 76],
        skin: skins[0],
        hair: 'long',
        hairColour: '#4a2a1e',
        dusk: mood.figure,
        dim: 0.35,
        light: [1.4, -0.2, '#ffb65a', 1, 0.4],
      }),
      campfire(288, 344, 22),
      air(w, h, mood, 270, 280, 0.16),
    ]
  },
  'Culture-trips': (w, h) => {
    const mood = moods.golden
    return [
      sky(w, 220, mood),
      sun(126, 158, 24, mood, 8),
      cloud(330, 80, 180, '#ffecc8', 7, 0.7),
      birds(180, 66, 6, '#0b3f66', 4, 3),
      layers(w, 196, 10, 2, '#5b93a0', mood.haze, 41),
      tower(352, 214, 19, 112, '#f7c48f', '#b9563c', '#ffe3ad'),
      dome(268, 216, 92, '#ffe0b4', '#c65a38', '#ffe3ad'),
      street(-10, 236, 500, 62, 6, { count: 14, shade: '#6a4478', dim: 0.1 }),
      sea(w, 236, 330, mood, { sunX: 126, colour: '#0f5f86' }),
      bridge(-10, 272, 500, 52, '#d99a6a', 4),
      sailboat(96, 296, 30, '#fff3d8', '#3a2f66'),
      path('M0 312Q240 292 480 312V372H0z', down('#f7d3a0', '#b57a66')),
      times(9, index => rect(14 + index * 56, 290, 5, 22, '#4a3562')),
      rect(0, 288, w, 4, '#4a3562'),
      shadow(240, 344, 90, 8),
      person({
        x: 192,
        y: 342,
        height: 124,
        woman: true,
        wear: 'dress',
        top: ink.cyan,
        bottom: ink.cyan,
        sleeves: 'none',
        hair: 'hat',
        hairColour: '#7b4526',
        left: 'hip',
        right: 'easy',
        skin: skins[0],
        ...inLight(mood, 0.18),
      }),
      person({
        x: 238,
        y: 344,
        height: 134,
        top: '#fff1dc',
        bottom: '#2c4a7c',
        left: 'easy',
        right: 'point',
        backpack: ink.orange,
        skin: skins[2],
        ...inLight(mood, 0.18),
      }),
      person({
        x: 286,
        y: 342,
        height: 122,
        woman: true,
        top: ink.coral,
        bottom: '#f1e3cc',
        hair: 'bob',
        left: 'easy',
        right: [30, 140],
        holding: { right: thing('camera', 1, -3, 12) },
        skin: skins[4],
        ...inLight(mood, 0.18),
      }),
      air(w, h, mood, 126, 158, 0.2),
    ]
  },
}
