/*
 * Serves the bookings that one person made within a trip. Both routes end in the shared list
 * function: the short one passes the current user as viewer and owner, the other takes the owner
 * from the path. Bookings are read with bookedFor, turned into views and given to withPictures.
 */
import { type Context, Hono } from 'hono'

import { type Backend, currentUser, refuse } from '../../frame'
import { isInTrip, tripForMember } from './access'
import { bookedFor, bookingView } from './bookings'
import { withPictures } from './withPictures'

export const bookingRoutes = (backend: Backend) => {
  const routes = new Hono()

  const list = (c: Context, tripId: string, viewerId: string, ownerId: string) => {
    const trip = tripForMember(backend, tripId, viewerId)
    // Both people are checked: tripForMember covers the viewer, and this line the owner. A member
    // may therefore look at another member's bookings, but not at those of an outsider.
    if (!isInTrip(backend, trip, ownerId)) refuse(404, 'This person is not part of the trip.')
    const booked = bookedFor(backend, tripId).filter(booking => booking.BookingUserId === ownerId)
    return c.json(
      withPictures(
        c,
        booked.map(booking => bookingView(booking, c.req.url)),
      ),
    )
  }

  routes.on('GET', ['/trips/:tripId/bookings', '/trips/:tripId/bookings/'], c => {
    const { userId } = currentUser(c)
    return list(c, c.req.param('tripId'), userId, userId)
  })

  routes.get('/trips/:tripId/bookings/:userId', c =>
    list(c, c.req.param('tripId'), currentUser(c).userId, c.req.param('userId')),
  )

  return routes
}
