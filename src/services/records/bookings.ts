import type {
  ActivityBookableItem,
  ActivityDestination,
  ActivityLanguageGuide,
  ActivityPaxMix,
  ActivityProductDetail,
  ActivityQuestionAnswer,
  ActivityTraveler,
  ActivityTravelerCounts,
} from './activities'
import { activityParts } from './activities'
import type { CarListDetail, CarLocation, CarQuoteDetails, CarSearchRequest, SelectedEquipment } from './cars'
import { carParts, quoteParts } from './cars'
import type { FareOption, FlightRevalidateRequest, FlightRevalidateResult, FlightTraveler } from './flights'
import { fareParts, flightParts, flightRequestParts } from './flights'
import type {
  HotelDetail,
  HotelResult,
  HotelRoomOffer,
  HotelSearchRequest,
  PackagePrice,
  PackageRoom,
  SearchRoom,
} from './hotels'
import { ratingParts, roomParts } from './hotels'
import { amount, kindsOf, listOf, type Reader, reader, required, type Shape, text } from './reader'

export const BookingType = { HOTEL: 'HOTEL', FLIGHT: 'FLIGHT', CAR_RENTAL: 'CAR_RENTAL', ACTIVITY: 'ACTIVITY' } as const

export type BookingType = (typeof BookingType)[keyof typeof BookingType]

export const FinalBookingStatus = {
  PENDING: 'PENDING',
  CONFIRMED: 'CONFIRMED',
  FAILED: 'FAILED',
  CANCELLED: 'CANCELLED',
} as const

export type BookingStatus = (typeof FinalBookingStatus)[keyof typeof FinalBookingStatus]

/** Every other status, also one that the app doesn't know, means that the booking is in progress. */
export const isFinalStatus = (status: string | undefined) =>
  status === 'CONFIRMED' || status === 'FAILED' || status === 'CANCELLED'

/** Common fields of all booking requests. */
interface BookingOrigin {
  channel: 'iOS' | 'Android' | 'Web'
  shopperLocale: string
  TripExploreId?: string
}

export interface HotelBookingRequest extends BookingOrigin, HotelSearchRequest {
  HotelId: number
  RoomId: string
  RoomName: string
  PackageRooms?: PackageRoom[]
  PackageId: string
  SupplierId: number
  Adults: number
  Children: number
  TRSessionId: string
  Price?: PackagePrice
}

export interface FlightBookingRequest extends BookingOrigin, FlightRevalidateRequest {
  pricingInfo: FlightRevalidateResult['pricingInfo']
  /** Hidden from the other travellers of a trip, like the passengers. */
  contactDetails?: { Email?: string; Phone?: string }
  passengers?: FlightTraveler[]
  selectedFare?: FareOption
}

export interface CarDriver {
  FirstName: string
  LastName: string
  Email: string
  Phone: string
  Address1: string
  Address2: string
  City: string
  State: string
  Zip: string
  Country: string
  OriginCountry: string
}

export interface CarBookingRequest extends BookingOrigin {
  carBookingRequest: {
    QuoteId: string
    SIPP: string
    PickupLocationId: string
    DropoffLocationId: string
    Payment: { Amount: number; Currency: string }
    EstimatedDropFee: number
    SpecialRequestFee: number
    SpecialRequests: Pick<SelectedEquipment, 'Name' | 'Qty'>[] | null
    /** Added before the payment. */
    Driver?: CarDriver
    Flight?: { Airline: string; Flightnum: string }
  }
  carSearchRequest: CarSearchRequest
  selectedRateType: 'B' | 'I' | ''
  duration: number
}

export interface ActivityBookingRequest extends BookingOrigin {
  productCode: string
  currency: 'USD'
  paxMix: ActivityPaxMix[]
  selectedProductOption: ActivityBookableItem & { languageGuides?: ActivityLanguageGuide[] }
  selectedLanguageGuide?: ActivityLanguageGuide
  bookerInfo: ActivityTraveler[]
  date: { from?: string; to?: string }
  travelers: ActivityTravelerCounts
  /** Absent for an activity that was saved to a trip without it. */
  destination?: Partial<ActivityDestination>
  /** "NO" for none. */
  specialRequirement: string
  /** "yyyy-MM-dd" */
  selectedActivityDate: string
  perBookingQuestions?: ActivityQuestionAnswer[]
}

/** The hotel as it was booked, with the one package that was chosen. */
export type HotelBookingEntity = Partial<Omit<HotelResult, 'hotelImages' | 'Reviews'>> &
  Partial<Omit<HotelDetail, 'TrSessionId' | 'Descriptions' | 'PointOfInterests' | 'Facilities' | 'Reviews'>> & {
    roomPackage: HotelRoomOffer
  }

