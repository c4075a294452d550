import type { HotelDetail, HotelResult, HotelRoomOffer, HotelSearchRequest, PackagePrice, PackageRoom } from './hotels'

export const BookingType = { HOTEL: 'HOTEL', FLIGHT: 'FLIGHT', CAR_RENTAL: 'CAR_RENTAL', ACTIVITY: 'ACTIVITY' } as const

export type BookingType = (typeof BookingType)[keyof typeof BookingType]

/** The last three are final. */
export const FinalBookingStatus = {
  PENDING: 'PENDING',
  CONFIRMED: 'CONFIRMED',
  FAILED: 'FAILED',
  CANCELLED: 'CANCELLED',
} as const

export type BookingStatus = (typeof FinalBookingStatus)[keyof typeof FinalBookingStatus]

/** What the request of every product carries. */
interface BookingOrigin {
  channel: 'iOS' | 'Android' | 'Web'
  shopperLocale: string
  /** The trip that the booking belongs to, if any. */
  TripExploreId?: string
}

export interface HotelBookingRequest extends BookingOrigin, HotelSearchRequest {
  HotelId: number
  RoomId: string
  RoomName: string
  PackageRooms: PackageRoom[]
  PackageId: string
  SupplierId: number
  Adults: number
  Children: number
  TRSessionId: string
  Price: PackagePrice
}

export interface FlightBookingRequest extends BookingOrigin {
  pricingInfo: { totalFare: number; farePerPerson: number }
  contactDetails: { Email?: string; Phone?: string }
  passengers: object[]
  passengersInfo: { adults: number; children: { age: number }[]; infantSeatsRequired: boolean }
  selectedFare?: object
  [searchField: string]: unknown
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
    QuoteId: string | number
    SIPP: string
    PickupLocationId: string | number
    DropoffLocationId: string | number
    Payment: { Amount: number; Currency: string }
    EstimatedDropFee: number
    SpecialRequestFee: number
    SpecialRequests: { Name: string; Qty: number }[] | null
    /** Added before the payment. */
    Driver?: CarDriver
    Flight?: unknown
  }
  carSearchRequest: object
  selectedRateType: string
  duration: number
}

export interface ActivityBookingRequest extends BookingOrigin {
  productCode: string
  currency: 'USD'
  paxMix: { ageBand: string; numberOfTravelers: number }[]
  selectedProductOption: object
  selectedLanguageGuide?: { language: string; type: string }
  bookerInfo: object[]
  date: { from?: string; to?: string }
  travelers: Partial<Record<'adults' | 'children' | 'youths' | 'infants' | 'seniors' | 'traveler', number>>
  destination: object
  /** "NO" for none. */
  specialRequirement: string
  /** "yyyy-MM-dd" */
  selectedActivityDate: string
  perBookingQuestions?: { question: string; answer: string; unit?: string; additionalInfo?: object }[]
}

/** The hotel as it was booked, with the one package that was chosen. */
export type HotelBookingEntity = Partial<Omit<HotelResult, 'hotelImages' | 'Reviews'>> &
  Partial<Omit<HotelDetail, 'TrSessionId' | 'Descriptions' | 'PointOfInterests' | 'Facilities' | 'Reviews'>> & {
    roomPackage: HotelRoomOffer
  }

interface Products {
  HOTEL: { request: HotelBookingRequest; entity: HotelBookingEntity }
  FLIGHT: { request: FlightBookingRequest; entity: object }
  CAR_RENTAL: { request: CarBookingRequest; entity: object }
  ACTIVITY: { request: ActivityBookingRequest; entity: object }
}

/** A traveller as it is sent; bookings give names back under other names. */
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

/** What a checkout sends to start a booking. */
export type BookingEnvelope = {
  [Type in BookingType]: {
    /** In whole units: 214.25 dollars. */
    Amount: number
    Currency: string
    CountryCode: string
    BookingType: Type
    BookingReferenceId: string
    BookingRequest: Products[Type]['request']
    /** Stays and cars send theirs later. */
    BookingTravelers?: BookingTraveler[]
    BookingEntityId: string
    BookingEntityInfo: Products[Type]['entity']
  }
}[BookingType]

export interface BookingUpdateRequest {
  BookingRequest: BookingEnvelope['BookingRequest']
  BookingTravelers: BookingTraveler[]
}

export type BookingRecord = Omit<BookingEnvelope, 'BookingTravelers'> & {
  BookingId: string
  BookingStatus: BookingStatus
  /** "" until the booking is confirmed. */
  BookingCode: string
  BookingUserId: string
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
  travelers: { TravelerId: string; FirstName: string; LastName: string; Email?: string; IsPrimary: boolean }[]
  /** The payment provider's own answer; it goes to its component as it comes. */
  paymentMethods: object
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

export interface PaymentLineItem {
  bookingType?: 'hotel' | 'flight' | 'car' | 'activity'
  description?: string
  imageUrl?: string
  bookingId?: string
  userId?: string
  entityId?: string
  totalAmount?: number
  deviceInfo?: object
}

export interface PaymentRequest {
  bookingId: string
  /** The card sheet's, or the provider component's own. */
  paymentMethod: { type: string; [field: string]: unknown }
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

/** What the provider's component hands over after a further step, such as a bank's check. */
export type PaymentDetails = { details: object; paymentData?: string; browserInfo?: object }

export interface PaymentResult {
  resultCode?: string
  /** A further step that the provider's component carries out. */
  action?: object
}
