import type { CarListDetail, CarLocation, CarSearchRequest, CarSearchResult, CarVehicle } from '@/services/records/cars'
import type { CarEntity } from '@/services/records/trips'
import { formatCalendarDate } from '@/services/utils/dates'

/** A car of the results, or the copy of one that was saved to a trip with its quote. */
export type CarOffer = CarVehicle & Partial<CarEntity>

/** The car with the quote that it belongs to. A saved copy keeps its own: the last search was for others. */
export const withQuote = (item: CarOffer, data: Partial<CarSearchResult>): CarListDetail => {
  const { searchRequest: _, ...car } = item
  const { QuoteId = '', Duration = 1, Currency = '', Locations = [] } = item.QuoteId ? item : data
  return { ...car, QuoteId, Duration, Currency, Locations }
}

/** The car as trips keep it: with all that it takes to find and to book it again. */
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

// Some services write ids as numbers, others the same ones as texts.
export const locationOf = (locations: CarLocation[] | undefined, id: CarLocation['Id'] | undefined) =>
  locations?.find(({ Id }) => String(Id) === String(id))

const degrees = (text: string | undefined) => (text ? Number(text) : NaN)

/** Nothing for a branch whose position nobody knows. */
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
