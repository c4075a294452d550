import { Hono } from 'hono'

import { currentUser, refuse, type Backend } from '../../frame'
import { isInTrip, tripForMember } from './access'
import { bookedFor, bookingView } from './bookings'

export const bookingRoutes = (backend: Backend) => {
  const routes = new Hono()

  const list = (tripId: string, viewerId: string, ownerId: string, address: string) => {
    const trip = tripForMember(backend, tripId, viewerId)
    if (!isInTrip(backend, trip, ownerId)) refuse(404, 'This person is not part of the trip.')
    return bookedFor(backend, tripId)
      .filter(booking => booking.BookingUserId === ownerId)
      .map(booking => bookingView(booking, address))
  }

  routes.on('GET', ['/trips/:tripId/bookings', '/trips/:tripId/bookings/'], c => {
    const { userId } = currentUser(c)
    return c.json(list(c.req.param('tripId'), userId, userId, c.req.url))
  })

  routes.get('/trips/:tripId/bookings/:userId', c =>
    c.json(list(c.req.param('tripId'), currentUser(c).userId, c.req.param('userId'), c.req.url)),
  )

  return routes
}
