/*
 * Builds the trips router: each part receives the same backend and returns its own routes, and all
 * of them are mounted at the root path. A middleware runs claimPlaces for the current user before
 * any handler, so the membership checks inside the parts see its result.
 */
import { Hono } from 'hono'

import { currentUser, type Service } from '../frame'
import { bookingRoutes } from './trips/bookingRoutes'
import { groupRoutes } from './trips/groupRoutes'
import { planRoutes } from './trips/planRoutes'
import { themeRoutes } from './trips/themeRoutes'
import { travellerRoutes } from './trips/travellerRoutes'
import { claimPlaces } from './trips/travellers'
import { tripRoutes } from './trips/tripRoutes'
import { voteRoutes } from './trips/voteRoutes'
import { wishlistRoutes } from './trips/wishlistRoutes'

export { seed } from './trips/seed'

const parts = [
  themeRoutes,
  tripRoutes,
  travellerRoutes,
  wishlistRoutes,
  planRoutes,
  voteRoutes,
  bookingRoutes,
  groupRoutes,
]

/** Themes, trips, travellers, wishlists, votes and group plans. */
const service: Service = backend => {
  const routes = new Hono()
  // Hono runs handlers in the order they were registered, so this has to stay above the loop that
  // mounts the parts.
  routes.use(async (c, next) => {
    claimPlaces(backend, currentUser(c))
    await next()
  })
  for (const part of parts) routes.route('/', part(backend))
  return routes
}

export default service
