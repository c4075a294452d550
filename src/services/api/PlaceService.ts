import { fetchCache } from '@/platform/fetchCache'
import { settings } from '@/platform/settings'
import { withTimeout } from '@/platform/withTimeout'
import { readDetails, readNearby, readSuggestions } from '@/services/records/googlePlaces'
import type { Reader } from '@/services/records/reader'

const NEARBY_METRES = 20_000
const NEARBY_FIELDS = 'places.id,places.displayName,places.shortFormattedAddress'
/** Without the name, which would triple the price: the suggestion has it. */
const DETAILS_FIELDS = 'id,formattedAddress,shortFormattedAddress,location,viewport,addressComponents,types'

type Options = { fields?: string; body?: object }

const request = async <Reply>(path: string, read: Reader<Reply>, { fields, body }: Options) => {
  const key = settings.placesKey
  const call = new AbortController()
  const options = {
    method: body ? 'POST' : 'GET',
    headers: {
      'Content-Type': 'application/json',
      ...(key && { 'X-Goog-Api-Key': key }),
      ...(fields && { 'X-Goog-FieldMask': fields }),
    },
    body: JSON.stringify(body),
    cache: fetchCache,
    signal: call.signal,
  }
  const response = await withTimeout({
    response: fetch(`${settings.services.places}/${path}`, options),
    cancel: () => call.abort(),
  })
  // A search without results isn't an error: there, 404 means a wrong address.
  if (response.status === 404 && !body) return undefined
  if (!response.ok) throw new Error(`The place service responded with ${response.status}.`)
  return read(JSON.parse((await response.text()) || '{}'))
}

/** Session tokens would save nothing: the first 12 searches of a session are charged anyway. */
export const PlaceService = {
  search: (text: string) =>
    request('places:autocomplete', readSuggestions, { body: { input: text, languageCode: 'en' } }),

  nearby: ({ latitude, longitude }: { latitude: number; longitude: number }) => {
    const circle = { center: { latitude, longitude }, radius: NEARBY_METRES }
    const body = { locationRestriction: { circle }, languageCode: 'en' }
    return request('places:searchNearby', readNearby, { fields: NEARBY_FIELDS, body })
  },

  /** Undefined for an unknown id. */
  details: (placeId: string) =>
    request(`places/${encodeURIComponent(placeId)}?languageCode=en`, readDetails, { fields: DETAILS_FIELDS }),
}
