import type { CarBookingEntity } from '@/services/records/bookings'
import type { CarRateFee } from '@/services/records/cars'
import { VehicleChargePurposeType } from '@/services/utils/constants'
import { amountWithoutTax, calculateCarRentalPrices, roundToCents } from '@/services/utils/prices'

import type { RateType } from './carRates'

/** A car with its quote and extras, as stored in bookings. */
export type Rental = Partial<CarBookingEntity>

/** Required fees that are not in the rate, paid at pick-up. */
const counterFees = ({ Rate }: Rental): CarRateFee[] =>
  (Rate?.Fees ?? []).filter(
    ({ Amount, RequiredInd, IncludedInRate }) => Amount > 0 && RequiredInd === true && IncludedInRate === false,
  )

/** Estimate; 0 when included in the rate. */
export const oneWayFeeOf = ({ DropFee }: Rental) => (DropFee?.IncludedInRate ? 0 : (DropFee?.EstimatedInQCurrency ?? 0))

/** `Total` is charged now; `oneWayFee`, `extras` and `fees` are paid at the counter and not included. */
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
