import { type Context, Hono } from 'hono'
import { z } from 'zod'

import type { GooglePlace, GoogleSuggestion } from '@/services/records/googlePlaces'
import type { Place } from '@/services/records/places'

import { type Airport, airportByCode, findAirports } from '../airports'
import { type City, citiesWithin, cityAt, cityById, distanceBetween, findCities, plain } from '../cities'
import { destinations, fullNameOf, placeOf } from '../destinations'
import { body, refuse, type Service } from '../frame'
import { type Landmark, landmarks } from '../landmarks'
import { seeded, seedOf } from '../seeded'
import { type Hotel, hotelById, hotelsOf } from './hotels/hotels'

const MOST_ROWS = 8
const CITIES_WITH_NAMED_HOTELS = 12

/** Place of any kind, with its texts for lists and details. */
interface Spot {
  place: Place & { place_id: string }
  main: string
  secondary: string
}

const ofCity = (city: City): Spot => ({
  place: { ...placeOf(city), place_id: `city-${city.cityId}` },
  main: city.city,
  secondary: [city.region, city.country].filter(Boolean).join(', '),
})

/** A place within a city, whose country and address it takes over. */
const within = (
  id: string,
  name: string,
  street: string,
  position: { lat: number; lng: number },
  types: string[],
  city = cityAt(position, 200),
): Spot => {
  const area = city ? fullNameOf(city) : ''
  const components = city ? (placeOf(city).address_components ?? []) : []
  const address = [street, area].filter(Boolean).join(', ')
  return {
    place: {
      place_id: id,
      name,
      // Without a known city nearby, the name serves as the address in search fields.
      formatted_address: address || name,
      vicinity: [street, city?.city].filter(Boolean).join(', '),
      geometry: { location: { lat: position.lat, lng: position.lng } },
      address_components: components,
      types: [...types, 'point_of_interest', 'establishment'],
    },
    main: name,
    secondary: address,
  }
}

const ofAirport = (airport: Airport) => {
  // Airports belong to the nearest large city instead of their suburb.
  const { lat, lng } = airport
  const [largest] = citiesWithin({ south: lat - 0.25, north: lat + 0.25, west: lng - 0.3, east: lng + 0.3 })
  return within(`airport-${airport.code}`, `${airport.name} (${airport.code})`, '', airport, ['airport'], largest)
}

const ofLandmark = (landmark: Landmark): Spot => {
  const spot = within(`landmark-${landmark.id}`, landmark.name, '', landmark, ['tourist_attraction'])
  const address = `${landmark.name}, ${landmark.area}`
  return { ...spot, place: { ...spot.place, formatted_address: address }, secondary: landmark.area }
}

const ofHotel = (hotel: Hotel) => within(`hotel-${hotel.id}`, hotel.name, hotel.address, hotel, ['lodging'], hotel.city)

const findHotels = (text: string) =>
  destinations
    .slice(0, CITIES_WITH_NAMED_HOTELS)
    .flatMap(({ cityId }) => cityById(cityId) ?? [])
    .flatMap(hotelsOf)
    .filter(({ name, city }) => plain(`${name} ${city.city}`).startsWith(text))

const ofAddress = (street: string, city: City): Spot => {
  const random = seeded(seedOf(street + city.cityId))
  const position = { lat: city.lat + random() * 0.02 - 0.01, lng: city.lng + random() * 0.02 - 0.01 }
  const spot = within(`address-${city.cityId}-${street}`, street, '', position, ['street_address'], city)
  return { ...spot, place: { ...spot.place, formatted_address: `${street}, ${fullNameOf(city)}` } }
}

const isStreet = (text: string) => /^\d+\w?\s+\p{L}{3}|\p{L}{3}\s+\d+\w?$/u.test(text)

/** Any street name is found, in the city that the text names or in a few large ones. */
const findAddresses = (typed: string) => {
  const [street = '', ...area] = typed.split(',').map(part => part.trim())
  if (!isStreet(street)) return []
  const cities = area.some(Boolean) ? findCities(area.join(), 3) : destinations.slice(0, 4)
  return cities.flatMap(({ cityId }) => cityById(cityId) ?? []).map(city => ofAddress(street, city))
}

