import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'

import { type CityHotelsReply, ExploreService } from '@/services/api/ExploreService'
import type {
  HotelDetail,
  HotelDetailsRequest,
  HotelMapResult,
  HotelResult,
  HotelRoomOffer,
  HotelSearchFilter,
  HotelSearchRequest,
  HotelSearchResult,
  MapHotelsRequest,
} from '@/services/records/hotels'
import type { CityOption } from '@/services/records/places'
import { watchSavedAgain } from '@/services/store/localMarks'
import { keepUnchanged } from '@/services/utils/keepUnchanged'

import { createContextStore } from './createContextStore'
import { type ExploreAction, type ExploreState, exploreReducer, initialExploreState } from './exploreReducer'

const MOST_HOTELS_ON_MAP = 50

const inDollars = { Currency: 'USD', CountryCode: 'US' } as const

const hotelId = ({ ID }: HotelResult) => ID

/** Requests of one topic replace each other: the latest wins. */
type Topic = 'search' | 'map' | 'cities' | `details ${string}` | `packages ${string}`

type FurtherFlag = 'isHotelLoading' | 'isLoadingCities'

/** Holds the user's stays search and loads its data. */
export const createExploreStore = () => {
  const store = createContextStore<ExploreState, ExploreAction, FurtherFlag>({
    reducer: exploreReducer,
    initial: initialExploreState,
    flags: {
      isLoading: () => ({ type: 'TOGGLE_LOADING_STATUS' }),
      isHotelLoading: () => ({ type: 'TOGGLE_HOTEL_LOADING_STATUS' }),
      isLoadingCities: () => ({ type: 'TOGGLE_LOADING_CITIES_STATUS' }),
    },
    clearing: { type: 'CLEAR_EXPLORE' },
  })
  const { run, read, dispatch, rememberLoad } = store
  const latest: Partial<Record<Topic, symbol>> = {}
  /** Parameters of the latest response of a topic. */
  const loadedWith: Partial<Record<Topic, string>> = {}

  /** Runs a request and applies its result if it is still the latest of its topic. */
  const load = <Reply>(
    topic: Topic,
    request: () => Promise<Reply>,
    take: (reply: Reply) => ExploreAction[],
    options: {
      flag?: FurtherFlag
      onFailure?: (error: unknown) => ExploreAction[]
      isFurther?: boolean
      parameters?: string
    } = {},
  ): Promise<Reply> => {
    const { flag, onFailure, isFurther, parameters } = options
    // A further page can't replace the pages before it.
    if (!isFurther) rememberLoad(topic.split(' ')[0]!, () => load(topic, request, take, options))
    return run(async commit => {
      const mark = Symbol(topic)
      latest[topic] = mark
      try {
        const reply = await request()
        if (latest[topic] === mark) {
          loadedWith[topic] = parameters
          commit(...take(reply))
        }
        return reply
      } catch (error) {
        if (latest[topic] === mark && onFailure) commit(...onFailure(error))
        throw error
      }
    }, flag)
  }

  const takeHotels = (request: HotelSearchRequest, reply: CityHotelsReply, records: number): ExploreAction[] => {
    const { RequestType, page = 0, filter, sortBy, sortOrder } = request
    const order = { sortBy, sortOrder }
    const Hotels = keepUnchanged(read().hotelsResult.Hotels, reply.Hotels ?? [], hotelId)
    if (RequestType === 'PAGE') return [{ type: 'GET_MORE_CITY_HOTELS_SUCCESS', payload: { Hotels, page } }]
    if (RequestType === 'SORT') return [{ type: 'GET_CITY_HOTELS_SUCCESS', payload: { Hotels }, order }]
    if (RequestType === 'FILTER') {
      return [
        { type: 'GET_CITY_HOTELS_SUCCESS', payload: { Hotels, records }, order },
        { type: 'SET_SELECTED_HOTEL_FILTERS', payload: filter },
      ]
    }
    const { searchSessionId = '', Filters, recordsPerPage } = reply
    const payload = { Hotels, records, searchSessionId, Filters, recordsPerPage }
    return [{ type: 'GET_CITY_HOTELS_SUCCESS', payload, order }, { type: 'SET_SELECTED_HOTEL_FILTERS' }]
  }

  const searchHotels = async (
    request: HotelSearchRequest,
    send: () => Promise<CityHotelsReply>,
    recordsOf: (reply: CityHotelsReply) => number | undefined,
  ) => {
    const isNewSearch = !request.RequestType
    const showSavedAgain = watchSavedAgain()
    const reply = await load('search', send, found => takeHotels(request, found, recordsOf(found) ?? 0), {
      // A failed page, sort or filter keeps the current list.
      onFailure: () => (isNewSearch ? [{ type: 'CLEAR_HOTELS_RESULT' }] : []),
      isFurther: request.RequestType === 'PAGE',
    })
    showSavedAgain(reply.Hotels)
    return isNewSearch ? (reply.searchSessionId ?? '') : undefined
  }

  let newestMap: () => Promise<Partial<HotelMapResult>>
  const loadMap = async (request: typeof newestMap) => {
    newestMap = request
    // Hotels of the earlier search must not remain if this one fails.
    dispatch({ type: 'CLEAR_MAP' })
    const take = (reply: Partial<HotelMapResult>): ExploreAction[] => {
      const Hotels = reply.Hotels?.slice(0, MOST_HOTELS_ON_MAP)
      return [{ type: 'GET_HOTELS_ON_MAP', payload: { ...reply, Hotels } }]
    }
    const showSavedAgain = watchSavedAgain()
    const reply = await load('map', request, take, { onFailure: error => [{ type: 'CLEAR_MAP', payload: error }] })
    showSavedAgain(reply.Hotels)
  }

  const loadDetails = (id: string | number, body: object, request: () => Promise<HotelDetail>) => {
    const take = (reply: HotelDetail): ExploreAction[] => {
      const details = copyWithStructuralSharing(read().hotelDetails[id], reply)
      return [{ type: 'GET_HOTEL_DETAILS', payload: { id, details } }]
    }
    return load(`details ${id}`, request, take, { flag: 'isHotelLoading', parameters: JSON.stringify(body) })
  }

  const detailsBody = (id: string | number, request?: HotelSearchRequest): HotelDetailsRequest => {
    const { CheckInDate, CheckOutDate, Rooms } = request ?? {}
    return { HotelId: Number(id), CheckInDate, CheckOutDate, Rooms, ...inDollars }
  }

  const operations = {
    getCities: (text: string): Promise<CityOption[]> => {
      const take = (cities: CityOption[]): ExploreAction[] => [{ type: 'GET_CITIES_SUCCESS', payload: cities }]
      return load('cities', () => ExploreService.getCities(text), take, { flag: 'isLoadingCities' })
    },

    /** Resolves with the session id if the request starts a new search. */
    getCityHotels: (request: HotelSearchRequest, searchSessionId = '') => {
      const { RequestType, Destination, ...rest } = request
      const body = { ...rest, ...inDollars, cityId: Destination?.cityId }
      return searchHotels(
        request,
        () => ExploreService.getCityHotels(body, searchSessionId),
        ({ filteredRecords, records }) => filteredRecords ?? (RequestType === 'FILTER' ? 0 : records),
      )
    },

    /** Resolves with the session id if the request starts a new search. */
    getCityHotelsV2: (request: HotelSearchRequest, searchSessionId = '') => {
      const { RequestType: _, ...body } = request
      return searchHotels(
        request,
        () => ExploreService.getCityHotelsV2(body, searchSessionId),
        ({ records }) => records,
      )
    },

    /** Ignores the response of a search that the user has left. */
    dropSearch: () => {
      latest.search = undefined
    },

    getHotelsMap: (searchSessionId: string, body: HotelSearchRequest) =>
      loadMap(() => ExploreService.postHotelMap(searchSessionId, body)),

    getHotelsMapV2: (searchSessionId: string, request: HotelSearchRequest) => {
      const { RequestType: _, page: __, ...body } = request
      return loadMap(() => ExploreService.postHotelMapV2(searchSessionId, body))
    },

    getHotelsOnMapChange: (searchSessionId: string, body: MapHotelsRequest) =>
      loadMap(() => ExploreService.postHotelsOnMap(searchSessionId, body)),

    /** Repeats a failed map request. */
    loadMapAgain: () => loadMap(newestMap),

    getHotelDetails: (id: string | number, request?: HotelSearchRequest, fallback?: HotelSearchRequest) => {
      const { CheckInDate, CheckOutDate, Rooms, Destination, cityId } = request ?? fallback ?? {}
      const stay = { CheckInDate, CheckOutDate, Rooms, cityId: Destination?.cityId ?? cityId, ...inDollars }
      const body = { hotelId: Number(id), ...stay }
      return loadDetails(id, body, () => ExploreService.getHotelDetails(body))
    },

    getHotelDetailsV2: (id: string | number, request?: HotelSearchRequest) => {
      const body = detailsBody(id, request)
      return loadDetails(id, body, () => ExploreService.getHotelDetailsV2(body))
    },

    getHotelPackages: (id: string | number, searchSessionId = '') => {
      const request = () => ExploreService.getHotelPackages(id, searchSessionId)
      const take = (reply: HotelRoomOffer[]): ExploreAction[] => {
        const packages = copyWithStructuralSharing(read().hotelsPackages[id], reply)
        return [{ type: 'GET_HOTEL_PACKAGES_SUCCESS', payload: { hotelId: id, packages } }]
      }
      return load(`packages ${id}`, request, take, { parameters: searchSessionId })
    },

    /** Returns cached details and rooms if they were loaded for the same dates and guests. */
    knownHotel: (id: string | number, request?: HotelSearchRequest) => {
      const { hotelDetails, hotelsPackages } = read()
      const detail = hotelDetails[id]
      if (!detail || loadedWith[`details ${id}`] !== JSON.stringify(detailsBody(id, request))) return undefined
      return { detail, offers: loadedWith[`packages ${id}`] === detail.TrSessionId ? hotelsPackages[id] : undefined }
    },

    setSelectedFilters: (filters?: HotelSearchFilter) =>
      dispatch({ type: 'SET_SELECTED_HOTEL_FILTERS', payload: filters }),

    setHotelsResult: (result: Partial<HotelSearchResult>) => dispatch({ type: 'SET_HOTELS_RESULT', payload: result }),
  }

  return { ...store, operations }
}
