import { beach, layers, sea, shadow } from '../vocabulary/land.mjs'
import { across, rect } from '../vocabulary/paint.mjs'
import { palm } from '../vocabulary/plants.mjs'
import { air, birds, cloud, moods, sky, sun } from '../vocabulary/sky.mjs'
import { sailboat } from '../vocabulary/things.mjs'
import { friends } from './start.mjs'

const PAGE = '#fff4e2'
export const pictures = [
  {
    name: 'PromoBanner2',
    size: [343, 152],
    quality: 92,
    draw: (w, h) => {
      const mood = moods.golden
      const [sunX, horizon] = [292, 76]
      return [
        sky(w, horizon + 4, mood),
        cloud(210, 40, 130, '#ffc9a0', 5, 0.6),
        cloud(320, 30, 110, '#ffd8b4', 9, 0.6),
        sun(sunX, horizon - 14, 13, mood, 8),
        birds(236, 24, 4, mood.shade, 4, 3),
        layers(w, horizon - 7, 5, 2, '#5d7fa6', '#ffb98a', 21),
        sea(w, horizon, h, mood, { sunX }),
        sailboat(200, horizon + 10, 16, '#fff3d8', mood.shade),
        beach(w, 114, h, '#eab27a', { seed: 2, tilt: -8, foam: '#fff0d8' }),
        air(w, h, mood, sunX, horizon, 0.16),
        // The words stand on the left.
        rect(0, 0, w, h, across([0, PAGE, 1], [0.4, PAGE, 0.97], [0.56, PAGE, 0.7], [0.74, PAGE, 0], [1, PAGE, 0])),
        shadow(268, 143, 54, 5, '#4a1c40', 0.45),
        friends(268, 142, 86, mood),
        palm(356, 170, 160, '#0f3f66', '#2f9a98', 11, -0.08),
      ]
    },
  },
]
