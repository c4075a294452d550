import { useEffect } from 'react'

import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { resetExistingTrips, setExistingTrips } from '@/services/store/tripsSlice'

/** The trips selected on a save screen, initially those that have the offer. The explored trip stays selected. */
export const useTripSelection = (linkedTripIds: string[], exploredTripId: string | undefined) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const selection = useAppSelector(({ trips }) => trips.existingTripsDraft)

  // Any way of leaving the screen clears the selection.
  useEffect(() => {
    dispatch(resetExistingTrips())
    return () => void dispatch(resetExistingTrips())
  }, [dispatch])

  const linked = linkedTripIds.join()
  const isExploredMissing = exploredTripId !== undefined && !selection[exploredTripId]
  useEffect(() => {
    // `setExistingTrips` toggles, so the current state decides.
    const ticks = () => store.getState().trips.existingTripsDraft
    // The user's own changes are kept.
    for (const id of linked.split(',')) if (id && !(id in ticks())) dispatch(setExistingTrips(id))
    if (exploredTripId && !ticks()[exploredTripId]) dispatch(setExistingTrips(exploredTripId))
  }, [dispatch, exploredTripId, isExploredMissing, linked, store])

  return { selection, toggle: (tripId: string) => dispatch(setExistingTrips(tripId)) }
}
