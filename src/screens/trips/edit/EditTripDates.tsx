import { useState } from 'react'

import { EditFrame } from '@/ui/forms/EditFrame'

import { type TripDates, TripDatesField } from '../answers/TripDatesField'
import { useTripEdit } from './useTripEdit'

export const EditTripDates = () => {
  const { trip, isRunning, saveTrip } = useTripEdit()
  const [dates, setDates] = useState<TripDates>({ startDate: trip.startDate ?? null, endDate: trip.endDate ?? null })
  const { startDate, endDate } = dates
  const isChanged = startDate !== trip.startDate || endDate !== trip.endDate

  return (
    <EditFrame
      canSave={Boolean(startDate && endDate) && isChanged}
      isRunning={isRunning}
      onSave={() => void saveTrip(dates)}
      question="When are you going?"
      title="When are you going"
    >
      <TripDatesField dates={dates} onPick={setDates} />
    </EditFrame>
  )
}
