/*
 * Deals building photos to the hotels of one city. The city's style selects the photos, and the
 * returned function keeps them in a queue between calls. A call takes the first photo that suits
 * the category and moves it to the end. Create one dealer per city and call it in the order in
 * which the hotels are listed, or neighbours may look alike.
 */
import type { City } from '../../cities'
import { type Building, photoOfBuilding } from '../../samplePhotos'
import { type Style, styleOf } from '../../scenery'
import type { Category } from './hotelNames'

/** Building photos by style and class; `usual` ones fit any category of hotel. */
const standing: Record<Style, { grand: Building[]; usual: [Building, ...Building[]]; modest: Building[] }> = {
  beach: { grand: ['beachHotel', 'bay'], usual: ['thatch', 'neon', 'bungalows'], modest: ['surf', 'villa'] },
  mountains: { grand: ['castle', 'terraces'], usual: ['chalet', 'lakeLodge', 'inn'], modest: ['cabins'] },
  city: { grand: ['spire', 'sail', 'tower'], usual: ['bow', 'loft'], modest: ['brownstone', 'corner'] },
  south: { grand: ['palazzo', 'loggia'], usual: ['townHotel', 'quay'], modest: ['corner', 'villa'] },
  north: { grand: ['palazzo', 'rotunda'], usual: ['gables', 'quay', 'townHotel'], modest: ['corner', 'brownstone'] },
  smallTown: { grand: ['townHotel', 'villa'], usual: ['porch', 'corner'], modest: ['motorLodge'] },
}

const modestStays = new Set<Category>(['Inn', 'Lodge', 'Apartment', 'Guest house', 'Bed and breakfast', 'Hostel'])

/** Distributes building photos so that neighbours in a list differ. */
export const dealBuildings = (city: City) => {
  const { grand, usual, modest } = standing[styleOf(city)]
  const all = [...grand, ...usual, ...modest]
  // Cities also appear next to each other.
  const first = city.cityId % all.length
  let waiting = [...all.slice(first), ...all.slice(0, first)]
  const rounds = new Map<Building, number>()

  return (category: Category) => {
    // Modest stays skip the grand photos and other hotels skip the modest ones. The usual ones are
    // open to both.
    const others = modestStays.has(category) ? grand : modest
    const building = waiting.find(one => !others.includes(one)) ?? usual[0]
    waiting = [...waiting.filter(one => one !== building), building]
    // Counts up from the city's offset, so a building that returns asks for the next round.
    const round = rounds.get(building) ?? first
    rounds.set(building, round + 1)
    return photoOfBuilding(building, round)
  }
}
