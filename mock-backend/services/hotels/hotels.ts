/*
 * Generates the hotels of a city and the sights around them. The random numbers come from
 * generators seeded with city or hotel ids, so the same city gives the same hotels after it has
 * left the cache. Hotels are created first, then get their pictures in the default order of the
 * list, and the sample stays of popular cities are put in front. Ids of generated hotels contain
 * the city's id, which is how a single hotel is found again. Adding, removing or moving a random
 * draw changes the data that follows it.
 */
import { airports } from '../../airports'
import { type City, cityById, distanceBetween, KM_PER_DEGREE } from '../../cities'
import { destinationOf, isPopular } from '../../destinations'
import { type FacilityId, facilities } from '../../facilities'
import { landmarks } from '../../landmarks'
import { type Corner, photoOfBath, photoOfRoom, photosOfCorner } from '../../samplePhotos'
import { sceneryOf } from '../../scenery'
import { pick, seeded } from '../../seeded'
import { sampleStays } from '../trips/sampleOffers'
import { dealBuildings } from './buildings'
import { type Category, endings, wordsOf } from './hotelNames'
import { keepLatest } from './keepLatest'

/**
 * Ids of generic sights are the city's id times 100 plus 0 to 4, and airports add 50 or 51. Known
 * landmarks keep their own ids.
 */
export interface Sight {
  id: number
  name: string
  fullName: string
  lat: number
  lng: number
}

/** Static data of a hotel. */
export interface Hotel {
  /**
   * City id times 1000 plus the position in the list, except for sample stays, which bring their
   * own id.
   */
  id: number
  city: City
  name: string
  category: Category
  /** 0 for none. */
  stars: number
  address: string
  zipCode: string
  lat: number
  lng: number
  /** 0 to 5; undefined without reviews. */
  rating?: number
  reviews: number
  /**
   * In ascending numerical order.
   */
  facilities: FacilityId[]
  /** Names of sample photos, beginning with the building. */
  pictures: string[]
  /** US dollars for two adults on a weekday in spring. */
  nightly: number
  /** Landmarks in walking distance. */
  near: number[]
}

/**
 * About 2.4 radians or 137.5 degrees.
 */
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5))
/**
 * Must stay below 1000, or the ids of one city would run into those of the next.
 */
const MOST_IN_A_CITY = 220
const MOST_CITIES_KEPT = 60

/**
 * Grows with the square root of the population: 100,000 people give 32 hotels and a million give
 * 101. Popular cities have at least 45, even if they are small.
 */
const numberOfHotels = (city: City) => {
  const usual = Math.round(3.2 * Math.sqrt(city.population / 1000))
  return Math.min(MOST_IN_A_CITY, Math.max(usual, isPopular(city) ? 45 : 0))
}

/** Distance of hotels from the centre in kilometres. */
export const reachOf = ({ population }: City) => Math.min(9, 0.9 + Math.sqrt(population) / 300)

/**
 * Point at a distance and an angle, which is counted from east towards north. Degrees of longitude
 * shrink towards the poles, so the offset is divided by the cosine of the latitude; at 60 degrees
 * it doubles.
 */
const around = (middle: { lat: number; lng: number }, km: number, angle: number) => ({
  lat: middle.lat + (km * Math.sin(angle)) / KM_PER_DEGREE,
  lng: middle.lng + (km * Math.cos(angle)) / KM_PER_DEGREE / Math.cos((middle.lat * Math.PI) / 180),
})

/**
 * Five digits of a degree are about a metre.
 */
const round = (value: number, digits: number) => Number(value.toFixed(digits))

