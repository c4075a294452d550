import { createRequire } from 'node:module'

import { plain } from './cities'

export interface Airport {
  /** Three letters. */
  code: string
  name: string
  countryCode: string
  lat: number
  lng: number
}

interface ListedAirport {
  iata: string
  iso: string
  name: string | null
  lat: string | null
  lon: string | null
  type: string
  size: string | null
  status: number
}

let known: Airport[] | undefined

/** Those with regular flights, the large ones first. */
export const airports = () =>
  (known ??= (createRequire(__filename)('airports') as ListedAirport[])
    .filter(({ type, size, status, name }) => type === 'airport' && (size === 'large' || size === 'medium') && status && name)
    .sort((a, b) => Number(b.size === 'large') - Number(a.size === 'large'))
    .map(({ iata, iso, name, lat, lon }) => ({
      code: iata,
      name: name ?? iata,
      countryCode: iso,
      lat: Number(lat),
      lng: Number(lon),
    })))

/** By code, or by words of the name. */
export const findAirports = (typed: string, most: number) => {
  const text = plain(typed)
  const named = airports().filter(({ name }) => ` ${plain(name)}`.includes(` ${text}`))
  const coded = airports().filter(({ code }) => code.toLowerCase() === text)
  return [...new Set([...coded, ...named])].slice(0, most)
}