/** The car as it was booked, with the terms of its quote. */
export type CarBookingEntity = CarListDetail &
  CarQuoteDetails & {
    pickupLocation?: CarLocation
    dropoffLocation?: CarLocation
    selectedEquipments: SelectedEquipment[]
  }

interface Products {
  HOTEL: { request: HotelBookingRequest; entity: HotelBookingEntity }
  FLIGHT: { request: FlightBookingRequest; entity: FlightRevalidateResult }
  CAR_RENTAL: { request: CarBookingRequest; entity: CarBookingEntity }
  ACTIVITY: { request: ActivityBookingRequest; entity: ActivityProductDetail }
}

/** A traveller in requests; responses have other field names. */
export interface BookingTraveler {
  GivenName: string
  Surname: string
  Email?: string
  Phone?: string
  IsPrimary: boolean
  NamePrefix?: string
  /** 0 adult, 1 child, 2 infant */
  Type: number
  /** "yyyy-MM-dd" */
  BirthDate?: string | null
  Gender?: string
  CountryRegion?: string
  /** A JSON text for stays and flights, a record for cars and activities. */
  AdditionalInfo?: string | object
}

export interface BookingTravelersRequest {
  travelers: BookingTraveler[]
}

type Booked = {
  [Type in BookingType]: {
    /** In whole units: 214.25 dollars. */
    Amount: number
    Currency: string
    CountryCode: string
    BookingType: Type
    BookingReferenceId: string
    BookingRequest: Products[Type]['request']
    BookingEntityId: string
    BookingEntityInfo: Products[Type]['entity']
  }
}[BookingType]

/** Creates a booking. Stays and cars send their travellers later. */
export type BookingEnvelope = Booked & { BookingTravelers?: BookingTraveler[] }

export interface BookingUpdateRequest {
  BookingRequest: BookingEnvelope['BookingRequest']
  BookingTravelers: BookingTraveler[]
}

export type BookingRecord = Booked & {
  BookingId: string
  BookingStatus: BookingStatus
  /** "" until the booking is confirmed. */
  BookingCode: string
  BookingUserId: string
  /** The service sent a type that the app doesn't know; `BookingType` is the product of the request. */
  hasUnknownType?: boolean
}

export interface HotelCancelPolicy {
  Messages: string[]
  CancelPolicy: {
    CancellationPolicy: {
      /** HTML */
      BookingRemarks: string
      CancellationPolicies: {
        /** Seconds since 1970. */
        DateFrom: number
        FinalPrice: number
        OriginalPrice: number
        CancellationFee: { FinalPriceWithTax: number }
      }[]
    }
  }[]
}

interface BaggageAllowance {
  baggagePieces: { maximumSizeInInches?: number; maximumWeightInPounds?: number }[]
}

interface DocumentData {
  HotelCancelPolicy: HotelCancelPolicy
  FlightBookingDetails: {
    fareOffers: { cabinBaggageAllowance?: BaggageAllowance; checkedBaggageAllowance?: BaggageAllowance }[]
    /** One for each flight, over all legs. */
    flights: { confirmationId: string }[]
  }
  ActivityHoldResponse: { totalPrice: { price: { recommendedRetailPrice: number } } }
  /** HTML */
  CarTermsAndConditions: { termsAndConditions: string }
}

export type BookingDocument = {
  [Type in keyof DocumentData]: { BookingDocumenType: Type; BookingDocumentData: DocumentData[Type] }
}[keyof DocumentData]

export interface FullBookingReply {
  booking: BookingRecord
  documents: BookingDocument[]
  travelers?: { TravelerId: string; FirstName: string; LastName: string; Email?: string; IsPrimary: boolean }[]
  /** The payment provider's own response, passed on as received. Nothing can be paid without it. */
  paymentMethods?: object | null
  /** Only of a cancelled booking. */
  cancelDetails?: { cancelRequest: { refundAmount: number } }
}

export interface BillingAddress {
  cardHolderName: string
  countryRegion: string
  address: string
  apartment: string
  city: string
  state: string
  zipCode: string
}

/** Shown by the payment provider. The first fields are for orders without a booking. */
export interface PaymentLineItem {
  id?: string
  quantity?: string
  amountExcludingTax?: string
  taxPercentage?: string
  taxAmount?: string
  amountIncludingTax?: string
  productUrl?: string
  bookingType?: 'hotel' | 'flight' | 'car' | 'activity'
  description?: string
  imageUrl?: string
  bookingId?: string
  userId?: string
  entityId?: string
  totalAmount?: number
  deviceInfo?: object
}

