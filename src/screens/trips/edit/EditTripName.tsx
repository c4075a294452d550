import { EditFrame } from '@/ui/forms/EditFrame'

import { TripNameInput } from '../answers/TripNameInput'
import { useTripName } from '../answers/useTripName'
import { useTripEdit } from './useTripEdit'

export const EditTripName = () => {
  const { trip, isRunning, saveTrip } = useTripEdit()
  const { check, ...field } = useTripName(trip.name)

  return (
    <EditFrame
      canSave={!field.error}
      isRunning={isRunning}
      onSave={() => check() && void saveTrip({ name: field.name })}
      title="Trip Name"
    >
      <TripNameInput {...field} placeholder="ex. Las Vegas Trip 2027" />
    </EditFrame>
  )
}
