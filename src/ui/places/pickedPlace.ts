import type { PickedPlace, Place, PlaceSuggestion } from '@/services/records/places'

/** Long unused fields of the service's record, which would be stored with every trip. */
const UNREAD = ['adr_address', 'current_opening_hours', 'opening_hours', 'photos', 'reviews']

export const withoutUnread = (details: Place | undefined): Place =>
  Object.fromEntries(Object.entries(details ?? {}).filter(([field]) => !UNREAD.includes(field)))

/** Details of a suggested place with its name, or only its name and address if the service doesn't know any. */
export const detailsOf = (
  { description, structured_formatting, name, vicinity }: PlaceSuggestion,
  details: Place | undefined,
): Place => ({
  name: structured_formatting?.main_text ?? name,
  formatted_address: description ?? vicinity ?? name,
  ...details,
})

/** Combines a place's details with the texts of its suggestion. */
export const pickedPlace = (row: PlaceSuggestion, details: Place | undefined): PickedPlace => ({
  ...detailsOf(row, details),
  description: row.description,
  structured_formatting: row.structured_formatting,
})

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
