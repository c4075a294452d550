import type {
  BoundingPolygon,
  GeoLocationInfo,
  HotelDetail,
  HotelMapResult,
  HotelResult,
  HotelRoomOffer,
  HotelSearchFilter,
  HotelSearchRequest,
  HotelSearchResult,
} from '@/services/records/hotels'
import type { CityOption } from '@/services/records/places'
import { uniqueBy } from '@/services/utils/uniqueBy'

export type HotelOrder = Pick<HotelSearchRequest, 'sortBy' | 'sortOrder'>

export interface ExploreState {
  /** Loading a search, its map or rooms. */
  isLoading: boolean
  isHotelLoading: boolean
  isLoadingCities: boolean
  cities: CityOption[]
  /** Empty before the first search and after one that failed. */
  hotelsResult: Partial<HotelSearchResult>
  /** Sort order of the results. */
  order: HotelOrder
  hotelsOnMap: HotelResult[]
  /** `hotelsOnMap` has been loaded. */
  isMapKnown: boolean
  /** Error of the map's request. */
  mapFailure?: unknown
  hotelDetails: Partial<Record<string, HotelDetail>>
  hotelsPackages: Partial<Record<string, HotelRoomOffer[]>>
  selectedFilters: HotelSearchFilter
  boundingPolygon: BoundingPolygon | Record<string, never>
  radiusInMeters: number
  geoLocationInfo?: GeoLocationInfo
}

export const initialExploreState: ExploreState = {
  isLoading: false,
  isHotelLoading: false,
  isLoadingCities: false,
  cities: [],
  hotelsResult: {},
  order: {},
  hotelsOnMap: [],
  isMapKnown: false,
  hotelDetails: {},
  hotelsPackages: {},
  selectedFilters: {},
  boundingPolygon: {},
  radiusInMeters: 0,
}

export type ExploreAction =
  | { type: 'TOGGLE_LOADING_STATUS' | 'TOGGLE_HOTEL_LOADING_STATUS' | 'TOGGLE_LOADING_CITIES_STATUS' }
  | { type: 'CLEAR_HOTELS_RESULT' | 'CLEAR_EXPLORE' }
  | { type: 'GET_CITIES_SUCCESS'; payload: CityOption[] }
  | { type: 'GET_CITY_HOTELS_SUCCESS'; payload: Partial<HotelSearchResult>; order: HotelOrder }
  | { type: 'GET_MORE_CITY_HOTELS_SUCCESS'; payload: { Hotels?: HotelResult[]; page: number } }
  | { type: 'GET_HOTELS_ON_MAP'; payload: Partial<HotelMapResult> }
  | { type: 'CLEAR_MAP'; payload?: unknown }
  | { type: 'GET_HOTEL_DETAILS'; payload: { id: string | number; details: HotelDetail } }
  | { type: 'GET_HOTEL_PACKAGES_SUCCESS'; payload: { hotelId: string | number; packages: HotelRoomOffer[] } }
  | { type: 'SET_SELECTED_HOTEL_FILTERS'; payload?: HotelSearchFilter }
  | { type: 'SET_HOTELS_RESULT'; payload: Partial<HotelSearchResult> }

export const exploreReducer = (state: ExploreState, action: ExploreAction): ExploreState => {
  switch (action.type) {
    case 'TOGGLE_LOADING_STATUS':
      return { ...state, isLoading: !state.isLoading }
    case 'TOGGLE_HOTEL_LOADING_STATUS':
      return { ...state, isHotelLoading: !state.isHotelLoading }
    case 'TOGGLE_LOADING_CITIES_STATUS':
      return { ...state, isLoadingCities: !state.isLoadingCities }
    case 'GET_CITIES_SUCCESS':
      return { ...state, cities: action.payload }
    case 'GET_CITY_HOTELS_SUCCESS': {
      const { payload, order } = action
      return { ...state, hotelsResult: { ...state.hotelsResult, ...payload, page: 0 }, order }
    }
    case 'GET_MORE_CITY_HOTELS_SUCCESS': {
      const { Hotels: more = [], page } = action.payload
      const Hotels = page === 0 ? more : uniqueBy([...(state.hotelsResult.Hotels ?? []), ...more], ({ ID }) => ID)
      // The total can be too high, so an empty page ends the list.
      const records = more.length ? state.hotelsResult.records : Hotels.length
      return { ...state, hotelsResult: { ...state.hotelsResult, Hotels, records, page } }
    }
    case 'GET_HOTELS_ON_MAP': {
      const { Hotels = [], boundingPolygon = {}, radiusInMeters = 0, geoLocationInfo } = action.payload
      const area = { boundingPolygon, radiusInMeters, geoLocationInfo }
      return { ...state, ...area, hotelsOnMap: Hotels, isMapKnown: true }
    }
    case 'CLEAR_MAP': {
      const { hotelsOnMap, isMapKnown, boundingPolygon, radiusInMeters, geoLocationInfo } = initialExploreState
      const area = { boundingPolygon, radiusInMeters, geoLocationInfo }
      return { ...state, ...area, hotelsOnMap, isMapKnown, mapFailure: action.payload }
    }
    case 'GET_HOTEL_DETAILS': {
      const { id, details } = action.payload
      const hotelDetails = { ...state.hotelDetails, [id]: details }
      return { ...state, hotelDetails }
    }
    case 'GET_HOTEL_PACKAGES_SUCCESS': {
      const { hotelId, packages } = action.payload
      return { ...state, hotelsPackages: { ...state.hotelsPackages, [hotelId]: packages } }
    }
    case 'SET_SELECTED_HOTEL_FILTERS':
      return { ...state, selectedFilters: action.payload ?? {} }
    case 'CLEAR_HOTELS_RESULT':
      return { ...state, hotelsResult: {} }
    case 'SET_HOTELS_RESULT':
      return { ...state, hotelsResult: action.payload }
    case 'CLEAR_EXPLORE':
      return initialExploreState
    default:
      return state
  }
}
