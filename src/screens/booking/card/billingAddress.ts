import type { BillingAddress } from '@/services/records/bookings'
import { canadaStates, usaStates } from '@/services/utils/places'

/** Undefined for countries whose addresses have no state. */
export const statesOf = (country: string | undefined) => {
  if (country === 'US') return usaStates
  return country === 'CA' ? canadaStates : undefined
}

export const changeAddress = (
  address: Partial<BillingAddress>,
  field: keyof BillingAddress,
  value: string,
): Partial<BillingAddress> => {
  const next = { ...address, [field]: value }
  const isStateOfCountry = statesOf(next.countryRegion)?.some(state => state.value === next.state)
  return next.state && !isStateOfCountry ? { ...next, state: '' } : next
}

const required = ['cardHolderName', 'countryRegion', 'address', 'city', 'zipCode'] as const

export const checkBillingAddressValidation = (address: Partial<BillingAddress>): address is BillingAddress =>
  required.every(field => address[field]) && (!statesOf(address.countryRegion) || Boolean(address.state))
