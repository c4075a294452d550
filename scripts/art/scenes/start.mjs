import { down, ink, rect } from '../vocabulary/paint.mjs'
import { air, birds, cloud, moods, sky, streaks, sun } from '../vocabulary/sky.mjs'
import { beach, layers, sea, shadow } from '../vocabulary/land.mjs'
import { overhang, palm } from '../vocabulary/plants.mjs'
import { glass, person, skins } from '../vocabulary/people.mjs'
import { sailboat } from '../vocabulary/things.mjs'

export const friends = (x, y, height, mood) => {
  const common = { y, dusk: mood.figure, dim: 0.3, light: [0.75, -0.7, '#ffe0a0', 0.95, 0.4] }
  return [
    person({ ...common, x: x - height * 0.46, height: height * 0.94, woman: true, hair: 'wavy', hairColour: '#7b4526', skin: skins[0], top: ink.amber, bottom: ink.amber, wear: 'dress', sleeves: 'none', left: 'easy', right: 'around', stance: 'lean' }),
    person({ ...common, x: x - height * 0.24, height: height * 1.03, hair: 'short', skin: skins[2], top: '#fff1dc', bottom: '#2c4a7c', wear: 'shorts', left: 'around', right: 'around' }),
    person({ ...common, x: x - height * 0.01, height: height * 0.92, woman: true, hair: 'bun', hairColour: '#20182c', skin: skins[4], top: ink.coral, bottom: '#f1e3cc', wear: 'skirt', sleeves: 'none', left: 'around', right: 'around', stance: 'close' }),
    person({ ...common, x: x + height * 0.22, height: height * 1.06, hair: 'curly', hairColour: '#2b1b1e', skin: skins[3], top: ink.cyan, bottom: '#d9b88c', wear: 'trousers', left: 'around', right: 'toast', holding: { right: glass() }, stance: 'lean' }),
    person({ ...common, x: x + height * 0.46, height: height * 0.95, woman: true, hair: 'long', hairColour: '#b9763a', skin: skins[1], top: '#69ceda', bottom: '#69ceda', wear: 'dress', left: 'toast', right: 'hip', holding: { left: glass() }, stance: 'stand' }),
  ]
}

export const pictures = [
  {
    name: 'start-background',
    size: [390, 844],
    quality: 80,
    draw: (w, h) => {
      const mood = moods.golden
      const [sunX, horizon] = [236, 388]
      return [
        sky(w, horizon + 12, mood),
        streaks(w, 210, 90, mood.cloud, 4, 10, 0.6),
        cloud(70, 300, 210, '#ffe9c4', 5, 0.7), cloud(330, 262, 190, '#ffe3b4', 9, 0.6), cloud(200, 340, 260, '#ffd9a0', 12, 0.55),
        sun(sunX, horizon - 26, 27, mood, 8),
        birds(92, 232, 6, '#0b4a72', 5, 3),
        layers(w, horizon - 20, 9, 3, '#3b7f98', mood.haze, 21),
        sea(w, horizon, 640, mood, { sunX, colour: '#07355f' }),
        sailboat(92, horizon + 20, 34, '#fff3d8', mood.shade),
        beach(w, 508, h, '#e09a5c', { seed: 2, tilt: -22, foam: '#ffeccb' }),
        shadow(196, 563, 130, 9, '#3a1c30', 0.5),
        friends(194, 562, 150, mood),
        palm(20, 640, 430, '#0b2f52', '#2c8f93', 4, 0.1),
        overhang(404, -12, 150, '#0a3a5c', '#2f8f9a', 6, -1),
        air(w, h, mood, sunX, horizon - 20, 0.16),
        rect(0, 440, w, h - 440, down([0, ink.navy, 0], [0.28, ink.navy, 0.25], [0.5, '#03204d', 0.82], [0.72, ink.navy, 0.96], [1, '#011536', 1])),
      ]
    },
  },
]
