/** @jest-environment node */
import { bookingApi } from '@/services/api/bookingApi'
import { tripsApi } from '@/services/api/tripsApi'
import type { BookingEnvelope, BookingTraveler, PaymentRequest } from '@/services/records/bookings'
import { clearPersonalData } from '@/services/store/clearPersonalData'
import { store } from '@/services/store/store'

import { samplePeople, type Person } from '../samplePeople'
import { testBackend } from '../testBackend'
import bookings, { seed as seedBookings } from './bookings'
import { bookingsOf } from './bookings/store'
import trips, { seed as seedTrips } from './trips'
import { activityOffer, carOffer, flightOffer } from './trips/sampleOffers'
import { sampleTrips } from './trips/seed'

let mockToken = ''
jest.mock('@/services/api/RestApiUtils', () => ({
  RestApiUtils: { getAuthorizationHeader: async () => ({ Authorization: `Bearer ${mockToken}` }) },
}))

const server = testBackend({ '/api/bookings/v1': bookings, '/api/trips/v1': trips }, [seedTrips, seedBookings])
global.fetch = server.fetch as typeof fetch
const { planner, traveller, omar } = samplePeople
const { postBooking, postTravelers, postPayment, updateBooking, getFullBooking } = bookingApi.endpoints

const as = (person: Person) => {
  mockToken = server.tokenOf(person)
}
beforeEach(() => as(planner))
afterAll(() => clearPersonalData(store.dispatch))

const bookingBy = (person: Person, id: string) => {
  as(person)
  return store.dispatch(getFullBooking.initiate(id, { forceRefetch: true, subscribe: false }))
}

const year = new Date().getUTCFullYear() + 1
const days = { from: `${year}-04-02`, to: `${year}-04-05` }
const TripExploreId = sampleTrips.tulum
const flight = flightOffer('SFO', 'CUN', days)
const car = carOffer('IFAR', 'CUN', days)
const activity = activityOffer('Sunset Cruise', 'Tulum', days)
const price = activity.pricing.summary.fromPrice

const offers = {
  FLIGHT: { Amount: 812.4, BookingRequest: { ...flight.searchRequest, TripExploreId }, BookingEntityInfo: flight },
  CAR_RENTAL: {
    Amount: 159.88,
    BookingRequest: {
      carBookingRequest: { PickupLocationId: car.PickupLocationId },
      carSearchRequest: car.searchRequest,
      TripExploreId,
    },
    BookingEntityInfo: car,
  },
  // The price has changed since the app has read it.
  ACTIVITY: {
    Amount: 1,
    BookingRequest: {
      productCode: activity.productCode,
      selectedActivityDate: days.from,
      paxMix: [{ ageBand: 'ADULT', numberOfTravelers: 2 }],
      selectedProductOption: { productOptionCode: 'TG1', startTime: '09:30' },
      TripExploreId,
    },
    BookingEntityInfo: activity,
  },
}

const guest = { GivenName: 'Paula', Surname: 'Planner', Email: 'p@example.com', IsPrimary: true, Type: 0 }

const book = async (BookingType: keyof typeof offers) => {
  const shared = { Currency: 'USD', CountryCode: 'US', BookingReferenceId: '1', BookingEntityId: '1' }
  const envelope = { ...shared, BookingType, ...offers[BookingType], BookingTravelers: [guest] }
  const { data } = await store.dispatch(postBooking.initiate(envelope as unknown as BookingEnvelope))
  return data!.BookingId
}

const pay = (bookingId: string, dollars: number, holderName = 'Paula Planner') => {
  const amount = { value: Math.round(dollars * 100), currency: 'USD' }
  const body = { amount, paymentMethod: { type: 'scheme', holderName, number: '4111111111111111', cvc: '737' } }
  return store.dispatch(postPayment.initiate({ bookingId, body: () => body as unknown as PaymentRequest }))
}

