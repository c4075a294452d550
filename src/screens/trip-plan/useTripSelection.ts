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
  const isExploredMissing = exploredTripId !== undefined && !selection[exploredTripId]
  useEffect(() => {
    // The store's action flips a tick, so it is asked what stands there at this very moment.
    const ticks = () => store.getState().trips.existingTripsDraft
    // What somebody has ticked or unticked by now stays as it is.
    for (const id of linked.split(',')) if (id && !(id in ticks())) dispatch(setExistingTrips(id))
    if (exploredTripId && !ticks()[exploredTripId]) dispatch(setExistingTrips(exploredTripId))
  }, [dispatch, exploredTripId, isExploredMissing, linked, store])

  return { selection, toggle: (tripId: string) => dispatch(setExistingTrips(tripId)) }
}
