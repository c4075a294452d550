/*
 * Pushes the TravelersSize screen with the circle that the new trip is for.
 */
import { pushScreen } from '@/platform/navigation'

export const openTripBuilder = (circleId: string) =>
  pushScreen('TripsStack', { screen: 'TravelersSize', params: { onlyCreateScreen: true, circleId } })
