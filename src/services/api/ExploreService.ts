import {
  type HotelDetail,
  type HotelDetailsRequest,
  type HotelResult,
  type HotelSearchRequest,
  type HotelSearchResult,
  type MapHotelsRequest,
  readAreaHotels,
  readHotelDetail,
  readHotelMap,
  readHotelSearch,
  readRoomOffer,
} from '@/services/records/hotels'
import { type CityOption, type PickedPlace, type PlaceType, readCity } from '@/services/records/places'
import { listOf, type Reader } from '@/services/records/reader'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { RecentList } from '@/services/storage/RecentList'
import { isNotFound } from '@/services/utils/failure'

import { RestApiUtils } from './RestApiUtils'
import { path } from './serviceBaseQuery'

/** A page of results. Version 1 counts the matches separately. */
export type CityHotelsReply = Partial<HotelSearchResult> & { filteredRecords?: number }

/** `error` tells a failed request from an area without hotels. */
type AreaHotels = { Hotels: HotelResult[]; error?: unknown }

/** The service responds 404 for a place without hotels. */
const orNoHotels =
  <Empty>(empty: Empty) =>
  (error: unknown): Empty => {
    if (isNotFound(error)) return empty
    throw error
  }

/** Some suppliers send the position as text. */
const readDetail = (detail: HotelDetail): HotelDetail => ({
  ...detail,
  Lat: Number(detail.Lat),
  Lng: Number(detail.Lng),
})

/** An empty id is sent too: only requests outside a search lack the header. */
const inSession = (searchSessionId: string | undefined) => ({ headers: { 'search-session-id': searchSessionId } })

/** Hotel service, and recent searches of this device for stays, activities and trips. */
export class ExploreService {
  static readonly apiName = 'WenlowHotelAPI'

  static readonly recentSearchedLocationsKey = 'RECENT_SEARCHED_LOCATIONS'
  static readonly recentTripsLocationsKey = 'RECENT_TRIPS_LOCATIONS'
  static readonly recentSearchedHetelRequestKey = 'RECENT_SEARCHED_HOTEL_REQUEST'
  static readonly recentSearchedLocationsCount = 10
  static readonly RecentPlacesCount = 5
  static readonly RECENT_PLACES_KEY_BY_TYPE: Record<PlaceType, string> = {
    STAYS: 'RECENT_STAYS_PLACES_KEY',
    ACTIVITIES: 'RECENT_ACTIVITIES_PLACES_KEY',
    TRIPS: ExploreService.recentTripsLocationsKey,
  }

  private static get<Reply>(address: string, read: Reader<Reply> | undefined, data?: object, searchSessionId?: string) {
    const options = inSession(searchSessionId)
    return RestApiUtils.getJson({ apiName: ExploreService.apiName, path: address, data, options, read })
  }

  private static post<Reply>(address: string, read: Reader<Reply>, data: object, searchSessionId?: string) {
    const options = inSession(searchSessionId)
    const { apiName } = ExploreService
    return RestApiUtils.postJson({ apiName, path: address, data, options, read })
  }

  static getDefaultCities() {
    return ExploreService.get('/v1/default-city', listOf(readCity))
  }

  static getCities(text: string) {
    return ExploreService.get('/v1/city', listOf(readCity), { searchCity: text })
  }

  static getCityHotels(body: HotelSearchRequest, searchSessionId = ''): Promise<CityHotelsReply> {
    return ExploreService.post<CityHotelsReply>('/v1/city/hotels', readHotelSearch, body, searchSessionId).catch(
      orNoHotels({}),
    )
  }

  static getCityHotelsV2(body: HotelSearchRequest, searchSessionId = ''): Promise<CityHotelsReply> {
    return ExploreService.post<CityHotelsReply>('/v2/city/hotels', readHotelSearch, body, searchSessionId).catch(
      orNoHotels({ Hotels: [] }),
    )
  }

  static postHotelMap(searchSessionId: string, body: HotelSearchRequest) {
    return ExploreService.post('/v1/city/hotelmap', readHotelMap, body, searchSessionId).catch(orNoHotels({}))
  }

  static postHotelMapV2(searchSessionId: string, body: HotelSearchRequest) {
    return ExploreService.post('/v2/city/hotelmap', readHotelMap, body, searchSessionId).catch(orNoHotels({}))
  }

