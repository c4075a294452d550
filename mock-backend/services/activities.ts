/*
 * Answers the app's requests for activities: destinations by position or name, product search,
 * details, schedules and bookable tickets. Bodies and queries pass a schema first, then the city
 * or product is looked up, and functions under `activities/` compute the answer. Requests need a
 * signed-in user, whose saved offers also go into the search.
 */
import { Hono } from 'hono'
import { z } from 'zod'

import type { ActivityDestination } from '@/services/records/activities'
import { ActivityAgeBandMapping } from '@/services/utils/constants'

import { airports } from '../airports'
import { type City, cityAt, cityById, distanceBetween, findCities } from '../cities'
import { body, currentUser, onlySignedIn, query, refuse, type Service } from '../frame'
import { samplePictureAt } from '../photos'
import { detailOf } from './activities/details'
import { productByCode, searchProducts } from './activities/products'
import { scheduleOf, ticketsOn } from './activities/tickets'
import { localTime } from './flights/clock'
import { savedOffers } from './trips/savedOffers'

const position = z.object({ Latitude: z.number().min(-90).max(90), Longitude: z.number().min(-180).max(180) })

/**
 * Query values arrive as text, hence the coercion. A missing `count` becomes 50, while 0 or 101 is
 * refused.
 */
const range = z.object({
  start: z.coerce.number().int().default(1),
  count: z.coerce.number().int().min(1).max(100).default(50),
})

/**
 * A filter is either set or left out: `freeCancellation: false` is refused, not read as "no
 * filter".
 */
const productSearch = z.object({
  destinationId: z.coerce.number(),
  sort: z.literal('PRICE').optional(),
  order: z.enum(['ASCENDING', 'DESCENDING']).optional(),
  priceRange: z.object({ min: z.number(), max: z.number() }).optional(),
  freeCancellation: z.literal(true).optional(),
  duration: z.array(z.literal([1, 4, 24, 'moreThan24'])).optional(),
  interestsTags: z.array(z.number()).optional(),
})

const productCode = z.object({ productCode: z.string() })

const availabilityCheck = productCode.extend({
  travelDate: z.string().regex(/^\d{4}-\d{2}-\d{2}$/, 'Please choose a date.'),
  currency: z.literal('USD').default('USD'),
  paxMix: z
    .array(
      z.object({
        ageBand: z.enum(ActivityAgeBandMapping),
        numberOfTravelers: z.number().int().min(1),
      }),
    )
    .min(1, 'Please choose who takes part.'),
})

const destinationOf = (city: City, DistanceInMeters: number): ActivityDestination => ({
  DestinationId: city.cityId,
  DestinationType: 'CITY',
  DestinationName: city.city,
  CountryName: city.country,
  DistanceInMeters,
})

/** Local time as "2027-05-07 14:05:00", in the time zone of the nearest airport: cities have none. */
const clockIn = (city: City, moment: Date) => {
  // Needs at least one airport, since `reduce` has no initial value. At equal distances the
  // earlier airport wins.
  const nearest = airports()
    .map(airport => ({ ...airport, distance: distanceBetween(airport, city) }))
    .reduce((near, one) => (one.distance < near.distance ? one : near))
  const { date, time } = localTime(moment.getTime(), nearest.zone)
  return `${date} ${time}`
}

/**
 * `refuse` never returns, so callers always get a product.
 */
const findProduct = (code: string) => productByCode(code) ?? refuse(404, 'This activity is no longer offered.')

/** Products are generated from a seed per city, so nothing is stored. */
const service: Service = backend => {
  const routes = new Hono()

  // Registered before the routes, so it guards every one of them.
  routes.use(onlySignedIn)

  routes.post('/v2/destination', async c => {
    const { Latitude: lat, Longitude: lng } = await body(c, position)
    const city = cityAt({ lat, lng })
    // The factor 1000 turns kilometres into metres: 12.3456 becomes 12346. With no city near, the
    // answer is an empty list, not an error.
    const distance = city && Math.round(distanceBetween(city, { lat, lng }) * 1000)
    return c.json(city ? [destinationOf(city, distance ?? 0)] : [])
  })

  routes.post('/v1/destination', async c => {
    const { destinationName } = await body(c, z.object({ destinationName: z.string().max(100) }))
    // A search by name has no position to measure from, so the distance is 0.
    return c.json(findCities(destinationName, 5).map(city => destinationOf(city, 0)))
  })

  routes.post('/v1/product/search', async c => {
    // The filters come from the body and the range of results from the query.
    const search = { ...(await body(c, productSearch)), ...query(c, range) }
    const city = cityById(search.destinationId) ?? refuse(404, 'There are no activities at this place.')
    const { planned } = savedOffers(backend.db, currentUser(c).userId, 'activity')
    return c.json(searchProducts(city, search, { picture: samplePictureAt(c), planned }))
  })

  routes.get('/v1/product/details', c =>
    c.json(detailOf(findProduct(query(c, productCode).productCode), samplePictureAt(c))),
  )

  routes.post('/v1/product/availabilitySchedules', async c =>
    c.json(scheduleOf(findProduct((await body(c, productCode)).productCode))),
  )

  routes.post('/v1/product/availabilityCheck', async c => {
    const check = await body(c, availabilityCheck)
    const product = findProduct(check.productCode)
    const now = clockIn(product.city, backend.now())
    // The texts compare like times because date and time have fixed widths. At "2027-05-07
    // 14:05:00", a ticket for "2027-05-07 09:30" is gone, and so is one for 14:05, since a shorter
    // text sorts before its continuation. Tickets without a start time count as "24:00", later
    // than any time of that day, so they can be booked until it ends.
    const isToCome = ({ startTime = '24:00' }) => `${check.travelDate} ${startTime}` > now
    return c.json({ bookableItems: ticketsOn(product, check).filter(isToCome) })
  })

  return routes
}

export default service
