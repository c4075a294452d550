/*
 * Builds the full description of one product, from its texts and images to the questions asked at
 * booking. detailOf is the way in: it splits off the airports from the sights of the city, picks a
 * start and an end among the rest, and hands the same list to the itinerary. The manner of the
 * idea selects nearly everything else, so a change to one manner usually touches several helpers
 * here. Nothing is stored; each call derives the answer from the product, and `picture` supplies
 * the image URLs.
 */
import type {
  ActivityAgeBand,
  ActivityAgeBandInfo,
  ActivityFeature,
  ActivityItineraryItem,
  ActivityLocation,
  ActivityLogistics,
  ActivityProductDetail,
} from '@/services/records/activities'

import { inSentence } from '../../landmarks'
import { hotelsOf, type Sight, sightsOf } from '../hotels/hotels'
import { interests, type Manner } from './catalogue'
import { ageBandsOf, imagesOf, type Product } from './products'
import { optionsOf } from './tickets'

/**
 * Both ends are inclusive: INFANT stops at 2 and CHILD starts at 3. CHILD and YOUTH overlap, which
 * works because bandPrices never gives a product both of them.
 */
const ages: Record<ActivityAgeBand, [startAge: number, endAge: number]> = {
  ADULT: [18, 99],
  SENIOR: [65, 99],
  YOUTH: [12, 17],
  CHILD: [3, 17],
  INFANT: [0, 2],
  TRAVELER: [0, 99],
}

/**
 * Lists just the bands that have a price, in the order of the prices. ADULT or TRAVELER needs at
 * least one person, the other bands none. The maximum is that of the whole booking, repeated for
 * each band, so the bands together may not reach the sum of these numbers.
 */
const ageBandInfosOf = (product: Product): ActivityAgeBandInfo[] =>
  ageBandsOf(product).map(ageBand => ({
    ageBand,
    startAge: ages[ageBand][0],
    endAge: ages[ageBand][1],
    minTravelersPerBooking: ageBand === 'ADULT' || ageBand === 'TRAVELER' ? 1 : 0,
    maxTravelersPerBooking: product.most,
  }))

type Item = [category: string, text: string]

const categoryNames: Record<string, string> = {
  FOOD_AND_DRINK: 'Food and drink',
  TRANSPORT_AMENITIES: 'Transportation amenities',
  MATERIAL: 'Material',
  TICKET: 'Ticket',
  OTHER: 'Others',
}

/**
 * One text fills all three description fields, so it reads the same whichever of them a client
 * shows. A category without an entry in categoryNames appears under its raw code.
 */
const features = (items: Item[]): ActivityFeature[] =>
  items.map(([category, text]) => ({
    category,
    categoryDescription: categoryNames[category] ?? category,
    description: text,
    otherDescription: text,
    typeDescription: text,
  }))

/**
 * The Record type demands an entry for each manner, so a new manner doesn't compile until its
 * inclusions are written here.
 */
const included: Record<Manner, Item[]> = {
  tour: [
    ['OTHER', 'Local guide'],
    ['FOOD_AND_DRINK', 'Bottled water'],
    ['TICKET', 'All entrance fees'],
  ],
  ticket: [
    ['TICKET', 'Entrance ticket'],
    ['OTHER', 'Entrance without a line'],
  ],
  transfer: [
    ['TRANSPORT_AMENITIES', 'Air-conditioned car'],
    ['TRANSPORT_AMENITIES', 'Pickup and drop-off'],
    ['OTHER', 'Tolls and parking'],
  ],
  active: [
    ['MATERIAL', 'All equipment'],
    ['OTHER', 'Trained guide'],
    ['FOOD_AND_DRINK', 'Snack and water'],
  ],
  bus: [
    ['TRANSPORT_AMENITIES', 'All lines for 24 hours'],
    ['MATERIAL', 'Audio guide with headphones'],
  ],
  winter: [
    ['FOOD_AND_DRINK', 'Two hot drinks'],
    ['OTHER', 'Local guide'],
  ],
}

