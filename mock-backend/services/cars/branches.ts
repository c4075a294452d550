/*
 * Resolves the ids of rental places and company counters and makes up a stable address for each
 * counter. An id carries its kind and key, so a place is rebuilt from the airport or city data
 * whenever it is needed. Counter ids add the index of a company to a place id, and the same id
 * seeds the random numbers of the address.
 */
import type { CarLocation, CarLocationOption } from '@/services/records/cars'

import { type Airport, airportByCode, airports } from '../../airports'
import { cityById, countryName, distanceBetween, findCities, plain } from '../../cities'
import { fullNameOf } from '../../destinations'
import { seeded, seedOf } from '../../seeded'
import { locationOf } from '../flights/places'
import { wordsOf } from '../hotels/hotelNames'
import { companies } from './fleet'

/** A pick-up place: an airport ("A-LAX") or a city ("C-1008"). Every company has a counter there. */
export interface Place {
  id: string
  /**
   * The airport's code, or the first three letters of the city in capitals.
   */
  code: string
  name: string
  city: string
  country: string
  countryCode: string
  lat: number
  lng: number
}

const ofAirport = ({ code, name, city, countryCode, lat, lng }: Airport): Place => ({
  id: `A-${code}`,
  code,
  name,
  city,
  country: countryName(countryCode),
  countryCode,
  lat,
  lng,
})

export const placeById = (id: string): Place | undefined => {
  // "C-1008" gives kind C and key "1008". An id that doesn't fit leaves the key empty and ends up
  // in the city lookup as number 0, so no city may have that id.
  const [, kind, key = ''] = /^([AC])-(\w+)$/.exec(id) ?? []
  if (kind === 'A') {
    const airport = airportByCode(key)
    return airport && ofAirport(airport)
  }
  const city = cityById(Number(key))
  // The asked id, a short code and a name are laid over the city's fields: Charleston gets the
  // code "CHA".
  return city && { ...city, id, code: city.city.slice(0, 3).toUpperCase(), name: city.city }
}

export const findPlaces = (typed: string, most: number): CarLocationOption[] => {
  const text = plain(typed)
  // An empty text would match every airport name below.
  if (!text) return []
  const cities = findCities(typed, 4)
  /** Index of the first matching city that the airport serves; an exact code ranks first. */
  const rankOf = ({ code, lat, lng, isLarge }: Airport) => {
    if (code.toLowerCase() === text) return -1
    // Only large airports count as serving a city, and the first matching city decides the rank.
    const city = isLarge ? cities.findIndex(one => distanceBetween(one, { lat, lng }) < 45) : -1
    // The number of cities means "serves none". With two cities, the ranks are -1 for an exact
    // code, 0 and 1 for the cities, and 2 for the rest.
    return city < 0 ? cities.length : city
  }
  // Keeps airports with a rank, or with a word in their name that starts with the text: the added
  // spaces let "ang" match "Los Angeles" but not "geles". Sorting is stable, so equal ranks keep
  // their order.
  const landing = airports()
    .filter(airport => rankOf(airport) < cities.length || ` ${plain(airport.name)}`.includes(` ${text}`))
    .toSorted((one, other) => rankOf(one) - rankOf(other))
  // Cities keep their places and airports fill the rest: of 12 entries, 4 cities leave 8 for
  // airports, which come first.
  return [
    ...landing.slice(0, most - cities.length).map(
      (airport): CarLocationOption => ({
        Id: `A-${airport.code}`,
        Value: `${airport.name} (${airport.code})`,
        Label: locationOf(airport),
        Ids: [`A-${airport.code}`],
        Type: 'A',
      }),
    ),
    ...cities.map(
      (city): CarLocationOption => ({
        Id: `C-${city.cityId}`,
        Value: city.city,
        Label: fullNameOf(city),
        Ids: [`C-${city.cityId}`],
        Type: 'O',
      }),
    ),
  ]
}

/** A company's counter: "A-LAX-3" */
export const branchId = (place: Place, company: number) => `${place.id}-${company}`

/**
 * Reverses branchId: "A-LAX-3" gives the place "A-LAX" and company 3. The company is a single
 * digit, so ids work for at most ten companies. An unknown place or company gives undefined.
 */
export const readBranchId = (id: string) => {
  const [, placeId = '', company] = /^([AC]-\w+)-(\d)$/.exec(id) ?? []
  const place = placeById(placeId)
  return place && companies[Number(company)] ? { place, company: Number(company) } : undefined
}

export const locationAt = (place: Place, company: number): CarLocation => {
  // Seeded by the counter's id, so the address is the same on every call. The draws happen in a
  // fixed order, and adding one in between would change all values after it.
  const random = seeded(seedOf(branchId(place, company)))
  const { streets, address } = wordsOf(place.countryCode)
  // House numbers run from 1 to 180.
  const street = address(streets[Math.floor(random() * streets.length)] ?? '', 1 + Math.floor(random() * 180))
  const isAirport = place.id.startsWith('A')
  // Moves the counter by up to 0.01 degrees either way, so that companies at one place don't share
  // a single point on the map.
  const away = () => (random() - 0.5) * 0.02
  return {
    Id: branchId(place, company),
    Code: place.code,
    Ad1: isAirport ? place.name : street,
    Ad2: isAirport ? `Rental Car Center, Counter ${company + 1}` : '',
    City: place.city,
    Country: place.country,
    CountryCode: place.countryCode,
    Lat: (place.lat + away()).toFixed(5),
    Long: (place.lng + away()).toFixed(5),
  }
}
