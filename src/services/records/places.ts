import { reader, required, text } from './reader'

export interface AddressComponent {
  long_name: string
  short_name: string
  types: string[]
}

interface Point {
  lat: number
  lng: number
}

export interface Place {
  place_id?: string
  name?: string
  formatted_address?: string
  vicinity?: string
  geometry?: { location: Point; viewport?: { northeast: Point; southwest: Point } }
  address_components?: AddressComponent[]
  /** "lodging" for a hotel, "locality" for a city, "airport" … */
  types?: string[]
}

/** A search suggestion. Nearby places have `name` and `vicinity` instead of the texts. */
export interface PlaceSuggestion {
  place_id: string
  description?: string
  structured_formatting?: { main_text: string; secondary_text?: string }
  name?: string
  vicinity?: string
}

/** A chosen place: its details with the texts of the suggestion. */
export type PickedPlace = Place & Pick<PlaceSuggestion, 'description' | 'structured_formatting'>

/** Purpose of a picked place; each has its own list of recent places. */
export const PlaceType = { STAYS: 'STAYS', ACTIVITIES: 'ACTIVITIES', TRIPS: 'TRIPS' } as const

export type PlaceType = (typeof PlaceType)[keyof typeof PlaceType]

/** A city of the hotel service's search. */
export interface CityOption {
  cityId: number
  text: string
  /** With its region and country: "Springfield, Missouri, United States". */
  text2: string
  /** A short code: "PAR". */
  value: string
  category: string
}

export interface ThemePopularDestination {
  CityId: number
  CityName: string
  /** The city first, then its region and country: "Miami, Florida, United States". */
  Destination: string
}

/** A recommended city of a trip theme. */
export interface ThemeDestination {
  /** One of these three ids is present. */
  DestinationId?: number
  Id?: number
  id?: number
  CityName: string
  /** The city first, then its region and country. */
  Destination: string
  Place: Place
}

export const readPlace = reader<Place>({
  'name?': text,
  'formatted_address?': text,
  'vicinity?': text,
  'geometry?': { location: { lat: required, lng: required } },
  'address_components?': [{ long_name: text, short_name: text, types: [required] }],
  'types?': [required],
})

export const readCity = reader<CityOption>({ cityId: required, text: text, text2: text })

export const readThemeDestination = reader<ThemeDestination>({
  CityName: text,
  Destination: required,
  Place: readPlace,
})

export const readPopularDestination = reader<ThemePopularDestination>({
  CityId: required,
  CityName: text,
  Destination: text,
})
