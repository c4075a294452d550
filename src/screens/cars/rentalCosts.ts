import type { CarBookingEntity } from '@/services/records/bookings'
import type { CarRateFee } from '@/services/records/cars'
import { VehicleChargePurposeType } from '@/services/utils/constants'
import { amountWithoutTax, calculateCarRentalPrices, roundToCents } from '@/services/utils/prices'

import type { RateType } from './carRates'

/** A car with its quote and the chosen extras, as bookings keep it. */
export type Rental = Partial<CarBookingEntity>

/** What the company itself takes when the car is picked up, beyond the rate. */
const counterFees = ({ Rate }: Rental): CarRateFee[] =>
  (Rate?.Fees ?? []).filter(
    ({ Amount, RequiredInd, IncludedInRate }) => Amount > 0 && RequiredInd === true && IncludedInRate === false,
  )

/** An estimate; 0 when the rate covers it. */
export const oneWayFeeOf = ({ DropFee }: Rental) => (DropFee?.IncludedInRate ? 0 : (DropFee?.EstimatedInQCurrency ?? 0))

/** What is paid now, and what is paid at the counter. The two are never added up. */
export const rentalCosts = (rental: Rental, rateType: RateType) => {
  const days = rental.Duration || 1
  const prices = calculateCarRentalPrices(rental.Rate, rateType, Number(rental.TaxPercent) || 0, days)
  const { Total } = prices
  const Tax = roundToCents(prices.Tax)
  const TotalWithoutTax = amountWithoutTax(Total, Tax)
  const oneWayFee = oneWayFeeOf(rental)
  const extras = rental.selectedEquipments ?? []
  const fees = counterFees(rental)
  const youngDriverFees = fees.filter(({ Purpose }) => Purpose === VehicleChargePurposeType.YOUNG_DRIVER_SURCHARGE)
  return {
    days,
    Total,
    Tax,
    TotalWithoutTax,
    perDay: TotalWithoutTax / days,
    oneWayFee,
    extras,
    fees,
    youngDriverFees,
    hasLocalFees: oneWayFee > 0 || extras.length > 0 || youngDriverFees.length > 0,
  }
}
