import { Currencies } from './constants'
import { getNumberOfNights } from './dates'

type Amount = number | string | null | undefined

// Floating-point results such as 19.999999999999996 must not round down to 19.
const withoutTail = (amount: number) => Number(amount.toPrecision(15))

const numberOf = (amount: Amount) => {
  const number = Number(amount ?? 0)
  return Number.isFinite(number) ? withoutTail(number) : 0
}

/** Rounds to whole cents, halves away from zero. */
export const roundToCents = (amount: Amount) => {
  const number = numberOf(amount)
  return (Math.sign(number) * Math.round(withoutTail(Math.abs(number) * 100))) / 100 || 0
}

/** Rounded to cents, so that a lost fraction doesn't lower the displayed dollars. */
export const amountWithoutTax = (amount = 0, tax = 0) => roundToCents(amount - tax)

/** "1234567" → "1,234,567" */
export const formatNumber = (number: number) => String(number).replace(/\B(?=(\d{3})+(?!\d))/g, ',')

/** "$1,234", rounded down; with cents "$1,234.50". What is no number counts as 0. */
export const formatToDollar = (amount: Amount, withCents = false) => {
  const number = withCents ? roundToCents(amount) : Math.floor(numberOf(amount))
  const [whole, cents] = Math.abs(number)
    .toFixed(withCents ? 2 : 0)
    .split('.')
  return `${number < 0 ? '-' : ''}$${formatNumber(Number(whole))}${cents ? `.${cents}` : ''}`
}

/** "$1,235" for anything above 1,234 dollars. */
export const formatUpToDollar = (amount: Amount) => formatToDollar(Math.ceil(numberOf(amount)))

/** "$12.50", "$12", "EUR7.25" */
export const formatAmount = (amount: Amount, currency = 'USD') =>
  (Currencies[currency] ?? currency) + roundToCents(amount).toFixed(2).replace('.00', '')

export type CarRentalPrices = {
  Total: number
  Tax: number
  TotalWithoutTax: number
  PerDayPrice: number
  PerDayPriceWithoutTax: number
}

/** Splits a rental's price, inclusive ("I") or basic ("B"), into its parts. */
export const calculateCarRentalPrices = (
  rate: { Basic?: number; Inclusive?: number } | null | undefined,
  rateType: string,
  taxPercent: number,
  rentalDays: number,
): CarRentalPrices => {
  const Total = { I: rate?.Inclusive, B: rate?.Basic }[rateType] ?? 0
  const Tax = taxPercent > 0 && Total > 0 ? (taxPercent / 100) * Total : 0
  const TotalWithoutTax = Total - Tax
  const days = rentalDays > 1 ? rentalDays : 1
  return { Total, Tax, TotalWithoutTax, PerDayPrice: Total / days, PerDayPriceWithoutTax: TotalWithoutTax / days }
}

type PricedRoom = { RoomPackages?: { Price?: { FinalPrice?: number; FinalTax?: number } }[] }

export const calculateHotelPricesWithoutTax = (room: PricedRoom) => {
  const price = room.RoomPackages?.[0]?.Price
  return amountWithoutTax(price?.FinalPrice, price?.FinalTax)
}

type StayDates = { CheckInDate?: string; CheckOutDate?: string }

/** A saved stay's price per night; "" when it has none. */
export const getHotelCostPerDay = (total: number | null | undefined, request: StayDates | null | undefined) =>
  total && request
    ? formatToDollar(total / Math.max(1, getNumberOfNights(request.CheckInDate, request.CheckOutDate)))
    : ''

type PassengerSegment = { passegnerType: string; perPassengerCost: number; perPassengerTax: number }

type FlightPassengers = {
  passengersInfo?: {
    adults?: number
    /** With the infants. */
    children?: { age?: number | string | null }[]
    infantSeatsRequired?: boolean
  }
}

export type PassengerPricingRow = {
  name: string
  type: 'Adult' | 'Child' | 'Infant'
  /** With taxes. */
  price: number
  tax: number
}

/** Prices by flight traveller, adults first. */
export const getFlightPassengerPricingSummary = (
  request: FlightPassengers,
  segments: PassengerSegment[] | null | undefined,
): PassengerPricingRow[] => {
  const segmentOf = (code: string) => segments?.find(({ passegnerType }) => passegnerType === code)
  const adult = segmentOf('ADT')
  // Other travellers fall back to the adult price, so there are no rows without it.
  if (!adult) return []

  const { adults = 0, children = [], infantSeatsRequired = false } = request.passengersInfo ?? {}
  const child = segmentOf('CNN') ?? adult
  const infant = segmentOf(infantSeatsRequired ? 'INS' : 'INF') ?? adult

  const row = (number: number, type: PassengerPricingRow['type'], kind: string, segment: PassengerSegment) => ({
    name: `Traveler ${number}: ${kind}`,
    type,
    price: segment.perPassengerCost,
    tax: segment.perPassengerTax,
  })
  return [
    ...Array.from({ length: adults }, (_, index) => row(index + 1, 'Adult', 'Adult', adult)),
    ...children.map(({ age }, index) => {
      const number = adults + index + 1
      return Number(age) < 2
        ? row(number, 'Infant', infantSeatsRequired ? 'Infant in a seat' : 'Infant on a lap', infant)
        : row(number, 'Child', 'Child', child)
    }),
  ]
}
