import { useEffect } from 'react'

import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { resetExistingTrips, setExistingTrips } from '@/services/store/tripsSlice'

/**
 * The trips that are ticked on a save screen: at first those that hold the offer. The trip that the search was made for
 * stays ticked.
 */
export const useTripSelection = (linkedTripIds: string[], exploredTripId: string | undefined) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const selection = useAppSelector(({ trips }) => trips.existingTripsDraft)

  // The next offer starts anew, however this screen was left.
  useEffect(() => {
    dispatch(resetExistingTrips())
    return () => void dispatch(resetExistingTrips())
  }, [dispatch])

  const linked = linkedTripIds.join()
  useEffect(() => {
    const { existingTripsDraft } = store.getState().trips
    // What somebody has ticked or unticked by now stays as it is.
    const untouched = linked.split(',').filter(id => id && !(id in existingTripsDraft))
    untouched.forEach(id => dispatch(setExistingTrips(id)))
  }, [dispatch, linked, store])

  const isExploredMissing = exploredTripId !== undefined && !selection[exploredTripId]
  useEffect(() => {
    if (isExploredMissing) dispatch(setExistingTrips(exploredTripId))
  }, [dispatch, exploredTripId, isExploredMissing])

  return { selection, toggle: (tripId: string) => dispatch(setExistingTrips(tripId)) }
}
