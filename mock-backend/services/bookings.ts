import { randomUUID } from 'node:crypto'

import { type Context, Hono } from 'hono'
import { z } from 'zod'

import type {
  BookingRecord,
  BookingStatus,
  BookingTraveler,
  FullBookingReply,
  PaymentResult,
} from '@/services/records/bookings'

import { body, currentUser, done, type Person, refuse, type Service } from '../frame'
import { cancelPolicyOf, documentsOf, payableAmount } from './bookings/documents'
import { priceOf } from './bookings/price'
import { recordOf, withoutPersonalData } from './bookings/records'
import { newBooking, payment, productRequests, travelers } from './bookings/requests'
import { bookingsOf, referenceFor, type StoredBooking, upToDate } from './bookings/store'
import { isInTrip } from './trips/access'
import { tripsOf } from './trips/store'
import { withPictures } from './trips/withPictures'

export { seed } from './bookings/seed'

const paymentMethods = {
  paymentMethods: [{ type: 'scheme', name: 'Credit Card', brands: ['amex', 'mc', 'visa'] }],
}

/** Outcome of a payment by the name on the card. */
const outcomes: Record<string, BookingStatus> = { 'SOLD OUT': 'FAILED', CANCELLED: 'CANCELLED' }

/** Creates bookings of all products, takes payments and returns bookings. */
const service: Service = backend => {
  const bookings = bookingsOf(backend.db)
  /** Bookings whose payment waits for 3-D Secure. */
  const checking = new Set<string>()

  const bookingAt = (c: Context) => bookings[c.req.param('id') ?? ''] ?? refuse(404, 'There is no such booking.')

  const tripOf = ({ BookingRequest }: BookingRecord) => tripsOf(backend.db)[BookingRequest.TripExploreId ?? '']

  /** Price of a booking. A booking for a trip needs access to it, unless the trip was deleted meanwhile. */
  const priceFor = (booking: BookingRecord, userId: string) => {
    const trip = tripOf(booking)
    if (trip && !isInTrip(backend, trip, userId)) refuse(403, 'You are not invited to this trip.')
    return priceOf(booking.BookingType, booking.BookingRequest, backend.now())
  }

  const sendConfirmation = ({ BookingId, BookingTravelers }: StoredBooking, { email, phone }: Person) => {
    const to = BookingTravelers.find(({ IsPrimary }) => IsPrimary)?.Email || email || phone
    const text = `Thank you for booking with Wenlow. Your booking code is ${referenceFor(BookingId)}.`
    backend.sendMessage({ to, kind: 'booking-confirmation', text })
  }

  const isCompanion = (booking: StoredBooking, userId: string) => {
    const trip = tripOf(booking)
    return trip !== undefined && isInTrip(backend, trip, userId)
  }

  const ownBooking = (c: Context) => {
    const booking = bookingAt(c)
    return booking.BookingUserId === currentUser(c).userId
      ? booking
      : refuse(403, 'This booking belongs to somebody else.')
  }

  const ownUnpaid = (c: Context) => {
    const booking = ownBooking(c)
    if (booking.BookingStatus !== 'PENDING' || booking.Payment) refuse(409, 'This booking is already completed.')
    return booking
  }

  return new Hono()
    .post('/booking', async c => {
      const { userId } = currentUser(c)
      const BookingId = randomUUID()
      const request = (await body(c, newBooking)) as unknown as BookingRecord
      // In production the price is charged as sent, so a wrong one must not be corrected here.
      if (request.Amount !== priceFor(request, userId)) refuse(409, 'The price has changed. Please search again.')
      bookings[BookingId] = {
        ...request,
        Currency: 'USD',
        BookingId,
        BookingStatus: 'PENDING',
        BookingCode: '',
        BookingUserId: userId,
        CreatedAt: backend.now().toISOString(),
      } as StoredBooking
      return c.json({ BookingId })
    })
    .get('/booking', c => {
      const { userId } = currentUser(c)
      const own = Object.values(bookings).filter(booking => booking.BookingUserId === userId)
      const byAge = own.toSorted((one, other) => other.CreatedAt.localeCompare(one.CreatedAt))
      return c.json(
        withPictures(
          c,
          byAge.map(booking => recordOf(upToDate(backend, booking))),
        ),
      )
    })
    .get('/booking/:id/cancel-policy', c => c.json(cancelPolicyOf(ownBooking(c))))
    .get('/payment/:id/methods', c => c.json(ownBooking(c) && paymentMethods))
    .get('/booking/:id', c => {
      const { userId } = currentUser(c)
      const found = upToDate(backend, bookingAt(c))
      const isOwn = found.BookingUserId === userId
      if (!isOwn && !isCompanion(found, userId)) refuse(403, 'This booking belongs to somebody else.')
      const { BookingTravelers, refund } = found
      const booking = recordOf(found)
      return c.json<FullBookingReply>(
        withPictures(c, {
          booking: isOwn ? booking : withoutPersonalData(booking),
          documents: isOwn ? documentsOf(found) : [],
          travelers: BookingTravelers.map(({ GivenName, Surname, Email, IsPrimary }, index) => ({
            TravelerId: `${booking.BookingId}-${index + 1}`,
            FirstName: GivenName,
            LastName: Surname,
            ...(isOwn && { Email }),
            IsPrimary,
          })),
          paymentMethods: isOwn ? paymentMethods : {},
          ...(refund !== undefined && { cancelDetails: { cancelRequest: { refundAmount: refund } } }),
        }),
      )
    })
    .put('/booking/:id', async c => {
      const BookingRequest = productRequests[ownUnpaid(c).BookingType]
      const changes = await body(c, z.object({ BookingRequest, BookingTravelers: travelers }))
      const booking = ownUnpaid(c)
      const changed = { ...booking, ...changes } as unknown as StoredBooking
      // The bank has checked another amount.
      checking.delete(booking.BookingId)
      bookings[booking.BookingId] = { ...changed, Amount: priceFor(changed, booking.BookingUserId) }
      return done(c)
    })
    .post('/booking/:id/travelers', async c => {
      const sent = await body(c, z.object({ travelers }))
      ownUnpaid(c).BookingTravelers = sent.travelers as unknown as BookingTraveler[]
      return done(c)
    })
    .post('/payment/:id/pay', async c => {
      const { amount, paymentMethod, details } = await body(c, payment)
      const booking = ownUnpaid(c)
      const price = payableAmount(booking)
      const holder = paymentMethod?.holderName?.toUpperCase()
      if (details) {
        if (!checking.delete(booking.BookingId)) refuse(400, 'There is no payment to complete.')
      } else {
        if (amount?.value !== Math.round(price * 100) || amount.currency !== booking.Currency) {
          refuse(400, 'The price has changed. Please start again.')
        }
        // Cardholder names that simulate other outcomes.
        if (holder === 'DECLINED') return c.json<PaymentResult>({ resultCode: 'Refused' })
        if (holder === 'CHALLENGED') {
          checking.add(booking.BookingId)
          const action = { type: 'threeDS2', paymentMethodType: 'scheme', paymentData: booking.BookingId }
          return c.json<PaymentResult>({ resultCode: 'ChallengeShopper', action })
        }
      }
      booking.Amount = price
      booking.Payment = {
        paidAt: backend.now().toISOString(),
        outcome: outcomes[holder ?? ''] ?? 'CONFIRMED',
      }
      if (booking.Payment.outcome === 'CANCELLED') booking.refund = price
      if (booking.Payment.outcome !== 'FAILED') sendConfirmation(booking, currentUser(c))
      return c.json<PaymentResult>({ resultCode: 'Authorised' })
    })
}

export default service
