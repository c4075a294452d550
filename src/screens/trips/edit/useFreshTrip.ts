import { useEffect } from 'react'

import { useGetTripsQuery } from '@/services/api/tripsApi'
import { useRefetchInView } from '@/services/api/useRefetchInView'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setSelectedTrip } from '@/services/store/tripsSlice'

/** The open trip. It follows the trip list, so that what somebody else has changed shows here too. */
export const useFreshTrip = () => {
  const dispatch = useAppDispatch()
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)
  const { data: trips, refetch } = useGetTripsQuery()
  const listed = trips?.find(({ id }) => id === trip.id)
  useRefetchInView(refetch)

  // Only when the list has brought something new: a change that was just saved is ahead of it.
  useEffect(() => {
    if (listed) dispatch(setSelectedTrip(listed))
  }, [dispatch, listed])

  return trip
}
