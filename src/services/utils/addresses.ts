/** An airport, or a city with all its airports ("C"). */
type FlightPlace = { name: string; code: string; location: string; location_type: string }

type AddressComponent = { long_name: string }
type AddressRecord = { street?: string; administrativeArea?: string; postcode?: string; country?: string }

/** Address of a pick-up point. The format depends on the provider. */
type PickupPoint = { name: string; provider?: string; address?: unknown }

// "City, Country", but "Airport, City, Country" as well.
const cityOf = (place: string) => {
  const parts = place.split(',')
  return (parts.length === 3 ? parts[1] : parts[0]) ?? ''
}

export const getLocationCityForFlight = (place: string | null | undefined) => cityOf(place ?? '').trim()

export const getLocationNameForFlight = (option: FlightPlace | null | undefined) => {
  if (!option) return ''
  const { name, code, location, location_type } = option
  return location_type === 'C' ? name : `${cityOf(location)} (${code} - ${name})`
}

export const formatGoogleAddress = (components: unknown) =>
  Array.isArray(components) ? (components as AddressComponent[]).map(({ long_name }) => long_name).join(', ') : ''

export const formatTripAdvisorAddress = (address: AddressRecord | null | undefined) => {
  const { street, administrativeArea, postcode, country } = address ?? {}
  const parts = [street, administrativeArea, postcode].filter(Boolean)
  return parts.map(part => `${part}, `).join('') + (country ?? '')
}

const pickupAddress = ({ provider, address }: PickupPoint) => {
  if (provider === 'GOOGLE') return formatGoogleAddress(address)
  return provider === 'TRIPADVISOR' ? formatTripAdvisorAddress(address as AddressRecord) : ''
}

/** Name and address of a pick-up point, without repeating the name. */
export const getTransferAddress = (point: PickupPoint | null | undefined) => {
  if (!point) return ''
  const address = pickupAddress(point)
  const isNamed = point.name && address.startsWith(point.name)
  return `${point.name}, ${isNamed ? '' : address}`
}
