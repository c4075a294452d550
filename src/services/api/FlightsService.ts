import { type AirportOption, readAirport } from '@/services/records/flights'
import { listOf } from '@/services/records/reader'
import { RecentList } from '@/services/storage/RecentList'

import { RestApiUtils } from './RestApiUtils'

/** Default and recent airports. */
export class FlightsService {
  static readonly apiName = 'WenlowFlightsAPI'
  static readonly recentSearchedLocationsKey = 'RECENT_FLIGHT_SEARCHED_LOCATIONS'
  static readonly recentSearchedLocationsCount = 10

  private static readonly locations = new RecentList<AirportOption>(
    FlightsService.recentSearchedLocationsKey,
    FlightsService.recentSearchedLocationsCount,
    ({ id }) => id,
  )

  static getDefaultAirports() {
    return RestApiUtils.getJson({
      apiName: FlightsService.apiName,
      path: '/airport/default',
      read: listOf(readAirport),
    })
  }

  static getRecentSearchedLocations = () => FlightsService.locations.read()
  static saveRecentSearchedLocations = (airport: AirportOption) => FlightsService.locations.save(airport)
  static clearRecentSearchedLocations = () => FlightsService.locations.clear().catch(console.warn)
}