const excluded: Item[] = [
  ['OTHER', 'Tips'],
  ['FOOD_AND_DRINK', 'Further food and drinks'],
]

/**
 * Sights have no street of their own here, so the name stands in for it; the rest of the address
 * comes from the product's city.
 */
const placeAt = ({ id, name, lat, lng }: Sight, { city }: Product): ActivityLocation => ({
  reference: `LOC-${id}`,
  name,
  provider: 'TRIPADVISOR',
  address: { street: name, administrativeArea: city.city, state: city.region, country: city.country },
  center: { latitude: lat, longitude: lng },
})

/**
 * Recognises an airport by three capital letters in parentheses at the very end of the full name,
 * as in "Some Airport (ABC)". Parentheses further inside the name don't count.
 */
const isAirport = ({ fullName }: Sight) => /\([A-Z]{3}\)$/.test(fullName)

/**
 * Only transfers offer a choice of pick-up points. Everybody else meets at the start, with an
 * empty list of locations.
 */
const pickupOf = (product: Product): ActivityLogistics['travelerPickup'] => {
  const { city, idea } = product
  if (idea.manner !== 'transfer') {
    return {
      pickupOptionType: 'MEET_EVERYONE_AT_START_POINT',
      allowCustomTravelerPickup: false,
      locations: [],
    }
  }
  // Reads the sights of the city again, because the list that detailOf works with has lost its
  // airports.
  const landing = sightsOf(city).filter(isAirport)
  const hotels = hotelsOf(city).slice(0, 6)
  // Returns a list and not a single sight, so a city without a "Central Station" simply adds
  // nothing when the result is spread below.
  const pointsNamed = (name: string) => sightsOf(city).filter(sight => sight.name === name)
  // The choices run from airports over hotels to the station and the center. The last two entries
  // are fixed, so there is something to choose even in a city where the other lists are empty.
  // Hotels use another address format than sights: a list of components, and a center with lat and
  // lng instead of latitude and longitude.
  return {
    pickupOptionType: 'PICKUP_AND_MEET_AT_START_POINT',
    additionalInfo: 'Your driver waits in front of the main entrance, 10 minutes early and with your name on a sign.',
    allowCustomTravelerPickup: true,
    locations: [
      ...landing.map(airport => ({ pickupType: 'AIRPORT' as const, location: placeAt(airport, product) })),
      ...hotels.map(({ id, name, address, lat, lng }) => ({
        pickupType: 'HOTEL' as const,
        location: {
          reference: `HOTEL-${id}`,
          name,
          provider: 'GOOGLE' as const,
          address: [
            { long_name: address, short_name: address, types: ['route'] },
            { long_name: city.city, short_name: city.city, types: ['locality', 'political'] },
            { long_name: city.country, short_name: city.countryCode, types: ['country', 'political'] },
          ],
          center: { lat, lng },
        },
      })),
      ...pointsNamed('Central Station').map(sight => ({
        pickupType: 'RAIL' as const,
        location: placeAt(sight, product),
      })),
      ...pointsNamed('City Center').map(sight => ({
        pickupType: 'LOCATION' as const,
        location: placeAt(sight, product),
      })),
      {
        pickupType: 'OTHER',
        location: { reference: 'MEET_AT_DEPARTURE_POINT', name: 'I will go to the meeting point' },
      },
      { pickupType: 'OTHER', location: { reference: 'CONTACT_SUPPLIER_LATER', name: 'I will decide later' } },
    ],
  }
}

const names = ['FULL_NAMES_FIRST', 'FULL_NAMES_LAST', 'AGEBAND']

/**
 * Asked as a whole, for arrival and departure by air, sea and rail, whichever way the traveller
 * comes. Only 'Airport Transfer' uses this list.
 */
