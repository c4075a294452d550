import type { CityOption, ThemePopularDestination } from './places'
import { amount, type Reader, reader, required, type Shape, text } from './reader'

/** One room of a search. `KidsAges` is absent when nobody has added a child. */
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
  /** Stars; 0 stands for hotels without any. */
  ratingFilter?: number[]
  trustYouFilter?: ReviewClass[]
  /** Boards; no screen offers them yet. */
  mealFilter?: string[]
}

export type HotelSortField = 'price' | 'rating' | 'name'

export interface HotelSearchRequest {
  /** "yyyy-MM-dd", perhaps followed by a time that means nothing, or "". */
  CheckInDate?: string
  CheckOutDate?: string
  Rooms?: SearchRoom[]
  /** From 0. */
  page?: number
  locationPoint?: { Lat: number; Lng: number }
  /** The picked lodging's name. */
  Name?: string
  CountryCode?: string
  Currency?: string
  Budget?: 'BUDGET' | 'COMFORT' | 'LUXURY' | null
  themeId?: number | null
  hotelId?: number
  cityId?: number
  /** A city that was looked up by its name, or a popular one of the trip's theme. */
  Destination?: Partial<CityOption & ThemePopularDestination>
  destinationId?: number
  filter?: HotelSearchFilter
  sortBy?: HotelSortField
  sortOrder?: 'asc' | 'desc'
  /** What a follow-up request changes; it never leaves the app. A new search has none. */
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
  /** `Rating` from 0 to 5. Absent for a hotel that nobody has rated. */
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
  /** The search that found the hotel, once somebody saves it to a trip. */
  searchRequest?: HotelSearchRequest
  /** Carried along, but neither read nor booked. */
  TrSessionId?: string
  hotelFacilities?: unknown
  originalResult?: unknown
}

/** What a search can be narrowed by, with the number of hotels behind each choice. */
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
  /** How many hotels match, on all pages. */
  records: number
  recordsPerPage: number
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

/** Asks for the hotels in a part of the map. */
export interface MapHotelsRequest {
  CountryCode: string
  CheckInDate: string
  CheckOutDate: string
  Rooms: SearchRoom[]
  /** "POLYGON ((lng lat, …))" with five corners, the last one equal to the first. */
  Region: string
  /** The searched destination; `Radius` in metres, at most 20000. */
  GeoLocation: { Lat?: number; Lng?: number; Radius: number }
  themeId: number | null
}

/** The one reply that writes its hotels with a small letter. */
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
  /** Names the section; "" for a paragraph of no section. */
  Title: string
  Paragraph: string
}

export interface HotelFacility {
  FacilityId: string
  FacilityName?: string
  otherDescription?: string
  /** Those beginning with "Check in" and "Check out" tell the hotel's times. */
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
  /** The first one names the hotel in the review widget. */
  Reviews: { ReviewId: string }[]
  /** Stands for this hotel, these dates and these rooms when packages are asked for and booked. */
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
  TaxesAndFees?: TaxOrFee[]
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
  /** Its first digits are milliseconds since 1970: "/Date(1767225600000)/". */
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

/** A hotel as it was saved or booked, which its own record identifies. */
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
  'TripAdvisor?': { Rating: amount, ReviewsCount: amount },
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

/** A page of a search. Only the first one tells what all its hotels can be narrowed by. */
export const readHotelSearch = reader<Partial<HotelSearchResult>>({ 'Hotels?': [readHotel], 'Filters?': facets })

/** A region without corners is none. */
const corners = (sent: unknown) => (Array.isArray(sent) && sent.length ? (sent as never) : undefined)

export const readHotelMap = reader<Partial<HotelMapResult>>({
  'Hotels?': [readHotel],
  'boundingPolygon?': { coordinates: corners },
  'geoLocationInfo?': {},
})

/** The versions of the service differ in how they write the name. */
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
})

const readAnyPackage = reader<HotelRoomPackage>({ PackageId: required })

/** Packages without a price can't be booked. */
const readPackage: Reader<HotelRoomPackage> = sent => {
  const found = readAnyPackage(sent)
  return found?.Price?.FinalPrice || found?.SimplePrice ? found : undefined
}

export const roomParts = {
  RoomName: text,
  Images: [required],
  Amenities: [required],
  Descriptions: [required],
} satisfies Shape<Omit<HotelRoomOffer, 'RoomPackages'>>

export const readRoomOffer = reader<HotelRoomOffer>({ ...roomParts, RoomPackages: [readPackage] })
