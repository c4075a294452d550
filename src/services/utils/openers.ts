import { openScreen, pushScreen } from '@/platform/navigation'

/** The Trips tab opens the trip's dashboard if the user is on the trip. */
export const openTrip = (selectedTripId = '') =>
  openScreen('TabNavigator', { screen: 'Trips', params: { selectedTripId } })

export const openTripBuilder = (circleId: string) =>
  pushScreen('TripsStack', { screen: 'TravelersSize', params: { onlyCreateScreen: true, circleId } })

export const openCircle = (circleId: string) =>
  openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId } })

/** Invites to the context's current circle. */
export const openCircleInvites = () => openScreen('CirclesStack', { screen: 'CreateCircleAddFromContactsScreen' })

/** Opens the user's own profile or another one; invited contacts without an account have none. */
export const openProfile = (userId: string | undefined, ownId: string | undefined) => {
  if (!userId) return
  if (userId === ownId) openScreen('MenuStack', { screen: 'ProfileScreen' })
  else openScreen('MenuStack', { screen: 'ProfileOverviewScreen', params: { profileId: userId } })
}
