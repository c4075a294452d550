import { Hono } from 'hono'
import { z } from 'zod'

import { body, onlySignedIn, query, type Service } from '../frame'
import { findLocations } from './flights/places'
import { revalidateRequest, searchRequest } from './flights/requests'
import { revalidateFlights, searchFlights } from './flights/search'

/**
 * Airport search, flight search by leg, and revalidation. The timetable is generated from the airports by a fixed seed,
 * so nothing is stored.
 */
const service: Service = backend => {
  const routes = new Hono()

  routes.use(onlySignedIn)

  routes.get('/airport/search', c => {
    const { searchTerm } = query(c, z.object({ searchTerm: z.string().max(100) }))
    return c.json(findLocations(searchTerm, 12))
  })

  routes.get('/airport/default', c =>
    c.json(['new york', 'los angeles', 'london', 'paris'].flatMap(city => findLocations(city, 1))),
  )

  routes.post('/flight/search', async c => c.json(searchFlights(await body(c, searchRequest), backend.now())))

  routes.post('/flight/revalidate', async c =>
    c.json(revalidateFlights(await body(c, revalidateRequest), backend.now())),
  )

  return routes
}

export default service
