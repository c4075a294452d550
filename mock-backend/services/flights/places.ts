/*
 * Turns typed text and location codes into airports for flight search. A single table of cities
 * with several airports serves both directions: it expands a city code into its airports, and its
 * inverse finds the city of an airport. The search by text builds options that carry a code and a
 * location type, and airportsAt takes such a pair to decide which airports a trip may use.
 */
import type { AirportOption } from '@/services/records/flights'

import { type Airport, airportByCode, airports } from '../../airports'
import { countryName, plain } from '../../cities'

/** Cities with several airports, by their metropolitan code, which may equal one airport's code. */
const cityAirports = new Map([
  ['NYC', 'JFK EWR LGA'],
  ['CHI', 'ORD MDW'],
  ['WAS', 'IAD DCA BWI'],
  ['SFO', 'SFO OAK SJC'],
  ['LAX', 'LAX BUR SNA ONT LGB'],
  ['HOU', 'IAH HOU'],
  ['DFW', 'DFW DAL'],
  ['MIA', 'MIA FLL'],
  ['YTO', 'YYZ YTZ'],
  ['SAO', 'GRU CGH VCP'],
  ['RIO', 'GIG SDU'],
  ['BUE', 'EZE AEP'],
  ['LON', 'LHR LGW STN LTN LCY'],
  ['PAR', 'CDG ORY'],
  ['ROM', 'FCO CIA'],
  ['MIL', 'MXP LIN BGY'],
  ['STO', 'ARN BMA'],
  ['MOW', 'SVO DME VKO'],
  ['TYO', 'HND NRT'],
  ['OSA', 'KIX ITM'],
  ['SEL', 'ICN GMP'],
  ['BJS', 'PEK PKX'],
])

/**
 * A code that airportByCode does not find is dropped by flatMap, so the result can be shorter than
 * the list in the table, or empty.
 */
const airportsOf = (cityCode: string) =>
  (cityAirports.get(cityCode) ?? '').split(' ').flatMap(code => airportByCode(code) ?? [])

/**
 * The table turned around, so ORD leads to CHI. An airport listed under two cities would keep only
 * the later one.
 */
const cityOf = new Map([...cityAirports].flatMap(([city, codes]) => codes.split(' ').map(code => [code, city])))

/** "Nashville, Tennessee", "Paris, France" */
export const locationOf = ({ city, region, countryCode }: Airport) => `${city}, ${region || countryName(countryCode)}`

const optionOf = (airport: Airport): AirportOption => ({
  id: `airport-${airport.code}`,
  code: airport.code,
  city_code: cityOf.get(airport.code) ?? airport.code,
  name: airport.name,
  location: locationOf(airport),
  location_type: 'A',
})

/**
 * The first airport of the list gives the city its name and location, so the order of codes within
 * cityAirports matters.
 */
const cityOption = (code: string, [main]: Airport[]): AirportOption[] =>
  main
    ? [
        {
          id: `city-${code}`,
          code,
          city_code: code,
          name: main.city,
          location: locationOf(main),
          location_type: 'C',
        },
      ]
    : []

/** Alternative names of some airports. */
const otherNames: Partial<Record<string, string>> = {
  BOM: 'Bombay',
  CUZ: 'Cusco',
  DCA: 'Washington DC',
  DEL: 'New Delhi',
  HER: 'Crete',
  IAD: 'Washington DC',
  KEF: 'Reykjavik',
  KIX: 'Kyoto',
  LIH: 'Kauai',
  OGG: 'Maui',
  PPT: 'Tahiti',
  RAK: 'Marrakech',
  SGN: 'Saigon',
  SJD: 'Cabo San Lucas',
  STL: 'Saint Louis',
}

/** Searches cities and airports by code or by the beginning of a word. */
export const findLocations = (typed: string, most: number): AirportOption[] => {
  // Separators collapse before the ending is cut, so "new york, city" becomes "new york".
  const text = plain(typed)
    .replace(/[\s,]+/g, ' ')
    .replace(/ city$/, '')
  // Without this return, hasWord would look for a lone space, which it finds in every text.
  if (!text) return []
  // The space in front of both sides ties a match to the start of a word: "york" is found in "new
  // york", "ork" is not.
  const hasWord = (words = '') => ` ${plain(words).replace(/[\s,()–-]+/g, ' ')}`.includes(` ${text}`)
  const coded = airportByCode(text.toUpperCase())
  const inCity = airports().filter(airport => hasWord(locationOf(airport)) || hasWord(otherNames[airport.code]))
  const named = airports().filter(({ name }) => hasWord(name))
  // An airport with the typed code takes precedence over a city with the same code. The city is
  // then listed only if its name matches.
  const cities = [...cityAirports.keys()]
    .map(code => ({ code, members: airportsOf(code) }))
    .filter(({ code, members: [main] }) => (!coded && code.toLowerCase() === text) || (main && hasWord(main.city)))
    .flatMap(({ code, members }) => [...cityOption(code, members), ...members.map(optionOf)])
  const found = [...cities, ...(coded ? [optionOf(coded)] : []), ...[...inCity, ...named].map(optionOf)]
  // A repeated id keeps its first position in the Map, so cities stay ahead of the exact code, and
  // that ahead of other matches.
  return [...new Map(found.map(option => [option.id, option])).values()].slice(0, most)
}

/** Airports of a code: one, or all of a city. */
export const airportsAt = (code: string, type?: AirportOption['location_type'] | null): Airport[] => {
  const airport = airportByCode(code)
  // Without a type, an airport wins over a city of the same code. A "C" without an entry in the
  // table falls back to the airport, and an unknown code gives an empty list.
  const inCity = airport && type !== 'C' ? [] : airportsOf(code)
  return inCity.length || !airport ? inCity : [airport]
}
