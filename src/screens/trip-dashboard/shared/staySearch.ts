import type { HotelSearchRequest, SearchRoom } from '@/services/records/hotels'
import type { BudgetType, SelectedTrip } from '@/services/records/trips'
import { dayText } from '@/services/utils/dates'

/** The budget words of the stays search, by `BudgetType`. */
export const BudgetOption = { BUDGET: 'BUDGET', COMFORT: 'COMFORT', LUXURY: 'LUXURY' } as const

export const BudgetValueAndNameMapping = {
  1: BudgetOption.BUDGET,
  2: BudgetOption.COMFORT,
  3: BudgetOption.LUXURY,
} satisfies Record<BudgetType, string>

const LARGEST_ROOM = 4

/** Rooms of 4 adults; the last one takes the remainder. */
export const roomsFor = (adults: number): SearchRoom[] =>
  Array.from({ length: Math.ceil(adults / LARGEST_ROOM) }, (_, index) => ({
    AdultsCount: Math.min(LARGEST_ROOM, adults - index * LARGEST_ROOM),
  }))

/** Without a number of adults, the request has no rooms and the form starts with its default. */
export const staySearchOf = (
  { startDate, endDate, setting, location, themeId }: SelectedTrip,
  adults?: number,
): HotelSearchRequest => ({
  CheckInDate: dayText(startDate),
  CheckOutDate: dayText(endDate),
  Budget: setting?.BudgetType ? BudgetValueAndNameMapping[setting.BudgetType] : null,
  CountryCode: location?.address_components?.find(({ types }) => types.includes('country'))?.short_name ?? '',
  themeId,
  ...(adults !== undefined && { Rooms: roomsFor(adults) }),
})
