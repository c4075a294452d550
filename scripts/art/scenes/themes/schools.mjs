// Classes, old and new, and teams on the road.

import { hills, layers, meadow, mountains, shadow } from '../../vocabulary/land.mjs'
import { chance, circle, down, ellipse, ink, mix, path, rect, stroke, times } from '../../vocabulary/paint.mjs'
import { anybody, person, skins } from '../../vocabulary/people.mjs'
import { pines, tree } from '../../vocabulary/plants.mjs'
import { air, birds, cloud, moods, sky, stars, streaks, sun } from '../../vocabulary/sky.mjs'
import { beam, bus, confetti, lamp, thing } from '../../vocabulary/things.mjs'
import { inLight } from './light.mjs'

export const schools = {
  'Class-reunion': (w, h) => {
    const mood = moods.golden
    const mates = { ...inLight(mood, 0.22), y: 330 }
    const caps = [
      [150, 92, -20],
      [200, 62, 12],
      [262, 78, -8],
      [318, 58, 22],
      [352, 104, -14],
    ]
    return [
      sky(w, 260, mood),
      sun(360, 168, 22, mood, 9),
      cloud(110, 110, 160, '#ffecc8', 5, 0.7),
      layers(w, 232, 10, 2, '#4f8f98', mood.haze, 14),
      tree(58, 290, 128, '#1f6a68', '#e8c86a', 3),
      tree(424, 290, 132, '#1f6a68', '#e8c86a', 9),
      rect(118, 190, 244, 90, down('#f0a878', '#b9695c')),
      path('M108 192L132 170H348L372 192z', '#5b4478'),
      times(8, index => rect(130 + index * 29, 206, 15, 24, index % 3 ? '#ffdf98' : '#fff0c8', { rx: 7 })),
      times(8, index => (index === 3 || index === 4 ? '' : rect(130 + index * 29, 244, 15, 26, '#ffdf98', { rx: 2 }))),
      rect(212, 132, 56, 148, down('#f7bb8a', '#c87864')),
      path('M204 134L240 92L276 134z', '#5b4478'),
      circle(240, 154, 14, '#fff6dc'),
      stroke('M240 154V145M240 154L247 158', ink.navy, 2),
      rect(226, 236, 28, 44, '#5a3a62', { rx: 14 }),
      [196, 180].map((y, index) => rect(226 + index * 0, y, 28, 4, '#fff0c8', { opacity: index * 0.4 })),
      meadow(w, 280, h, '#5fa077', '#ffe08a', 5),
      caps.map(([x, y, turn]) => thing('graduation-cap', x, y, 28, { turn })),
      shadow(240, 333, 130, 9),
      person({
        ...mates,
        x: 150,
        height: 122,
        woman: true,
        top: ink.coral,
        bottom: ink.coral,
        wear: 'dress',
        hair: 'wavy',
        hairColour: '#7b4526',
        left: 'cheer',
        right: 'around',
        skin: skins[0],
      }),
      person({
        ...mates,
        x: 190,
        height: 132,
        top: '#1e4b95',
        bottom: '#d9b88c',
        sleeves: 'long',
        left: 'around',
        right: 'around',
        skin: skins[3],
        hair: 'crop',
      }),
      person({
        ...mates,
        x: 230,
        height: 120,
        woman: true,
        top: ink.amber,
        bottom: '#1e3560',
        hair: 'bob',
        left: 'around',
        right: 'around',
        skin: skins[4],
      }),
      person({
        ...mates,
        x: 270,
        height: 134,
        top: '#fff1dc',
        bottom: '#394b63',
        left: 'around',
        right: 'around',
        skin: skins[1],
        hairColour: '#4a2a1e',
      }),
      person({
        ...mates,
        x: 310,
        height: 122,
        woman: true,
        top: ink.cyan,
        bottom: '#f1e3cc',
        wear: 'skirt',
        hair: 'curly',
        left: 'around',
        right: 'around',
        skin: skins[2],
      }),
      person({
        ...mates,
        x: 348,
        height: 130,
        top: ink.orange,
        bottom: '#2c4a7c',
        left: 'around',
        right: 'cheer',
        skin: skins[0],
        hairColour: '#b9763a',
      }),
      air(w, h, mood, 360, 168, 0.2),
    ]
  },
  'Class-trip': (w, h) => {
    const mood = moods.day
    const pupils = { ...inLight(mood, 0.1), child: true, y: 336 }
    return [
      sky(w, 240, mood),
      sun(338, 76, 22, mood, 7),
      cloud(120, 96, 190, '#ffffff', 3, 0.9),
      cloud(236, 62, 110, '#ffffff', 6, 0.7),
      birds(390, 112, 5, '#0b5874', 3, 4),
      layers(w, 196, 16, 3, '#3f9f86', mood.haze, 12),
      tree(54, 262, 96, '#1f7a66', '#ffe79a', 4),
      tree(436, 262, 104, '#1f7a66', '#ffe79a', 7),
      rect(0, 250, w, 120, down('#8fb0b8', '#5f8296')),
      stroke('M0 304H480', '#ffffff', 3, { 'stroke-dasharray': '24 20', opacity: 0.7 }),
      bus(236, 290, 318, ink.amber),
      shadow(240, 338, 120, 7),
      person({
        ...pupils,
        x: 152,
        height: 84,
        woman: true,
        hair: 'pony',
        hairColour: '#b9763a',
        top: '#fff1dc',
        bottom: ink.coral,
        wear: 'skirt',
        backpack: ink.cyan,
        right: 'link',
        left: 'wave',
        skin: skins[0],
      }),
      person({
        ...pupils,
        x: 192,
        height: 90,
        hair: 'curly',
        top: ink.cyan,
        bottom: '#2c4a7c',
        wear: 'shorts',
        backpack: ink.orange,
        skin: skins[3],
        stance: 'walk',
      }),
      person({
        ...pupils,
        x: 232,
        height: 82,
        woman: true,
        hair: 'bob',
        top: ink.coral,
        bottom: '#1e3560',
        wear: 'trousers',
        backpack: ink.amber,
        skin: skins[4],
      }),
      person({
        ...pupils,
        x: 272,
        height: 92,
        hair: 'cap',
        top: ink.lagoon,
        bottom: '#d9b88c',
        wear: 'shorts',
        backpack: '#1e4b95',
        skin: skins[1],
        stance: 'walk',
        right: 'wave',
      }),
      person({
        ...pupils,
        x: 320,
        height: 126,
        child: false,
        woman: true,
        hair: 'bun',
        top: '#1e4b95',
        bottom: '#f1e3cc',
        wear: 'skirt',
        skin: skins[2],
        left: 'out',
        right: 'easy',
      }),
      air(w, h, mood, 338, 76, 0.16),
    ]
  },
  'Sports-team-travel': (w, h) => {
    const mood = moods.morning
    const player = (x, height, seed, more) => {
      const looks = [
        { hair: 'short' },
        { hair: 'pony', woman: true, hairColour: '#7b4526' },
        { hair: 'crop' },
        { hair: 'curly' },
        { hair: 'bun', woman: true },
      ][seed]
      return person({
        x,
        y: 326,
        height,
        ...inLight(mood, 0.12),
        top: ink.orange,
        bottom: '#ffffff',
        wear: 'shorts',
        skin: skins[seed],
        ...looks,
        stance: seed % 2 ? 'walk' : 'stand',
        ...more,
        extra: path('M-7.8 -71L7.8 -71L7.5 -67L-7.5 -67z', '#ffffff', { opacity: 0.9 }),
      })
    }
    return [
      sky(w, 240, mood),
      sun(110, 130, 19, mood, 8),
      cloud(330, 96, 190, '#ffffff', 4, 0.75),
      cloud(170, 74, 120, '#ffffff', 7, 0.5),
      birds(290, 60, 5, '#0b4a62', 4, 5),
      mountains(w, 244, 84, '#4b9db0', mood.haze, 5, { count: 5 }),
      hills(w, 236, 20, '#3f9a8a', mood.haze, 6),
      pines(0, 250, 150, 40, '#1f6f70', mood.light, 8, 3),
      pines(350, 250, 150, 44, '#1f6f70', mood.light, 8, 9),
      rect(0, 250, w, 120, down('#c9c3b4', '#7d93a6')),
      stroke('M0 296H480', '#ffffff', 3, { 'stroke-dasharray': '26 22', opacity: 0.55 }),
      bus(250, 280, 350, ink.cyan),
      shadow(240, 328, 140, 8),
      player(138, 128, 0, { left: 'down', right: 'strap', backpack: '#021d49' }),
      player(190, 120, 1, { left: 'wave', right: 'down' }),
      player(242, 132, 2, { left: 'around', right: 'around' }),
      player(290, 126, 3, {
        left: 'down',
        right: 'hold',
        holding: { right: thing('soccer-ball', 3, 5, 13) },
      }),
      player(342, 122, 4, { left: 'strap', right: 'down', backpack: '#021d49' }),
      air(w, h, mood, 110, 130, 0.18),
    ]
  },
  'Pro-sports-vacation': (w, h) => {
    const mood = moods.dusk
    const stand = (top, bottom, tone, seed) => {
      const luck = chance(seed)
      return [
        path(
          `M-10 ${top + 22}Q240 ${top - 20} 490 ${top + 22}V${bottom + 18}Q240 ${bottom - 18} -10 ${bottom + 18}z`,
          down(mix(tone, '#ffffff', 0.08), tone),
        ),
        times(300, () => {
          const x = luck.between(0, 480)
          const arc = ((x - 240) / 240) ** 2 * 20 - 12
          return circle(
            x,
            luck.between(top + 18, bottom + 8) + arc,
            luck.between(1.7, 2.6),
            luck.pick([ink.amber, ink.coral, '#fff1dc', ink.lagoon, '#fff1dc', ink.orange]),
            { opacity: luck.between(0.45, 0.95) },
          )
        }),
      ]
    }
    const mast = x => [
      stroke(`M${x} 140V40`, '#2a2f66', 4),
      rect(x - 22, 26, 44, 20, '#2a2f66', { rx: 3 }),
      times(8, index => lamp(x - 16 + (index % 4) * 10.6, 31 + Math.floor(index / 4) * 9, 3, '#fff0c0', 0.5)),
    ]
    return [
      sky(w, 220, mood),
      stars(w, 60, 3, 20),
      streaks(w, 100, 30, mood.cloud, 5, 8, 0.5),
      mast(92),
      mast(388),
      stand(112, 158, '#3a3f80', 3),
      path('M-10 172Q240 136 490 172V180Q240 144 -10 180z', ink.cyan),
      stand(160, 206, '#2a2f6c', 8),
      path('M-10 226Q240 184 490 226V372H-10z', down('#58b07a', '#1f7a68')),
      times(5, index =>
        path(`M${20 + index * 96} 208L${-60 + index * 132} 372h66L${68 + index * 96} 208z`, '#ffffff', {
          opacity: 0.08,
        }),
      ),
      ellipse(240, 262, 62, 19, 'none', { stroke: '#ffffff', 'stroke-width': 2.4, opacity: 0.75 }),
      stroke('M0 262H480', '#ffffff', 2.4, { opacity: 0.75 }),
      beam(92, 44, -34, 230, 44, '#fff0c0', 0.36),
      beam(388, 44, 34, 230, 44, '#fff0c0', 0.36),
      ellipse(240, 262, 8, 2.4, '#04122e', { opacity: 0.3 }),
      thing('soccer-ball', 240, 254, 17),
      confetti(100, 60, 280, 130, 40, 6, 3.4),
      rect(0, 334, w, 40, down('#232a66', '#0d1440')),
      rect(0, 326, w, 5, '#fff1dc'),
      times(13, index => rect(index * 40 + 6, 330, 3, 44, '#fff1dc', { opacity: 0.7 })),
      [150, 196, 244, 290, 336].map((x, index) =>
        anybody(index + 42, {
          x,
          y: 412 + (index % 2) * 5,
          height: 128,
          top: index % 2 ? ink.orange : ink.cyan,
          bottom: '#2c4a7c',
          wear: 'trousers',
          sleeves: 'short',
          left: index % 2 ? 'cheer' : 'around',
          right: index % 2 ? 'cheer' : 'wave',
          ...inLight(mood, 0.25),
        }),
      ),
      air(w, h, mood, 240, 150, 0.16),
    ]
  },
}
