import { useState } from 'react'

import { EditFrame } from '@/ui/forms/EditFrame'

import { TripBudgetOptions } from '../answers/TripBudgetOptions'
import { useTripEdit } from './useTripEdit'

export const EditTripBudget = () => {
  const { trip, isRunning, saveSetting } = useTripEdit()
  const stored = trip.setting?.BudgetType
  const [budget, setBudget] = useState(stored)

  return (
    <EditFrame
      canSave={budget !== undefined && budget !== stored}
      isRunning={isRunning}
      onSave={() => void saveSetting({ BudgetType: budget })}
      question="What is your estimated budget?"
      title="Trip Budget"
    >
      <TripBudgetOptions selectedOption={budget} setSelectedOption={setBudget} />
    </EditFrame>
  )
}
