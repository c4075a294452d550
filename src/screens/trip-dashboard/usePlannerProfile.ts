import { ProfileService } from '@/services/api/ProfileService'
import type { SelectedTrip, TripPlannerProfile, TripTraveller } from '@/services/records/trips'

import { useFetchOnFocus } from './useFetchOnFocus'

/** From the trip, else the public profile, else the list of travellers. */
export const usePlannerProfile = (
  { planner }: SelectedTrip,
  travelers: TripTraveller[] = [],
): TripPlannerProfile | undefined => {
  const plannerId = planner?.plannerId
  const asked = useFetchOnFocus(planner?.profileInfo ? undefined : plannerId, id => ProfileService.getPublicProfile(id))
  if (planner?.profileInfo) return planner.profileInfo
  if (asked) {
    return { profileName: asked.firstName, profileLastName: asked.lastName, profilePhoto: asked.avatarUrl ?? '' }
  }
  const own = plannerId ? travelers.find(({ profile }) => profile.userId === plannerId)?.profile : undefined
  return own && { profileName: own.name, profileLastName: own.lastName, profilePhoto: own.picture }
}
