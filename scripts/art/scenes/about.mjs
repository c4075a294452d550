import { dome, street, tower } from '../vocabulary/buildings.mjs'
import { layers, meadow, sea, shadow } from '../vocabulary/land.mjs'
import { ink } from '../vocabulary/paint.mjs'
import { person, skins } from '../vocabulary/people.mjs'
import { air, birds, cloud, moods, sky, sun } from '../vocabulary/sky.mjs'
import { sailboat } from '../vocabulary/things.mjs'

export const pictures = [
  {
    name: 'about-us',
    size: [345, 190],
    quality: 88,
    draw: (w, h) => {
      const mood = moods.golden
      const [sunX, horizon] = [196, 104]
      return [
        sky(w, horizon + 6, mood),
        cloud(250, 52, 150, '#ffc9a0', 5, 0.6),
        cloud(70, 38, 120, '#ffd8b4', 9, 0.5),
        sun(sunX, horizon - 20, 13, mood, 8),
        birds(222, 36, 4, mood.shade, 4, 3),
        layers(w, horizon - 12, 7, 2, '#5d7fa6', '#ffb98a', 21),
        street(4, horizon + 9, 128, 26, 6, { shade: mood.shade, dim: 0.22, count: 9 }),
        dome(74, horizon + 9, 46, '#f4c793', '#2f8f98', '#ffe3a3'),
        tower(122, horizon + 9, 9, 46, '#f4c793', '#2f8f98', '#ffe3a3'),
        sea(w, horizon + 8, h, mood, { sunX }),
        sailboat(168, horizon + 22, 20, '#fff3d8', mood.shade),
        meadow(w, 160, h, '#3d7f5c', '#ffd08a', 4),
        air(w, h, mood, sunX, horizon, 0.14),
        shadow(270, 181, 22, 4, '#1c1440', 0.5),
        person({
          x: 270,
          y: 180,
          height: 104,
          hair: 'short',
          skin: skins[2],
          top: ink.cyan,
          bottom: '#e7cfa4',
          wear: 'shorts',
          backpack: ink.coral,
          right: 'hip',
          dusk: mood.figure,
          dim: 0.2,
          light: [-0.75, -0.7, '#ffe0a0', 0.95, 0.4],
        }),
      ]
    },
  },
]
