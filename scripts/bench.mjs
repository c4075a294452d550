// Measures filtering and rendering of a long list of stays.
import { findCities } from '../mock-backend/cities.ts'
import { offersIn, resultOf } from '../mock-backend/services/hotels/results.ts'
import { exploreReducer, initialExploreState } from '../src/services/contexts/exploreReducer.ts'
import { filterHotels } from '../src/services/utils/filterHotels.ts'
import { keepUnchanged } from '../src/services/utils/keepUnchanged.ts'
import { benchScreens } from './benchScreens.mjs'

const HOTELS = 2000
const RUNS = 50
const FRAME_MS = 1000 / 60

const stay = { from: '2027-05-07', to: '2027-05-10', rooms: [{ adults: 2, kids: [] }] }
const viewer = { picture: name => `https://example.com/${name}.webp`, wished: new Set(), planned: new Set() }
const hotels = 'abcdefghijklmnopqrstuvwxyz'
  .split('')
  .flatMap(letter => findCities(letter, 1))
  .flatMap(city => offersIn(city, stay))
  .slice(0, HOTELS)
  .map(resultOf(viewer))
const reply = JSON.stringify({ Hotels: hotels })
const reversed = JSON.stringify({ Hotels: hotels.toReversed() })

const idOf = ({ ID }) => ID
const listed = exploreReducer(initialExploreState, { type: 'GET_CITY_HOTELS_SUCCESS', payload: { Hotels: hotels } })
const known = listed.hotelsResult.Hotels

const filter = {
  hotelName: 'park hotel',
  priceRangeFilter: { minPrice: 200, maxPrice: 2000 },
  ratingFilter: [3, 4],
  trustYouFilter: ['EXCELLENT', 'GOOD'],
}

const steps = {
  'read a new list': () => JSON.parse(reply).Hotels,
  'read it in another order': () => keepUnchanged(known, JSON.parse(reversed).Hotels, idOf),
  'filter on the map': () => filterHotels(known, filter),
  'sort by price': () => known.toSorted((a, b) => a.LowestPackagePrice - b.LowestPackagePrice),
  'update the state': () =>
    exploreReducer(listed, { type: 'GET_MORE_CITY_HOTELS_SUCCESS', payload: { Hotels: hotels.slice(0, 20), page: 1 } }),
}

console.log(`${hotels.length} hotels, ${Math.round(reply.length / 1024)} KB; one frame is ${FRAME_MS.toFixed(1)} ms`)
for (const [name, step] of Object.entries(steps)) {
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now()
    step()
    return performance.now() - start
  }).sort((a, b) => a - b)
  const median = times[RUNS / 2]
  console.log(
    `${name.padEnd(26)}${median.toFixed(2).padStart(8)} ms${median > FRAME_MS ? '  longer than a frame' : ''}`,
  )
}

await benchScreens(hotels)
