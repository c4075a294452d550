import type { TravelOption } from '@/services/records/trips'
import { EditFrame } from '@/ui/forms/EditFrame'

import { TravelDetailsOptions } from '../answers/TravelDetailsOptions'
import { useIsPlanner } from './useIsPlanner'
import { useOwnAnswers } from './useOwnAnswers'
import { useStoredChoice } from './useStoredChoice'
import { useTripEdit } from './useTripEdit'

const asText = (options: TravelOption[]) => [...options].sort().join()

/** Edits the trip's travel options for the planner, and their own for a traveller. */
export const EditTravelDetails = () => {
  const { trip, isRunning, saveSetting, saveTraveller } = useTripEdit()
  const isPlanner = useIsPlanner()
  const { traveler } = useOwnAnswers()
  const stored = (isPlanner ? trip.setting?.TravelOptions : traveler.TravelOptions) ?? []
  const [options, setOptions] = useStoredChoice(stored)

  return (
    <EditFrame
      canSave={options.length > 0 && asText(options) !== asText(stored)}
      isRunning={isRunning}
      onSave={() =>
        void (isPlanner ? saveSetting({ TravelOptions: options }) : saveTraveller(traveler, { TravelOptions: options }))
      }
      question="Which travel options will the group need for this trip?"
      title="Travel Options"
    >
      <TravelDetailsOptions selectedOptions={options} setSelectedOptions={setOptions} />
    </EditFrame>
  )
}
