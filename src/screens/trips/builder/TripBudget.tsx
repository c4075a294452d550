/*
 * Asks for the budget and, as the last page, creates the trip with it. The choice has three
 * states: undefined for no answer yet, null for an unknown budget, or a budget type.
 */
import { useState } from 'react'

import type { BudgetType } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'

import { TripBudgetOptions } from '../answers/TripBudgetOptions'
import { TripBuilderFrame } from './TripBuilderFrame'
import { useCreateTripFromDraft } from './useCreateTripFromDraft'

export const TripBudget = () => {
  // The button doesn't wait for the creation. Its handler returns undefined, so the frame looks
  // for a next page, but none follows this one and nothing opens.
  const createTripFromDraft = useCreateTripFromDraft()
  const stored = useAppSelector(({ trips }) => trips.editTrip.setting.BudgetType)
  // "I don't know yet" (null) isn't restored.
  const [budget, setBudget] = useState<BudgetType | null | undefined>(stored ?? undefined)

  return (
    <TripBuilderFrame
      buttonText="Create Trip"
      isComplete={budget !== undefined}
      onNext={() => budget !== undefined && void createTripFromDraft(budget)}
      question="What is your estimated budget?"
    >
      <TripBudgetOptions selectedOption={budget} setSelectedOption={setBudget} />
    </TripBuilderFrame>
  )
}
