import { goBack } from '@/platform/navigation'
import {
  useUpdateTripSettingMutation,
  useUpdateTripsMutation,
  useUpdateTripTravellerMutation,
} from '@/services/api/tripsApi'
import type { TripSetting, TripTravellerUpdate, TripUpdateRequest } from '@/services/records/trips'
import { useOptimisticTrip } from '@/services/store/useOptimisticTrip'
import { runQueued } from '@/services/utils/changes'
import { showNotSaved } from '@/services/utils/failure'
import { uploadImage } from '@/services/utils/uploadImage'
import { useSave } from '@/ui/forms/useAction'

import { type OwnTraveller, travellerAnswer } from './travellerAnswer'

type Changes = Omit<TripUpdateRequest, 'id' | 'setting' | 'coverImage'>

/** Saves changes of the selected trip and goes back; after a failure the screen stays. */
export const useTripEdit = (onSaved: () => void = goBack) => {
  const trip = useOptimisticTrip()
  const [updateTrips] = useUpdateTripsMutation()
  const [updateTripSetting] = useUpdateTripSettingMutation()
  const [updateTripTraveller] = useUpdateTripTravellerMutation()
  const { save: send, isSaving } = useSave()
  const id = trip.id ?? ''

  const save = (change: () => Promise<unknown>) => send(change, { onDone: onSaved, onFailure: showNotSaved })
  const update = (changes: Omit<TripUpdateRequest, 'id'>) => updateTrips({ id, ...changes }).unwrap()

  return {
    trip,
    isRunning: isSaving,
    /** `photo` is the file of a new cover, uploaded first. Uploads of one trip are queued. */
    saveTrip: (changes: Changes, photo?: string) =>
      save(() =>
        photo
          ? runQueued(`cover of ${id}`, async () =>
              update({ ...changes, coverImage: await uploadImage(photo, 'trips') }),
            )
          : update(changes),
      ),
    saveSetting: (dto: Partial<TripSetting>) => save(() => updateTripSetting({ id, dto }).unwrap()),
    saveTraveller: (traveler: OwnTraveller, changes: TripTravellerUpdate) =>
      save(() => updateTripTraveller({ tripId: id, body: travellerAnswer(traveler, changes) }).unwrap()),
  }
}
