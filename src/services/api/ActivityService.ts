import type { ActivityDestination } from '@/services/records/activities'
import { RecentList } from '@/services/storage/RecentList'

/** Recent activity destinations of this device. */
export class ActivityService {
  static readonly recentSearchedLocationsKey = 'RECENT_ACTIVITY_SEARCHED_LOCATIONS'
  static readonly recentSearchedLocationsCount = 10

  private static readonly locations = new RecentList<ActivityDestination>(
    ActivityService.recentSearchedLocationsKey,
    ActivityService.recentSearchedLocationsCount,
    ({ DestinationId }) => DestinationId,
  )

  static getRecentSearchedLocations = () => ActivityService.locations.read()
  static saveRecentSearchedLocations = (destination: ActivityDestination) => ActivityService.locations.save(destination)
  static clearRecentSearchedLocations = () => ActivityService.locations.clear().catch(console.warn)
}
