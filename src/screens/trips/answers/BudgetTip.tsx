import dollarCircle from '@assets/marks/dollar-circle.png'
import { colorPalette } from '@/ui/theme'

import { NoteBox } from './NoteBox'

export const BudgetTip = () => (
  <NoteBox color={colorPalette.cyan[300]} picture={dollarCircle}>
    You can adjust your budget settings in search filters anytime.
  </NoteBox>
)
