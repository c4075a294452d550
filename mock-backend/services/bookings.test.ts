/** @jest-environment node */
import { bookingApi } from '@/services/api/bookingApi'
import { tripsApi } from '@/services/api/tripsApi'
import type { BookingEnvelope, BookingTraveler, PaymentRequest } from '@/services/records/bookings'
import { clearPersonalData } from '@/services/store/clearPersonalData'
import { store } from '@/services/store/store'
import { packageAmount } from '@/services/utils/stayPrices'

import { testBackend } from '../../test-utils/testBackend'
import { type Person, samplePeople } from '../samplePeople'
import bookings, { seed as seedBookings } from './bookings'
import { bookingsOf } from './bookings/store'
import { hotelById } from './hotels/hotels'
import { roomsOf } from './hotels/rooms'
import trips, { seed as seedTrips } from './trips'
import { activityOffer, carOffer, flightOffer } from './trips/sampleOffers'
import { sampleTrips } from './trips/seed'

let mockToken = ''
jest.mock('@/platform/identity', () => ({ idToken: async () => mockToken, renewSession: async () => false }))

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
const stay = { from: days.from, to: days.to, rooms: [{ adults: 2, kids: [] }] }
const room = roomsOf(hotelById(700101)!, stay, name => name, new Date())[1]!
const { Id: _, ...offer } = room.RoomPackages[1]!

const prices = {
  HOTEL: packageAmount(offer),
  FLIGHT: flight.pricingInfo.totalFare,
  CAR_RENTAL: car.Rates.find(({ Type }) => Type === 'B')!.Total,
  ACTIVITY: activity.pricing.summary.fromPrice * 2,
}

