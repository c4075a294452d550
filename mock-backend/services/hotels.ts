/*
 * Serves the hotel routes for signed-in users: search by city or map area, details, rooms, deals,
 * and lists of cities. City searches share one search function and a session id from a request
 * header, while the other offers are priced for a stay given by the request or set here. Rooms
 * take their stay from the session id alone, so a client must have one before it asks for them.
 * Results are shaped for the current user, with saved offers included.
 */
import { type Context, Hono } from 'hono'
import { z } from 'zod'

import type { HotelMapResult, HotelResult, HotelSearchResult, MapHotelsReply } from '@/services/records/hotels'
import type { CityOption, ThemeDestination } from '@/services/records/places'
import { DAY } from '@/services/utils/durations'

import { cityById, findCities } from '../cities'
import { type Destination, destinationOf, destinations, fullNameOf, placeOf } from '../destinations'
import { type Backend, body, currentUser, onlySignedIn, query, refuse, refusePast, type Service } from '../frame'
import { samplePictureAt } from '../photos'
import { hotelsInArea, outlineOf, radiusOf, readArea } from './hotels/area'
import { detailOf } from './hotels/details'
import { hotelById } from './hotels/hotels'
import { areaRequest, detailsRequest, oldDetailsRequest, searchRequest } from './hotels/requests'
import { facetsOf, offersIn, type PricedHotel, priced, resultOf, sortHotels, type Viewer } from './hotels/results'
import { roomsOf } from './hotels/rooms'
import { createSearches, suitsTheme } from './hotels/searches'
import { isoDay, readStay, stayOfId } from './hotels/stay'
import { savedOffers } from './trips/savedOffers'
import { themeOf } from './trips/themeRoutes'

const PAGE_SIZE = 20
const MOST_ON_MAP = 100

/**
 * An empty header counts as none.
 */
const sessionOf = (c: Context) => c.req.header('search-session-id') || undefined

/**
 * Built for each request, because the saved offers depend on the signed-in user.
 */
const viewerOf = (backend: Backend, c: Context): Viewer => ({
  picture: samplePictureAt(c),
  ...savedOffers(backend.db, currentUser(c).userId, 'stays'),
})

/**
 * The value is the start of the city name, such as PAR for Paris, so two cities can share it;
 * cityId tells them apart.
 */
const cityOption = (found: Destination): CityOption => ({
  cityId: found.cityId,
  text: found.city,
  text2: fullNameOf(found),
  value: found.city.slice(0, 3).toUpperCase(),
  category: 'City',
})

/** The best rated affordable hotel with at least 4 stars and several photos. */
const bestOffer = (offers: PricedHotel[]) =>
  sortHotels(offers, {}).find(
    ({ hotel }) => hotel.stars >= 4 && hotel.pictures.length > 1 && hotel.nightly < (hotel.stars === 5 ? 320 : 180),
  )

/**
 * Hotel search, hotel details with rooms, deals and cities. Hotels are generated from their city by a fixed seed, so
 * nothing is stored.
 */