const transferQuestions = [
  'TRANSFER_ARRIVAL_MODE',
  'TRANSFER_ARRIVAL_TIME',
  'TRANSFER_AIR_ARRIVAL_AIRLINE',
  'TRANSFER_AIR_ARRIVAL_FLIGHT_NO',
  'TRANSFER_PORT_CRUISE_SHIP',
  'TRANSFER_PORT_ARRIVAL_TIME',
  'TRANSFER_RAIL_ARRIVAL_STATION',
  'TRANSFER_RAIL_ARRIVAL_LINE',
  'PICKUP_POINT',
  'TRANSFER_ARRIVAL_DROP_OFF',
  'TRANSFER_DEPARTURE_MODE',
  'TRANSFER_DEPARTURE_DATE',
  'TRANSFER_DEPARTURE_TIME',
  'TRANSFER_AIR_DEPARTURE_AIRLINE',
  'TRANSFER_AIR_DEPARTURE_FLIGHT_NO',
  'TRANSFER_RAIL_DEPARTURE_STATION',
  'TRANSFER_RAIL_DEPARTURE_LINE',
  'TRANSFER_PORT_DEPARTURE_TIME',
  'TRANSFER_DEPARTURE_PICKUP',
]

/** Additional questions of single activities. */
const ownQuestions: Record<string, string[]> = {
  'Hot-Air Balloon Ride': ['WEIGHT'],
  'Two-Day Trek with a Night in a Hut': ['WEIGHT', 'PASSPORT_NATIONALITY', 'PASSPORT_PASSPORT_NO', 'PASSPORT_EXPIRY'],
  'Countryside Day Trip': ['DISEMBARKATION_TIME'],
}

/**
 * Appends the questions of the single activity to those of its manner: the balloon ride gets the
 * six for "active" and then WEIGHT. Calling usualQuestionsOf above its declaration works because
 * this runs only after the module has loaded.
 */
const questionsOf = ({ idea }: Product) => [...usualQuestionsOf(idea), ...(ownQuestions[idea.title] ?? [])]

const usualQuestionsOf = (idea: Product['idea']) => {
  // Has to come before the check of the manner, since this activity is a "transfer" too and would
  // otherwise get just the short list.
  if (idea.title === 'Airport Transfer') return [...names, ...transferQuestions, 'SPECIAL_REQUIREMENTS']
  if (idea.manner === 'transfer') return [...names, 'PICKUP_POINT', 'SPECIAL_REQUIREMENTS']
  if (idea.manner === 'active') return [...names, 'DATE_OF_BIRTH', 'HEIGHT', 'SPECIAL_REQUIREMENTS']
  return [...names, 'SPECIAL_REQUIREMENTS']
}

/**
 * Replaces the city's sights for "active" ideas, which take place out of town. The itinerary
 * treats the second name as a place to pass by.
 */
const outdoors = ['Lookout Point', 'Old Mill', 'Picnic Meadow']

const itineraryOf = ({ idea, city }: Product, sights: Sight[]): ActivityProductDetail['itinerary'] => {
  const { duration, manner } = idea
  if (manner === 'bus') {
    // With an odd number the red line gets the extra stop: 7 sights make 4 and 3. No sight is on
    // both lines.
    const half = Math.ceil(sights.length / 2)
    const stops = (part: Sight[]) => part.map(({ name }) => ({ description: name }))
    return {
      duration,
      routes: [
        { name: 'Red line: the old town', stops: stops(sights.slice(0, half)) },
        { name: 'Blue line: parks and museums', stops: stops(sights.slice(half)) },
      ],
    }
  }
  if (manner === 'ticket' || manner === 'transfer') return { duration, itineraryItems: [] }
  // About a third of the duration, rounded to five minutes: 200 / 15 is 13.3, rounded to 13, times
  // 5 makes 65. A duration without fixed minutes counts as 60 and gives 20.
  const stay = Math.round((duration.fixedDurationInMinutes ?? 60) / 15) * 5
  const stops = manner === 'active' ? outdoors : sights.slice(0, 3).map(({ name }) => name)
  // The second stop is only passed, so it gets 0 minutes, and the time it would have taken is left
  // for the way. A city with fewer than three sights gets a shorter itinerary.
  const itineraryItems = stops.map(
    (name, index): ActivityItineraryItem => ({
      passByWithoutStopping: index === 1,
      pointOfInterestLocation: {
        location: { name, address: { administrativeArea: city.city, country: city.country } },
      },
      duration: { fixedDurationInMinutes: index === 1 ? 0 : stay },
      admissionIncluded: index === 0 ? 'YES' : 'NOT_APPLICABLE',
      description: index === 1 ? 'Seen from outside, with time for photos.' : 'Time to look around with your guide.',
    }),
  )
  return { duration, itineraryItems }
}

