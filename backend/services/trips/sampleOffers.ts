import type { ActivityEntity, CarEntity, FlightEntity, StayEntity } from '@/services/records/trips'

import { destinationOf } from '../../destinations'

/** The days of a trip, "yyyy-MM-dd". */
export interface Days {
  from: string
  to: string
}

type StayRow = [
  hotelId: number,
  name: string,
  city: string,
  address: string,
  stars: number,
  rating: number,
  reviews: number,
  perNight: number,
  /** Numbers of the sample hotel pictures, the main one first. */
  pictures: number[],
]

/** The stays that sample trips have saved. The hotel service knows them by the same ids. */
export const sampleStays: StayRow[] = [
  [700101, 'Casa Ceiba Beach Retreat', 'Tulum', 'Carretera Tulum-Boca Paila 7.5', 5, 4.8, 1264, 312, [4, 10, 16]],
  [700102, 'Hotel Luna Maya', 'Tulum', 'Calle Sol Oriente 21', 4, 4.5, 842, 189, [7, 13, 19]],
  [700103, 'Palmar Jungle Lodge', 'Tulum', 'Avenida Kukulkán 340', 4, 4.3, 517, 154, [22, 4, 10]],
  [700201, 'The Honky Tonk House', 'Nashville', '214 Broadway', 4, 4.6, 2093, 241, [21, 3, 9]],
  [700202, 'Gulch Garden Hotel', 'Nashville', '1117 Division Street', 5, 4.7, 1388, 298, [15, 21, 3]],
  [700203, 'Riverside Music Inn', 'Nashville', '30 1st Avenue North', 3, 4.1, 976, 142, [3, 9, 15]],
  [700301, 'Harbor Lantern Hotel', 'Charleston', '68 East Bay Street', 4, 4.6, 1107, 227, [12, 18, 24]],
  [700401, 'Palazzo delle Rose', 'Rome', 'Via dei Coronari 112', 4, 4.7, 1820, 219, [24, 6, 12]],
  [700402, 'Albergo Trastevere', 'Rome', 'Via della Lungaretta 45', 3, 4.4, 1311, 146, [18, 24, 6]],
]

const photo = (name: string) => `public/samples/${name}.webp`

const DAY = 24 * 60 * 60 * 1000

const nightsOf = ({ from, to }: Days) => Math.round((Date.parse(to) - Date.parse(from)) / DAY)

export const stayOffer = (hotelId: number, days: Days, rooms = 2): StayEntity => {
  const row = sampleStays.find(([id]) => id === hotelId)
  if (!row) throw new Error(`There is no sample stay ${hotelId}.`)
  const [, name, city, address, stars, rating, reviews, perNight, pictures] = row
  const { cityId, country, countryCode, lat, lng } = destinationOf(city)
  const price = perNight * nightsOf(days) * rooms
  const hotelImages = pictures.map(number => photo(`hotel-${String(number).padStart(2, '0')}`))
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

type Airport = [code: string, city: string]

export const flightOffer = (from: Airport, to: Airport, days: Days): FlightEntity => {
  const leg = (
    [begin, origin]: Airport,
    [end, destination]: Airport,
    date: string,
    leaves: string,
    lands: string,
  ) => ({
    departureDatetime: `${date}T${leaves}`,
    selectedFlights: [
      {
        flightId: `DL-${begin}${end}-${date}`,
        summary: {
          firstFlight: {
            airport: begin,
            originCityName: origin,
            departureTime: leaves,
            flightCarrierName: 'Delta Air Lines',
            flightCarrierCode: 'DL',
          },
          lastFlight: {
            airport: end,
            destinationCityName: destination,
            departureTime: leaves,
            arrivalTime: lands,
          },
          elapsedTime: '6h 35m',
          numberofStops: 0,
        },
        legs: [
          {
            seatsAvailable: 7,
            originDetails: { date, time: leaves, airportCode: begin, cityName: origin },
            destinationDetails: { date, time: lands, airportCode: end, cityName: destination },
          },
        ],
      },
    ],
  })
  const legs = [leg(from, to, days.from, '07:15:00', '15:50:00'), leg(to, from, days.to, '16:40:00', '21:15:00')]
  return {
    itineraryId: legs.map(one => one.selectedFlights[0]!.flightId).join('_'),
    pricingInfo: { farePerPerson: 418, totalFare: 836 },
    flightsOptions: {
      tripType: 'RoundTrip',
      allSegments: [
        { beginAirport: from[0], endAirport: to[0] },
        { beginAirport: to[0], endAirport: from[0] },
      ],
      legs,
    },
    searchRequest: {
      tripType: 'RoundTrip',
      cabinType: 'Economy',
      legs: [
        { departureLocation: from[0], arrivalLocation: to[0], departureDatetime: `${days.from}T00:00:00` },
        { departureLocation: to[0], arrivalLocation: from[0], departureDatetime: `${days.to}T00:00:00` },
      ],
      passengersInfo: { adults: 2, children: [], infantSeatsRequired: false },
    },
  }
}

export const activityOffer = (
  productCode: string,
  title: string,
  city: string,
  price: number,
  picture: string,
  days: Days,
): ActivityEntity => ({
  productCode,
  title,
  images: [{ variants: [{ url: photo(picture) }] }],
  destinations: [{ destinationName: city }],
  pricing: { summary: { fromPrice: price, fromPriceBeforeDiscount: price } },
  searchRequest: {
    DestinationId: destinationOf(city).cityId,
    startDate: days.from,
    endDate: days.to,
    currency: 'USD',
  },
})

export const carOffer = (
  Id: string,
  Name: string,
  perDay: number,
  picture: string,
  [Ad1, Country]: [branch: string, country: string],
  days: Days,
): CarEntity => ({
  Id,
  Name,
  Logo: photo(picture),
  Rates: [{ Price: perDay, Total: perDay * nightsOf(days) }],
  PickupLocationId: `${Id}-branch`,
  DropoffLocationId: `${Id}-branch`,
  Locations: [{ Id: `${Id}-branch`, Ad1, Country }],
  searchRequest: { date: days },
})
