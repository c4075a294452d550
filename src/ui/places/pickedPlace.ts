import type { PickedPlace, Place, PlaceSuggestion } from '@/services/records/places'

/** Long unused fields of the service's record, which would be stored with every trip. */
const UNREAD = ['adr_address', 'current_opening_hours', 'opening_hours', 'photos', 'reviews']

export const withoutUnread = (details: Place | undefined): Place =>
  Object.fromEntries(Object.entries(details ?? {}).filter(([field]) => !UNREAD.includes(field)))

/** Combines a place's details with the texts of its suggestion. */
export const pickedPlace = (
  { description, structured_formatting }: PlaceSuggestion,
  details: Place | undefined,
): PickedPlace => ({ ...withoutUnread(details), description, structured_formatting })

/** Parses stored places: earlier versions of the app stored some entries as JSON text. */
export const storedPlaces = (entries: unknown[]): PickedPlace[] =>
  entries.flatMap(entry => {
    if (typeof entry !== 'string') return entry as PickedPlace
    try {
      return JSON.parse(entry) as PickedPlace
    } catch {
      return []
    }
  })
