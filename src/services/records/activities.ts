import type { ActivityAgeBandMapping } from '@/services/utils/constants'

import type { AddressComponent, PickedPlace } from './places'
import { amount, type Reader, reader, required, type Shape, text } from './reader'

export type ActivityTravelerCount = keyof typeof ActivityAgeBandMapping

export type ActivityAgeBand = (typeof ActivityAgeBandMapping)[ActivityTravelerCount]

/** Travellers by age group; an absent count is 0. */
export type ActivityTravelerCounts = Partial<Record<ActivityTravelerCount, number>>

export interface ActivitySearchRequest {
  destination: PickedPlace
  date: { from?: string; to?: string }
}

export interface ActivityDestination {
  DestinationId: number
  /** The app prefers the first three kinds. */
  DestinationType: 'CITY' | 'COUNTRY' | 'REGION' | 'TOWN'
  DestinationName?: string
  CountryName: string
  /** Absent counts as 0. */
  DistanceInMeters?: number
}

export interface ActivityDestinationRequest {
  Latitude: number
  Longitude: number
  /** "" when the place has none. */
  CountryCode: string
}

export interface ActivityProductSearch {
  /** From 1. */
  start?: number
  count?: number
  destinationId: number
  /** "yyyy-MM-dd" */
  startDate: string
  endDate: string
  currency: 'USD'
  sort?: 'PRICE'
  order?: 'ASCENDING' | 'DESCENDING'
  /** US dollars; a `max` of 50000 is no limit. */
  priceRange?: { min: number; max: number }
  freeCancellation?: true
  /** Duration classes by their upper bound in hours. */
  duration?: (1 | 4 | 24 | 'moreThan24')[]
  interestsTags?: number[]
}

/** A fixed duration, a range or free text. */
export interface ActivityDuration {
  fixedDurationInMinutes?: number
  variableDurationFromMinutes?: number
  variableDurationToMinutes?: number
  unstructuredDuration?: string
}

interface ActivityImage {
  variants: { url: string }[]
}

export interface ActivityProduct {
  productCode: string
  title: string
  images: ActivityImage[]
  /** Per person, in US dollars. */
  pricing: { summary: { fromPrice: number; fromPriceBeforeDiscount: number } }
  destinations: { destinationName: string }[]
  duration: ActivityDuration
  itinerary?: { productCode: string }
  tags: { tagName: string; topParentTags: number[] }[]
  flags: string[]
  isAddedToGroupPlan?: boolean
}

export interface ActivitySearchResult {
  products: ActivityProduct[]
  /** On all pages. */
  totalCount: number
  filters: {
    /** Price range of all results, before the price filter. */
    pricing: { minPrice: number; maxPrice: number }
    tags: { tagId: number; tagName: string }[]
  }
}

/** Two providers with different address formats. */
export type ActivityLocation = { reference: string; name: string } & (
  | {
      provider: 'TRIPADVISOR'
      address: {
        street?: string
        administrativeArea?: string
        state?: string
        country?: string
        postcode?: string
      }
      center: { latitude: number; longitude: number }
    }
  | { provider: 'GOOGLE'; address: AddressComponent[]; center: { lat: number; lng: number } }
)

interface MeetingPoint {
  description?: string
  location: ActivityLocation
}

export interface ActivityLogistics {
  start: MeetingPoint[]
  end: MeetingPoint[]
  travelerPickup?: {
    pickupOptionType: 'MEET_EVERYONE_AT_START_POINT' | 'PICKUP_AND_MEET_AT_START_POINT' | 'PICKUP_EVERYONE'
    additionalInfo?: string
    allowCustomTravelerPickup: boolean
    locations: {
      pickupType: 'AIRPORT' | 'PORT' | 'RAIL' | 'HOTEL' | 'LOCATION' | 'OTHER'
      /** Two references are options instead of places. */
      location: ActivityLocation | { reference: 'MEET_AT_DEPARTURE_POINT' | 'CONTACT_SUPPLIER_LATER'; name: string }
    }[]
  }
}

export interface ActivityItineraryItem {
  passByWithoutStopping: boolean
  pointOfInterestLocation: { location: { name: string; address?: { administrativeArea?: string; country?: string } } }
  duration?: { fixedDurationInMinutes: number }
  admissionIncluded?: 'YES' | 'NO' | 'NOT_APPLICABLE'
  description?: string
}

/** An included or excluded feature. */
export interface ActivityFeature {
  category: string
  categoryDescription: string
  description?: string
  otherDescription?: string
  typeDescription?: string
}

export interface ActivityAgeBandInfo {
  ageBand: ActivityAgeBand
  startAge: number
  endAge: number
  minTravelersPerBooking: number
  maxTravelersPerBooking: number
}

export interface ActivityCancellationPolicy {
  type: 'STANDARD' | 'CUSTOM' | 'ALL_SALES_FINAL'
  description: string
  refundEligibility: { percentageRefundable: number; dayRangeMin: number }[]
}

export interface ActivityLanguageGuide {
  /** "en", "zh_TW" */
  language: string
  type?: 'GUIDE' | 'AUDIO' | 'WRITTEN'
}

export interface ActivityProductOption {
  productOptionCode: string
  title: string
  /** HTML */
  description: string
  languageGuides: ActivityLanguageGuide[]
}

