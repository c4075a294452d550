import { withAnswers, withChanges } from '@/services/api/tripChanges'
import type { SelectedTrip, TripTraveller } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'

/** The selected trip with its pending changes applied. */
export const useOptimisticTrip = (): SelectedTrip => {
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)
  const sent = useAppSelector(({ trips }) => trips.sentChanges)
  return Object.values(sent).reduce(
    (known, change) => ('trip' in change && change.trip.id === trip.id ? withChanges(known, change.trip) : known),
    trip,
  )
}

/** Travellers with their pending changes applied. */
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