const offers = {
  HOTEL: {
    BookingRequest: {
      HotelId: 700101,
      PackageId: offer.PackageId,
      CheckInDate: `${days.from} 00:00:00`,
      CheckOutDate: days.to,
      Rooms: [{ AdultsCount: 2, KidsAges: [] }],
      TripExploreId,
    },
    BookingEntityInfo: { DisplayName: 'Casa Ceiba', roomPackage: { ...room, RoomPackages: [offer] } },
  },
  FLIGHT: { BookingRequest: { ...flight.searchRequest, TripExploreId }, BookingEntityInfo: flight },
  CAR_RENTAL: {
    BookingRequest: {
      carBookingRequest: {
        QuoteId: car.QuoteId,
        SIPP: car.SIPP,
        PickupLocationId: car.PickupLocationId,
        DropoffLocationId: car.DropoffLocationId,
      },
      carSearchRequest: car.searchRequest,
      selectedRateType: 'B',
      TripExploreId,
    },
    BookingEntityInfo: car,
  },
  ACTIVITY: {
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

const shared = { Currency: 'USD', CountryCode: 'US', BookingReferenceId: '1', BookingEntityId: '1' }

const order = (BookingType: keyof typeof offers, changes = {}) => {
  const { BookingRequest, BookingEntityInfo } = offers[BookingType]
  const offer = { BookingRequest: { ...BookingRequest, ...changes }, BookingEntityInfo }
  const envelope = { ...shared, Amount: prices[BookingType], BookingType, ...offer }
  return store.dispatch(postBooking.initiate({ ...envelope, BookingTravelers: [guest] } as unknown as BookingEnvelope))
}

const book = async (type: keyof typeof offers) => (await order(type)).data!.BookingId

const pay = (bookingId: string, dollars: number, holderName = 'Paula Planner') => {
  const amount = { value: Math.round(dollars * 100), currency: 'USD' }
  const body = { amount, paymentMethod: { type: 'scheme', holderName, number: '4111111111111111', cvc: '737' } }
  return store.dispatch(postPayment.initiate({ bookingId, body: () => body as unknown as PaymentRequest }))
}

const confirmByNow = (id: string) => {
  bookingsOf(server.backend.db)[id]!.Payment!.paidAt = '2020-01-01T00:00:00Z'
}

test.each([
  ['HOTEL', { Messages: [expect.stringMatching(/^Free cancellation up until/), expect.anything()] }],
  ['FLIGHT', { flights: expect.arrayContaining([{ confirmationId: expect.stringMatching(/^\w{6}$/) }]) }],
  ['CAR_RENTAL', { termsAndConditions: expect.stringContaining('Mileage') }],
  ['ACTIVITY', { totalPrice: { price: { recommendedRetailPrice: prices.ACTIVITY } } }],
] as const)('%s: booked, paid once at the held price, confirmed, and shown on the trip', async (type, document) => {
  const amount = prices[type]
  const id = await book(type)
  const { data: pending } = await bookingBy(planner, id)
  expect(pending).toMatchObject({ booking: { BookingStatus: 'PENDING' }, travelers: [{ FirstName: 'Paula' }] })
  expect(pending?.documents[0]?.BookingDocumentData).toMatchObject(document)

  expect((await pay(id, amount + 1)).error).toMatchObject({ status: 400 })
  expect((await pay(id, amount, 'Declined')).data).toEqual({ resultCode: 'Refused' })
  expect((await pay(id, amount)).data).toEqual({ resultCode: 'Authorised' })
  expect((await pay(id, amount)).error).toMatchObject({ status: 409 })
  expect(server.snapshot()).not.toMatch(/4111111111111111|"cvc"/)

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

test('bookings for foreign trips, past dates, other prices and unavailable offers are rejected', async () => {
  const refused = async (...args: Parameters<typeof order>) => (await order(...args)).error
  expect(await refused('HOTEL', { PackageId: '700101-9-9' })).toMatchObject({
    status: 410,
    data: { message: expect.stringContaining('packages') },
  })
  expect(await refused('HOTEL', { CheckInDate: '2020-01-01', CheckOutDate: '2020-01-03' })).toMatchObject({
    status: 400,
  })
  expect(await refused('CAR_RENTAL', { selectedRateType: '' })).toMatchObject({ status: 400 })
  const paxMix = [{ ageBand: 'ADULT', numberOfTravelers: 3 }]
  expect(await refused('ACTIVITY', { paxMix })).toMatchObject({ status: 409 })
  const { carBookingRequest } = offers.CAR_RENTAL.BookingRequest
  const { QuoteId } = carOffer('IFAR', 'CUN', { from: days.from, to: `${year}-04-03` })
  const forOneDay = { carBookingRequest: { ...carBookingRequest, QuoteId } }
  expect(await refused('CAR_RENTAL', forOneDay)).toMatchObject({ status: 409 })
  as(omar)
  expect(await refused('FLIGHT')).toMatchObject({ status: 403 })
  expect(await refused('FLIGHT', { TripExploreId: undefined })).toBeUndefined()
})

test('a cancelled booking has its refund', async () => {
  const id = await book('FLIGHT')
  await pay(id, prices.FLIGHT, 'Cancelled')
  confirmByNow(id)
  expect((await bookingBy(planner, id)).data).toMatchObject({
    booking: { BookingStatus: 'CANCELLED' },
    cancelDetails: { cancelRequest: { refundAmount: prices.FLIGHT } },
  })
})

test('3-D Secure completes only a payment that requested it', async () => {
  const id = await book('FLIGHT')
  const complete = () =>
    store.dispatch(postPayment.initiate({ bookingId: id, body: () => ({ details: { result: 'ok' } }) }))
  expect((await complete()).error).toMatchObject({ status: 400 })
  expect((await pay(id, prices.FLIGHT, 'Challenged')).data?.action).toBeDefined()
  expect((await complete()).data).toEqual({ resultCode: 'Authorised' })
})

test('other travellers see the booked offer, and only the owner can change it', async () => {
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
  expect(seen).toMatchObject({
    booking: { BookingCode: '', BookingEntityInfo: { Name: car.Name } },
    travelers: [{ FirstName: 'Paula' }],
  })
  expect(JSON.stringify(seen)).not.toMatch(/Secret|p@example|scheme/)
  const travelers: BookingTraveler[] = [guest]
  const changed = await store.dispatch(postTravelers.initiate({ bookingId, body: { travelers } }))
  expect([changed.error, (await pay(bookingId, prices.CAR_RENTAL)).error]).toMatchObject([
    { status: 403 },
    { status: 403 },
  ])
  expect((await bookingBy(omar, bookingId)).error).toMatchObject({ status: 403 })
})
