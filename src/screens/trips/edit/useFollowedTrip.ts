import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

import { useRefresh } from '@/platform/useRefresh'
import { useGetTripsQuery } from '@/services/api/tripsApi'
import { useAppDispatch } from '@/services/store/hooks'
import { setSelectedTrip } from '@/services/store/tripsSlice'

import { useOptimisticTrip } from './useOptimisticTrip'

/** The open trip. While its screen is in view it follows the trip list, so that everybody sees the same. */
export const useFollowedTrip = () => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const trip = useOptimisticTrip()
  const trips = useGetTripsQuery()
  const listed = trips.data?.find(({ id }) => id === trip.id)
  useRefresh(trips.refetch)

  // Not by the selected trip: what is being changed right now is ahead of the list. Coming back takes away a circle that
  // was chosen and never invited.
  useEffect(() => {
    if (isFocused && listed) dispatch(setSelectedTrip(listed))
  }, [dispatch, isFocused, listed])

  return trip
}
