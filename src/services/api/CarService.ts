import type { CarLocationOption } from '@/services/records/cars'
import { RecentList } from '@/services/storage/RecentList'

/** Recent pick-up places of this device. */
export class CarService {
  static readonly recentSearchedLocationsKey = 'RECENT_CARS_SEARCHED_LOCATIONS'
  static readonly recentSearchedLocationsCount = 10

  private static readonly locations = new RecentList<CarLocationOption>(
    CarService.recentSearchedLocationsKey,
    CarService.recentSearchedLocationsCount,
    ({ Value }) => Value,
  )

  static getRecentSearchedLocations = () => CarService.locations.read()
  static saveRecentSearchedLocations = (place: CarLocationOption) => CarService.locations.save(place)
  static clearRecentSearchedLocations = () => CarService.locations.clear().catch(console.warn)
}
