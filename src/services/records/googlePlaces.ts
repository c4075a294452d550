import type { Place, PlaceSuggestion } from './places'
import { type Reader, reader, required, text } from './reader'

type Text = { text: string }
type Position = { latitude: number; longitude: number }

/** A place of Google's Places API (New). The app and its services keep the form of the earlier API, `Place`. */
export interface GooglePlace {
  id: string
  displayName?: Text
  formattedAddress?: string
  shortFormattedAddress?: string
  location?: Position
  viewport?: { low: Position; high: Position }
  addressComponents?: { longText: string; shortText: string; types: string[] }[]
  types?: string[]
}

export interface GoogleSuggestion {
  placePrediction: { placeId: string; text?: Text; structuredFormat?: { mainText: Text; secondaryText?: Text } }
}

const position = { latitude: required, longitude: required }

const readGooglePlace = reader<GooglePlace>({
  id: required,
  'displayName?': { text },
  'location?': position,
  'viewport?': { low: position, high: position },
  'addressComponents?': [{ longText: text, shortText: text, types: [required] }],
  'types?': [required],
})

const readGooglePlaces = reader<{ places: GooglePlace[] }>({ places: [readGooglePlace] })

const readGoogleSuggestions = reader<{ suggestions: GoogleSuggestion[] }>({
  suggestions: [
    {
      placePrediction: {
        placeId: required,
        'text?': { text },
        'structuredFormat?': { mainText: { text }, 'secondaryText?': { text } },
      },
    },
  ],
})

const pointOf = ({ latitude, longitude }: Position) => ({ lat: latitude, lng: longitude })

export const readDetails: Reader<Place> = received => {
  const place = readGooglePlace(received)
  if (!place) return undefined
  const { location, viewport } = place
  return {
    place_id: place.id,
    formatted_address: place.formattedAddress,
    vicinity: place.shortFormattedAddress,
    geometry: location && {
      location: pointOf(location),
      viewport: viewport && { northeast: pointOf(viewport.high), southwest: pointOf(viewport.low) },
    },
    address_components: place.addressComponents?.map(({ longText, shortText, types }) => ({
      long_name: longText,
      short_name: shortText,
      types,
    })),
    types: place.types,
  }
}

export const readNearby: Reader<PlaceSuggestion[]> = received =>
  readGooglePlaces(received)?.places.map(({ id, displayName, shortFormattedAddress }) => ({
    place_id: id,
    name: displayName?.text,
    vicinity: shortFormattedAddress,
  }))

export const readSuggestions: Reader<PlaceSuggestion[]> = received =>
  readGoogleSuggestions(received)?.suggestions.map(
    ({ placePrediction: { placeId, text: whole, structuredFormat: texts } }) => ({
      place_id: placeId,
      description: whole?.text,
      structured_formatting: texts && { main_text: texts.mainText.text, secondary_text: texts.secondaryText?.text },
    }),
  )
