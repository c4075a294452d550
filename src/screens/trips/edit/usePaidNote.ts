import { useGetTripsSummaryQuery } from '@/services/api/tripsApi'

/** What is said of a trip's paid bookings before anybody loses the trip; nothing if it is known to have none. */
export const usePaidNote = (tripId: string | undefined) => {
  const { currentData } = useGetTripsSummaryQuery(tripId ?? '', { skip: !tripId })
  return currentData?.tripPurchases === 0
    ? ''
    : 'Paid bookings for this Trip stay valid, and whoever paid can still open them.'
}
