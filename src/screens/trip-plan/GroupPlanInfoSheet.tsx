import type { Ref } from 'react'

import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

import { InfoSheet } from './InfoSheet'

const lines = [
  'You can save any Stays to a Plan using the + icon, for your Circle to vote on.',
  'You can see all items saved to your Plan when you view the details of that trip.',
  'You can invite your Circle to vote on and share their reactions to the Stays to help make your final selection(s).',
  'Once selected, save the winning item to the Plan, so your Circle will know these are exactly the right items to book!',
]

export const GroupPlanInfoSheet = ({ ref }: { ref?: Ref<SheetRef> }) => (
  <InfoSheet lines={lines} ref={ref} title="How Plans Work" />
)
