import { pushScreen } from '@/platform/navigation'

/** Starts a trip that belongs to the circle; leaving it leads back to the circle's page. */
export const openTripBuilder = (circleId: string) =>
  pushScreen('TripsStack', { screen: 'TravelersSize', params: { onlyCreateScreen: true, circleId } })
