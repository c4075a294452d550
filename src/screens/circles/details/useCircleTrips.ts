import { usePolling } from '@/platform/usePolling'
import { useRefreshSignal } from '@/platform/useRefreshSignal'
import { useGetTripsByCircleIdQuery } from '@/services/api/tripsApi'
import { useRefetchInView } from '@/services/api/useRefetchInView'

/** A circle's trips, as its members leave them. */
export const useCircleTrips = (circleId: string) => {
  const trips = useGetTripsByCircleIdQuery(circleId)
  useRefetchInView(trips)
  useRefreshSignal(() => void trips.refetch())
  usePolling(() => void trips.refetch())
  return trips
}
