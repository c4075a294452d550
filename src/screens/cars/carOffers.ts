import type { CarListDetail, CarLocation, CarSearchRequest, CarSearchResult, CarVehicle } from '@/services/records/cars'
import type { CarEntity } from '@/services/records/trips'
import { formatCalendarDate } from '@/services/utils/dates'

/** A search result, or a copy saved to a trip with its quote. */
export type CarOffer = CarVehicle & Partial<CarEntity>

/** Adds the quote of the search response; a saved copy keeps its own. */
export const withQuote = (item: CarOffer, data: Partial<CarSearchResult>): CarListDetail => {
  const { searchRequest: _, ...car } = item
  const { QuoteId = '', Duration = 1, Currency = '', Locations = [] } = item.QuoteId ? item : data
  return { ...car, QuoteId, Duration, Currency, Locations }
}

/** Adds the search that found the car, to refresh and book it later. */
export const toSavedCar = (car: CarListDetail, searchReq: CarSearchRequest): CarEntity => ({
  ...car,
  searchRequest: { ...searchReq, QuoteId: car.QuoteId },
})

const days = ({ date }: Pick<CarSearchRequest, 'date'>) => (date ? [date.from, date.to] : [])

/** "Jan 5, 10:00 AM - Jan 9, 06:00 PM" */
export const generateDescription = ({ date, time }: Pick<CarSearchRequest, 'date' | 'time'>) => {
  const [from, to] = days({ date }).map(day => formatCalendarDate(day, 'MMM d'))
  return `${from ?? ''}, ${time?.startTime ?? ''} - ${to ?? ''}, ${time?.endTime ?? ''}`
}

// Ids may be numbers or texts.
export const locationOf = (locations: CarLocation[] | undefined, id: CarLocation['Id'] | undefined) =>
  locations?.find(({ Id }) => String(Id) === String(id))

const degrees = (text: string | undefined) => (text ? Number(text) : NaN)

/** Undefined for a missing or invalid position. */
export const positionOf = (location: CarLocation | undefined) => {
  const [latitude, longitude] = [degrees(location?.Lat), degrees(location?.Long)]
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : undefined
}

export const isOneWay = ({ PickupLocationId, DropoffLocationId }: Partial<CarVehicle>) =>
  String(PickupLocationId) !== String(DropoffLocationId)

export const addressOf = ({ Ad1, Ad2, City, Country }: Partial<CarLocation> = {}) =>
  [Ad1, Ad2, City, Country].filter(Boolean).join(', ')

const transmissions: Partial<Record<string, string>> = {
  'Manual Unspecified': 'Manual',
  'Auto Unspecified Drive': 'Automatic',
}

export const transmissionText = (transmission: string) => transmissions[transmission] ?? transmission