const service: Service = backend => {
  const routes = new Hono()
  // Created once for the service, so the list and map routes work with the same searches. One
  // created inside a handler would start anew with each request.
  const search = createSearches(backend.now)

  // Hono runs handlers in the order of registration, so this has to stand before the routes it
  // guards.
  routes.use(onlySignedIn)

  // Shared by both versions of the city search route.
  const cityHotels = async (c: Context) => {
    const request = await body(c, searchRequest)
    const { sessionId, all, matches } = search(request, sessionOf(c))
    // Pages count from zero: page 2 starts at index 40 and ends at 59. A page past the end gives
    // an empty list, not an error.
    const first = request.page * PAGE_SIZE
    // The facets come from all hotels of the search rather than the matches, so choosing a filter
    // does not remove the other choices. The record count does follow the matches.
    return {
      Hotels: matches.slice(first, first + PAGE_SIZE).map(resultOf(viewerOf(backend, c))),
      records: matches.length,
      recordsPerPage: PAGE_SIZE,
      searchSessionId: sessionId,
      Filters: facetsOf(all),
    } satisfies HotelSearchResult
  }

  routes.post('/v2/city/hotels', async c => c.json(await cityHotels(c)))
  routes.post('/v1/city/hotels', async c => {
    const result = await cityHotels(c)
    return c.json({ ...result, filteredRecords: result.records })
  })

  routes.on('POST', ['/v2/city/hotelmap', '/v1/city/hotelmap'], async c => {
    // Reads the same request and session as the list, but ignores the page and returns the first
    // hundred matches.
    const { search: found, matches } = search(await body(c, searchRequest), sessionOf(c))
    const { city } = found
    return c.json({
      Hotels: matches.slice(0, MOST_ON_MAP).map(resultOf(viewerOf(backend, c))),
      boundingPolygon: outlineOf(city),
      radiusInMeters: radiusOf(city),
      geoLocationInfo: { Name: city.city, CountryCode: city.countryCode, Lat: city.lat, Lng: city.lng },
    } satisfies HotelMapResult)
  })

  routes.on('POST', ['/v2/map/hotels', '/v1/map/hotels'], async c => {
    // Region and theme are taken out, and what remains describes the stay.
    const { Region, themeId, ...request } = await body(c, areaRequest)
    const stay = readStay(request, backend.now())
    const offers = hotelsInArea(readArea(Region))
      .flatMap(hotels => priced(hotels, stay))
      .filter(({ hotel }) => suitsTheme(hotel, themeId))
    const hotels = sortHotels(offers, {}).map(resultOf(viewerOf(backend, c)))
    return c.json({ hotels } satisfies MapHotelsReply)
  })

  // Refusing here lets callers use the result without checking for a missing hotel.
  const findHotel = (id: number) => hotelById(id) ?? refuse(404, 'This hotel is no longer available.')

  routes.post('/v2/city/hotel-details', async c => {
    const { HotelId, ...request } = await body(c, detailsRequest)
    return c.json(detailOf(findHotel(HotelId), readStay(request, backend.now()), samplePictureAt(c)))
  })

  routes.post('/v2/hotels', async c => {
    const { hotelId, ...request } = await body(c, oldDetailsRequest)
    return c.json(detailOf(findHotel(hotelId), readStay(request, backend.now()), samplePictureAt(c)))
  })

  routes.get('/v2/hotels/deals', c => {
    // Deals have no dates in the request, so they are priced for one adult arriving in two days
    // and staying five nights.
    const arrival = backend.now().getTime() + 2 * DAY
    const stay = { from: isoDay(arrival), to: isoDay(arrival + 5 * DAY), rooms: [{ adults: 1, kids: [] }] }
    // Takes every fifth destination from the second on, at indexes 1, 6, 11 and so forth, so the
    // order of the list decides which towns have deals.
    const towns = destinations.filter((_, index) => index % 5 === 1).map(({ cityId }) => cityById(cityId))
    // Each town gives at most one deal. An unknown city or one without a suitable hotel adds
    // nothing.
    const deals = towns.flatMap(city => (city && bestOffer(offersIn(city, stay))) ?? [])
    return c.json<HotelResult[]>(deals.map(resultOf(viewerOf(backend, c))))
  })

  const packagesFor = (c: Context) => {
    const hotel = findHotel(Number(c.req.param('hotelId')))
    // The route carries only the hotel, so dates and guests must come from the session id. If no
    // stay can be read from it, the request is refused.
    const stay =
      stayOfId(sessionOf(c) ?? '', backend.now()) ?? refuse(400, 'Please open the hotel again to see its rooms.')
    // A session id can be used after its arrival day has passed, so the date is checked again.
    refusePast(stay.from, backend.now())
    return roomsOf(hotel, stay, samplePictureAt(c), backend.now())
  }

  routes.get('/v2/hotels/:hotelId/packages', c => c.json(packagesFor(c)))

  /** Rooms are always prepaid. */
  routes.get('/v2/hotels/:hotelId/packages/:packageId/payment-preference', c => {
    const PackageId = c.req.param('packageId')
    // The rooms are built anew for this check, so it relies on roomsOf giving the same package ids
    // for the same hotel and stay.
    const packages = packagesFor(c).flatMap(({ RoomPackages }) => RoomPackages)
    if (!packages.some(one => one.PackageId === PackageId)) refuse(404, 'This room is no longer available.')
    return c.json({ PackageId, PaymentPreference: 'PayNow', Currency: 'USD' })
  })

  routes.get('/v1/city', c => {
    // A missing text or one over 100 characters fails validation before any city is searched.
    const { searchCity } = query(c, z.object({ searchCity: z.string().max(100) }))
    return c.json(findCities(searchCity, 12).map(cityOption))
  })

  // The defaults are the first twelve entries, so reordering the destinations changes them.
  routes.get('/v1/default-city', c => c.json(destinations.slice(0, 12).map(cityOption)))

  routes.get('/v1/themes/:themeId/destinations', c =>
    c.json(
      themeOf(c.req.param('themeId'))
        .cities.map(destinationOf)
        .map(
          (destination): ThemeDestination => ({
            Id: destination.cityId,
            CityName: destination.city,
            Destination: fullNameOf(destination),
            Place: placeOf(destination),
          }),
        ),
    ),
  )

  return routes
}

export default service
