import { readFileSync } from 'node:fs'
import { join } from 'node:path'

import { plain } from './cities'

export interface Airport {
  /** Three letters. */
  code: string
  isLarge: boolean
  name: string
  city: string
  /** The state, in the United States only. */
  region: string
  countryCode: string
  lat: number
  lng: number
  /** The time zone: "America/Denver". */
  zone: string
}

const read = (): Airport[] => {
  const [, ...lines] = readFileSync(join(__dirname, 'data/airports.csv'), 'utf8').trimEnd().split('\n')
  return lines.map(line => {
    const [code = '', size, name = '', city = '', region = '', countryCode = '', lat, lng, zone = ''] = line.split(',')
    return {
      code,
      isLarge: size === 'L',
      name,
      city,
      region,
      countryCode,
      lat: Number(lat),
      lng: Number(lng),
      zone,
    }
  })
}

let known: Airport[] | undefined

/** Airports with scheduled flights (OurAirports list), sorted by size and by the population of their city. */
export const airports = () => (known ??= read())

let byCode: Map<string, Airport> | undefined

export const airportByCode = (code: string) => {
  byCode ??= new Map(airports().map(airport => [airport.code, airport]))
  return byCode.get(code)
}

export const findAirports = (typed: string, most: number) => {
  const text = plain(typed)
  const named = airports().filter(({ name }) => ` ${plain(name)}`.includes(` ${text}`))
  const coded = airports().filter(({ code }) => code.toLowerCase() === text)
  return [...new Set([...coded, ...named])].slice(0, most)
}
