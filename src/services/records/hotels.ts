import type { CityOption, ThemePopularDestination } from './places'
import { amount, type Reader, reader, required, type Shape, text } from './reader'

/** A room of a search. `KidsAges` is absent until a child was added. */
export interface SearchRoom {
  AdultsCount: number
  KidsAges?: number[]
}

export type ReviewClass = 'EXCELLENT' | 'GOOD' | 'FAIR' | 'POOR'

/** An absent field restricts nothing. */
export interface HotelSearchFilter {
  hotelName?: string
  /** For the whole stay, in US dollars. */
  priceRangeFilter?: { minPrice: number; maxPrice: number }
  propertyCategoryFilters?: string[]
  facilitisFilter?: (string | number)[]
  locationIdFilter?: number[]
  /** Stars; 0 for hotels without a rating. */
  ratingFilter?: number[]
  trustYouFilter?: ReviewClass[]
  /** Board types, which no screen offers yet. */
  mealFilter?: string[]
}

export type HotelSortField = 'price' | 'rating' | 'name'

export interface HotelSearchRequest {
  /** "yyyy-MM-dd", with an optional time that is ignored, or "". */
  CheckInDate?: string
  CheckOutDate?: string
  Rooms?: SearchRoom[]
  /** From 0. */
  page?: number
  locationPoint?: { Lat: number; Lng: number }
  /** Name of the picked hotel. */
  Name?: string
  CountryCode?: string
  Currency?: string
  Budget?: 'BUDGET' | 'COMFORT' | 'LUXURY' | null
  themeId?: number | null
  hotelId?: number
  cityId?: number
  /** A city of the city search, or a popular one of the trip's theme. */
  Destination?: Partial<CityOption & ThemePopularDestination>
  destinationId?: number
  filter?: HotelSearchFilter
  sortBy?: HotelSortField
  sortOrder?: 'asc' | 'desc'
  /** Kind of a follow-up request within a search. Never sent. */
  RequestType?: 'FILTER' | 'SORT' | 'PAGE'
}

export interface HotelResult {
  ID: number
  /** Equal to `ID`. */
  HotelId: number
  CityId: number
  DisplayName: string
  Address: string
  CityName: string
  CountryName: string
  CountryCode: string
  /** 0 for none. */
  StarRating: number
  PropertyCategory: string
  /** `Rating` is 0 to 5. Absent without reviews. */
  TripAdvisor?: { Rating: number; ReviewsCount: number }
  /** Prices are for the whole stay, in US dollars. */
  LowestPackagePrice: number
  HighestPackagePrice: number
  /** Absent for a hotel without pictures. */
  DefaultImage?: { FullSize: string }
  hotelImages: string[]
  GeoLocation: { Latitude: number; Longitude: number }
  Reviews: { ScoreDescription: 'Excellent' | 'Very Good' | 'Good' | 'Fair' | 'Poor' }[]
  isAddedToWishlist: boolean
  isAddedToGroupPlan: boolean
  isFavorite?: boolean
  /** The search request, added when the hotel is saved to a trip. */
  searchRequest?: HotelSearchRequest
  /** Not used. */
  TrSessionId?: string
  hotelFacilities?: unknown
  originalResult?: unknown
}

/** Filter values with their number of hotels. */
export interface HotelFacets {
  /** For the whole stay; `values` holds the lowest price of each hotel. */
  priceRangeFilter: { minPrice: number; maxPrice: number; values: number[] }
  propertyCategoryFilters: { category: string; count: number }[]
  facilitiesFilter: { facilityId: string | number; facility: string; count: number }[]
  locationIdFilter: { locationId: number; locationName: string; count: number }[]
  ratingFilter: { rating: number; count: number }[]
  trustYouFilter: { trustYou: ReviewClass; count: number }[]
}

export interface HotelSearchResult {
  Hotels: HotelResult[]
  /** Number of matches on all pages. */
  records: number
  recordsPerPage: number
  /** Index of the last loaded page, from 0; added by the app. */
  page?: number
  searchSessionId: string
  Filters: HotelFacets
}

/** [longitude, latitude] */
type Position = [number, number]

export type BoundingPolygon =
  { type: 'Polygon'; coordinates: Position[][] } | { type: 'MultiPolygon'; coordinates: Position[][][] }

export interface GeoLocationInfo {
  Name: string
  CountryCode: string
  Lat: number
  Lng: number
}

export interface HotelMapResult {
  Hotels: HotelResult[]
  boundingPolygon: BoundingPolygon
  radiusInMeters: number
  geoLocationInfo: GeoLocationInfo
}

/** Request for the hotels of a map area. */
export interface MapHotelsRequest {
  CountryCode: string
  CheckInDate: string
  CheckOutDate: string
  Rooms: SearchRoom[]
  /** "POLYGON ((lng lat, …))" with five corners, the last one equal to the first. */
  Region: string
  /** The destination; `Radius` in metres, at most 20000. */
  GeoLocation: { Lat?: number; Lng?: number; Radius: number }
  themeId: number | null
}

/** This response writes `hotels` with a small letter. */
export interface MapHotelsReply {
  hotels: HotelResult[]
}

export interface HotelDetailsRequest {
  HotelId: number
  CheckInDate?: string
  CheckOutDate?: string
  Rooms?: SearchRoom[]
  Currency: 'USD'
  CountryCode: 'US'
}

export interface HotelDescription {
  /** Title of the section; "" for a paragraph without one. */
  Title: string
  Paragraph: string
}

export interface HotelFacility {
  FacilityId: string
  FacilityName?: string
  otherDescription?: string
  /** Names beginning with "Check in" and "Check out" contain the hotel's times. */
  name?: string
}

