import { useNews } from '@/platform/useNews'
import { useQuietNews } from '@/platform/useQuietNews'
import { useGetTripsByCircleIdQuery } from '@/services/api/tripsApi'
import { useRefetchInView } from '@/services/api/useRefetchInView'

/** A circle's trips, as its members leave them. */
export const useCircleTrips = (circleId: string) => {
  const trips = useGetTripsByCircleIdQuery(circleId)
  useRefetchInView(trips)
  useNews(() => void trips.refetch())
  useQuietNews(() => void trips.refetch())
  return trips
}
