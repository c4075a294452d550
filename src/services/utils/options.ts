import type { CabinType } from '@/services/records/flights'

type SortOption = { id: number; name: string; sortBy?: string; order?: string }

/** Stay results. */
export const sortByList: Required<SortOption>[] = [
  { id: 1, name: 'Preferred', sortBy: 'preferred', order: 'asc' },
  { id: 2, name: 'Price Low-High', sortBy: 'price', order: 'asc' },
  { id: 3, name: 'Price High-Low', sortBy: 'price', order: 'desc' },
  { id: 4, name: 'Rating Low-High', sortBy: 'rating', order: 'asc' },
  { id: 5, name: 'Rating High-Low', sortBy: 'rating', order: 'desc' },
  { id: 6, name: 'Hotel Name A to Z', sortBy: 'name', order: 'asc' },
  { id: 7, name: 'Hotel Name Z to A', sortBy: 'name', order: 'desc' },
]

export const carSortByList: SortOption[] = [
  { id: 1, name: 'Recommended' },
  { id: 2, name: 'Price - Lowest first', sortBy: 'PRICE', order: 'ASC' },
]

export const activitySortByList: SortOption[] = [
  { id: 1, name: 'Most popular' },
  { id: 2, name: 'Price (low to high)', sortBy: 'PRICE', order: 'ASCENDING' },
  { id: 3, name: 'Price (high to low)', sortBy: 'PRICE', order: 'DESCENDING' },
]

/** Flight results; the results show the chosen row's `label`. */
export const sortOptions = [
  { id: 1, name: 'Best Flights', label: 'Best' },
  { id: 2, name: 'Cheapest', label: 'Cheapest' },
  { id: 3, name: 'Fastest', label: 'Fastest' },
]

/** Default cabin class. */
export const ECONOMY = 1

/** `value` is sent with the flight search. */
export const cabinClasses: { id: number; name: string; value: CabinType }[] = [
  { id: ECONOMY, name: 'Economy', value: 'Economy' },
  { id: 2, name: 'Premium Economy', value: 'PremiumEconomy' },
  { id: 3, name: 'First Class', value: 'First' },
  { id: 4, name: 'Business', value: 'Business' },
]

export enum FilterOptions {
  SORT_BY = 1,
  STOPS,
  DURATION,
  FLIGHT_TIME,
  AIRLINES,
}

/** Activity durations in minutes. The last one has no upper limit. */
export const duration = [
  { id: 1, name: 'Less than 1 hour', start: 0, end: 60 },
  { id: 2, name: '1 to 4 hours', start: 60, end: 240 },
  { id: 3, name: '4 hours to 1 day', start: 240, end: 1440 },
  { id: 4, name: 'More than 1 day', start: 1440, end: 1440 },
]
