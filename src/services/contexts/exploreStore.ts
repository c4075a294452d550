import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'

import { type CityHotelsReply, ExploreService } from '@/services/api/ExploreService'
import type {
  HotelDetail,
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

import { createContextStore } from './createContextStore'
import { type ExploreAction, type ExploreState, exploreReducer, initialExploreState } from './exploreReducer'

const MOST_HOTELS_ON_MAP = 50

const inDollars = { Currency: 'USD', CountryCode: 'US' } as const

const hotelId = ({ ID }: HotelResult) => ID

/** Kinds of load in which a newer one makes an older one's outcome worthless. */
type Topic = 'search' | 'map' | 'cities' | `details ${string}` | `packages ${string}`

type FurtherFlag = 'isHotelLoading' | 'isLoadingCities'

/** Holds the stays search of the person who is signed in, and loads what belongs to it. */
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

  /** Runs a load. Its outcome changes something only while no newer load of the topic has begun. */
  const load = <Reply>(
    topic: Topic,
    request: () => Promise<Reply>,
    take: (reply: Reply) => ExploreAction[],
    options: { flag?: FurtherFlag; onFailure?: (error: unknown) => ExploreAction[]; isFurther?: boolean } = {},
  ): Promise<Reply> => {
    const { flag, onFailure, isFurther } = options
    // A further page says nothing of those before it.
    if (!isFurther) rememberLoad(topic.split(' ')[0]!, () => load(topic, request, take, options))
    return run(async commit => {
      const mark = Symbol(topic)
      latest[topic] = mark
      try {
        const reply = await request()
        if (latest[topic] === mark) commit(...take(reply))
        return reply
      } catch (error) {
        if (latest[topic] === mark && onFailure) commit(...onFailure(error))
        throw error
      }
    }, flag)
  }

  const takeHotels = (request: HotelSearchRequest, reply: CityHotelsReply, records: number): ExploreAction[] => {
    const { RequestType, page = 0, filter } = request
    const Hotels = keepUnchanged(read().hotelsResult.Hotels, reply.Hotels ?? [], hotelId)
    if (RequestType === 'PAGE') return [{ type: 'GET_MORE_CITY_HOTELS_SUCCESS', payload: { Hotels, page } }]
    if (RequestType === 'SORT') return [{ type: 'GET_CITY_HOTELS_SUCCESS', payload: { Hotels } }]
    if (RequestType === 'FILTER') {
      return [
        { type: 'GET_CITY_HOTELS_SUCCESS', payload: { Hotels, records } },
        { type: 'SET_SELECTED_HOTEL_FILTERS', payload: filter },
      ]
    }
    const { searchSessionId = '', Filters, recordsPerPage } = reply
    const payload = { Hotels, records, searchSessionId, Filters, recordsPerPage }
    return [{ type: 'GET_CITY_HOTELS_SUCCESS', payload }, { type: 'SET_SELECTED_HOTEL_FILTERS' }]
  }

  const searchHotels = async (
    request: HotelSearchRequest,
    send: () => Promise<CityHotelsReply>,
    recordsOf: (reply: CityHotelsReply) => number | undefined,
  ) => {
    const isNewSearch = !request.RequestType
    const reply = await load('search', send, found => takeHotels(request, found, recordsOf(found) ?? 0), {
      // A page, sort or filter that fails leaves the list that is there.
      onFailure: () => (isNewSearch ? [{ type: 'CLEAR_HOTELS_RESULT' }] : []),
      isFurther: request.RequestType === 'PAGE',
    })
    return isNewSearch ? (reply.searchSessionId ?? '') : undefined
  }

  let newestMap: () => Promise<Partial<HotelMapResult>>
  const loadMap = async (request: typeof newestMap) => {
    newestMap = request
    // The hotels of an earlier search or filter must not stand in for these, least of all when these fail.
    dispatch({ type: 'CLEAR_MAP' })
    const take = (reply: Partial<HotelMapResult>): ExploreAction[] => {
      const Hotels = reply.Hotels?.slice(0, MOST_HOTELS_ON_MAP)
      return [{ type: 'GET_HOTELS_ON_MAP', payload: { ...reply, Hotels } }]
    }
    await load('map', request, take, { onFailure: error => [{ type: 'CLEAR_MAP', payload: error }] })
  }

  const loadDetails = async (id: string | number, request: () => Promise<HotelDetail>) => {
    const take = (reply: HotelDetail): ExploreAction[] => {
      const details = copyWithStructuralSharing(read().hotelDetails[id], reply)
      return [{ type: 'GET_HOTEL_DETAILS', payload: { id, details } }]
    }
    // Details of an earlier visit stand for other dates: a room chosen by them would be the wrong one.
    const onFailure = (): ExploreAction[] => [{ type: 'FORGET_HOTEL', payload: id }]
    await load(`details ${id}`, request, take, { flag: 'isHotelLoading', onFailure })
  }

  const operations = {
    getCities: (text: string): Promise<CityOption[]> => {
      const take = (cities: CityOption[]): ExploreAction[] => [{ type: 'GET_CITIES_SUCCESS', payload: cities }]
      return load('cities', () => ExploreService.getCities(text), take, { flag: 'isLoadingCities' })
    },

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

    /** The hotels of a search that people have left must not take the place of those they go back to. */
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

    /** After it has failed. */
    loadMapAgain: () => loadMap(newestMap),

    getHotelDetails: (id: string | number, request?: HotelSearchRequest, fallback?: HotelSearchRequest) => {
      const { CheckInDate, CheckOutDate, Rooms, Destination, cityId } = request ?? fallback ?? {}
      const body = { CheckInDate, CheckOutDate, Rooms, cityId: Destination?.cityId ?? cityId, ...inDollars }
      return loadDetails(id, () => ExploreService.getHotelDetails({ hotelId: Number(id), ...body }))
    },

    getHotelDetailsV2: (id: string | number, request?: HotelSearchRequest) => {
      const { CheckInDate, CheckOutDate, Rooms } = request ?? {}
      const body: HotelDetailsRequest = { HotelId: Number(id), CheckInDate, CheckOutDate, Rooms, ...inDollars }
      return loadDetails(id, () => ExploreService.getHotelDetailsV2(body))
    },

    getHotelPackages: async (id: string | number, searchSessionId = '') => {
      const request = () => ExploreService.getHotelPackages(id, searchSessionId)
      await load(`packages ${id}`, request, reply => {
        const packages = copyWithStructuralSharing(read().hotelsPackages[id], reply)
        return [{ type: 'GET_HOTEL_PACKAGES_SUCCESS', payload: { hotelId: id, packages } }]
      })
    },

    setSelectedFilters: (filters?: HotelSearchFilter) =>
      dispatch({ type: 'SET_SELECTED_HOTEL_FILTERS', payload: filters }),

    setHotelsResult: (result: Partial<HotelSearchResult>) => dispatch({ type: 'SET_HOTELS_RESULT', payload: result }),
  }

  return { ...store, operations }
}