export interface PointOfInterest {
  id: number
  name: string
  fullName: string
  coordinates: { centerLatitude: number; centerLongitude: number }
}

export interface HotelDetail {
  HotelId: number
  DisplayName: string
  PropertyCategory: string
  StarRating: number
  Address: string
  State: string
  ZipCode: string
  CityName: string
  CountryName: string
  CountryCode: string
  Lat: number
  Lng: number
  Images: { ImageUrl: string; Priority: number }[]
  Descriptions: HotelDescription[]
  Facilities: HotelFacility[]
  PointOfInterests: PointOfInterest[]
  /** The first id identifies the hotel in the review widget. */
  Reviews: { ReviewId: string }[]
  /** Session id for this hotel, these dates and rooms, sent with requests for packages and bookings. */
  TrSessionId: string
  /** Carried along, but neither read nor booked. */
  Packages?: unknown
  AvailableBoards?: unknown
  originalResult?: unknown
}

export interface TaxOrFee {
  FeeTitle: string
  Value: number
  IsIncludedInPrice: boolean
}

/** A booking sends it back as received, so the reader fills no gaps. */
export interface PackagePrice {
  /** 0 or absent when only `SimplePrice` of the package is known. */
  FinalPrice?: number
  FinalPriceWithTax?: number
  FinalTax?: number
  TaxesAndFees?: (TaxOrFee | null)[]
}

/** A booking sends it back as received, so the reader fills no gaps. */
export interface PackageRoom {
  AdultsCount?: number
  Price?: Pick<PackagePrice, 'TaxesAndFees'>
}

export interface HotelRoomPackage {
  Id: string
  PackageId: string
  SupplierId: number
  SupplierName?: string
  Rooms?: PackageRoom[]
  RoomBasis?: string
  BedType?: string
  /** 1 for refundable until `RefundableUntil`. */
  Refundability: 1 | 2
  /** Begins with milliseconds since 1970: "/Date(1767225600000)/". */
  RefundableUntil?: string
  Price?: PackagePrice
  /** Counts when `Price.FinalPrice` is 0 or absent. */
  SimplePrice?: number
  AdultsCount: number
  ChildrenCount: number
  originalResult?: unknown
}

export interface HotelRoomOffer {
  RoomName: string
  Images: string[]
  Amenities: string[]
  /** Simple HTML. */
  Descriptions: string[]
  RoomPackages: HotelRoomPackage[]
  originalResult?: unknown
}

export const ratingParts = { Rating: amount, ReviewsCount: amount } satisfies Shape<HotelResult['TripAdvisor']>

/** A saved or booked hotel. Its id is in the record that holds it. */
export const hotelParts = {
  DisplayName: text,
  Address: text,
  CityName: text,
  CountryName: text,
  CountryCode: text,
  PropertyCategory: text,
  LowestPackagePrice: amount,
  hotelImages: [required],
  Reviews: [{}],
  GeoLocation: {},
  'TripAdvisor?': ratingParts,
  'DefaultImage?': { FullSize: required },
  'searchRequest?': { 'Rooms?': [{ AdultsCount: amount, 'KidsAges?': [required] }] },
} satisfies Shape<HotelResult>

export const readHotel = reader<HotelResult>({ ...hotelParts, ID: required })

const facets = {
  priceRangeFilter: { minPrice: amount, maxPrice: amount, values: [required] },
  propertyCategoryFilters: [{ category: required }],
  facilitiesFilter: [{ facilityId: required, facility: text }],
  locationIdFilter: [{ locationId: required, locationName: text }],
  ratingFilter: [{ rating: required }],
  trustYouFilter: [{ trustYou: required }],
} satisfies Shape<HotelFacets>

/** A page of results. Only the first one has filters. */
export const readHotelSearch = reader<Partial<HotelSearchResult>>({ 'Hotels?': [readHotel], 'Filters?': facets })

/** An empty polygon counts as absent. */
const corners = (received: unknown) => (Array.isArray(received) && received.length ? (received as never) : undefined)

export const readHotelMap = reader<Partial<HotelMapResult>>({
  'Hotels?': [readHotel],
  'boundingPolygon?': { coordinates: corners },
  'geoLocationInfo?': {},
})

/** The key's case differs between versions of the service. */
export const readAreaHotels = reader<{ hotels?: HotelResult[]; Hotels?: HotelResult[] }>({
  'hotels?': [readHotel],
  'Hotels?': [readHotel],
})

export const readHotelDetail = reader<HotelDetail>({
  HotelId: required,
  DisplayName: text,
  PropertyCategory: text,
  Address: text,
  State: text,
  ZipCode: text,
  CityName: text,
  CountryName: text,
  Images: [{ ImageUrl: required }],
  Descriptions: [{ Title: text, Paragraph: text }],
  Facilities: [{ 'FacilityName?': text, 'otherDescription?': text, 'name?': text }],
  PointOfInterests: [{ id: required, name: text, fullName: text, coordinates: {} }],
  Reviews: [{}],
  TrSessionId: text,
})

const readAnyPackage = reader<HotelRoomPackage>({ PackageId: required })

/** Packages without a price can't be booked. */
const readPackage: Reader<HotelRoomPackage> = received => {
  const found = readAnyPackage(received)
  return found?.Price?.FinalPrice || found?.SimplePrice ? found : undefined
}

export const roomParts = {
  RoomName: text,
  Images: [required],
  Amenities: [required],
  Descriptions: [required],
} satisfies Shape<Omit<HotelRoomOffer, 'RoomPackages'>>

export const readRoomOffer = reader<HotelRoomOffer>({ ...roomParts, RoomPackages: [readPackage] })
