import type { Ref } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet'

type Props = {
  ref: Ref<SheetRef>
  options: { id: string; name: string }[]
  selectedItem?: string
  onChange: (id: string) => void
}

export const StartTimeSheet = ({ selectedItem, onChange, ...sheet }: Props) => (
  <ChoiceSheet {...sheet} onSelect={onChange} selected={selectedItem} snapPoints={['50%']} title="Select Start Time" />
)
