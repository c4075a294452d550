import dollarCircle from '@assets/marks/dollar-circle.png'

import { BudgetOptions, type BudgetType, BudgetTypeMapping } from '@/services/records/trips'
import { NoteBox } from '@/ui/status/NoteBox'
import { colorPalette } from '@/ui/theme'

import { ChoiceList } from './ChoiceList'

const budgets = Object.values(BudgetOptions).map(label => ({ label, value: BudgetTypeMapping[label] }))

type Props = {
  /** Null means "I don't know yet". */
  selectedOption?: BudgetType | null
  setSelectedOption: (option: BudgetType | null | undefined) => void
}

export const TripBudgetOptions = (props: Props) => (
  <>
    <ChoiceList {...props} options={budgets} />
    <NoteBox color={colorPalette.cyan[300]} picture={dollarCircle}>
      You can adjust your budget settings in search filters anytime.
    </NoteBox>
  </>
)
