import type { Ref } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { activitySortByList } from '@/services/utils/options'
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet'
import { normalize } from '@/ui/theme'

type Props = {
  ref: Ref<SheetRef>
  /** 0 before the first choice. */
  sortId: number
  onSortChange: (id: number) => void
  onChange: (index: number) => void
}

const rows = activitySortByList.map(({ id, name }) => ({ id: String(id), name }))

export const ActivitySortSheet = ({ sortId, onSortChange, ...sheet }: Props) => (
  <ChoiceSheet
    {...sheet}
    onSelect={id => onSortChange(Number(id))}
    options={rows}
    selected={String(sortId || 1)}
    snapPoints={[normalize(270)]}
    title="Sort By"
  />
)