  private static async postArea(address: string, searchSessionId: string, body: MapHotelsRequest): Promise<AreaHotels> {
    try {
      const reply = await ExploreService.post(address, readAreaHotels, body, searchSessionId)
      // The key's case differs between versions of the service.
      return { Hotels: reply.hotels ?? reply.Hotels ?? [] }
    } catch (error) {
      console.warn(`Error getting the hotels of an area: ${String(error)}`)
      return { Hotels: [], error }
    }
  }

  static postHotelsOnMap(searchSessionId: string, body: MapHotelsRequest) {
    return ExploreService.postArea('/v1/map/hotels', searchSessionId, body)
  }

  /** Never rejects: `error` holds the reason of a failure. */
  static postHotelsOnMapV2(searchSessionId: string, body: MapHotelsRequest) {
    return ExploreService.postArea('/v2/map/hotels', searchSessionId, body)
  }

  static async getHotelDetails(request: HotelSearchRequest) {
    return readDetail(await ExploreService.post('/v2/hotels', readHotelDetail, request))
  }

  static async getHotelDetailsV2(request: HotelDetailsRequest) {
    return readDetail(await ExploreService.post('/v2/city/hotel-details', readHotelDetail, request))
  }

  static getHotelPackages(hotelId: string | number, searchSessionId: string) {
    return ExploreService.get(path`/v2/hotels/${hotelId}/packages`, listOf(readRoomOffer), undefined, searchSessionId)
  }

  static getHotelPackagePaymentPreference(hotelId: string | number, packageId: string, searchSessionId: string) {
    return ExploreService.get<unknown>(
      path`/v2/hotels/${hotelId}/packages/${packageId}/payment-preference`,
      undefined,
      undefined,
      searchSessionId,
    )
  }

  private static readonly locations = new RecentList<CityOption>(
    ExploreService.recentSearchedLocationsKey,
    ExploreService.recentSearchedLocationsCount,
    ({ cityId }) => cityId,
  )

  private static readonly tripsLocations = new RecentList<PickedPlace>(
    ExploreService.recentTripsLocationsKey,
    ExploreService.recentSearchedLocationsCount,
    ({ place_id }) => place_id,
  )

  private static places(type: PlaceType | undefined) {
    const key = type && ExploreService.RECENT_PLACES_KEY_BY_TYPE[type]
    if (!key) return undefined
    return new RecentList<PickedPlace>(key, ExploreService.RecentPlacesCount, ({ place_id }) => place_id)
  }

  static getRecentSearchedLocations = () => ExploreService.locations.read()
  static saveRecentSearchedLocations = (city: CityOption) => ExploreService.locations.save(city)
  static clearRecentSearchedLocations = () => ExploreService.locations.clear().catch(console.warn)

  static getRecentTripsLocations = () => ExploreService.tripsLocations.read()
  static saveRecentTripsLocations = (place: PickedPlace) => ExploreService.tripsLocations.save(place)
  static clearRecentTripsLocations = () => ExploreService.tripsLocations.clear().catch(console.warn)

  static async getRecentPlaces(type: PlaceType | undefined) {
    return (await ExploreService.places(type)?.read()) ?? []
  }

  static async saveRecentPlaces(place: PickedPlace, type: PlaceType | undefined) {
    return (await ExploreService.places(type)?.save(place)) ?? []
  }

  /** Storage errors pass to the caller, which then keeps the displayed list. */
  static async clearRecentPlaces(type: PlaceType | undefined) {
    await ExploreService.places(type)?.clear()
  }

  static async saveRecentSearchedHotelRequest(request: HotelSearchRequest) {
    try {
      await AsyncStorageUtils.setObjectValue(ExploreService.recentSearchedHetelRequestKey, request)
      return request
    } catch (error) {
      console.warn('Error saving the last stays search:', error)
      return undefined
    }
  }

  static async getRecentSearchedHotelRequest() {
    try {
      const key = ExploreService.recentSearchedHetelRequestKey
      return (await AsyncStorageUtils.getObjectValue<HotelSearchRequest>(key)) ?? undefined
    } catch (error) {
      console.warn('Error getting the last stays search:', error)
      return undefined
    }
  }
}
