import { amount, reader, required, type Shape, text } from './reader'

/** A pick-up place as the location search returns it. */
export interface CarLocationOption {
  Id: string
  Value: string
  Label: string
  Ids: string[]
  /** "A" for an airport, "O" for other places. "O" is stored as null for the pick-up. */
  Type: string | null
}

/** Search request. Dates are "yyyy-MM-dd hh:mm AM". */
export interface CarQuoteSearch {
  PickupDateTime: string
  PickupLocationIds: string[]
  PickupLocationType: string | null
  DropoffDateTime: string
  DropoffLocationIds: string[]
  DropoffLocationType: string | null
  /** Only for drivers outside 25 to 69. */
  Age?: number
}

/** A branch of a saved offer, with the address of its quote if known. */
export interface CarRefreshLocation {
  Id: string
  Type: string | null
  DateTime: string
  Code?: string
  City?: string
  Country?: string
  Ad1?: string
  Ad2?: string
  Lat?: string
  Long?: string
}

/** Request for current prices of a saved car. */
export interface CarRefreshRequest {
  PickupLocation: CarRefreshLocation
  DropoffLocation: CarRefreshLocation
  SIPP: string
  Age?: number
  PickupDateTime: string
  DropoffDateTime: string
}

/** Values of the search form; "" for empty fields. */
export interface CarSearchForm {
  pickUp: string
  PickupLocationIds: string[]
  PickupLocationType: string | null
  /** Only for one-way rentals. */
  dropOff?: string
  DropoffLocationIds?: string[]
  DropoffLocationType?: string | null
  date: { from: string; to: string } | ''
  /** "hh:mm AM" */
  time: { startTime: string; endTime: string }
  age: number | ''
}

export interface CarSearchRequest extends Partial<CarSearchForm> {
  location1?: CarLocationOption
  location2?: CarLocationOption
  /** Quote of a saved car. */
  QuoteId?: string
  /** The body of the search, or of the refresh request for a car of a group plan. */
  searchCar: Partial<CarQuoteSearch> | CarRefreshRequest
}

export interface CarLocation {
  Id: string
  Code: string
  Ad1: string
  Ad2: string
  City: string
  Country: string
  CountryCode: string
  /** Degrees as text. */
  Lat: string
  Long: string
}

export interface CarRate {
  /** "B" basic, "I" inclusive */
  Type: 'B' | 'I'
  /** Per day. */
  Price: number
  /** For the whole rental. */
  Total: number
}

export interface CarVehicle {
  Id: string
  /** Four-letter vehicle code. */
  SIPP: string
  Name: string
  Class: string
  Logo: string
  Operator: { Name: string; Logo: string }
  Doors: number
  Passengers: number
  Luggage: number
  Transmission: string
  Fuel: string
  HasAirCondition: boolean
  carSpecs?: { speedometer: string }
  SippOptions: string[]
  Rates: CarRate[]
  BasicList: string[]
  InclusiveList: string[]
  PickupLocationId: string
  DropoffLocationId: string
  MinAge: number
  TaxPercent: number
  isAddedToWishlist?: boolean
  isAddedToGroupPlan?: boolean
}

/** Filter values of the results. */
export interface CarFacets {
  Classes: string[]
  Operators: string[]
  Transmissions: string[]
  ElectricOptions: string[]
}

export interface CarSearchResult {
  QuoteId: string
  /** In days. */
  Duration: number
  Currency: string
  Locations: CarLocation[]
  Vehicles: CarVehicle[]
  Filter: CarFacets
}

/** The chosen car with the common data of its search. */
export type CarListDetail = CarVehicle & Pick<CarSearchResult, 'QuoteId' | 'Duration' | 'Currency' | 'Locations'>

/** Identifies a car of a quote. */
export type CarQuoteParameters = Pick<CarListDetail, 'QuoteId' | 'PickupLocationId' | 'DropoffLocationId' | 'SIPP'>

interface LocalCharge {
  Amount: number | string
  Currency: string
  /** A key of `FREQUENCIES`, or free text. */
  Frequency?: string
  TaxInclusive?: 'Y' | 'N'
  PaidLocally?: 'Y' | 'N'
}

/** A rule of the rental company, identified by its code. */
export interface CarFeeRule extends Partial<LocalCharge> {
  Code: string
  Restrictions: { Type?: string; Min?: number; Max?: number; Text?: string }[]
  AdditionalFees: LocalCharge[]
}

export interface CarEquipment extends Partial<LocalCharge> {
  Code: string
  Descr: string
  AdditionalFees: LocalCharge[]
  Restrictions: { Text: string }[]
}

export interface CarRateFee {
  /** "13" for young drivers. */
  Purpose: string
  Amount: number
  Currency: string
  RequiredInd: boolean
  IncludedInRate: boolean
  Description: string
}

export interface CarQuoteDetails {
  /** For the whole rental; a rate that isn't offered is absent. */
  Rate: { Basic?: number; Inclusive?: number; Fees: CarRateFee[] }
  /** Fee for one-way rentals. */
  DropFee?: { IncludedInRate: boolean; EstimatedInQCurrency: number }
  Fees: CarFeeRule[]
  Policies: CarFeeRule[]
  Equipments: CarEquipment[]
}

export interface CarPreReservation {
  quoteDetails: Pick<CarQuoteDetails, 'Fees' | 'Policies'>
  /** HTML */
  termsAndConditions: string
}

/** An extra that is paid at the pick-up. */
export interface SelectedEquipment {
  Name: string
  Qty: number
  Amount: number
  Total: number
  Currency: string
}

export const readCarPlaces = reader<{ Locations: CarLocationOption[] }>({
  Locations: [{ Id: required, Value: text, Label: text, Ids: [required] }],
})

export const carParts = {
  Name: text,
  Class: text,
  Operator: { Name: text, Logo: text },
  'carSpecs?': {},
  SippOptions: [required],
  Rates: [{ Type: required, Price: amount, Total: required }],
  BasicList: [required],
  InclusiveList: [required],
} satisfies Shape<CarVehicle>

export const readCarSearch = reader<CarSearchResult>({
  QuoteId: text,
  Duration: amount,
  Locations: [{ Id: required }],
  Vehicles: [{ ...carParts, Id: required }],
  Filter: { Classes: [required], Operators: [required], Transmissions: [required], ElectricOptions: [required] },
})

const charge = {
  'Amount?': required,
  'Currency?': required,
  'Frequency?': required,
} satisfies Shape<Partial<LocalCharge>>

const rule = { ...charge, Code: required, Restrictions: [{}], AdditionalFees: [charge] } satisfies Shape<CarFeeRule>

export const quoteParts = {
  Rate: { Fees: [{ Amount: amount, Description: text }] },
  'DropFee?': { EstimatedInQCurrency: amount },
  Fees: [rule],
  Policies: [rule],
  Equipments: [{ ...charge, Code: required, Descr: text, AdditionalFees: [charge], Restrictions: [{ Text: text }] }],
} satisfies Shape<CarQuoteDetails>

export const readCarQuote = reader<CarQuoteDetails>(quoteParts)

export const readCarTerms = reader<CarPreReservation>({
  quoteDetails: { Fees: [rule], Policies: [rule] },
  termsAndConditions: text,
})
