import type { PickedPlace, Place, PlaceSuggestion } from '@/services/records/places'

/** Long parts of a place's record that nobody reads. They would be stored with every trip. */
const UNREAD = ['adr_address', 'current_opening_hours', 'opening_hours', 'photos', 'reviews']

export const withoutUnread = (details: Place | undefined): Place =>
  Object.fromEntries(Object.entries(details ?? {}).filter(([field]) => !UNREAD.includes(field)))

/** The record of a chosen place: its details with the texts of the row that was pressed. */
export const pickedPlace = (
  { description, structured_formatting }: PlaceSuggestion,
  details: Place | undefined,
): PickedPlace => ({ ...withoutUnread(details), description, structured_formatting })

/** Recent places as they are stored: earlier versions of the app wrote some as texts. */
export const storedPlaces = (entries: unknown[]): PickedPlace[] =>
  entries.flatMap(entry => {
    if (typeof entry !== 'string') return entry as PickedPlace
    try {
      return JSON.parse(entry) as PickedPlace
    } catch {
      return []
    }
  })
