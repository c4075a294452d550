import { useState } from 'react'

import { TripNameField, tripNameError } from '../answers/TripNameField'
import { EditFrame } from './EditFrame'
import { useTripEdit } from './useTripEdit'

export const EditTripName = () => {
  const { trip, isSaving, saveTrip } = useTripEdit()
  const [name, setName] = useState(trip.name ?? '')
  const [errorText, setErrorText] = useState('')

  const type = (text: string) => {
    setName(text)
    setErrorText('')
  }

  const save = () => {
    const error = tripNameError(name)
    setErrorText(error)
    if (!error) void saveTrip({ name })
  }

  return (
    <EditFrame canSave={!errorText} isSaving={isSaving} onSave={save} title="Trip Name">
      <TripNameField errorText={errorText} name={name} placeholder="ex. Las Vegas Trip 2027" setName={type} />
    </EditFrame>
  )
}