/** Landmarks of a city: known sights, airports and generic ones. */
export const sightsOf = (city: City): Sight[] => {
  // Looks 4 km beyond the outermost hotels. A city of a million people has hotels up to 4.2 km out
  // and sights up to 8.2 km.
  const reach = reachOf(city) + 4
  const known = landmarks
    .filter(place => distanceBetween(city, place) < reach)
    .map(({ id, name, area, lat, lng }) => ({ id, name, fullName: `${name}, ${area}`, lat, lng }))
  // The comparison of latitudes comes first as a cheap test. 0.4 degrees are about 44 km, so it
  // excludes no airport within 40 km.
  const landing = airports()
    .filter(place => Math.abs(place.lat - city.lat) < 0.4 && distanceBetween(city, place) < 40)
    .slice(0, 2)
    .map(({ name, code, lat, lng }, index) => ({
      id: city.cityId * 100 + 50 + index,
      name,
      fullName: `${name} (${code})`,
      lat,
      lng,
    }))
  // `index &&` gives the first sight a distance of 0, so "City Center" lies exactly at the city's
  // coordinates. The others are between 15 and 60 percent of the reach away.
  const random = seeded(city.cityId)
  const usual = ['City Center', 'Central Station', 'Museum of Art', 'Botanical Garden', 'Old Town Market'].map(
    (name, index) => ({
      id: city.cityId * 100 + index,
      name,
      fullName: `${city.city} ${name}`,
      ...around(city, index && reachOf(city) * (0.15 + random() * 0.45), random() * 2 * Math.PI),
    }),
  )
  return [...known, ...usual, ...landing].map(sight => ({
    ...sight,
    lat: round(sight.lat, 5),
    lng: round(sight.lng, 5),
  }))
}

/** Points of interest around any hotel. */
export const cornersOf = (hotel: Hotel): Sight[] => {
  // Distances grow with the index: 0.2 to 0.4 km, 0.5 to 0.7 km and 0.8 to 1 km.
  const random = seeded(hotel.id + 5)
  return ['Neighborhood Park', 'Farmers Market', 'Corner Café'].map((name, index) => {
    const { lat, lng } = around(hotel, 0.2 + 0.3 * index + 0.2 * random(), random() * 2 * Math.PI)
    const fullName = `${name}, ${hotel.city.city}`
    return { id: hotel.id * 10 + index, name, fullName, lat: round(lat, 5), lng: round(lng, 5) }
  })
}

/**
 * Matches whole names only, in the spelling of the city list.
 */
const dearCities = /^(New York|London|Paris|Tokyo|San Francisco|Venice|Honolulu|Zürich|Geneva|Santorini|Reykjavík)$/

/**
 * Repeated numbers are weights: a "Hotel" has 3 stars in two of five cases and 5 stars in one. The
 * tuple type rules out empty lists, from which nothing could be picked.
 */
const starsOf: Record<Category, readonly [number, ...number[]]> = {
  Hotel: [3, 3, 4, 4, 5],
  Resort: [4, 5],
  'Boutique hotel': [4, 4, 5],
  Inn: [2, 3, 3],
  Lodge: [3, 4],
  Apartment: [0, 3, 4],
  'Guest house': [0, 2, 3],
  'Bed and breakfast': [0, 3],
  Hostel: [0, 1, 2],
}

const everywhere: FacilityId[] = ['1', '15']

const BEACH: FacilityId = '10'

/** Sceneries without a beach. */
const inland = new Set([
  'Las Vegas',
  'Nashville',
  'Orlando',
  'Washington',
  'Austin',
  'Denver',
  'Scottsdale',
  'Sedona',
  'Salt Lake City',
  'Banff',
  'London',
  'Paris',
  'Rome',
  'Florence',
  'Berlin',
  'Vienna',
  'Jerusalem',
  'Marrakesh',
  'Kyoto',
  'Ubud',
  'San José',
])

/**
 * Certain facilities follow from category and stars; the others are drawn with a chance of 12
 * percent without stars up to 62 percent with five. The beach is removed after the draw, so the
 * list of inland cities does not shift later random numbers. Ids are strings and need the
 * numerical sort, or "10" would come before "2".
 */
