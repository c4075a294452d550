import { openScreen } from '@/platform/navigation'
import type { RootState } from '@/services/store/store'

type CreatedTrip = { id: string; coverImage: string }

/** With a trip, the tab goes on to the trip's dashboard. */
export const openTripsTab = (trip?: CreatedTrip) =>
  openScreen('TabNavigator', {
    screen: 'Trips',
    params: trip && { selectedTripId: trip.id, imgURl: trip.coverImage },
  })

/** Returns to what the trip was planned for: an offer to save, a circle, or nothing but the trip itself. */
export const openTripOrigin = (run: RootState['trips'], trip?: CreatedTrip) => {
  const { sourceScreen, sourceEntityId: entityId, sourceSearchRequest: searchRequest } = run
  if (sourceScreen === 'AddToTripList') {
    openScreen('ExploreStack', { screen: sourceScreen, params: { entityId, searchRequest } })
  } else if (sourceScreen === 'AddToTripPlan') {
    const { sourceEntityType: entityType, sourceDescription: description } = run
    openScreen('ExploreStack', { screen: sourceScreen, params: { entityId, searchRequest, entityType, description } })
  } else if (run.isFromCircleDetails) {
    // The circle's page loads its trips again when it gets a new time.
    const refreshTrigger = trip && Date.now()
    const params = { circleId: run.circleId, selectedTab: 'Trips', refreshTrigger } as const
    openScreen('CirclesStack', { screen: 'CircleDetails', params })
  } else {
    if (trip) console.log('Navigating to Trips screen with params:', trip)
    openTripsTab(trip)
  }
}
