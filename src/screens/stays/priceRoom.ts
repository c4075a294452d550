import type { MapPoint, MapRegion } from '@/platform/areaMap'
import { placeOf } from '@/platform/mapCamera'
import { SCREEN_WIDTH } from '@/ui/theme'

/** What a price takes on the map, with a little air around it. */
const WIDE = 80
const HIGH = 38

/** How many pixels a degree is wide, in steps: prices don't come and go at every touch of the map. */
export const scaleOf = ({ longitudeDelta }: MapRegion) =>
  2 ** (Math.floor(4 * Math.log2(SCREEN_WIDTH / longitudeDelta)) / 4)

/** Those whose prices can stand on the map without covering each other. The first in the list go first. */
export const withRoomForPrices = <Entry extends { place: MapPoint }>(entries: Entry[], scale: number) => {
  const priced = new Map<Entry, { x: number; y: number }>()
  const [first] = entries
  if (!first) return priced
  for (const entry of entries) {
    const { x, y } = placeOf({ ...first.place, scale }, entry.place)
    const isFree = [...priced.values()].every(one => Math.abs(one.x - x) >= WIDE || Math.abs(one.y - y) >= HIGH)
    if (isFree) priced.set(entry, { x, y })
  }
  return priced
}
