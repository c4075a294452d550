import { useRefresh } from '@/platform/useRefresh'
import { useGetTripsByCircleIdQuery } from '@/services/api/tripsApi'

/** `refreshTrigger` requests the trips again with each new value. */
export const useCircleTrips = (circleId: string, refreshTrigger?: number) => {
  const trips = useGetTripsByCircleIdQuery(circleId)
  useRefresh(trips.refetch, refreshTrigger)
  return trips
}
