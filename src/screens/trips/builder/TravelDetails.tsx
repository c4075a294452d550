/*
 * Collects the travel options that a trip needs. The selection lives in local state and is written
 * to the draft by `answer` when the frame's button is pressed.
 */
import { useState } from 'react'

import type { ScreenOf } from '@/platform/screenOf'

import { TravelDetailsOptions } from '../answers/TravelDetailsOptions'
import { TripBuilderFrame } from './TripBuilderFrame'
import { useTripAnswers } from './useTripAnswers'

export const TravelDetails: ScreenOf = () => {
  const { setting, answer } = useTripAnswers()
  // At least one option is required, so the empty fallback list keeps the button disabled.
  const [options, setOptions] = useState(setting.TravelOptions ?? [])

  return (
    <TripBuilderFrame
      isComplete={options.length > 0}
      onNext={() => answer({ TravelOptions: options })}
      question="Which travel options will the group need for this trip?"
    >
      <TravelDetailsOptions selectedOptions={options} setSelectedOptions={setOptions} />
    </TripBuilderFrame>
  )
}
