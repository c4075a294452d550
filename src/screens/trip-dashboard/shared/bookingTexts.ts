import type { TripBooking } from '@/services/records/trips'
import { convertTimeStringTo12HourFormat, formatCalendarDate } from '@/services/utils/dates'

export const isCanceled = ({ Status }: TripBooking) => Status === 'canceled'

const summaryOf = (item: TripBooking) =>
  item.EntityType === 'flight' ? item.EntityInfo.flightsOptions.legs[0]?.selectedFlights[0]?.summary : undefined

export const renderTite = (item: TripBooking) => {
  const name = item.BookingInfo.Name
  // Rentals are called "Midsize SUV - Toyota RAV4 or similar".
  if (item.EntityType === 'car') return name.split('-')[0] ?? ''
  const { firstFlight: from, lastFlight: to } = summaryOf(item) ?? {}
  return from?.originCityName && to?.destinationCityName
    ? `${from.originCityName} (${from.airport}) > ${to.destinationCityName} (${to.airport}) `
    : name
}

const countryOf = (item: TripBooking & { EntityType: 'activity' }) => {
  const { itinerary, logistics } = item.EntityInfo
  const address = itinerary?.itineraryItems?.[0]?.pointOfInterestLocation?.location?.address
  if (address && !Array.isArray(address) && address.country) return address.country
  // The last component is the postcode here, but the country in a start address.
  const visited = Array.isArray(address) ? address.at(-2)?.long_name : undefined
  const start = logistics?.start?.[0]?.location?.address
  return visited ?? (Array.isArray(start) ? start.at(-1)?.long_name : start?.country) ?? ''
}

export const renderLocation = (item: TripBooking) => {
  switch (item.EntityType) {
    case 'stays':
      return [item.EntityInfo.CityName, item.EntityInfo.CountryName].filter(Boolean).join(', ')
    case 'car':
      return item.EntityInfo.pickupLocation?.Ad1 ?? ''
    case 'activity': {
      const places = item.EntityInfo.destinations.map(({ destinationName }) => destinationName).join(',')
      return [places, countryOf(item)].filter(Boolean).join(', ')
    }
    default:
      return ''
  }
}

const LONG_PATTERN = 'EEE MMM dd, yyyy'
const SHORT_PATTERN = 'MM/dd/yy'

/** Local time at the place: a time zone is ignored. */
const timeOf = (value: string | undefined) => convertTimeStringTo12HourFormat(/[T ](\d\d:\d\d)/.exec(value ?? '')?.[1])

const isMidnight = (value: string | undefined) => !value || /[T ]00:00/.test(value) || !/[T ]/.test(value)

const fromTo = (start: string, end: string | undefined, pattern: string) =>
  [start, end]
    .map(day => formatCalendarDate(day, pattern))
    .filter(Boolean)
    .join(' - ')

const tripTypes: Partial<Record<string, string>> = {
  RoundTrip: 'Round Trip',
  OneWay: 'One Way',
  MultiCity: 'Multi City',
}
export const getTripTypeText = (tripType: string | undefined) => tripTypes[tripType ?? ''] ?? ''

export const renderDate = (item: TripBooking) => {
  const { Start, End } = item.BookingInfo
  switch (item.EntityType) {
    case 'stays':
      return fromTo(Start, End, LONG_PATTERN)
    case 'flight':
      return [fromTo(Start, End, SHORT_PATTERN), getTripTypeText(item.EntityInfo.flightsOptions.tripType)]
        .filter(Boolean)
        .join(' • ')
    case 'car':
      return `${formatCalendarDate(Start, LONG_PATTERN)} - ${timeOf(Start)}`
    case 'activity': {
      const times = [Start, End].filter(time => !isMidnight(time)).map(timeOf)
      return [formatCalendarDate(Start, LONG_PATTERN), ...times].filter(Boolean).join(' - ')
    }
    default:
      return ''
  }
}

const LOGO = { width: 120, height: 50 }

/** Fits a logo into a width of 120, but at least 50 high. */
export const calculateImageDimensions = (width: number, height: number) => {
  const ratio = width / height
  if (!(ratio > 0) || ratio === Infinity) return LOGO
  const high = LOGO.width / ratio
  return ratio > 1 && high >= LOGO.height
    ? { width: LOGO.width, height: high }
    : { width: LOGO.height * ratio, height: LOGO.height }
}
