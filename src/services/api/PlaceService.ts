import { inTime } from '@/platform/inTime'
import { settings } from '@/platform/settings'
import { type Place, type PlaceSuggestion, readPlace, readSuggestion } from '@/services/records/places'
import { needed, reader } from '@/services/records/reader'

type Reply = {
  status: string
  error_message?: string
  predictions?: PlaceSuggestion[]
  results?: PlaceSuggestion[]
  result?: Place
}

const readReply = reader<Reply>({
  status: needed,
  'predictions?': [readSuggestion],
  'results?': [readSuggestion],
  'result?': readPlace,
})

const ask = async (address: string, question: Record<string, string>, signal?: AbortSignal): Promise<Reply> => {
  const key = settings.placesKey
  const parameters = new URLSearchParams({ ...question, language: 'en', ...(key && { key }) })
  const call = new AbortController()
  signal?.addEventListener('abort', () => call.abort())
  const response = await inTime({
    response: fetch(`${settings.services.places}/${address}/json?${parameters.toString()}`, { signal: call.signal }),
    cancel: () => call.abort(),
  })
  if (!response.ok) throw new Error(`The places service answered ${response.status}.`)
  const reply = readReply(await response.json())
  // The service reports its own failures, a refused key among them, in a reply that went well.
  if (!reply || !['OK', 'ZERO_RESULTS', 'NOT_FOUND'].includes(reply.status))
    throw new Error(`The places service answered ${reply?.status}.`)
  return reply
}

/** Looks places up by text and by position. */
export class PlaceService {
  private static running?: AbortController

  /** Only the newest look-up counts: an older one that still runs is cancelled and gives undefined. */
  private static async latest(
    address: string,
    question: Record<string, string>,
  ): Promise<PlaceSuggestion[] | undefined> {
    PlaceService.running?.abort()
    const search = new AbortController()
    PlaceService.running = search
    try {
      const { predictions, results } = await ask(address, question, search.signal)
      return search.signal.aborted ? undefined : (predictions ?? results ?? [])
    } catch (error) {
      if (search.signal.aborted) return undefined
      throw error
    }
  }

  static search(text: string) {
    return PlaceService.latest('autocomplete', { input: text })
  }

  static nearby({ latitude, longitude }: { latitude: number; longitude: number }) {
    const location = `${latitude},${longitude}`
    return PlaceService.latest('nearbysearch', { location, rankby: 'prominence', radius: '20000' })
  }

  /** Ends the look-up that runs, when its field is cleared or closed. */
  static cancel() {
    PlaceService.running?.abort()
  }

  /** Nothing when the service no longer knows the place. */
  static async details(placeId: string): Promise<Place | undefined> {
    return (await ask('details', { place_id: placeId })).result
  }
}