const facilitiesOf = (city: City, category: Category, stars: number, random: () => number): FacilityId[] => {
  const share = 0.12 + stars * 0.1
  const usual: FacilityId[] = [
    ...everywhere,
    ...(category === 'Resort' ? (['2', '3', '6', '23'] as const) : []),
    ...(category === 'Apartment' ? (['24', '26'] as const) : []),
    ...(category === 'Bed and breakfast' ? (['7'] as const) : []),
    ...(stars >= 3 ? (['28'] as const) : []),
  ]
  const more = (Object.keys(facilities) as FacilityId[]).filter(id => !usual.includes(id) && random() < share)
  return [...usual, ...more].filter(id => id !== BEACH || !inland.has(city.city)).sort((a, b) => Number(a) - Number(b))
}

/**
 * A photo of a corner is shown only if the hotel has the facility next to it. The lobby needs
 * none.
 */
const corners: [Corner, FacilityId | undefined][] = [
  ['lobby', undefined],
  ['pool', '2'],
  ['terrace', '6'],
  ['bar', '5'],
  ['spa', '3'],
  ['roof', '25'],
]

/** Most hotels have a few photos, some none and some very many. */
const picturesOf = ({ id, city, facilities: offered }: Hotel, building: string) => {
  const random = seeded(id)
  const index = id % 1000
  // The last three digits of the id decide: 017 has no photos, 011 has one, 005 has up to 15, and
  // ordinary hotels have 4 to 7.
  const count = index % 23 === 17 ? 0 : index % 19 === 11 ? 1 : index % 13 === 5 ? 15 : 4 + Math.floor(random() * 4)
  const scenery = sceneryOf(city)
  const inside = corners.filter(([, facility]) => !facility || offered.includes(facility))
  // Order matters because the list is cut at `count`: the building comes first, then one photo of
  // each kind, and further photos of the corners last. The set then drops repeated names and keeps
  // their first place.
  const shown = [
    building,
    photoOfRoom('king', scenery, random),
    ...inside.map(([corner]) => pick(random, photosOfCorner(corner, scenery))),
    photoOfBath(scenery, random),
    ...(['double', 'twin', 'suite'] as const).map(bed => photoOfRoom(bed, scenery, random)),
    ...inside.flatMap(([corner]) => photosOfCorner(corner, scenery)),
  ]
  return [...new Set(shown)].slice(0, count)
}

/** Score for the default order. */
export const likingOf = ({ rating = 2.5, reviews }: Hotel) => rating * 10 + Math.log10(1 + reviews) * 4

/**
 * Three stars in a city of 1.2 million people: 108 × 0.9 = 97.2, which the random factor of 0.78
 * to 1.38 spreads from 76 to 134 dollars. The share of the population stops growing at 4.2
 * million.
 */
const nightlyOf = (city: City, stars: number, random: () => number) => {
  const ofStars = [62, 58, 74, 108, 168, 290][stars] ?? 108
  const ofCity = (dearCities.test(city.city) ? 1.55 : 1) * (0.8 + Math.min(0.35, city.population / 12_000_000))
  return Math.round(ofStars * ofCity * (0.78 + random() * 0.6))
}

/**
 * The remainder keeps the sum between 10000 and 99998, so it has five digits without padding.
 */
const zipCodeOf = (city: City, random: () => number) =>
  String(10000 + ((city.cityId * 37 + Math.floor(random() * 40)) % 89999))

