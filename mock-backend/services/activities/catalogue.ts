// biome-ignore-all format: tables read best in rows
import type { ActivityDuration } from '@/services/records/activities'

import { type Corner, photosOfCorner } from '../../samplePhotos'
import type { Scenery } from '../../scenery'

/** Interests by tag id. */
export const interests: Record<number, string> = {
  21909: 'Outdoor Activities',
  21910: 'Art & Culture',
  21911: 'Food & Drink',
  21912: 'Tickets & Passes',
  21913: 'Tours, Sightseeing & Cruises',
  21915: 'Classes & Workshops',
  21916: 'Seasonal and Special Occasions',
}

/**
 * How an activity is booked. "ticket": one price for all ages and no start time; "transfer": with pick-up;
 * "active": asks each traveller questions; "bus": has routes; "winter": only from November to January.
 */
export type Manner = 'tour' | 'ticket' | 'transfer' | 'active' | 'bus' | 'winter'

/**
 * One activity as sold anywhere, not yet tied to a city. productAt in products.ts joins it with a
 * city and a style, so whatever depends on those two, such as the final price or the photos, is
 * worked out there.
 */
export interface Idea {
  title: string
  /**
   * Key of `interests`. The search compares it with the wanted tags, and detailOf multiplies it by
   * ten to make the id of `tag`, so 21911 leads to 219110.
   */
  interest: number
  /** Tag below the interest. */
  tag: string
  /**
   * Only the motif is kept, because one idea can need other photos in the mountains than at the
   * beach. photosOf resolves it once the city is known.
   */
  scene: Scene
  /**
   * Holds one of three forms, chosen by durationOf, so code that needs minutes has to cope with
   * fixed, variable and unstructured durations.
   */
  duration: ActivityDuration
  /** US dollars for an adult. */
  price: number
  /**
   * Decides more than the booking: age bands, prices, options, pick-up, questions, itinerary and
   * inclusions all branch on it.
   */
  manner: Manner
  text: string
}

/**
 * Pads each number to two digits, so photos('place', 3, 11) gives 'place-03' and 'place-11'. These
 * are names, not URLs; the `picture` function of the caller turns them into URLs later.
 */
const photos = (stem: string, ...numbers: number[]) => numbers.map(number => `${stem}-${String(number).padStart(2, '0')}`)
/**
 * Relies on exactly two pictures per motif: drawn('kayak') gives 'activity-kayak-01' and
 * 'activity-kayak-02'.
 */
const drawn = (name: string) => photos(`activity-${name}`, 1, 2)
/**
 * The three lists have names because motifs share them: inTown serves the old town and also the
 * skyline of a town, and peaks serves both the skyline and the hike in the mountains.
 */
const inTown = photos('place', 3, 11, 19)
const overlooking = photos('place', 2, 10, 18)
const peaks = photos('place', 4, 12, 20)

/** Sample photos by motif, some of them per scenery. */
const scenes = {
  oldTown: inTown,
  skyline: { beach: overlooking, city: overlooking, town: inTown, mountains: peaks },
  balloons: photos('place', 5, 13, 21),
  fair: photos('place', 6, 14, 22),
  vineyard: photos('place', 8, 16, 24),
  hike: { beach: drawn('walk'), city: drawn('walk'), town: drawn('walk'), mountains: peaks },
  kayak: { beach: drawn('kayak'), city: drawn('kayak'), town: drawn('kayak'), mountains: photos('place', 7, 15, 23) },
  market: drawn('market'),
  cruise: drawn('cruise'),
  party: drawn('party'),
  paddle: drawn('paddle'),
  transfer: drawn('transfer'),
  cooking: drawn('cooking'),
  museum: drawn('museum'),
  bus: drawn('bus'),
  mural: drawn('mural'),
  bikes: drawn('bikes'),
  concert: drawn('concert'),
  beer: drawn('beer'),
  terrace: 'terrace',
  bar: 'bar',
  spa: 'spa',
} satisfies Record<string, string[] | Record<Scenery, string[]> | Corner>

/**
 * Follows the keys of `scenes`, whose exact names survive because `satisfies` checks the object
 * without widening it. A row with an unknown motif therefore doesn't compile.
 */
type Scene = keyof typeof scenes

/**
 * Lists come straight from `scenes` and are not copied, so callers must not sort or change them in
 * place. productAt slices them into a new list.
 */
