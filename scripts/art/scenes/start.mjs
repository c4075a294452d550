import { beach, layers, sea, shadow } from '../vocabulary/land.mjs'
import { down, ink, rect } from '../vocabulary/paint.mjs'
import { glass, person, skins } from '../vocabulary/people.mjs'
import { palm } from '../vocabulary/plants.mjs'
import { air, birds, cloud, moods, sky, sun } from '../vocabulary/sky.mjs'
import { sailboat } from '../vocabulary/things.mjs'

export const friends = (x, y, height, mood) => {
  const common = { y, dusk: mood.figure, dim: 0.3, light: [0.75, -0.7, '#ffe0a0', 0.95, 0.4] }
  return [
    person({
      ...common,
      x: x - height * 0.46,
      height: height * 0.94,
      woman: true,
      hair: 'wavy',
      hairColour: '#7b4526',
      skin: skins[0],
      top: ink.amber,
      bottom: ink.amber,
      wear: 'dress',
      sleeves: 'none',
      left: 'toast',
      right: 'around',
      holding: { left: glass() },
      stance: 'lean',
    }),
    person({
      ...common,
      x: x - height * 0.24,
      height: height * 1.03,
      hair: 'short',
      skin: skins[2],
      top: '#fff1dc',
      bottom: '#2c4a7c',
      wear: 'shorts',
      left: 'around',
      right: 'around',
    }),
    person({
      ...common,
      x: x - height * 0.01,
      height: height * 0.92,
      woman: true,
      hair: 'bun',
      hairColour: '#20182c',
      skin: skins[4],
      top: ink.coral,
      bottom: '#f1e3cc',
      wear: 'skirt',
      sleeves: 'none',
      left: 'around',
      right: 'around',
      stance: 'close',
    }),
    person({
      ...common,
      x: x + height * 0.22,
      height: height * 1.06,
      hair: 'curly',
      hairColour: '#2b1b1e',
      skin: skins[3],
      top: ink.cyan,
      bottom: '#d9b88c',
      wear: 'trousers',
      left: 'around',
      right: 'around',
      stance: 'lean',
    }),
    person({
      ...common,
      x: x + height * 0.46,
      height: height * 0.95,
      woman: true,
      hair: 'long',
      hairColour: '#b9763a',
      skin: skins[1],
      top: '#69ceda',
      bottom: '#69ceda',
      wear: 'dress',
      left: 'around',
      right: 'toast',
      holding: { right: glass() },
    }),
  ]
}

export const pictures = [
  {
    name: 'start-background',
    size: [390, 844],
    scale: 2.6,
    quality: 74,
    draw: (w, h) => {
      const mood = moods.golden
      // The logo, the slogan and the two buttons stand on the lower two fifths, so all that happens is above them.
      const [sunX, horizon, feet] = [272, 306, 474]
      return [
        sky(w, horizon + 12, mood),
        cloud(96, 236, 250, '#ffb98a', 5, 0.55),
        cloud(330, 196, 210, '#ffc9a0', 9, 0.5),
        cloud(40, 180, 150, '#ffe0b8', 12, 0.45),
        sun(sunX, horizon - 24, 28, mood, 8),
        cloud(238, 284, 300, '#ff9f72', 14, 0.5),
        cloud(30, 292, 220, '#ff9a6c', 3, 0.55),
        birds(150, 142, 6, '#0b4a72', 5, 3),
        layers(w, horizon - 19, 9, 2, '#5d7fa6', '#ffb98a', 21),
        sea(w, horizon, 580, mood, { sunX }),
        sailboat(98, horizon + 22, 36, '#fff3d8', mood.shade),
        beach(w, 424, h, '#eaa566', { seed: 2, tilt: -22, foam: '#ffeccb' }),
        shadow(196, feet + 1, 120, 8, '#4a1c40', 0.5),
        friends(195, feet, 154, mood),
        // Both trunks stand beside the picture: at its edge they would run down behind the words.
        palm(-34, 690, 520, '#0b2f52', '#2c8f93', 4, 0.045),
        palm(428, 610, 590, '#0a2c50', '#2c8f93', 11, -0.02),
        air(w, h, mood, sunX, horizon - 20, 0.16),
        rect(
          0,
          400,
          w,
          h - 400,
          down(
            [0, '#5a2a5c', 0],
            [0.17, '#5a2a5c', 0.16],
            [0.29, '#35245f', 0.66],
            [0.4, '#14205a', 0.88],
            [0.56, ink.navy, 0.98],
            [0.66, ink.navy, 1],
            [1, '#011536', 1],
          ),
        ),
      ]
    },
  },
]
