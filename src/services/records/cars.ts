import { amount, reader, required, type Shape, text } from './reader'

/** A place where cars are picked up, as the look-up by name lists it. */
export interface CarLocationOption {
  Id: string
  Value: string
  Label: string
  Ids: string[]
  /** "A" for an airport; "O", for any other place, is stored as null when a car is picked up there. */
  Type: string | null
}

/** Asks for quotes. Dates and times read "yyyy-MM-dd hh:mm AM". */
export interface CarQuoteSearch {
  PickupDateTime: string
  PickupLocationIds: string[]
  PickupLocationType: string | null
  DropoffDateTime: string
  DropoffLocationIds: string[]
  DropoffLocationType: string | null
  /** Only of drivers outside 25 to 69. */
  Age?: number
}

/** A branch of a saved offer; what its quote said of the place comes along where it is known. */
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

/** Asks for new prices of one car that was saved to a trip. */
export interface CarRefreshRequest {
  PickupLocation: CarRefreshLocation
  DropoffLocation: CarRefreshLocation
  SIPP: string
  Age?: number
  PickupDateTime: string
  DropoffDateTime: string
}

/** What people fill in to search for a car. Empty texts stand for what they haven't chosen yet. */
export interface CarSearchForm {
  pickUp: string
  PickupLocationIds: string[]
  PickupLocationType: string | null
  /** Only for a car that goes back to another place. */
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
  /** Of the quote that found a saved car. */
  QuoteId?: string
  /** The search itself; a car from a group plan is asked for by its refresh request. */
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
  /** Degrees, as texts. */
  Lat: string
  Long: string
}

export interface CarRate {
  /** "B" basic, "I" inclusive */
  Type: 'B' | 'I'
  /** For one day. */
  Price: number
  /** For the whole rental. */
  Total: number
}

export interface CarVehicle {
  Id: string
  /** The four letters that name a kind of car. */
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

/** The values that results can be narrowed by. */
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

/** The car that somebody picked, with what its search says of all cars. */
export type CarListDetail = CarVehicle & Pick<CarSearchResult, 'QuoteId' | 'Duration' | 'Currency' | 'Locations'>

/** Names one car of one quote. */
export type CarQuoteParameters = Pick<CarListDetail, 'QuoteId' | 'PickupLocationId' | 'DropoffLocationId' | 'SIPP'>

interface LocalCharge {
  Amount: number | string
  Currency: string
  /** A key of `FREQUENCIES`, or free text. */
  Frequency?: string
  TaxInclusive?: 'Y' | 'N'
  PaidLocally?: 'Y' | 'N'
}

/** A rule of the rental company; its code says what it is about. */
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
  /** For returning the car elsewhere. */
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

/** An extra that somebody takes with the car, to be paid at its pick-up. */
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

const rules = [{ Code: required, Restrictions: [{}], AdditionalFees: [{}] }] satisfies Shape<CarFeeRule[]>

export const quoteParts = {
  Rate: { Fees: [{ Amount: amount }] },
  'DropFee?': { EstimatedInQCurrency: amount },
  Fees: rules,
  Policies: rules,
  Equipments: [{ Code: required, Descr: text, AdditionalFees: [{}], Restrictions: [{ Text: text }] }],
} satisfies Shape<CarQuoteDetails>

export const readCarQuote = reader<CarQuoteDetails>(quoteParts)

export const readCarTerms = reader<CarPreReservation>({
  quoteDetails: { Fees: rules, Policies: rules },
  termsAndConditions: text,
})