const suggest = (typed: string): Spot[] => {
  const text = plain(typed)
  const sights = landmarks.filter(({ name }) => ` ${plain(name)}`.includes(` ${text}`))
  const cities = findCities(typed, MOST_ROWS)
  return [
    ...cities.slice(0, 5).map(ofCity),
    ...sights.slice(0, 3).map(ofLandmark),
    ...findAirports(typed, 2).map(ofAirport),
    ...findHotels(text).slice(0, 3).map(ofHotel),
    ...cities.slice(5).map(ofCity),
    ...findAddresses(typed),
  ].slice(0, MOST_ROWS)
}

const spotOf = (id: string): Spot | undefined => {
  const [kind, key = '', ...words] = id.split('-')
  if (kind === 'city') {
    const city = cityById(Number(key))
    return city && ofCity(city)
  }
  if (kind === 'address') {
    const city = cityById(Number(key))
    return city && ofAddress(words.join('-'), city)
  }
  if (kind === 'hotel') {
    const hotel = hotelById(Number(key))
    return hotel && ofHotel(hotel)
  }
  if (kind === 'airport') {
    const airport = airportByCode(key)
    return airport && ofAirport(airport)
  }
  const landmark = landmarks.find(one => kind === 'landmark' && one.id === Number(key))
  return landmark && ofLandmark(landmark)
}

const nearest = (position: { lat: number; lng: number }): Spot[] => {
  const home = cityAt(position)
  const reach = 0.3
  const around = citiesWithin({
    south: position.lat - reach,
    north: position.lat + reach,
    west: position.lng - reach,
    east: position.lng + reach,
  })
  const byDistance = (a: { lat: number; lng: number }, b: { lat: number; lng: number }) =>
    distanceBetween(position, a) - distanceBetween(position, b)
  const sights = landmarks.filter(sight => distanceBetween(position, sight) < 10).sort(byDistance)
  const others = around.filter(city => city !== home).sort(byDistance)
  return [...(home ? [ofCity(home)] : []), ...sights.slice(0, 3).map(ofLandmark), ...others.map(ofCity)].slice(
    0,
    MOST_ROWS,
  )
}

const suggestion = ({ place, main, secondary }: Spot): GoogleSuggestion => ({
  placePrediction: {
    placeId: place.place_id,
    text: { text: secondary ? `${main}, ${secondary}` : main },
    structuredFormat: { mainText: { text: main }, secondaryText: { text: secondary } },
  },
})

const positionOf = ({ lat, lng }: { lat: number; lng: number }) => ({ latitude: lat, longitude: lng })

const googlePlace = ({ place, main }: Spot): GooglePlace => ({
  id: place.place_id,
  displayName: { text: main },
  formattedAddress: place.formatted_address,
  shortFormattedAddress: place.vicinity,
  location: place.geometry && positionOf(place.geometry.location),
  addressComponents: place.address_components?.map(({ long_name, short_name, types }) => ({
    longText: long_name,
    shortText: short_name,
    types,
  })),
  types: place.types,
})

/** The fields that the request names, as the original does. */
const named = (c: Context, spot: Spot, path = '') => {
  const names = c.req.header('x-goog-fieldmask')?.split(',') ?? []
  return Object.fromEntries(Object.entries(googlePlace(spot)).filter(([name]) => names.includes(path + name)))
}

const center = z.object({ latitude: z.number().min(-90).max(90), longitude: z.number().min(-180).max(180) })
const nearbySearch = z.object({ locationRestriction: z.object({ circle: z.object({ center }) }) })

/** Mock of Google's Places API (New), without authentication. */
const service: Service = () =>
  new Hono()
    .post('/places:autocomplete', async c => {
      const { input } = await body(c, z.object({ input: z.string().max(200) }))
      return c.json({ suggestions: suggest(input).map(suggestion) })
    })
    .post('/places:searchNearby', async c => {
      const { latitude: lat, longitude: lng } = (await body(c, nearbySearch)).locationRestriction.circle.center
      return c.json({ places: nearest({ lat, lng }).map(spot => named(c, spot, 'places.')) })
    })
    .get('/places/:id', c => c.json(named(c, spotOf(c.req.param('id')) ?? refuse(404, 'This place is unknown.'))))

export default service