export const photosOf = (scene: Scene, scenery: Scenery): string[] => {
  const shown = scenes[scene]
  // A string names a corner, whose photos depend on the scenery too. It has to be handled first,
  // or the last line would look up a scenery on a piece of text.
  if (typeof shown === 'string') return photosOfCorner(shown, scenery)
  // A plain list fits every scenery. What remains is a record by scenery, so 'kayak' gives place
  // photos in the mountains and the drawn pair elsewhere.
  return Array.isArray(shown) ? shown : shown[scenery]
}

/**
 * The positions have to match the destructuring in `ideas`. Title, tag and text are all strings,
 * so the compiler wouldn't notice if two of them were swapped.
 */
type Row = [
  title: string,
  interest: number,
  tag: string,
  scene: Scene,
  /** Minutes, a range of minutes, or free text. */
  duration: number | [number, number] | string,
  price: number,
  manner: Manner,
  text: string,
]

/**
 * The position of a row is part of the product codes: with four styles, the first row owns numbers
 * 1 to 4, and 'Airport Transfer', the fifth, owns 17 to 20. Add new rows at the end, because a row
 * put in between would give later activities other codes, and with them other seeded prices and
 * suppliers. Titles are keys as well: productNamed and the booking questions in details.ts look
 * them up literally.
 */
const rows: Row[] = [
  ['Old Town Walking Tour', 21913, 'Walking Tours', 'oldTown', 150, 29, 'tour', 'Walk through the oldest streets with a guide who grew up here, and hear the stories behind their doors.'],
  ['Street Food Tasting Walk', 21911, 'Food Tours', 'market', 180, 68, 'tour', 'Taste what people here really eat, at six stalls and counters that you would walk past on your own.'],
  ['Sunset Cruise', 21913, 'Day Cruises', 'cruise', 120, 54, 'tour', 'Watch the sun go down from the water, with a drink in your hand and the town behind you.'],
  ['Kayak Tour', 21909, 'Kayaking', 'kayak', 180, 72, 'active', 'Paddle along quiet shores, stop for a swim, and get back with new muscles. No experience needed.'],
  ['Airport Transfer', 21913, 'Transfers', 'transfer', [30, 75], 38, 'transfer', 'A driver waits with your name, helps with the bags, and takes you to your door.'],
  ['Observation Deck Ticket', 21912, 'Attraction Tickets', 'skyline', 'Flexible', 34, 'ticket', 'See everything from the top, by day or by night. Come when the sky is clear.'],
  ['Cooking Class with a Local Chef', 21915, 'Cooking Classes', 'cooking', 210, 89, 'tour', 'Shop at the market, cook four courses together, and eat them at one long table.'],
  ['Hot-Air Balloon Ride', 21909, 'Balloon Rides', 'balloons', 240, 189, 'active', 'Rise with the sun, float for an hour, and toast your landing the traditional way.'],
  ['Museum Highlights Tour', 21910, 'Museum Tours', 'museum', 120, 45, 'tour', 'Skip the line and see the ten works that everybody should know, without tired feet.'],
  ['Hop-On Hop-Off Bus', 21912, 'Bus Passes', 'bus', 1440, 39, 'bus', 'Two lines, all sights, one ticket: get off where you like, and catch the next bus.'],
  ['Wine Tasting at a Vineyard', 21911, 'Wine Tastings', 'vineyard', 270, 95, 'tour', 'Meet the family that makes the wine, walk through its rows, and taste six of its best.'],
  ['Guided Hike with a View', 21909, 'Hiking Tours', 'hike', 330, 58, 'active', 'Leave the town behind, climb slowly, and have lunch where the view is best.'],
  ['Ferris Wheel Ticket', 21912, 'Attraction Tickets', 'fair', 40, 17, 'ticket', 'Three rounds above the roofs. The last cabin leaves an hour before midnight.'],
  ['Street Art Walk', 21910, 'Art Tours', 'mural', 120, 27, 'tour', 'Find painted walls in back yards and under bridges, with somebody who knows who painted them.'],
  ['Cocktail Workshop', 21915, 'Mixing Classes', 'bar', 105, 62, 'tour', 'Shake three classics and one of your own, and take the recipes home.'],
  ['Skyline by Night Tour', 21913, 'Night Tours', 'skyline', 150, 49, 'tour', 'The best viewpoints after dark, in a minibus that stops wherever somebody wants a photo.'],
  ['Festive Lights Tour', 21916, 'Holiday Tours', 'fair', 120, 35, 'winter', 'See the town in its winter lights, with hot drinks at every second stop.'],
  ['Countryside Day Trip', 21913, 'Day Trips', 'vineyard', 540, 119, 'transfer', 'Small villages, a long lunch and hardly any plan. We pick you up and bring you back.'],
  ['Bike Tour', 21909, 'Bike Tours', 'bikes', 195, 46, 'active', 'Flat roads, good bikes and a guide who knows every short cut.'],
  ['Evening Concert', 21910, 'Concerts', 'concert', 90, 52, 'tour', 'An hour and a half of music in a hall that was built for it.'],
  ['Dinner on the Terrace', 21911, 'Dining Experiences', 'terrace', 150, 84, 'tour', 'Three courses outdoors, with the lights of the town below you.'],
  ['City Pass for 3 Days', 21912, 'City Passes', 'bus', 4320, 109, 'ticket', 'Museums, buses and boats for three days. It starts with your first visit.'],
  ['Stand-Up Paddle Lesson', 21915, 'Water Sports Lessons', 'paddle', 90, 49, 'active', 'On your feet within twenty minutes, or the next lesson is free.'],
  ['Birthday Boat Party', 21916, 'Celebrations', 'party', 180, 98, 'tour', 'A boat, music, a cake and your group. Tell us whose day it is.'],
  ['Architecture Walk', 21910, 'Architecture Tours', 'skyline', 135, 32, 'tour', 'From the first stone house to the newest tower, with a view from inside two of them.'],
  ['Craft Beer Tour', 21911, 'Beer Tours', 'beer', 200, 65, 'tour', 'Three small breweries, twelve small glasses, and something to eat in between.'],
  ['Spa Morning', 21909, 'Spas', 'spa', 180, 76, 'ticket', 'Warm water, quiet rooms and nobody who wants anything from you.'],
  ['Photography Walk', 21915, 'Photography Classes', 'oldTown', 150, 57, 'tour', 'Learn to see light, with a photographer who helps with any camera, phones included.'],
  ['Two-Day Trek with a Night in a Hut', 21909, 'Multi-day Tours', 'hike', 2160, 219, 'active', 'Walk from hut to hut, sleep above the clouds, and come back changed.'],
  ['Harbor Market Morning', 21916, 'Seasonal Markets', 'market', [60, 150], 22, 'ticket', 'Fish, flowers and gossip: the market at its best, before the crowds come.'],
]

