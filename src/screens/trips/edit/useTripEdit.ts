import { goBack } from '@/platform/navigation'
import {
  useUpdateTripSettingMutation,
  useUpdateTripsMutation,
  useUpdateTripTravellerMutation,
} from '@/services/api/tripsApi'
import type { TripSetting, TripTravellerUpdate, TripUpdateRequest } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'
import { inTurn, showNotSaved } from '@/services/utils/failure'
import { useAction } from '@/ui/forms/useAction'

import { type OwnTraveller, travellerAnswer } from './travellerAnswer'

type Changes = Omit<TripUpdateRequest, 'id' | 'setting'>

/** Saves one change of the open trip and goes back; a change that couldn't be saved stays on the screen. */
export const useTripEdit = (onSaved: () => void = goBack) => {
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)
  const [updateTrips] = useUpdateTripsMutation()
  const [updateTripSetting] = useUpdateTripSettingMutation()
  const [updateTripTraveller] = useUpdateTripTravellerMutation()
  const { run, isRunning } = useAction()
  const id = trip.id ?? ''

  const save = (send: () => Promise<unknown>) => run(send, { onDone: onSaved, onFailure: showNotSaved })

  return {
    trip,
    isRunning,
    /** Takes a function, because some changes still have to be got ready: those of one trip in turn, too. */
    saveTrip: (changes: () => Changes | Promise<Changes>) =>
      save(() => inTurn(`getting ${id} ready`, async () => updateTrips({ id, ...(await changes()) }).unwrap())),
    saveSetting: (dto: Partial<TripSetting>) => save(() => updateTripSetting({ id, dto }).unwrap()),
    saveTraveller: (traveler: OwnTraveller, changes: TripTravellerUpdate) =>
      save(() => updateTripTraveller({ tripId: id, body: travellerAnswer(traveler, changes) }).unwrap()),
  }
}