const confirmByNow = (id: string) => {
  bookingsOf(server.backend.db)[id]!.Payment!.paidAt = '2020-01-01T00:00:00Z'
}

test.each([
  ['FLIGHT', 812.4, { flights: expect.arrayContaining([{ confirmationId: expect.stringMatching(/^\w{6}$/) }]) }],
  ['CAR_RENTAL', 159.88, { termsAndConditions: expect.stringContaining('Mileage') }],
  ['ACTIVITY', price * 2, { totalPrice: { price: { recommendedRetailPrice: price * 2 } } }],
] as const)('%s: booked, paid once at the held price, confirmed, and shown on the trip', async (type, amount, document) => {
  const id = await book(type)
  const { data: pending } = await bookingBy(planner, id)
  expect(pending).toMatchObject({ booking: { BookingStatus: 'PENDING' }, travelers: [{ FirstName: 'Paula' }] })
  expect(pending?.documents[0]?.BookingDocumentData).toMatchObject(document)

  expect((await pay(id, amount + 1)).error).toMatchObject({ status: 409 })
  expect((await pay(id, amount, 'Declined')).data).toEqual({ resultCode: 'Refused' })
  expect((await pay(id, amount)).data).toEqual({ resultCode: 'Authorised' })
  expect((await pay(id, amount)).error).toMatchObject({ status: 409 })
  expect(server.snapshot()).not.toMatch(/4111111111111111|737"/)

  confirmByNow(id)
  const { data: paid } = await bookingBy(planner, id)
  expect(paid?.booking).toMatchObject({ BookingStatus: 'CONFIRMED', Amount: amount })
  expect(paid?.booking.BookingCode).toHaveLength(6)
  const { data: shown } = await store.dispatch(
    tripsApi.endpoints.getTripsBookings.initiate({ tripid: TripExploreId }, { forceRefetch: true, subscribe: false }),
  )
  const card = shown?.find(({ BookingId }) => BookingId === id)
  expect(card?.BookingInfo.Start).toMatch(new RegExp(`^${days.from}T`))
})

test('a bank’s check ends in a payment, and only where one was begun', async () => {
  const id = await book('FLIGHT')
  const complete = () => store.dispatch(postPayment.initiate({ bookingId: id, body: () => ({ details: { result: 'ok' } }) }))
  expect((await complete()).error).toMatchObject({ status: 400 })
  expect((await pay(id, 812.4, 'Challenged')).data?.action).toBeDefined()
  expect((await complete()).data).toEqual({ resultCode: 'Authorised' })
})

test('companions see what was booked, others nothing, and nobody else changes it', async () => {
  const bookingId = await book('CAR_RENTAL')
  const { carBookingRequest } = offers.CAR_RENTAL.BookingRequest
  const BookingRequest = {
    ...offers.CAR_RENTAL.BookingRequest,
    carBookingRequest: { ...carBookingRequest, Driver: { Address1: '12 Secret Street' } },
  }
  const update = { bookingId, body: { BookingRequest, BookingTravelers: [guest] } as never }
  expect((await store.dispatch(updateBooking.initiate(update))).error).toBeUndefined()
  expect(JSON.stringify((await bookingBy(planner, bookingId)).data)).toContain('Secret')

  const { data: seen } = await bookingBy(traveller, bookingId)
  expect(seen).toMatchObject({ booking: { BookingEntityInfo: { Name: car.Name } }, travelers: [{ FirstName: 'Paula' }] })
  expect(JSON.stringify(seen)).not.toMatch(/Secret|p@example|scheme/)
  const travelers: BookingTraveler[] = [guest]
  const changed = await store.dispatch(postTravelers.initiate({ bookingId, body: { travelers } }))
  expect([changed.error, (await pay(bookingId, 159.88)).error]).toMatchObject([{ status: 403 }, { status: 403 }])
  expect((await bookingBy(omar, bookingId)).error).toMatchObject({ status: 403 })
})
