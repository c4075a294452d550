import type { HotelSearchRequest, SearchRoom } from '@/services/records/hotels'
import type { BudgetType, SelectedTrip } from '@/services/records/trips'
import { dayText } from '@/services/utils/dates'

/** How a search for stays names what a trip may cost. */
export const BudgetOption = { BUDGET: 'BUDGET', COMFORT: 'COMFORT', LUXURY: 'LUXURY' } as const

export const BudgetValueAndNameMapping = {
  1: BudgetOption.BUDGET,
  2: BudgetOption.COMFORT,
  3: BudgetOption.LUXURY,
} satisfies Record<BudgetType, string>

const LARGEST_ROOM = 4

/** Full rooms first, and the last one takes the rest. */
export const roomsFor = (adults: number): SearchRoom[] =>
  Array.from({ length: Math.ceil(adults / LARGEST_ROOM) }, (_, index) => ({
    AdultsCount: Math.min(LARGEST_ROOM, adults - index * LARGEST_ROOM),
  }))

/** Searches for stays as the trip wants them. Without a number of adults, the form asks for the rooms itself. */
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