const createHotels = (city: City): Hotel[] => {
  const random = seeded(city.cityId * 31 + 7)
  const { names, streets, address } = wordsOf(city.countryCode)
  const sights = sightsOf(city)
  const shift = Math.floor(random() * names.length)
  // Ids of the sights within 1.5 km, which the location filter compares.
  const near = (place: { lat: number; lng: number }) =>
    sights.filter(sight => distanceBetween(place, sight) < 1.5).map(({ id }) => id)

  const count = numberOfHotels(city)
  const listed = Array.from({ length: count }, (_, index): Hotel => {
    // Visits all pairs of name and ending before one repeats.
    const column = (index + shift) % names.length
    // Each pass through the names moves the endings on by one, so a name meets all 12 endings
    // before a pair returns.
    const [ending, category] = endings[(column * 7 + Math.floor(index / names.length)) % endings.length] ?? endings[0]
    const stars = pick(random, starsOf[category])
    const isRated = random() > 0.06
    // Better hotels tend to score higher. Four stars and a draw of 0.5 give 3 + 0.88 + 0.14,
    // rounded to 4.
    const rating = Math.min(5, Math.max(1.6, 3 + stars * 0.22 + (random() - 0.42) * 1.7))
    // Golden-angle steps distribute the hotels evenly.
    const share = (index + random()) / count
    // The square root keeps the density even over the whole circle; without it, hotels would crowd
    // the centre. A share of 0.25 lies at half the reach.
    const place = around(city, reachOf(city) * Math.sqrt(share), index * GOLDEN_ANGLE + random() * 0.5)
    const street = streets[Math.floor(random() * streets.length)] ?? ''
    // The properties draw from the same generator in the order written here, so reordering them
    // changes the hotels.
    return {
      city,
      category,
      facilities: facilitiesOf(city, category, stars, random),
      id: city.cityId * 1000 + index,
      name: `${names[column]} ${ending}`,
      stars,
      address: address(street, 1 + Math.floor(random() * 240)),
      zipCode: zipCodeOf(city, random),
      lat: round(place.lat, 5),
      lng: round(place.lng, 5),
      rating: isRated ? round(rating, 1) : undefined,
      reviews: isRated ? Math.round(12 + random() ** 2 * 2400) : 0,
      pictures: [],
      nightly: nightlyOf(city, stars, random),
      near: near(place),
    }
  })

  // Pictures come after the list is complete, because buildings are dealt in the order of liking.
  // Sorting copies the list but not the hotels, so `listed` stays in the order of ids and still
  // receives the pictures.
  const nextBuilding = dealBuildings(city)
  for (const hotel of listed.toSorted((a, b) => likingOf(b) - likingOf(a)))
    hotel.pictures = picturesOf(hotel, nextBuilding(hotel.category))

  const saved = sampleStays
    .filter(([, , cityName]) => cityName === city.city && isPopular(city))
    .map(([id, name, , street, stars, rating, reviews, nightly, pictures]): Hotel => {
      // A generator of its own keeps sample stays from shifting the generated hotels.
      const own = seeded(id)
      const place = around(city, reachOf(city) * own() * 0.5, own() * 2 * Math.PI)
      return {
        id,
        city,
        name,
        category: 'Hotel',
        stars,
        address: street,
        zipCode: zipCodeOf(city, own),
        lat: round(place.lat, 5),
        lng: round(place.lng, 5),
        rating,
        reviews,
        facilities: facilitiesOf(city, 'Hotel', stars, own),
        pictures,
        nightly,
        near: near(place),
      }
    })
  return [...saved, ...listed]
}

/**
 * Requests share these lists and their hotels, so callers must copy before they sort or change
 * them.
 */
const cache = new Map<number, Hotel[]>()

/** All hotels of a city. Generation is deterministic, so only recent cities are cached. */
export const hotelsOf = (city: City): Hotel[] => {
  // The entry is stored again on a hit too, which marks the city as recently used.
  const hotels = cache.get(city.cityId) ?? createHotels(city)
  keepLatest(cache, city.cityId, hotels, MOST_CITIES_KEPT)
  return hotels
}

/**
 * Finds 42017 as a hotel of city 42. Ids of sample stays do not contain the city, so they are
 * looked up first. The result is undefined if the city or the hotel does not exist.
 */
export const hotelById = (id: number): Hotel | undefined => {
  const sample = sampleStays.find(([sampleId]) => sampleId === id)
  const city = cityById(sample ? destinationOf(sample[2]).cityId : Math.floor(id / 1000))
  return city && hotelsOf(city).find(hotel => hotel.id === id)
}
