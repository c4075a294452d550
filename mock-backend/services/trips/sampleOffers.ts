/*
 * Builds complete saved offers of all four entity types from a few arguments such as an id, a city
 * or an airport and the days of the trip. Stays come from the table in this module, while flights,
 * activities and cars are obtained by calling the mock services' own search functions. Each offer
 * also carries a searchRequest with the same days and places, so the search behind it can be
 * repeated. An unknown stay, activity, airport or car throws instead of yielding a partial offer.
 */
import type { ActivityEntity, CarEntity, FlightEntity, StayEntity } from '@/services/records/trips'

import { destinationOf } from '../../destinations'
import { productNamed, resultOf } from '../activities/products'
import { placeById } from '../cars/branches'
import { searchCars } from '../cars/offers'
import { readRental } from '../cars/rental'
import { bestFlights, revalidateFlights } from '../flights/search'
import { nightsOf } from '../hotels/stay'

/** The days of a trip, "yyyy-MM-dd". */
export interface Days {
  from: string
  to: string
}

/**
 * stayOffer unpacks these rows by position, so a change in the order here must be made there and
 * in every row too.
 */
type StayRow = [
  hotelId: number,
  name: string,
  city: string,
  address: string,
  stars: number,
  rating: number,
  reviews: number,
  perNight: number,
  /** Sample photos, beginning with the building. */
  pictures: string[],
]

/** Saved stays of the sample trips. The hotel service uses the same ids. */
export const sampleStays: StayRow[] = [
  [
    700101,
    'Casa Ceiba Beach Retreat',
    'Tulum',
    'Carretera Tulum-Boca Paila 7.5',
    5,
    4.8,
    1264,
    312,
    ['hotel-04', 'room-02', 'leisure-01', 'leisure-04'],
  ],
  [
    700102,
    'Hotel Luna Maya',
    'Tulum',
    'Calle Sol Oriente 21',
    4,
    4.5,
    842,
    189,
    ['hotel-thatch-03', 'room-05', 'leisure-07', 'leisure-02'],
  ],
  [
    700103,
    'Palmar Jungle Lodge',
    'Tulum',
    'Avenida Kukulkán 340',
    4,
    4.3,
    517,
    154,
    ['hotel-22', 'room-10', 'leisure-08'],
  ],
  [
    700201,
    'The Honky Tonk House',
    'Nashville',
    '214 Broadway',
    4,
    4.6,
    2093,
    241,
    ['hotel-brownstone-02', 'room-14', 'leisure-17', 'leisure-12'],
  ],
  [
    700202,
    'Gulch Garden Hotel',
    'Nashville',
    '1117 Division Street',
    5,
    4.7,
    1388,
    298,
    ['hotel-sail-02', 'room-18', 'leisure-14', 'leisure-16'],
  ],
  [
    700203,
    'Riverside Music Inn',
    'Nashville',
    '30 1st Avenue North',
    3,
    4.1,
    976,
    142,
    ['hotel-loft-04', 'room-17', 'leisure-15'],
  ],
  [
    700301,
    'Harbor Lantern Hotel',
    'Charleston',
    '68 East Bay Street',
    4,
    4.6,
    1107,
    227,
    ['hotel-corner-04', 'room-13', 'leisure-20', 'leisure-21'],
  ],
  [
    700401,
    'Palazzo delle Rose',
    'Rome',
    'Via dei Coronari 112',
    4,
    4.7,
    1820,
    219,
    ['hotel-06', 'room-22', 'leisure-18', 'leisure-14'],
  ],
  [
    700402,
    'Albergo Trastevere',
    'Rome',
    'Via della Lungaretta 45',
    3,
    4.4,
    1311,
    146,
    ['hotel-quay-02', 'room-21', 'leisure-15'],
  ],
]

/**
 * 'room-02' becomes 'public/samples/room-02.webp'. Activities use the same function for their
 * pictures.
 */
export const photo = (name: string) => `public/samples/${name}.webp`

export const stayOffer = (hotelId: number, days: Days, rooms = 2): StayEntity => {
  const row = sampleStays.find(([id]) => id === hotelId)
  if (!row) throw new Error(`There is no sample stay ${hotelId}.`)
  // The leading comma skips the id, which the caller already gave.
  const [, name, city, address, stars, rating, reviews, perNight, pictures] = row
  const { cityId, country, countryCode, lat, lng } = destinationOf(city)
  // The price covers the whole stay and all rooms, not one night. For 700101 with four nights and
  // two rooms it is 312 * 4 * 2 = 2496, and the highest package price is 2496 * 1.6, rounded to
  // 3994.
  const price = perNight * nightsOf(days) * rooms
  // The first picture also becomes DefaultImage, so a row needs at least one.
  const hotelImages = pictures.map(photo)
  return {
    ID: hotelId,
    HotelId: hotelId,
    CityId: cityId,
    DisplayName: name,
    Address: address,
    CityName: city,
    CountryName: country,
    CountryCode: countryCode,
    DefaultImage: { FullSize: hotelImages[0]! },
    hotelImages,
    StarRating: stars,
    TripAdvisor: { Rating: rating, ReviewsCount: reviews },
    PropertyCategory: 'Hotel',
    LowestPackagePrice: price,
    HighestPackagePrice: Math.round(price * 1.6),
    GeoLocation: { Latitude: lat, Longitude: lng },
    Reviews: [{ ScoreDescription: rating >= 4.5 ? 'Excellent' : 'Very Good' }],
    isAddedToWishlist: true,
    isAddedToGroupPlan: false,
    searchRequest: {
      CheckInDate: days.from,
      CheckOutDate: days.to,
      Rooms: Array.from({ length: rooms }, () => ({ AdultsCount: 2, KidsAges: [] })),
    },
  }
}

