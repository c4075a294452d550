import type { Ref } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet'
import { SCREEN_HEIGHT } from '@/ui/theme'

type Props = { ref: Ref<SheetRef>; value: string | undefined; onChoose: (gender: string) => void }

const options = ['Male', 'Female'].map(gender => ({ id: gender, name: gender }))
const height = SCREEN_HEIGHT * (SCREEN_HEIGHT > 800 ? 0.35 : 0.43)

export const GenderSheet = ({ ref, value, onChoose }: Props) => (
  <ChoiceSheet
    closeLeft
    onSelect={onChoose}
    options={options}
    ref={ref}
    selected={value}
    snapPoints={[height]}
    title="Gender"
  />
)
