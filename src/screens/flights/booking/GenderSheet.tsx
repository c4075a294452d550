import type { Ref } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { hasLargeHeight, hasNotch, screenHeight } from '@/services/utils/device'
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet'

type Props = { ref: Ref<SheetRef>; value: string | undefined; onChoose: (gender: string) => void }

const options = ['Male', 'Female'].map(gender => ({ id: gender, name: gender }))
const height = screenHeight * (hasNotch || hasLargeHeight ? 0.35 : 0.43)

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
