import { randomUUID } from 'node:crypto'

import { Hono } from 'hono'
import { z } from 'zod'

import type { BookingEnvelope, BookingRecord, BookingTraveler, FullBookingReply } from '@/services/records/bookings'

import { body, currentUser, refuse, type Database, type Seed, type Service } from '../frame'

type StoredBooking = BookingRecord & { CreatedAt: string; BookingTravelers: BookingTraveler[] }

const bookingsOf = (db: Database) => db.collection<StoredBooking>('bookings')

export const seed: Seed = () => {}

const record = z.record(z.string(), z.unknown())

const envelope = z.object({
  Amount: z.number().positive(),
  Currency: z.string().length(3),
  CountryCode: z.string(),
  BookingType: z.enum(['HOTEL', 'FLIGHT', 'CAR_RENTAL', 'ACTIVITY']),
  BookingReferenceId: z.coerce.string().min(1),
  BookingRequest: record,
  BookingTravelers: z.array(record).default([]),
  BookingEntityId: z.coerce.string().min(1),
  BookingEntityInfo: record,
})

/** Starts bookings of all products and shows them to the person who made them. */
const service: Service = backend => {
  const bookings = bookingsOf(backend.db)

  return new Hono()
    .post('/booking', async c => {
      const { userId } = currentUser(c)
      // What was booked is given back as it came; the products' own services know its fields.
      const sent = (await body(c, envelope)) as unknown as BookingEnvelope & Pick<StoredBooking, 'BookingTravelers'>
      const BookingId = randomUUID()
      bookings[BookingId] = {
        ...sent,
        BookingId,
        BookingStatus: 'PENDING',
        BookingCode: '',
        BookingUserId: userId,
        CreatedAt: backend.now().toISOString(),
      }
      return c.json({ BookingId })
    })
    .get('/booking/:id', c => {
      const { userId } = currentUser(c)
      const found = bookings[c.req.param('id')] ?? refuse(404, 'There is no such booking.')
      if (found.BookingUserId !== userId) refuse(403, 'This booking belongs to somebody else.')
      const { BookingTravelers = [], CreatedAt: _, ...booking } = found
      return c.json<FullBookingReply>({
        booking,
        documents: [],
        travelers: BookingTravelers.map(({ GivenName, Surname, Email, IsPrimary }, index) => ({
          TravelerId: `${booking.BookingId}-${index + 1}`,
          FirstName: GivenName,
          LastName: Surname,
          Email,
          IsPrimary,
        })),
        paymentMethods: {},
      })
    })
}

export default service
