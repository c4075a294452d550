import { openScreen } from '@/platform/navigation'

/** Opens a trip's dashboard, above the list of trips. */
export const openTrip = (selectedTripId = '') =>
  openScreen('TabNavigator', { screen: 'Trips', params: { selectedTripId } })
