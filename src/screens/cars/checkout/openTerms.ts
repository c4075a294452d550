import { openScreen } from '@/platform/navigation'

import { oneWayFeeOf } from '../rentalCosts'
import type { CarTermsParams } from './CarRentalTerms'

type Rental = Parameters<typeof oneWayFeeOf>[0]

/** Leads to the terms of a rental. Whoever returns the car elsewhere for a fee hears of that first. */
export const openTerms = (rental: Rental, isDifferentDropOff: boolean, params: CarTermsParams) => {
  const hasFee = isDifferentDropOff && oneWayFeeOf(rental) > 0
  openScreen('ExploreStack', { screen: hasFee ? 'CarDropoffFee' : 'CarRentalTerms', params })
}
