// What lies behind a window or a terrace, so that the same hotel can stand by the sea, in a town or in the mountains.
import { street } from '../../vocabulary/buildings.mjs'
import { layers, meadow, mountains, sea } from '../../vocabulary/land.mjs'
import { mix } from '../../vocabulary/paint.mjs'
import { pines } from '../../vocabulary/plants.mjs'

const grounds = {
  sea: (width, y, bottom, mood, sunX, seed) => [
    layers(width, y - width * 0.03, width * 0.02, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, seed),
    sea(width, y, bottom, mood, { sunX }),
  ],
  town: (width, y, bottom, mood, _, seed) => {
    const tall = (bottom - y) * 0.9
    const count = Math.max(3, Math.round(width / tall))
    return [
      street(-8, bottom - tall * 0.3, width + 16, tall * 1.3, seed + 5, { count, shade: mood.shade, dim: 0.45 }),
      street(-4, bottom + 1, width + 8, tall, seed, { count, shade: mood.shade, dim: 0.15 }),
    ]
  },
  mountains: (width, y, bottom, mood, _, seed) => {
    const tall = bottom - y
    return [
      mountains(width, y + tall * 0.4, tall * 1.7, mix('#3f93ae', mood.shade, 0.3), mood.haze, seed, { count: 5 }),
      pines(-10, y + tall * 0.62, width + 20, tall * 0.5, mix('#145a66', mood.shade, 0.25), mood.light, 18, seed),
      meadow(width, y + tall * 0.6, bottom, mix('#5fa077', mood.shade, 0.2), mood.light, 4),
    ]
  },
}

export const outlooks = Object.keys(grounds)

export const outlook = (kind, width, y, bottom, mood, { sunX, seed = 1 } = {}) =>
  grounds[kind](width, y, bottom, mood, sunX, seed)
