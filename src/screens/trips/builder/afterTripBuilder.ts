import { openScreen } from '@/platform/navigation'
import type { RootState } from '@/services/store/store'

type CreatedTrip = { id: string; coverImage: string }

/** With a trip, the tab opens its dashboard. */
export const openTripsTab = (trip?: CreatedTrip) =>
  openScreen('TabNavigator', {
    screen: 'Trips',
    params: trip && { selectedTripId: trip.id, imgURl: trip.coverImage },
  })

/** Returns to the offer or circle that the trip was started from, else to the trips tab. */
export const openTripOrigin = (state: RootState['trips'], trip?: CreatedTrip) => {
  const { sourceScreen, sourceEntityId: entityId, sourceSearchRequest: searchRequest } = state
  if (sourceScreen === 'AddToTripList') {
    openScreen('ExploreStack', { screen: sourceScreen, params: { entityId, searchRequest } })
  } else if (sourceScreen === 'AddToTripPlan') {
    const { sourceEntityType: entityType, sourceDescription: description } = state
    openScreen('ExploreStack', { screen: sourceScreen, params: { entityId, searchRequest, entityType, description } })
  } else if (state.isFromCircleDetails) {
    // A new value reloads the circle's trips.
    const refreshTrigger = trip && Date.now()
    const params = { circleId: state.circleId, selectedTab: 'Trips', refreshTrigger } as const
    openScreen('CirclesStack', { screen: 'CircleDetails', params })
  } else {
    if (trip) console.log('Navigating to Trips screen with params:', trip)
    openTripsTab(trip)
  }
}
