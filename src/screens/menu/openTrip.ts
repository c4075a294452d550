import { openScreen } from '@/platform/navigation'

export const openTrip = (selectedTripId = '') =>
  openScreen('TabNavigator', { screen: 'Trips', params: { selectedTripId } })
