import { useState } from 'react'

import { BudgetOptions, BudgetTypeMapping } from '@/services/records/trips'

import { BudgetTip, TripBudgetOptions } from '../answers/TripBudgetOptions'
import { EditFrame } from './EditFrame'
import { useTripEdit } from './useTripEdit'

export const EditTripBudget = () => {
  const { trip, isSaving, saveSetting } = useTripEdit()
  const stored = Object.values(BudgetOptions).find(
    option => BudgetTypeMapping[option] === trip.setting?.BudgetType,
  )
  const [budget, setBudget] = useState(stored)

  return (
    <EditFrame
      canSave={Boolean(budget) && budget !== stored}
      isSaving={isSaving}
      onSave={() => budget && void saveSetting({ BudgetType: BudgetTypeMapping[budget] })}
      question="What is your estimated budget?"
      title="Trip Budget"
    >
      <TripBudgetOptions selectedOption={budget} setSelectedOption={setBudget} />
      <BudgetTip />
    </EditFrame>
  )
}