export const detailOf = (product: Product, picture: (name: string) => string): ActivityProductDetail => {
  const { code, title, idea, city, supplier, most, cancellation } = product
  const sights = sightsOf(city).filter(sight => !isAirport(sight))
  // The length of the code spreads the meeting points: "1003P5" has 6 characters and takes the
  // first sight, "1003P12" has 7 and takes the second. The city must have at least three sights
  // besides airports, or this may be undefined in spite of the exclamation mark.
  const start = sights[product.code.length % 3]!
  // Tours end at the fourth sight, which can't be the start, as that is one of the first three.
  // The others end where they began, and the comparison of `end` with `start` below then repeats
  // the meeting text.
  const end = idea.manner === 'tour' ? (sights[3] ?? start) : start
  const options = optionsOf(product)
  const meeting =
    idea.manner === 'ticket'
      ? `Show your ticket at the entrance near ${inSentence(start)}.`
      : `Meet your guide at ${inSentence(start)}.`
  // productOptions is left out entirely when there are no options, because spreading `false` adds
  // no key. The factor and times of an option are dropped, since they only serve the calculations
  // in tickets.ts.
  return {
    productCode: code,
    title,
    description:
      `${idea.text}\n\nYou meet in ${city.city} at ${inSentence(start)}. ${supplier} runs this activity in all weathers and ` +
      `for up to ${most} people of one group. Wear comfortable shoes, and come 10 minutes early.`,
    images: imagesOf(product, picture),
    tagDetails: [
      { tagId: idea.interest, tagName: interests[idea.interest] ?? '' },
      { tagId: idea.interest * 10, tagName: idea.tag },
    ],
    destinations: [{ destinationName: city.city }],
    itinerary: itineraryOf(product, sights),
    inclusions: features(included[idea.manner]),
    exclusions: features(excluded),
    additionalInfo: [
      {
        type: 'CONFIRMATION',
        id: 'confirmation',
        description: 'You get a confirmation at the time of booking',
      },
      { type: 'ACCESSIBILITY', id: 'transport', description: 'Near public transportation' },
      {
        type: 'PHYSICAL',
        id: 'fitness',
        description: idea.manner === 'active' ? 'Travelers should be fit' : 'Good for all fitness levels',
      },
    ],
    logistics: {
      start: [{ description: meeting, location: placeAt(start, product) }],
      end: [
        {
          description: end === start ? meeting : `The activity ends at ${inSentence(end)}.`,
          location: placeAt(end, product),
        },
      ],
      travelerPickup: pickupOf(product),
    },
    pricingInfo: { ageBands: ageBandInfosOf(product) },
    bookingRequirements: { maxTravelersPerBooking: most },
    cancellationPolicy: cancellation,
    ticketInfo: { ticketTypes: idea.manner === 'transfer' ? ['PAPER'] : ['MOBILE_ONLY'] },
    supplier: { name: supplier },
    bookingQuestions: questionsOf(product),
    ...(options.length > 0 && {
      productOptions: options.map(({ factor: _, times: __, ...option }) => option),
    }),
  }
}