/** Payment method of the app's own card sheet; the provider's component has other fields. */
export interface CardPaymentMethod {
  type: 'scheme'
  number: string
  expiryMonth: string
  expiryYear: string
  holderName: string
  cvc: string
}

export interface PaymentRequest {
  bookingId: string
  paymentMethod: CardPaymentMethod | { type: string; [field: string]: unknown }
  billingAddress?: BillingAddress
  storePaymentMethod?: boolean
  returnUrl?: string
  countryCode: string
  currency: string
  merchantAccount: string
  merchantName: string
  shopperLocale: string
  shopperReference: string
  shopperInteraction: 'ContAuth'
  recurringProcessingModel: 'CardOnFile'
  lineItems: PaymentLineItem[]
  /** `value` in cents. */
  amount: { value: number; currency: string }
  /** Filled by the provider's component in a browser; it never leaves the app. */
  browserInfo?: object
}

/** Result of a further step, such as a bank's check, from the provider's component. */
export type PaymentDetails = { details: object; paymentData?: string; browserInfo?: object }

export interface PaymentResult {
  resultCode?: string
  /** A further step that the provider's component carries out. */
  action?: object
}

const rooms = [{ AdultsCount: amount, 'KidsAges?': [required] }] satisfies Shape<SearchRoom[]>

const readKnownBooking = kindsOf<BookingRecord>()('BookingType', {
  HOTEL: {
    BookingId: required,
    BookingRequest: { 'Rooms?': rooms },
    BookingEntityInfo: {
      'DefaultImage?': {},
      'Images?': [{ ImageUrl: required }],
      'TripAdvisor?': ratingParts,
      roomPackage: { ...roomParts, RoomPackages: [{}] },
    },
  },
  FLIGHT: {
    BookingId: required,
    BookingRequest: {
      ...flightRequestParts,
      pricingInfo: {},
      'contactDetails?': {},
      'passengers?': [{}],
      'selectedFare?': fareParts,
    },
    BookingEntityInfo: flightParts,
  },
  CAR_RENTAL: {
    BookingId: required,
    BookingRequest: { carBookingRequest: { Payment: {} }, carSearchRequest: { searchCar: {} } },
    BookingEntityInfo: { ...carParts, ...quoteParts, Locations: [{}], selectedEquipments: [{ Name: text }] },
  },
  ACTIVITY: {
    BookingId: required,
    BookingRequest: {
      paxMix: [{}],
      selectedProductOption: { totalPrice: { price: {} } },
      bookerInfo: [{ AdditionalInfo: [{ question: required }] }],
      date: {},
      travelers: {},
      'perBookingQuestions?': [{ question: required }],
    },
    BookingEntityInfo: activityParts,
  },
})

/** Identifies the product of a booking by a field of its request. */
const productFields: Record<string, BookingType> = {
  PackageRooms: 'HOTEL',
  legs: 'FLIGHT',
  carBookingRequest: 'CAR_RENTAL',
  productCode: 'ACTIVITY',
}

const readBooking: Reader<BookingRecord> = sent => {
  const { BookingType: type, BookingRequest: request } = (sent ?? {}) as Partial<BookingRecord>
  if (!request || (type && type in BookingType)) return readKnownBooking(sent)
  const field = Object.keys(productFields).find(name => name in request)
  return readKnownBooking({ ...(sent as object), BookingType: productFields[field ?? ''], hasUnknownType: true })
}

export const readBookings = listOf(readBooking)

/** Flights are matched by position, so none may be dropped. */
const confirmation = (sent: unknown) => (sent ?? {}) as { confirmationId: string }

const readDocument = kindsOf<BookingDocument>()('BookingDocumenType', {
  HotelCancelPolicy: {
    BookingDocumentData: {
      Messages: [required],
      CancelPolicy: [{ CancellationPolicy: { BookingRemarks: text, CancellationPolicies: [{ CancellationFee: {} }] } }],
    },
  },
  FlightBookingDetails: {
    BookingDocumentData: {
      fareOffers: [
        { 'cabinBaggageAllowance?': { baggagePieces: [{}] }, 'checkedBaggageAllowance?': { baggagePieces: [{}] } },
      ],
      flights: [confirmation],
    },
  },
  ActivityHoldResponse: { BookingDocumentData: { totalPrice: { price: { recommendedRetailPrice: required } } } },
  CarTermsAndConditions: { BookingDocumentData: { termsAndConditions: text } },
})

export const readFullBooking = reader<FullBookingReply>({
  booking: readBooking,
  documents: [readDocument],
  'travelers?': [{ FirstName: text, LastName: text }],
  'cancelDetails?': { cancelRequest: { refundAmount: amount } },
})

export const readPaymentResult = reader<PaymentResult>({})
