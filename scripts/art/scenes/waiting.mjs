// What moves while people wait for a search: a plane that circles the world.
import { thing } from '../vocabulary/things.mjs'

export const pictures = [
  { name: 'waiting-globe', size: [140, 140], draw: () => thing('globe-showing-americas', 70, 70, 150) },
  { name: 'waiting-plane', size: [52, 52], draw: () => thing('airplane', 26, 26, 44, { turn: 45 }) },
]