/** The top results of the flight service, there and back. */
export const flightOffer = (from: string, to: string, days: Days, adults = 2): FlightEntity => {
  // The second leg swaps the airports and leaves on the last day. Both departures are set to
  // midnight, so they carry a date rather than a wanted hour.
  const legs = [
    { departureLocation: from, arrivalLocation: to, departureDatetime: `${days.from}T00:00:00` },
    { departureLocation: to, arrivalLocation: from, departureDatetime: `${days.to}T00:00:00` },
  ]
  // Each leg already contains its chosen flights from bestFlights, because revalidateFlights works
  // on a search with a selection.
  const search = {
    tripType: 'RoundTrip' as const,
    preferLevel: 'Preferred',
    onlyDirectFlight: false,
    cabinType: 'Economy' as const,
    passengersInfo: { adults, children: [], infantSeatsRequired: false },
    legs: legs.map(leg => ({ ...leg, selectedFlights: bestFlights(leg) })),
    selectedBrandCode: null,
    selectedBrandSegment: null,
  }
  const offer = revalidateFlights(search, new Date())
  const { legs: checked, allSegments } = offer.flightsOptions
  // Joins the first flight id of each checked leg, so ids a and b give "a_b". It is taken from the
  // revalidated legs, not from the initial selection, to agree with the offer that is returned.
  const itineraryId = checked.map(({ selectedFlights }) => selectedFlights[0]?.flightId).join('_')
  // The saved request extends the search with the itinerary id and segments of the revalidated
  // offer, keeping the two consistent.
  return { ...offer, searchRequest: { ...search, itineraryId, allSegments } }
}

export const activityOffer = (idea: string, city: string, days: Days): ActivityEntity => {
  // The copy adds a population of 0 without changing the object that destinationOf returned.
  const destination = { ...destinationOf(city), population: 0 }
  // The idea must match a product that productNamed finds for this destination; the same idea may
  // be missing in another city.
  const product = productNamed(idea, destination)
  if (!product) throw new Error(`There is no activity named ${idea}.`)
  return {
    ...resultOf(product, { picture: photo, planned: new Set([product.code]) }),
    searchRequest: {
      DestinationId: destination.cityId,
      startDate: days.from,
      endDate: days.to,
      currency: 'USD',
    },
  }
}

/** A car of the cars service by its name and airport. */
export const carOffer = (SIPP: string, airport: string, days: Days): CarEntity => {
  // Place ids of airports carry the prefix "A-", so CUN is looked up as "A-CUN".
  const place = placeById(`A-${airport}`)
  if (!place) throw new Error(`There is no airport ${airport}.`)
  // Shared by the inner searchCar and the outer searchRequest, so both name the same pickup place.
  const pickup = { PickupLocationIds: [place.id], PickupLocationType: 'A' }
  // The car returns to the place where it was picked up, at the same hour on the last day.
  const searchCar = {
    ...pickup,
    PickupDateTime: `${days.from} 10:00 AM`,
    DropoffDateTime: `${days.to} 10:00 AM`,
    DropoffLocationIds: [place.id],
    DropoffLocationType: 'A',
  }
  // The rental is read from the very strings stored in the request, so the quoted period cannot
  // drift from the saved one.
  const rental = readRental(searchCar.PickupDateTime, searchCar.DropoffDateTime)
  // Drops the first "photos/" from a picture path, so "photos/a.png" becomes "a.png". The empty
  // set means that no car counts as planned during this search.
  const viewer = { picture: (path: string) => path.replace('photos/', ''), planned: new Set<string>() }
  // The search returns many cars and locations along with values for the whole quote. The offer
  // keeps one car, copies the quote's values next to it and narrows Locations to that car's pickup
  // place.
  const { Vehicles, QuoteId, Duration, Currency, Locations } = searchCars([place], [place], rental, viewer)
  // Takes the first match if several vehicles share the name.
  const car = Vehicles.find(vehicle => vehicle.SIPP === SIPP)
  if (!car) throw new Error(`There is no ${SIPP} at ${airport}.`)
  return {
    ...car,
    QuoteId,
    Duration,
    Currency,
    Locations: Locations.filter(({ Id }) => Id === car.PickupLocationId),
    searchRequest: {
      ...pickup,
      pickUp: `${place.name} (${airport})`,
      date: days,
      time: { startTime: '10:00 AM', endTime: '10:00 AM' },
      age: 0,
      QuoteId,
      searchCar,
    },
  }
}
