import { useState } from 'react'

import type { PickedPlace } from '@/services/records/places'
import { EditFrame } from '@/ui/forms/EditFrame'

import { TripPlaceField } from '../answers/TripPlaceField'
import { useTripEdit } from './useTripEdit'

export const EditTripLocation = () => {
  const { trip, isRunning, saveTrip } = useTripEdit()
  const [place, setPlace] = useState<PickedPlace | null>(trip.location ?? null)
  const address = place?.formatted_address

  return (
    <EditFrame
      canSave={Boolean(address) && address !== trip.location?.formatted_address}
      isRunning={isRunning}
      onSave={() => void saveTrip({ location: place })}
      question="Where are you going?"
      title="Where are you going"
    >
      <TripPlaceField address={address} onPick={setPlace} place={place} />
    </EditFrame>
  )
}
