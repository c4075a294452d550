import { fetchCache } from '@/platform/fetchCache'
import { settings } from '@/platform/settings'
import { withTimeout } from '@/platform/withTimeout'
import { type Place, type PlaceSuggestion, readPlace, readSuggestion } from '@/services/records/places'
import { reader, required } from '@/services/records/reader'

type Reply = {
  status: string
  error_message?: string
  predictions?: PlaceSuggestion[]
  results?: PlaceSuggestion[]
  result?: Place
}

const readReply = reader<Reply>({
  status: required,
  'predictions?': [readSuggestion],
  'results?': [readSuggestion],
  'result?': readPlace,
})

const request = async (path: string, fields: Record<string, string>): Promise<Reply> => {
  const key = settings.placesKey
  const parameters = new URLSearchParams({ ...fields, language: 'en', ...(key && { key }) })
  const call = new AbortController()
  const options = { cache: fetchCache, signal: call.signal }
  const response = await withTimeout({
    response: fetch(`${settings.services.places}/${path}/json?${parameters.toString()}`, options),
    cancel: () => call.abort(),
  })
  if (!response.ok) throw new Error(`The place service responded with ${response.status}.`)
  const reply = readReply(await response.json())
  // The service reports errors, such as an invalid key, with HTTP status 200.
  if (!reply || !['OK', 'ZERO_RESULTS', 'NOT_FOUND'].includes(reply.status))
    throw new Error(`The place service responded with ${reply?.status}.`)
  return reply
}

export const PlaceService = {
  search: async (text: string) => (await request('autocomplete', { input: text })).predictions,

  nearby: async ({ latitude, longitude }: { latitude: number; longitude: number }) => {
    const location = `${latitude},${longitude}`
    return (await request('nearbysearch', { location, rankby: 'prominence', radius: '20000' })).results
  },

  /** Undefined for an unknown id. */
  details: async (placeId: string) => (await request('details', { place_id: placeId })).result,
}
