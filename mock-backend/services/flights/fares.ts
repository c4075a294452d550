/*
 * Holds the cabin and fare tables and turns a journey's base fare into prices per passenger. One
 * part picks the fare brands and free bags from the airline, cabin and flight length; the other
 * splits a fare by passenger type and sums it up. The functions keep no state.
 */
import type { FareOption, PassengerPricingSegment } from '@/services/records/flights'
import { HOUR } from '@/services/utils/durations'

import { toCents } from '../../toCents'
import type { Journey } from './journeys'
import type { SearchRequest } from './requests'

type Cabin = SearchRequest['cabinType']

export const cabins: Record<Cabin, { name: string; bookingCode: string; factor: number; checkedBags: number }> = {
  Economy: { name: 'Economy', bookingCode: 'Y', factor: 1, checkedBags: 0 },
  PremiumEconomy: { name: 'Premium Economy', bookingCode: 'W', factor: 1.6, checkedBags: 1 },
  Business: { name: 'Business', bookingCode: 'J', factor: 3.1, checkedBags: 2 },
  First: { name: 'First', bookingCode: 'F', factor: 4.4, checkedBags: 2 },
}

interface Brand {
  code: string
  name: string
  factor: number
  features: FareOption['Features']
}

const features = (
  isRefundable: boolean,
  seats: 'F' | 'C' | 'N',
  changes: 'F' | 'C' | 'N',
  numFreeCheckedBags: number,
): FareOption['Features'] => ({
  isRefundable,
  isSeatChoiceAvailable: { seatChoiceType: seats },
  isChangeAllowed: { changeAllowedType: changes },
  numFreeCarryOn: 1,
  numFreeCheckedBags,
})

/**
 * The first brand has factor 1 and so costs the plain fare; the others are multiples of it. The
 * code FLEX also exists in the upper cabins with another factor, so a code is clear only together
 * with its cabin.
 */
const economyBrands: Brand[] = [
  { code: 'BASIC', name: 'Basic', factor: 1, features: features(false, 'C', 'N', 0) },
  { code: 'MAIN', name: 'Classic', factor: 1.14, features: features(false, 'F', 'C', 1) },
  { code: 'FLEX', name: 'Flex', factor: 1.42, features: features(true, 'F', 'F', 2) },
]

const upperBrands: Brand[] = [
  { code: 'SAVER', name: 'Saver', factor: 1, features: features(false, 'F', 'C', 2) },
  { code: 'FLEX', name: 'Flex', factor: 1.22, features: features(true, 'F', 'F', 2) },
]

/** Fares of an airline. Low-cost airlines have only one. */
export const brandsOf = (journeys: Journey[], cabin: Cabin): Brand[] => {
  // One low-cost flight in any of the journeys is enough. The result is then an empty list, not a
  // list with one brand.
  if (journeys.some(({ flights }) => flights.some(({ airline }) => airline.isLowCost))) return []
  return cabin === 'Economy' || cabin === 'PremiumEconomy' ? economyBrands : upperBrands
}

/** Free checked bags that every fare includes. */
export const checkedBagsOf = ({ flights }: Journey, cabin: Cabin) => {
  // Measures each flight alone, so two flights of four hours do not count as long, nor does one of
  // exactly six hours.
  const isLong = flights.some(({ departs, lands }) => lands - departs > 6 * HOUR)
  const isLowCost = flights.some(({ airline }) => airline.isLowCost)
  return cabins[cabin].checkedBags + (isLong && !isLowCost ? 1 : 0)
}

type Type = PassengerPricingSegment['passegnerType']

/**
 * Share of the adult fare that each passenger type pays.
 */
const shares: Record<Type, number> = { ADT: 1, CNN: 0.85, INF: 0.1, INS: 0.75 }

/** Prices by passenger type, and the total. */
export const priceFor = ({ adults, children, infantSeatsRequired }: SearchRequest['passengersInfo'], fare: number) => {
  const types: Type[] = [
    ...Array.from({ length: adults }, (): Type => 'ADT'),
    ...children.map(({ age }): Type => (age >= 2 ? 'CNN' : infantSeatsRequired ? 'INS' : 'INF')),
  ]
  const costOf = (type: Type) => toCents(fare * shares[type])
  // One segment per type, however many passengers share it; the total still counts each passenger.
  const segments = [...new Set(types)].map(
    (type): PassengerPricingSegment => ({
      passegnerType: type,
      perPassengerCost: costOf(type),
      perPassengerTax: toCents(costOf(type) * 0.16),
    }),
  )
  // A fare of 200 for two adults and a child of five gives 200 + 200 + 170 = 570. The tax of a
  // segment is reported beside the cost and not added here.
  return { segments, total: toCents(types.reduce((sum, type) => sum + costOf(type), 0)) }
}
