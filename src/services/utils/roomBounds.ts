import type { LabelValueOption } from './places'

export const MIN_ADULTS_IN_ONE_ROOM = 1
export const MAX_ADULTS_IN_ONE_ROOM = 4
export const MIN_CHILDREN_IN_ONE_ROOM = 0
export const MAX_CHILDREN_IN_ONE_ROOM = 4

type AgeOption = LabelValueOption & { id: number }

export const CHILDREN_AGES: AgeOption[] = Array.from({ length: 18 }, (_, age) => ({
  id: age + 1,
  label: age ? String(age) : 'Under 1',
  value: String(age),
}))

/** Flights count children as infants until their second birthday. */
export const INFANTS_AGE_VALUES = CHILDREN_AGES.slice(0, 2)
