/*
 * Serves the rental car endpoints: finding places, searching and refreshing quotes, and showing
 * details and terms. Searches first resolve places and dates, then hand both to the generator
 * along with the signed-in user's planned cars. Later steps send back the quote's parameters, from
 * which the offer is rebuilt, so there is no session between search and details.
 */
import { type Context, Hono } from 'hono'
import { z } from 'zod'

import { body, currentUser, onlySignedIn, query, refuse, type Service } from '../frame'
import { findPlaces, type Place, placeById } from './cars/branches'
import { detailsOf, preReservationOf, termsOf } from './cars/details'
import { companies, models } from './cars/fleet'
import { findBranch, offerOf } from './cars/offerOf'
import { searchCars } from './cars/offers'
import { readRental, refusePastRental } from './cars/rental'
import { savedOffers } from './trips/savedOffers'

/**
 * Between 1 and 20 ids for each end of the rental.
 */
const placeIds = z.array(z.string()).min(1, 'Please choose a location.').max(20)
/**
 * Converted from text if necessary. It may be left out, but a given age must lie between 18 and
 * 100.
 */
const age = z.coerce.number().int().min(18, 'Drivers must be at least 18 years old.').max(100).optional()

const searchRequest = z.object({
  PickupDateTime: z.string(),
  PickupLocationIds: placeIds,
  DropoffDateTime: z.string(),
  DropoffLocationIds: placeIds,
  Age: age,
})

const branch = z.object({ Id: z.string() })

/**
 * Unlike a search, a refresh names a single counter for each end instead of a list of places.
 */
const refreshRequest = z.object({
  PickupLocation: branch,
  DropoffLocation: branch,
  PickupDateTime: z.string(),
  DropoffDateTime: z.string(),
  Age: age,
})

/**
 * These four values identify an offer completely; the client has to return them unchanged from the
 * search result.
 */
const quoteParameters = z.object({
  QuoteId: z.string(),
  PickupLocationId: z.string(),
  DropoffLocationId: z.string(),
  SIPP: z.string(),
})

/**
 * The part that both request bodies have in common, so that one function can read the rental from
 * either.
 */
type Asked = Pick<z.output<typeof searchRequest>, 'PickupDateTime' | 'DropoffDateTime' | 'Age'>

const findOffer = (c: Context) => offerOf(query(c, quoteParameters))

/**
 * Rental locations, quotes and their terms. Fleets and prices are generated from the location by a fixed seed, so
 * nothing is stored.
 */
const service: Service = backend => {
  const routes = new Hono()

  // Must stay above the routes: Hono runs handlers in the order of registration, so a route placed
  // before it would answer without a sign-in.
  routes.use(onlySignedIn)

  // What the search needs to know about the caller. Picture paths are resolved against the root of
  // the host that the request came in on, and the planned cars are those of the current user.
  const viewerOf = (c: Context) => ({
    picture: (path: string) => new URL(`/${path}`, c.req.url).href,
    planned: savedOffers(backend.db, currentUser(c).userId, 'car').planned,
  })

  const placesOf = (ids: string[]): Place[] => {
    // Unknown ids are dropped silently. The request is refused only if no place is left, so one
    // good id among several is enough.
    const places = ids.flatMap(id => placeById(id) ?? [])
    return places.length ? places : refuse(404, 'There are no rental cars at this place.')
  }

  // Reads the dates and refuses a rental in the past, measured by the backend's clock.
  const rentalOf = ({ PickupDateTime, DropoffDateTime, Age }: Asked) => {
    const rental = readRental(PickupDateTime, DropoffDateTime, Age)
    refusePastRental(rental, backend.now())
    return rental
  }

  routes.get('/locations', c => {
    const { q } = query(c, z.object({ q: z.string().max(100) }))
    return c.json({ Locations: findPlaces(q, 12) })
  })

  routes.post('/search-quotes', async c => {
    const request = await body(c, searchRequest)
    const from = placesOf(request.PickupLocationIds)
    const to = placesOf(request.DropoffLocationIds)
    return c.json(searchCars(from, to, rentalOf(request), viewerOf(c)))
  })

  routes.post('/refresh-quotes', async c => {
    const request = await body(c, refreshRequest)
    // The id belongs to a counter, but only its place is passed on, so the company doesn't narrow
    // the new search.
    const { place: from } = findBranch(request.PickupLocation.Id)
    const { place: to } = findBranch(request.DropoffLocation.Id)
    return c.json(searchCars([from], [to], rentalOf(request), viewerOf(c)))
  })

  routes.get('/quote-details', c => {
    const offer = findOffer(c)
    refusePastRental(offer.rental, backend.now())
    return c.json(detailsOf(offer))
  })
  routes.get('/pre-reservation', c => c.json(preReservationOf(findOffer(c))))

  /** Descriptions of SIPP codes: one, or all. */
  routes.get('/redbook', c => {
    const { SIPP } = query(c, z.object({ SIPP: z.string().optional() }))
    // Without a code every model is listed. An unknown code gives an empty list, not an error.
    const found = models.filter(model => !SIPP || model.SIPP === SIPP)
    return c.json(
      found.map(({ SIPP: code, Name, Class, Doors, Passengers, Luggage, Fuel }) => ({
        SIPP: code,
        Name,
        Class,
        Doors,
        Passengers,
        Luggage,
        Fuel,
      })),
    )
  })

  /** Terms of the company at one counter, or of all companies. */
  routes.get('/terms-conditions', c => {
    const { PickupLocationId } = query(c, z.object({ PickupLocationId: z.string().optional() }))
    // Without a counter there is one entry for each company, holding only its index and no place.
    // The texts are joined by line breaks in that order.
    const branches = PickupLocationId ? [findBranch(PickupLocationId)] : companies.map((_, company) => ({ company }))
    return c.json({ termsAndConditions: branches.map(termsOf).join('\n') })
  })

  return routes
}

export default service
