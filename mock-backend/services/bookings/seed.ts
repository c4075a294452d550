/*
 * Fills the bookings of a fresh database with samples for the planner and the traveller. Offers
 * come from the same generators that the services use, so prices and ids fit what a search would
 * return. The sample trips and their plan must already be in the database, because dates and the
 * rental car are read from them. Ids are fixed, so running it again overwrites the same entries.
 */
import type { BookingTraveler } from '@/services/records/bookings'
import type { CarEntity } from '@/services/records/trips'
import { packageAmount } from '@/services/utils/stayPrices'

import { daysAgo } from '../../daysAgo'
import { destinationOf } from '../../destinations'
import type { Person, Seed } from '../../frame'
import { detailOf } from '../activities/details'
import { productNamed } from '../activities/products'
import { ticketsOn } from '../activities/tickets'
import { roomsOf } from '../hotels/rooms'
import { stayId } from '../hotels/stay'
import { flightOffer, photo, sampleStays, stayOffer } from '../trips/sampleOffers'
import { sampleTrips } from '../trips/seed'
import { planOf, tripsOf } from '../trips/store'
import { carOrder, flightOrder, origin } from './sampleOrders'
import { bookingsOf, referenceFor, type StoredBooking } from './store'

/**
 * Converts a person into a traveller; the primary one has to be marked explicitly.
 */
const guest = ({ firstName, lastName, email, phone, birthdate }: Person, IsPrimary = false): BookingTraveler => ({
  GivenName: firstName,
  Surname: lastName,
  Email: email,
  Phone: phone,
  BirthDate: birthdate,
  Type: 0,
  IsPrimary,
})

