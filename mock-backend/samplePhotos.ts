import type { Scenery } from './scenery'
import { pick } from './seeded'

// Sample photos by subject, in the order in which `scripts/art/scenes/photos.mjs` draws them.

/** Subjects that share one name in turns. */
const buildings = ['beachHotel', 'villa', 'tower', 'bungalows', 'chalet', 'townHotel'] as const
/** Variants of each building, each at another hour. */
const HOURS = 4
export type Building =
  | (typeof buildings)[number]
  | ('palazzo' | 'corner' | 'loft' | 'castle' | 'lakeLodge' | 'inn' | 'terraces' | 'cabins')
  | ('spire' | 'sail' | 'brownstone' | 'bow' | 'neon' | 'thatch' | 'bay' | 'surf')
  | ('quay' | 'gables' | 'rotunda' | 'loggia' | 'porch' | 'motorLodge')

const beds = ['double', 'king', 'twin', 'suite'] as const
export type Bed = (typeof beds)[number] | 'family'

const corners = ['pool', 'terrace', 'lobby', 'spa', 'bar', 'roof'] as const
export type Corner = (typeof corners)[number]

/** Variants of each room for each view from its window. */
const DOZEN = 12
const outlooks: Scenery[][] = [['beach'], ['city', 'town'], ['mountains']]
const outlookOf = (scenery: Scenery) => outlooks.findIndex(sceneries => sceneries.includes(scenery))

const name = (stem: string, number: number) => `${stem}-${String(number).padStart(2, '0')}`

type Random = () => number

export const photoOfBuilding = (building: Building, round: number) => {
  const order = buildings.findIndex(one => one === building)
  return order < 0
    ? name(`hotel-${building}`, 1 + (round % HOURS))
    : name('hotel', 1 + order + (round % HOURS) * buildings.length)
}

export const photoOfRoom = (bed: Bed, scenery: Scenery, random: Random) =>
  bed === 'family'
    ? name('room-family', 1 + pick(random, [0, 1]) + outlookOf(scenery) * 2)
    : name('room', 1 + beds.indexOf(bed) + pick(random, [0, 4, 8]) + outlookOf(scenery) * DOZEN)

export const photoOfBath = (scenery: Scenery, random: Random) =>
  name('bath', 1 + pick(random, [0, 1]) + outlookOf(scenery) * 2)

export const photosOfCorner = (corner: Corner, scenery: Scenery): [string, string] => {
  // Only seaside roofs have a view of towers.
  const outlook = corner === 'roof' && scenery === 'city' ? 0 : outlookOf(scenery)
  const first = 1 + corners.indexOf(corner) + outlook * DOZEN
  return [name('leisure', first), name('leisure', first + corners.length)]
}