export interface ActivityProductDetail {
  productCode: string
  title: string
  description: string
  images: ActivityImage[]
  tagDetails: { tagId: number; tagName: string }[]
  destinations: { destinationName: string }[]
  /** Single stops, or routes of buses and boats. */
  itinerary: {
    duration: ActivityDuration
    itineraryItems?: ActivityItineraryItem[]
    routes?: { name: string; stops: (Pick<ActivityItineraryItem, 'duration'> & { description: string })[] }[]
  }
  inclusions: ActivityFeature[]
  exclusions: ActivityFeature[]
  additionalInfo: { type: string; id?: string; description: string }[]
  logistics: ActivityLogistics
  /** Without it no travellers can be counted, and so nothing booked. */
  pricingInfo?: { ageBands: ActivityAgeBandInfo[] }
  bookingRequirements: { maxTravelersPerBooking: number }
  cancellationPolicy: ActivityCancellationPolicy
  ticketInfo: { ticketTypes: ('MOBILE_ONLY' | 'PAPER')[] }
  supplier: { name: string }
  /** Ids of the question catalogue. */
  bookingQuestions: string[]
  productOptions?: ActivityProductOption[]
}

export interface ActivityAvailabilitySchedule {
  productCode: string
  currency: string
  summary: { fromPrice: number }
  /** Conversion to US dollars. */
  exchangeRates?: { rates: { rate: number }[] }
  bookableItems: {
    productOptionCode?: string
    seasons: {
      pricingRecords: {
        pricingDetails: {
          ageBand: ActivityAgeBand
          price: { original: { recommendedRetailPrice: number } }
        }[]
      }[]
    }[]
  }[]
}

export interface ActivityPaxMix {
  ageBand: ActivityAgeBand
  numberOfTravelers: number
}

export interface ActivityAvailabilityCheck {
  productCode: string
  /** "yyyy-MM-dd" */
  travelDate: string
  currency: 'USD'
  paxMix: ActivityPaxMix[]
}

/** A ticket for the whole group. */
export interface ActivityBookableItem {
  productOptionCode?: string
  /** "HH:mm" */
  startTime?: string
  available: boolean
  /** In US dollars. */
  totalPrice: { price: { recommendedRetailPrice: number } }
}

export interface ActivityQuestionAnswer {
  /** Id of the question. */
  question: string
  /** Absent or "" until answered. */
  answer?: string
  unit?: string
  /** The meeting point of travellers without a pick-up. */
  additionalInfo?: { reference: string }
}

export interface ActivityTraveler {
  NamePrefix: string
  GivenName: string
  Surname: string
  Email: string
  Phone: string
  CountryRegion: string
  /** The first entry is the answer to "AGEBAND". */
  AdditionalInfo: ActivityQuestionAnswer[]
  IsPrimary: boolean
  /** 0 for adults and travellers without an age band, otherwise 1. */
  Type: number
}

export const readDestination = reader<ActivityDestination>({ DestinationId: required })

const pictures = [{ variants: [{ url: required }] }] satisfies Shape<ActivityImage[]>

export const productParts = {
  title: text,
  images: pictures,
  pricing: { summary: { fromPrice: amount, fromPriceBeforeDiscount: amount } },
  destinations: [{ destinationName: text }],
  duration: { 'fixedDurationInMinutes?': required },
  tags: [{ topParentTags: [required] }],
  flags: [required],
} satisfies Shape<ActivityProduct>

const readListed = reader<ActivityProduct>(productParts)

/** Some results have their code only in `itinerary`. */
const readProduct: Reader<ActivityProduct> = received => {
  const product = readListed(received)
  const productCode = product?.productCode || product?.itinerary?.productCode
  return product && productCode ? { ...product, productCode } : undefined
}

export const readActivitySearch = reader<ActivitySearchResult>({
  products: [readProduct],
  totalCount: amount,
  filters: { pricing: { minPrice: amount, maxPrice: amount }, tags: [{ tagId: required, tagName: text }] },
})

const readTripadvisorPlace = reader<ActivityLocation & { provider: 'TRIPADVISOR' }>({ address: {}, center: {} })
const readGooglePlace = reader<ActivityLocation & { provider: 'GOOGLE' }>({
  address: [{ long_name: text, short_name: text, types: [required] }],
  center: {},
})

const readLocation: Reader<ActivityLocation> = received =>
  (received as ActivityLocation | undefined)?.provider === 'TRIPADVISOR'
    ? readTripadvisorPlace(received)
    : readGooglePlace(received)

const meetingPoints = [{ location: readLocation }] satisfies Shape<MeetingPoint[]>

export const activityParts = {
  title: text,
  description: text,
  images: pictures,
  tagDetails: [{ tagName: text }],
  destinations: [{ destinationName: text }],
  itinerary: {
    duration: {},
    'itineraryItems?': [{ pointOfInterestLocation: { location: { name: text } } }],
    'routes?': [{ stops: [{}] }],
  },
  inclusions: [{}],
  exclusions: [{}],
  additionalInfo: [{}],
  logistics: {
    start: meetingPoints,
    end: meetingPoints,
    'travelerPickup?': { locations: [{ location: readLocation }] },
  },
  'pricingInfo?': { ageBands: [{ ageBand: required }] },
  bookingRequirements: {},
  cancellationPolicy: { refundEligibility: [{}] },
  ticketInfo: { ticketTypes: [required] },
  supplier: {},
  bookingQuestions: [required],
  'productOptions?': [{ description: text, languageGuides: [{ language: required }] }],
} satisfies Shape<ActivityProductDetail>

export const readActivity = reader<ActivityProductDetail>(activityParts)

/** An age band without a price can't be offered. */
export const readSchedule = reader<ActivityAvailabilitySchedule>({
  summary: {},
  'exchangeRates?': { rates: [{ rate: required }] },
  bookableItems: [
    {
      seasons: [
        {
          pricingRecords: [
            { pricingDetails: [{ ageBand: required, price: { original: { recommendedRetailPrice: required } } }] },
          ],
        },
      ],
    },
  ],
})

export const readTickets = reader<{ bookableItems: ActivityBookableItem[] }>({
  bookableItems: [{ totalPrice: { price: { recommendedRetailPrice: required } } }],
})
