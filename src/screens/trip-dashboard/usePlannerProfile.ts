import { ProfileService } from '@/services/api/ProfileService'
import type { SelectedTrip, TripPlannerProfile, TripTraveller } from '@/services/records/trips'

import { useFetchOnFocus } from './useFetchOnFocus'

/** From the trip, else the public profile, else the list of travellers. */
export const usePlannerProfile = (
  { planner }: SelectedTrip,
  travelers: TripTraveller[] = [],
): TripPlannerProfile | undefined => {
  const plannerId = planner?.plannerId
  const { value: fetched } = useFetchOnFocus(planner?.profileInfo ? undefined : plannerId, id =>
    ProfileService.getPublicProfile(id),
  )
  if (planner?.profileInfo) return planner.profileInfo
  if (fetched) {
    return { profileName: fetched.firstName, profileLastName: fetched.lastName, profilePhoto: fetched.avatarUrl ?? '' }
  }
  const listed = plannerId ? travelers.find(({ profile }) => profile.userId === plannerId)?.profile : undefined
  return listed && { profileName: listed.name, profileLastName: listed.lastName, profilePhoto: listed.picture }
}
