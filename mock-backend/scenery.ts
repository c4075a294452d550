/*
 * Classifies a place by its landscape and its building style. `sceneryOf` tests lists of names and
 * country codes before it considers the population, and `styleOf` refines its answer "town" by
 * country and latitude.
 */
import type { Destination } from './destinations'

/** The look of a place, which selects its sample photos. */
export type Scenery = 'beach' | 'city' | 'town' | 'mountains'

/**
 * Splits at a comma with a space, so the joined parts of a long list must keep the space at their
 * ends. Names match exactly, including accents.
 */
const named = (names: string) => new Set(names.split(', '))

const beaches = named(
  'Miami, Miami Beach, Honolulu, San Diego, Cancún, Tulum, Playa del Carmen, Punta Cana, Montego Bay, Ubud, Key West, ' +
    'Myrtle Beach, Malibu, Santa Monica, Acapulco de Juárez, Puerto Vallarta, Cabo San Lucas, Phuket, Patong, Malé',
)

const mountains = named(
  'Banff, Queenstown, Aspen, Vail, Breckenridge, Park City, Jackson, Whistler, Mammoth Lakes, South Lake Tahoe, ' +
    'Steamboat Springs, Telluride, Zermatt, Davos, Sankt Moritz, Verbier, Grindelwald, Chamonix-Mont-Blanc, Megève, ' +
    'Courchevel, Innsbruck, Kitzbühel, Sankt Anton am Arlberg, Garmisch-Partenkirchen, Cortina d’Ampezzo, Bariloche',
)

const islands = named(
  'AG, AI, AW, BB, BS, CU, CV, CW, DM, DO, FJ, GD, GP, JM, KN, KY, LC, MQ, MU, MV, PF, SC, TC, VC, VG, VI',
)

/** Countries whose cities have an old centre, whatever their size. */
const oldCountries = named(
  'AL, AT, BE, BG, CH, CY, CZ, DE, DK, EE, EG, ES, FI, FR, GB, GR, HR, HU, IE, IL, IS, IT, LT, LU, LV, MA, ME, MT, NL, ' +
    'NO, PL, PT, RO, RS, SE, SI, SK, SM, TN, TR, VA',
)

const oldCities = named(
  'New Orleans, Charleston, Savannah, Santa Fe, Québec, Kyoto, Cartagena, Cusco, Antigua Guatemala',
)

/**
 * Also the default population: 150,000 is not below the limit, so a place of unknown size counts
 * as large.
 */
const LARGE = 150_000

type Spot = Pick<Destination, 'city' | 'countryCode'> & { population?: number }

/**
 * The first match wins, so a listed ski resort stays "mountains" in an old country: Zermatt never
 * reaches the test for CH. Paris is a "town" through FR despite its size, and Chicago a "city".
 */
export const sceneryOf = ({ city, countryCode, population = LARGE }: Spot): Scenery => {
  if (mountains.has(city)) return 'mountains'
  if (beaches.has(city) || islands.has(countryCode)) return 'beach'
  return population < LARGE || oldCountries.has(countryCode) || oldCities.has(city) ? 'town' : 'city'
}

/** The regional building style. */
export type Style = Exclude<Scenery, 'town'> | 'south' | 'north' | 'smallTown'

const youngCountries = named('US, CA, AU, NZ')

/** Latitude in degrees up to which towns look Mediterranean. */
const SOUTH = 46

/**
 * The absolute latitude treats both hemispheres alike. Savannah, at 32°, is an old city and gets
 * "south" although it is in the US; Québec, near 47°, gets "north".
 */
export const styleOf = (spot: Spot & Pick<Destination, 'lat'>): Style => {
  const scenery = sceneryOf(spot)
  if (scenery !== 'town') return scenery
  if (youngCountries.has(spot.countryCode) && !oldCities.has(spot.city)) return 'smallTown'
  return Math.abs(spot.lat) < SOUTH ? 'south' : 'north'
}