/** Sample bookings of two users: one of each kind, including a cancelled and a failed one. */
export const seed: Seed = (db, { planner, traveller }) => {
  // The booking is spread last, so its fields override the shared ones. The failed booking relies
  // on this to blank its code. Without a person the planner is the owner.
  const save = (BookingId: string, booking: object, { userId }: Person = planner) => {
    const shared = { BookingId, BookingCode: referenceFor(BookingId), BookingUserId: userId, Currency: 'USD' }
    bookingsOf(db)[BookingId] = { ...shared, ...booking } as StoredBooking
  }
  // First and last day of a trip, or empty texts if the trip or its dates are missing.
  const daysOf = (tripId: string) => {
    const { startDate, endDate } = tripsOf(db)[tripId] ?? {}
    return { from: startDate ?? '', to: endDate ?? '' }
  }

  // Takes the first sample stay and skips the positions that aren't needed here.
  const [id, , city, , stars, , , nightly] = sampleStays[0]!
  const days = daysOf(sampleTrips.tulum)
  const { searchRequest, ...hotel } = stayOffer(id, days, 1)
  // The same stay serves for generating the rooms and for the session id of the request, so both
  // describe two adults on the trip's dates.
  const stay = { ...days, rooms: [{ adults: 2, kids: [] }] }
  // Puts together the hotel data that the room generator works from.
  const host = {
    id,
    stars,
    nightly,
    facilities: ['1' as const, '7' as const, '15' as const],
    city: destinationOf(city),
  }
  // Fixed positions: the third room and its fourth package. If the generator returned fewer,
  // seeding would stop with an error, as the assertions are not checked at run time.
  const room = roomsOf(host, stay, photo, new Date())[2]!
  const offer = room.RoomPackages[3]!
  // The amount is computed from the package just as for a real order. Only the booked package is
  // kept in the room, because the cancellation policy reads the first one.
  save('b1d40c6e-2f87-4a95-8e13-7c5a90f2d6b4', {
    BookingType: 'HOTEL',
    BookingStatus: 'CONFIRMED',
    Amount: packageAmount(offer),
    CountryCode: hotel.CountryCode,
    BookingReferenceId: offer.PackageId,
    BookingEntityId: String(id),
    BookingEntityInfo: {
      ...hotel,
      Images: hotel.hotelImages.map((ImageUrl, index) => ({ ImageUrl, Priority: index + 1 })),
      Lat: hotel.GeoLocation.Latitude,
      Lng: hotel.GeoLocation.Longitude,
      State: host.city.region,
      ZipCode: '77780',
      roomPackage: { ...room, RoomPackages: [offer] },
    },
    BookingRequest: {
      ...searchRequest,
      ...origin,
      HotelId: id,
      RoomId: offer.Id,
      RoomName: room.RoomName,
      PackageRooms: offer.Rooms,
      PackageId: offer.PackageId,
      SupplierId: offer.SupplierId,
      Adults: offer.AdultsCount,
      Children: offer.ChildrenCount,
      TRSessionId: stayId(stay),
      Price: offer.Price,
      TripExploreId: sampleTrips.tulum,
    },
    BookingTravelers: [guest(planner, true), guest(traveller)],
    CreatedAt: daysAgo(2).toISOString(),
  })

  // Found by exact title and city. Changing either in the catalogue without changing it here makes
  // the next steps fail on undefined.
  const product = productNamed('Cooking Class with a Local Chef', { ...destinationOf('Charleston'), population: 0 })!
  const date = daysOf(sampleTrips.charleston)
  // Shared by the ticket search and the stored request, so that a later lookup asks for the same
  // party and finds this ticket.
  const search = {
    productCode: product.code,
    currency: 'USD' as const,
    paxMix: [{ ageBand: 'ADULT' as const, numberOfTravelers: 2 }],
  }
  // The first ticket on the first day of the trip.
  const ticket = ticketsOn(product, { ...search, travelDate: date.from })[0]!
  const price = ticket.totalPrice.price.recommendedRetailPrice
  // The cancelled sample, refunded in full: the refund equals the amount.
  save('c8a25f91-60d3-4e7b-b4f8-19e6d3a70c52', {
    BookingType: 'ACTIVITY',
    BookingStatus: 'CANCELLED',
    Amount: price,
    CountryCode: 'US',
    BookingReferenceId: product.code,
    BookingEntityId: product.code,
    BookingEntityInfo: detailOf(product, photo),
    BookingRequest: {
      ...search,
      ...origin,
      selectedProductOption: ticket,
      bookerInfo: [],
      date,
      travelers: { adults: 2 },
      destination: {},
      specialRequirement: 'NO',
      selectedActivityDate: date.from,
      TripExploreId: sampleTrips.charleston,
    },
    BookingTravelers: [guest(planner, true), guest(traveller)],
    CreatedAt: daysAgo(20).toISOString(),
    refund: price,
  })

  // The rental car planned for the Tulum trip. The plan must contain one, since its entity is read
  // without a check below.
  const planned = Object.values(planOf(db)).find(
    ({ tripId, entityType }) => tripId === sampleTrips.tulum && entityType === 'car',
  )!
  // Flies on the same days as the hotel stay above.
  const flight = flightOrder(flightOffer('SFO', 'CUN', days, 1), traveller)
  const rental = carOrder(planned.entityInfo as CarEntity, traveller)
  // Completes an order as a confirmed booking of the traveller in the Tulum trip, created the
  // given number of days ago.
  const forTulum = <Order extends { BookingRequest: object }>(order: Order, age: number) => ({
    ...order,
    BookingStatus: 'CONFIRMED',
    BookingRequest: { ...order.BookingRequest, TripExploreId: sampleTrips.tulum },
    BookingTravelers: [guest(traveller, true)],
    CreatedAt: daysAgo(age).toISOString(),
  })
  // The flight is stored twice: the attempt that failed three days ago and this one, which went
  // through a day later.
  save('4e7a1b93-0c5d-4f28-a6e1-3b9d82f7c015', forTulum(flight, 2), traveller)
  save('9f26d8c4-71ab-4e30-b85f-c04a6e19d732', forTulum(rental, 1), traveller)
  // A failed booking has no confirmation code, so the empty text replaces the one derived from its
  // id.
  const failed = { ...forTulum(flight, 3), BookingStatus: 'FAILED', BookingCode: '' }
  save('d05c3e78-b942-4a16-97fd-58e1a6c20b4f', failed, traveller)
}
