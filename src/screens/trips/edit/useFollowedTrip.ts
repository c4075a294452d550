import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

import { useRefresh } from '@/platform/useRefresh'
import { useGetTripsQuery } from '@/services/api/tripsApi'
import { useAppDispatch } from '@/services/store/hooks'
import { setSelectedTrip } from '@/services/store/tripsSlice'
import { useOptimisticTrip } from '@/services/store/useOptimisticTrip'

/** The selected trip, kept in sync with the trip list while the screen is focused. */
export const useFollowedTrip = () => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const trip = useOptimisticTrip()
  const trips = useGetTripsQuery()
  const listed = trips.data?.find(({ id }) => id === trip.id)
  useRefresh(trips.refetch)

  // Depends on the list only, since the selected trip may have pending changes. On focus this also drops a circle that
  // was chosen but never invited.
  useEffect(() => {
    if (isFocused && listed) dispatch(setSelectedTrip(listed))
  }, [dispatch, isFocused, listed])

  return trip
}
