import { openScreen } from '@/platform/navigation'

import { oneWayFeeOf } from '../rentalCosts'
import type { CarTermsParams } from './CarRentalTerms'

type Rental = Parameters<typeof oneWayFeeOf>[0]

/** Opens the booking summary, with the one-way fee step before it if a fee applies. */
export const openTerms = (rental: Rental, isDifferentDropOff: boolean, params: CarTermsParams) => {
  const hasFee = isDifferentDropOff && oneWayFeeOf(rental) > 0
  openScreen('ExploreStack', { screen: hasFee ? 'CarDropoffFee' : 'CarRentalTerms', params })
}