/**
 * The type of the value picks the form: 150 becomes a fixed duration, and 'Flexible' becomes an
 * unstructured one, which has no minutes and so never matches a duration filter.
 */
const durationOf = (duration: Row[4]): ActivityDuration => {
  if (typeof duration === 'number') return { fixedDurationInMinutes: duration }
  if (typeof duration === 'string') return { unstructuredDuration: duration }
  // Only the pair is left here. [30, 75] becomes 30 to 75 minutes, and the duration filter later
  // goes by the 75.
  return { variableDurationFromMinutes: duration[0], variableDurationToMinutes: duration[1] }
}

/**
 * Keeps the order of `rows`, on which the product numbers depend. It runs once on loading, so all
 * products of an idea share the same object and must not change it.
 */
export const ideas: Idea[] = rows.map(([title, interest, tag, scene, duration, price, manner, text]) => ({
  title,
  interest,
  tag,
  scene,
  duration: durationOf(duration),
  price,
  manner,
  text,
}))

/** Variants of each idea. */
export const styles = [
  { name: '', factor: 1, most: 15 },
  { name: 'Small-Group', factor: 1.28, most: 8 },
  { name: 'Private', factor: 1.95, most: 9 },
  { name: 'Family', factor: 0.94, most: 12 },
] as const

/**
 * productAt multiplies a seeded draw by the length of this list, so adding or removing a name
 * moves existing products to other suppliers but leaves their remaining values alone.
 */
export const suppliers = ['Blue Door Tours', 'Wander & Co.', 'Lantern Walks', 'Good Company Trips', 'Compass Friends', 'Open Air Club', 'Extranomical Tours']
