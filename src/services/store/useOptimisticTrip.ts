import { withAnswers, withChanges } from '@/services/api/tripChanges'
import type { SelectedTrip, TripTraveller } from '@/services/records/trips'

import { useAppSelector } from './hooks'
import type { RootState } from './store'

/** The selected trip with its pending changes applied. */
export const optimisticTrip = ({
  selectedTrip,
  sentChanges,
}: Pick<RootState['trips'], 'selectedTrip' | 'sentChanges'>): SelectedTrip =>
  Object.values(sentChanges).reduce(
    (known, change) => ('trip' in change && change.trip.id === known.id ? withChanges(known, change.trip) : known),
    selectedTrip,
  )

export const useOptimisticTrip = () => {
  const selectedTrip = useAppSelector(({ trips }) => trips.selectedTrip)
  const sentChanges = useAppSelector(({ trips }) => trips.sentChanges)
  return optimisticTrip({ selectedTrip, sentChanges })
}

/** A trip's travellers with their pending changes applied. */
export const useOptimisticTravellers = (tripId: string | undefined, travellers: TripTraveller[] | undefined) => {
  const sent = useAppSelector(({ trips }) => trips.sentChanges)
  return Object.values(sent).reduce(
    (known, change) =>
      'answers' in change && change.answers.tripId === tripId
        ? known?.map(traveller => withAnswers(traveller, change.answers.body, change.answers.userId))
        : known,
    travellers,
  )
}
