import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'

import { type CityHotelsReply, ExploreService } from '@/services/api/ExploreService'
import type {
  HotelDetailsRequest,
  HotelMapResult,
  HotelResult,
  HotelSearchFilter,
  HotelSearchRequest,
  HotelSearchResult,
  MapHotelsRequest,
} from '@/services/records/hotels'
import type { CityOption } from '@/services/records/places'
import { keepUnchanged } from '@/services/utils/keepUnchanged'

import { type ExploreAction, exploreReducer, initialExploreState } from './exploreReducer'

const MOST_HOTELS_ON_MAP = 50

const flags = {
  isLoading: 'TOGGLE_LOADING_STATUS',
  isHotelLoading: 'TOGGLE_HOTEL_LOADING_STATUS',
  isLoadingCities: 'TOGGLE_LOADING_CITIES_STATUS',
} as const

type Flag = keyof typeof flags

/** Kinds of load in which a newer one makes an older one's outcome worthless. */
type Topic = 'search' | 'map' | 'cities' | `details ${string}` | `packages ${string}`

const inDollars = { Currency: 'USD', CountryCode: 'US' } as const

const hotelId = ({ ID }: HotelResult) => ID

/** Holds the stays search of the person who is signed in, and loads what belongs to it. */
export const createExploreStore = () => {
  let state = initialExploreState
  const listeners = new Set<() => void>()
  const running: Record<Flag, number> = { isLoading: 0, isHotelLoading: 0, isLoadingCities: 0 }
  let latest: Partial<Record<Topic, symbol>> = {}

  const dispatch = (action: ExploreAction) => {
    const next = exploreReducer(state, action)
    if (next === state) return
    state = next
    for (const listener of listeners) listener()
  }

  // Loads overlap, so a flag follows the number of those that run.
  const settleFlags = () => {
    for (const flag of Object.keys(flags) as Flag[]) {
      if (state[flag] !== running[flag] > 0) dispatch({ type: flags[flag] })
    }
  }

  /** Runs a load. `take` hears the reply, and `fail` of a failure, unless a newer load of the topic has begun. */
  const load = async <Reply>(
    flag: Flag,
    topic: Topic,
    request: () => Promise<Reply>,
    take: (reply: Reply) => void,
    fail?: () => void,
  ) => {
    const mark = Symbol(topic)
    latest[topic] = mark
    running[flag] += 1
    settleFlags()
    try {
      const reply = await request()
      if (latest[topic] === mark) take(reply)
      return reply
    } catch (error) {
      if (latest[topic] === mark) fail?.()
      throw error
    } finally {
      running[flag] -= 1
      settleFlags()
    }
  }

  const takeHotels = (request: HotelSearchRequest, reply: CityHotelsReply, records: number) => {
    const { RequestType, page = 0, filter } = request
    const Hotels = keepUnchanged(state.hotelsResult.Hotels, reply.Hotels ?? [], hotelId)
    if (RequestType === 'PAGE') return dispatch({ type: 'GET_MORE_CITY_HOTELS_SUCCESS', payload: { Hotels, page } })
    if (RequestType === 'SORT') return dispatch({ type: 'GET_CITY_HOTELS_SUCCESS', payload: { Hotels } })
    if (RequestType === 'FILTER') {
      dispatch({ type: 'GET_CITY_HOTELS_SUCCESS', payload: { Hotels, records } })
      return dispatch({ type: 'SET_SELECTED_HOTEL_FILTERS', payload: filter })
    }
    const { searchSessionId = '', Filters, recordsPerPage } = reply
    dispatch({ type: 'GET_CITY_HOTELS_SUCCESS', payload: { Hotels, records, searchSessionId, Filters, recordsPerPage } })
  }

  const searchHotels = async (
    request: HotelSearchRequest,
    send: () => Promise<CityHotelsReply>,
    recordsOf: (reply: CityHotelsReply) => number | undefined,
  ) => {
    const isNewSearch = !request.RequestType
    const reply = await load(
      'isLoading',
      'search',
      send,
      found => takeHotels(request, found, recordsOf(found) ?? 0),
      // A page, sort or filter that fails leaves the list that is there.
      () => isNewSearch && dispatch({ type: 'CLEAR_HOTELS_RESULT' }),
    )
    return isNewSearch ? (reply.searchSessionId ?? '') : undefined
  }

  const loadMap = async (request: () => Promise<Partial<HotelMapResult> | undefined>) => {
    await load('isLoading', 'map', request, reply => {
      const Hotels = keepUnchanged(state.hotelsOnMap, (reply?.Hotels ?? []).slice(0, MOST_HOTELS_ON_MAP), hotelId)
      dispatch({ type: 'GET_HOTELS_ON_MAP', payload: { ...reply, Hotels } })
    })
  }

  const operations = {
    getCities: (text: string): Promise<CityOption[]> =>
      load(
        'isLoadingCities',
        'cities',
        () => ExploreService.getCities(text),
        cities => dispatch({ type: 'GET_CITIES_SUCCESS', payload: cities }),
      ),

    /** Gives the id of the session when the request begins a new search. */
    getCityHotels: (request: HotelSearchRequest, searchSessionId = '') => {
      const { RequestType, Destination, ...rest } = request
      const body = { ...rest, ...inDollars, cityId: Destination?.cityId }
      return searchHotels(
        request,
        () => ExploreService.getCityHotels(body, searchSessionId),
        ({ filteredRecords, records }) => filteredRecords ?? (RequestType === 'FILTER' ? 0 : records),
      )
    },

    /** Gives the id of the session when the request begins a new search. */
    getCityHotelsV2: (request: HotelSearchRequest, searchSessionId = '') => {
      const { RequestType: _, ...body } = request
      return searchHotels(
        request,
        () => ExploreService.getCityHotelsV2(body, searchSessionId),
        ({ records }) => records,
      )
    },

    getHotelsMap: (searchSessionId: string, body: HotelSearchRequest) =>
      loadMap(() => ExploreService.postHotelMap(searchSessionId, body)),

    getHotelsMapV2: (searchSessionId: string, request: HotelSearchRequest) => {
      const { RequestType: _, page: __, ...body } = request
      return loadMap(() => ExploreService.postHotelMapV2(searchSessionId, body))
    },

    getHotelsOnMapChange: (searchSessionId: string, body: MapHotelsRequest) =>
      loadMap(() => ExploreService.postHotelsOnMap(searchSessionId, body)),

    getHotelDetails: async (id: string | number, request?: HotelSearchRequest, fallback?: HotelSearchRequest) => {
      const { CheckInDate, CheckOutDate, Rooms, Destination, cityId } = request ?? fallback ?? {}
      const body = { CheckInDate, CheckOutDate, Rooms, cityId: Destination?.cityId ?? cityId, ...inDollars }
      await loadDetails(id, () => ExploreService.getHotelDetails({ hotelId: Number(id), ...body }))
    },

    getHotelDetailsV2: async (id: string | number, request?: HotelSearchRequest) => {
      const { CheckInDate, CheckOutDate, Rooms } = request ?? {}
      const body: HotelDetailsRequest = { HotelId: Number(id), CheckInDate, CheckOutDate, Rooms, ...inDollars }
      await loadDetails(id, () => ExploreService.getHotelDetailsV2(body))
    },

    getHotelPackages: async (id: string | number, searchSessionId = '') => {
      await load(
        'isLoading',
        `packages ${id}`,
        () => ExploreService.getHotelPackages(id, searchSessionId),
        reply => {
          const packages = copyWithStructuralSharing(state.hotelsPackages[id], reply)
          dispatch({ type: 'GET_HOTEL_PACKAGES_SUCCESS', payload: { hotelId: id, packages } })
        },
      )
    },

    setSelectedFilters: (filters?: HotelSearchFilter) =>
      dispatch({ type: 'SET_SELECTED_HOTEL_FILTERS', payload: filters }),

    setHotelsResult: (result: Partial<HotelSearchResult>) => dispatch({ type: 'SET_HOTELS_RESULT', payload: result }),
  }

  const loadDetails = (id: string | number, request: () => ReturnType<typeof ExploreService.getHotelDetails>) =>
    load('isHotelLoading', `details ${id}`, request, reply => {
      const details = copyWithStructuralSharing(state.hotelDetails[id], reply)
      dispatch({ type: 'GET_HOTEL_DETAILS', payload: { id, details } })
    })

  return {
    operations,
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    /** Forgets everything, and the outcome of what still loads. */
    clear: () => {
      latest = {}
      state = initialExploreState
      settleFlags()
      for (const listener of listeners) listener()
    },
  }
}
