import { useState } from 'react'

import { BudgetOptions, BudgetTypeMapping } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'

import { BudgetTip, TripBudgetOptions } from '../answers/TripBudgetOptions'
import { TripBuilderFrame } from './TripBuilderFrame'
import { useCreateTrip } from './useCreateTrip'

export const TripBudget = () => {
  const { createTrip, isCreating } = useCreateTrip()
  const stored = useAppSelector(({ trips }) => trips.editTrip.setting.BudgetType)
  const [budget, setBudget] = useState(() =>
    Object.values(BudgetOptions).find(option => stored && BudgetTypeMapping[option] === stored),
  )

  return (
    <TripBuilderFrame
      buttonText="Create Trip"
      cancelTo="origin"
      isBusy={isCreating}
      isComplete={Boolean(budget)}
      onNext={() => budget && void createTrip(budget)}
      progress={100}
      question="What is your estimated budget?"
    >
      <TripBudgetOptions selectedOption={budget} setSelectedOption={setBudget} />
      <BudgetTip />
    </TripBuilderFrame>
  )
}
