import { withAnswers, withChanges } from '@/services/api/tripChanges'
import type { SelectedTrip, TripTraveller } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'

/**
 * The open trip with the changes that are still being saved: whoever opens a form again on a slow line goes on from
 * there.
 */
export const useOptimisticTrip = (): SelectedTrip => {
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)
  const sent = useAppSelector(({ trips }) => trips.sentChanges)
  return Object.values(sent).reduce(
    (known, change) => ('trip' in change && change.trip.id === trip.id ? withChanges(known, change.trip) : known),
    trip,
  )
}

/** The same for the travellers and their answers. */
export const useTravellersAsSent = (travellers: TripTraveller[] | undefined) => {
  const sent = useAppSelector(({ trips }) => trips.sentChanges)
  return Object.values(sent).reduce(
    (known, change) =>
      'answers' in change
        ? known?.map(traveller => withAnswers(traveller, change.answers.body, change.answers.userId))
        : known,
    travellers,
  )
}
