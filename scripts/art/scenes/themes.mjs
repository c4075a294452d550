// The twenty trip themes. Tiles cut a square or a circle from the middle, headers show the whole width.
import { couples } from './themes/couples.mjs'
import { families } from './themes/families.mjs'
import { journeys } from './themes/journeys.mjs'
import { parties } from './themes/parties.mjs'
import { schools } from './themes/schools.mjs'

export const scenes = { ...parties, ...families, ...schools, ...couples, ...journeys }

export const pictures = Object.entries(scenes).map(([name, draw]) => ({
  name,
  size: [480, 360],
  scale: 1.6,
  quality: 76,
  draw,
}))
